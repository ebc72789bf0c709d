const { AndroidConfig, withInfoPlist, withStringsXml } = require('expo/config-plugins');

/**
 * A config plugin that sets the name below the app's icon and in the system's prompts. The native
 * projects keep the app's technical name.
 */
module.exports = (config, displayName) => {
  const named = withInfoPlist(config, (project) => {
    project.modResults.CFBundleDisplayName = displayName;
    return project;
  });
  return withStringsXml(named, (project) => {
    const name = AndroidConfig.Resources.buildResourceItem({
      name: 'app_name',
      value: displayName,
    });
    project.modResults = AndroidConfig.Strings.setStringItem([name], project.modResults);
    return project;
  });
};
