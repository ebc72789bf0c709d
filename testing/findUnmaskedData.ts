import { isNotEmpty } from 'helpers/values';
import type { ReactTestRenderer, ReactTestRendererJSON as View } from 'react-test-renderer';
import { createPersonas } from '../stand-in/personas';

/** Names that the app's own texts contain, too. */
const ordinaryNames =
  /^(Bedroom TV|Games console|Kitchen.*|Landing|Laptop|Phone|Printer|Orvo .+|[a-z]+)$/;

/** What identifies the sample customers, and the names that they have given to things. */
const personalData = createPersonas()
  .list()
  .flatMap(({ me, mobile, home }) => {
    const { profiles = [], devices = [], pods = [], bands = [] } = home ?? {};
    return [
      me.customerDetails?.firstName,
      me.customerDetails?.lastName,
      me.personalDetails?.contact?.email,
      ...(me.billingAccount ?? []).map((account) => account?.accountNumber),
      ...mobile.sims.flatMap(({ name, number }) => [name, number]),
      ...profiles.flatMap(({ name, schedules }) => [name, ...schedules.map((it) => it.name)]),
      ...[...devices, ...pods].flatMap((it) => [it.name, it.hostname, it.reference, it.ipAddress]),
      ...bands.flatMap(({ ssid, password }) => [ssid, password]),
    ];
  })
  .filter(isNotEmpty)
  .filter((text) => !ordinaryNames.test(text));

// Tests call new profiles "Sam".
const names = [...new Set(personalData), 'Sam'].join('|');
const pattern = new RegExp(`(^|\\W)(${names})(\\W|$)`);

/** The app's own texts that contain such a name by chance. */
const ownTexts = /Bedtime stories|Revision|Sam’s phone|Thermostat/g;

function listTexts(view: View | string): string[] {
  if (typeof view === 'string') return [view];
  if (view.type === 'masked') return [];
  const inner = (view.children ?? []).flatMap(listTexts);
  return view.type === 'Text' ? [inner.join('')] : [...inner, `${view.props.value ?? ''}`];
}

/** Returns the texts with personal data that session recordings would show. */
export const findUnmaskedData = ({ toJSON }: Pick<ReactTestRenderer, 'toJSON'>) =>
  [toJSON() ?? []]
    .flat()
    .flatMap(listTexts)
    .filter((text) => pattern.test(text.replace(ownTexts, '')));
