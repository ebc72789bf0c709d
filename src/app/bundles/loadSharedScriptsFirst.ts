/** On phones all scripts are one bundle. */
export function loadSharedScriptsFirst() {}
