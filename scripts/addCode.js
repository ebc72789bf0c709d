/**
 * Returns a change for a config plugin that adds code to a generated file, behind the text that `place`
 * matches. Does nothing if an earlier prebuild has added it. Fails if Expo has changed the file's
 * template, because the app would otherwise lack the code without notice.
 */
module.exports = (place, code) => (project) => {
  const file = project.modResults;
  if (file.contents.includes(code)) return project;
  if (!place.test(file.contents))
    throw new Error(`${file.path} has no place for this code:\n${code}`);
  file.contents = file.contents.replace(place, (found) => found + code);
  return project;
};
