import * as account from './account';
import * as broadband from './broadband';
import * as contentScreens from './contentScreens';
import * as errors from './errors';
import * as gates from './gates';
import * as home from './home';
import { corv } from './homeWifi';
import * as mobile from './mobile';
import { privacy } from './privacy';
import * as signIn from './signIn';
import * as smartHome from './smartHome';
import * as tv from './tv';
import * as vip from './vip';

export { components } from './components';

/**
 * The copy of all screens. Screens that load on demand import their own module instead of this
 * object.
 */
export const screens = {
  ...signIn,
  ...errors,
  ...gates,
  ...account,
  privacy,
  ...contentScreens,
  ...home,
  ...tv,
  ...mobile,
  ...vip,
  ...broadband,
  corv,
  ...smartHome,
} as const;
