import type { Home } from '../../homeWifi/home';
import { facts, notice, quietForm, ticks } from '../blocks';
import { forCustomer, type Journey, redirectTo } from '../journey';

const path = '/broadband/security';

const benefits = ticks([
  'Stops risky sites before they open',
  'Watches over cameras, speakers and TVs too',
  'Tells you whenever something is blocked',
]);

function describeStanding({ security, devices }: Home) {
  if (security !== 'ENABLED') return quietForm({ to: path, submit: 'Switch it on' });

  const threatened = devices.filter(({ threats }) =>
    threats.some(({ isThreatResolved }) => !isThreatResolved),
  );
  if (threatened.length === 0) return notice('It’s on, and there’s nothing you need to do.');
  return quietForm(
    { to: path, submit: 'Mark as dealt with' },
    facts(threatened.map(({ name }) => [name, 'Scam site blocked'])),
  );
}

export const advancedSecurity: Journey = {
  [path]: forCustomer(({ customer: { home } }) => ({
    title: 'Advanced security',
    lead: 'A guard at the door of your WiFi, with nothing to install.',
    picture: 'security',
    content: home ? [describeStanding(home), benefits] : benefits,
  })),

  // Both buttons of the page send this form. Either way, protection is on and all threats are
  // resolved afterwards.
  [`POST ${path}`]: forCustomer(({ customer: { home } }) => {
    if (home) home.security = 'ENABLED';
    for (const threat of home?.devices.flatMap(({ threats }) => threats) ?? []) {
      threat.isThreatResolved = true;
    }
    return redirectTo(path);
  }),
};
