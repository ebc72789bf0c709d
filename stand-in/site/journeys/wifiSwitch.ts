import { hidden, notice, questions, quietForm, rows, section } from '../blocks';
import { forCustomer, type Journey, type Page, redirectTo } from '../journey';
import { links } from '../links';

const path = '/broadband/wifi-switch';

const switchTo = (state: 'on' | 'off') =>
  quietForm({ to: path, submit: `Switch WiFi ${state}` }, hidden('wifi', state));

const whileOn: Page = {
  title: 'Your WiFi is on',
  lead: 'Switch it off if you use a router of your own. Anything plugged into your hub stays online.',
  picture: 'wifiSpot',
  content: [
    switchTo('off'),
    section(
      'Before you do',
      questions({
        'What will stop working?':
          'Everything that connects without a cable, such as phones, speakers and your pods.',
        'How do I get it back?':
          'Open this page again on mobile data. Your name and password stay as they are.',
      }),
    ),
  ],
};

const whileOff: Page = {
  title: 'Your WiFi is off',
  picture: 'wifiOffSpot',
  content: [notice('Devices on a cable are still online.'), switchTo('on')],
};

const withoutHub: Page = {
  title: 'We can’t switch this hub from here',
  lead: 'Give us a call, and we’ll talk you through it.',
  picture: 'hubTroubleSpot',
  content: rows([links.call]),
};

/** Switches all bands of a hub off, and on again. */
export const wifiSwitch: Journey = {
  [path]: forCustomer(({ customer: { home } }) => {
    if (!home) return withoutHub;
    return home.wifiOffSince ? whileOff : whileOn;
  }),

  [`POST ${path}`]: forCustomer(({ customer, form }) => {
    const isOn = form.get('wifi') === 'on';
    const { home } = customer;
    if (home) home.wifiOffSince = isOn ? undefined : Date.now();
    for (const band of home?.bands ?? []) band.isEnabled = isOn;
    return redirectTo(path);
  }),
};
