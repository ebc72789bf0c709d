const { dependencies } = require('../../package.json');

const vendors =
  /^(@adobe\/|@contentsquare\/|@react-native-firebase\/|@sourcepoint\/|@ua\/|react-native-branch$|react-native-sim-cards-manager$)/;

/** The packages that contain a vendor's native code. */
const kitPackages = Object.keys(dependencies).filter((name) => vendors.test(name));

const neverLinked = [
  // Installed because other Firebase packages require it. It would collect data without consent.
  '@react-native-firebase/analytics',
  // The markdown library's 1.3 MB icon font, which the app never shows.
  '@react-native-vector-icons/material-design-icons',
];

module.exports = { kitPackages, neverLinked };
