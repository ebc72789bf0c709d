import { capitalizeString } from '../text';

/** What to call a screen that has no title of its own: "Account management". */
export const getScreenTitle = (routeName: string): string =>
  capitalizeString(
    routeName
      .replace(/^(zuviz3|corv)\./, '')
      .replace(/\.(screen|modal|navigator)$/, '')
      .replace(/[.-]|(?<=[a-z])(?=[A-Z])/g, ' ')
      .toLowerCase(),
  );
