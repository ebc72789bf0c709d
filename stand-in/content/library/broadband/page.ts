import { links } from '../../../site/links';
import { avatarsPod, link, page } from '../../editor';
import { newHubPods } from '../activation/newHubPods';
import { packageTile } from '../broadbandPackage/tile';
import { introduction } from '../broadbandSales/introduction';
import { serviceCheckerTile } from '../serviceStatus/serviceCheckerTile';
import { homeWifiPods } from './homeWifiPods';
import { productSettingsTile } from './productSettingsTile';

export const broadbandAndTalk = page('zuviz3.broadbandAndTalk', {
  title: 'Broadband & Talk',
  pods: {
    ...avatarsPod,
    ...homeWifiPods,
    ...newHubPods,
    '.hubOnboardingEntry': {
      heading: 'Your new hub',
      sub_heading: 'Let’s get you online',
      body: 'Out of the box and on the WiFi in about ten minutes. We’ll show you which cable goes where.',
    },
    '.serviceCheckerTile': serviceCheckerTile,
    '.packagePlayback': packageTile,
    '.prospectJourney': introduction,
    'zuviz3.productSettingsTile': productSettingsTile,
    '.helpAndSupport': {
      heading: 'Help & support',
      buttons: {
        'zuviz3.broadbandAndTalk.broadbandHelpAndSupport': {
          text: 'Orvo Broadband help',
          url: link.site(links.broadbandHelp.to),
          picture: 'wifiIcon',
        },
        'zuviz3.broadbandAndTalk.talkHelpAndSupport': {
          text: 'Orvo Talk help',
          url: link.site('/help/home/orvo-talk'),
          picture: 'talkIcon',
        },
      },
    },
  },
});
