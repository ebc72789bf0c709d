/*
 * On a Mac, file names that differ only in case are the same name: an import of "./SettingsTile" may
 * find "settingsTile.ts". This check finds such files.
 */
import { listFiles } from './listFiles';

/** The files by the name with which a Mac finds them. */
const found = new Map<string, { file: string; name: string }>();

for (const file of listFiles()) {
  // Imports leave out these endings.
  const name = file.replace(/(\/index)?(\.web)?\.[jt]sx?$/, '');
  const other = found.get(name.toLowerCase());
  if (other && other.name !== name) {
    console.error(`On a Mac, ${other.file} and ${file} have the same name. Rename one of them.`);
    process.exitCode = 1;
  }
  found.set(name.toLowerCase(), { file, name });
}
