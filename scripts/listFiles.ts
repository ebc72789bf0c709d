import ts from 'typescript';

const generated = ['android', 'coverage', 'dist', 'ios', 'test-results'];

/**
 * Lists the files of this project, except hidden ones. This does not use Git, because a copy that was
 * downloaded as a ZIP file has no repository.
 */
export const listFiles = (endings?: string[]) =>
  // Without this pattern, the list would include `node_modules` and hidden folders.
  ts.sys.readDirectory('.', endings, generated, ['**/*']);
