const { readSettings } = require('./environments/readSettings');
const { kitPackages, neverLinked } = require('./scripts/kits/packages');

const unlinked = readSettings().hasKits ? neverLinked : [...neverLinked, ...kitPackages];

module.exports = {
  dependencies: Object.fromEntries(
    unlinked.map((name) => [name, { platforms: { android: null, ios: null } }]),
  ),
};
