import * as account from './account';
import * as contentScreens from './contentScreens';
import * as errors from './errors';
import * as gates from './gates';
import * as signIn from './signIn';

export { alerts } from './alerts';
export { components } from './components';
export { customerActions, mBoxValues } from './customerActions';
export { logMessages } from './logMessages';

export const screens = {
  ...signIn,
  ...errors,
  ...gates,
  ...account,
  ...contentScreens,
} as const;
