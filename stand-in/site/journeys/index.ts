import type { Journey } from '../journey';
import { account } from './account';
import { advancedSecurity } from './advancedSecurity';
import { agreements } from './agreements';
import { bill } from './bill';
import { broadband } from './broadband';
import { chat } from './chat';
import { connectingDevices } from './connectingDevices';
import { handsets } from './handsets';
import { help } from './help';
import { helpArticles } from './helpArticles';
import { helpRequests } from './helpRequests';
import { linkAccount } from './linkAccount';
import { messages } from './messages';
import { onboarding } from './onboarding';
import { orders } from './orders';
import { otherHosts } from './otherHosts';
import { payments } from './payments';
import { productSettings } from './productSettings';
import { products } from './products';
import { protect } from './protect';
import { rewardsPartner } from './rewardsPartner';
import { serviceChecker } from './serviceChecker';
import { shop } from './shop';
import { simSettings } from './simSettings';
import { sims } from './sims';
import { smartHome } from './smartHome';
import { stashpot } from './stashpot';
import { tvDevices } from './tvDevices';
import { tvPackage } from './tvPackage';
import { tvShop } from './tvShop';
import { upgrades } from './upgrades';
import { vipRewards } from './vipRewards';
import { watch } from './watch';
import { wifiSwitch } from './wifiSwitch';

/** Everything that customers can do on the site. Each journey is a table of steps. */
export const journeys: readonly Journey[] = [
  help,
  helpArticles,
  connectingDevices,
  chat,
  bill,
  payments,
  messages,
  account,
  helpRequests,
  productSettings,
  agreements,
  orders,
  products,
  sims,
  serviceChecker,
  advancedSecurity,
  shop,
  simSettings,
  handsets,
  stashpot,
  tvDevices,
  tvPackage,
  tvShop,
  upgrades,
  broadband,
  protect,
  smartHome,
  watch,
  onboarding,
  linkAccount,
  vipRewards,
  rewardsPartner,
  wifiSwitch,
  otherHosts,
];
