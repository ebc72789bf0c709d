const { dependencies } = require('../../package.json');

const vendors =
  /^(@adobe\/|@contentsquare\/|@react-native-firebase\/|@sourcepoint\/|@ua\/|react-native-branch$|react-native-sim-cards-manager$)/;

/** The packages with a vendor's native code. */
const kitPackages = Object.keys(dependencies).filter((name) => vendors.test(name));

/** Installed because the other kits of its vendor ask for it. It would collect without consent. */
const neverLinked = ['@react-native-firebase/analytics'];

module.exports = { kitPackages, neverLinked };
