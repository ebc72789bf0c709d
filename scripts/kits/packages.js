const { dependencies } = require('../../package.json');

const vendors =
  /^(@adobe\/|@contentsquare\/|@react-native-firebase\/|@sourcepoint\/|@ua\/|react-native-branch$|react-native-sim-cards-manager$)/;

/** The packages with a vendor's native code. */
const kitPackages = Object.keys(dependencies).filter((name) => vendors.test(name));

const neverLinked = [
  // Installed because the other kits of its vendor ask for it. It would collect without consent.
  '@react-native-firebase/analytics',
  // The markdown library's icon font of 1.3 MB, which we never show.
  '@react-native-vector-icons/material-design-icons',
];

module.exports = { kitPackages, neverLinked };
