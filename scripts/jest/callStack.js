const stackTrace = require('stacktrace-js/stacktrace');

/**
 * Replaces the function with which Expo's Jest preset finds the module that calls it. The original
 * drops parentheses from paths, so the preset would find nothing in a folder such as "app (1)".
 */
function getSync() {
  const calls = new Error().stack.matchAll(/^ +at (?:[^/]+ \()?(\/.+):\d+:\d+\)?$/gm);
  return Array.from(calls, ([, fileName]) => ({ fileName }));
}

module.exports = { ...stackTrace, getSync };
