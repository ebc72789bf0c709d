import { smartHomeRange } from '../../../shop/smartHomeRange';
import { link, type PodDraft, page } from '../../editor';
import { policyTile } from './insurance';

const toBill = { '.bill': { text: 'View your bill', url: link.site('/bill/smart-home') } };

/** Returns the bill tile of a plan, with a section for each status that the plan can have. */
const billTile = (plan: string): PodDraft => ({
  sections: {
    PREACTIVE: {
      heading: 'Your plan hasn’t started yet',
      sub_heading: `${plan} begins when you set up your first device. There’s nothing to pay until then.`,
    },
    ACTIVE: { heading: 'View your bill', sub_heading: `You’re on ${plan}.`, buttons: toBill },
    PENDING_CANCEL: {
      heading: 'View your bill',
      sub_heading: `${plan} ends with this billing month.`,
      disclaimer: 'Save any clips you’d like to keep.',
      buttons: toBill,
    },
    RESTRICTED: {
      heading: 'View your bill',
      sub_heading: `${plan} is paused, because a payment is overdue.`,
      disclaimer: 'Pay now to start recording again.',
      buttons: toBill,
    },
  },
});

export const management = page('zuviz3.smartHome.management', {
  title: 'Smart Home',
  pods: {
    '.hero': {
      title: 'Add a device',
      heading: 'Home, wherever you are',
      body: 'Keep an eye on every room, with one more camera or sensor.',
      picture: 'homeInHand',
      buttons: { '.shop': ['Add a device', link.site('/protect/smart-home-devices')] },
    },
    '.yourproducts': {
      heading: 'Your devices',
      sections: Object.fromEntries(
        smartHomeRange.map(({ reference, name, picture }) => [
          reference,
          { heading: name, sub_heading: 'You have %%count%%', picture: `${picture}Spot` as const },
        ]),
      ),
    },
    '.signPosting': {
      heading: 'See it all in the Smart Home app',
      body: 'Set up your devices, watch live and choose which alerts you get.',
      picture: { picture: 'smartHomeAppLogo', logo: 'smartHomeAppLogo' },
      buttons: { '.open': ['Open the app', 'https://smarthome.orvo.example/app'] },
    },
    '.billStechSub1': billTile('Smart Home Solo'),
    '.billStechSub2': billTile('Smart Home Plus'),
    '.orvoProtectTile': policyTile,
    '.promoCard': {
      heading: 'Insure the home you look after',
      sub_heading: 'Orvo Protect, from £9 a month.',
      picture: 'homeInsured',
      buttons: { '.more': ['Find out more', link.site('/protect/smart-home-insurance')] },
    },
    '.helpAndSupport': {
      heading: 'Help & support',
      buttons: {
        '.help': {
          text: 'Smart Home help',
          url: link.site('/help/orvo-protect'),
          picture: 'helpIcon',
        },
      },
      sections: {
        '.legalBit': {
          heading: 'Here’s the legal bit',
          body: [
            'Devices need WiFi, power and the Orvo Smart Home app. They send you alerts, but they don’t call the emergency services.',
            'Plans run from month to month. Clips are kept for 30 days, and deleted when your plan ends.',
            'If a camera can see beyond your own home, tell your neighbours and visitors that it records.',
          ],
        },
      },
    },
  },
});
