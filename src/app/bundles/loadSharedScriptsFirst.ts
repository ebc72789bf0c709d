/** Does nothing on phones, where all scripts are in one bundle. */
export function loadSharedScriptsFirst() {}
