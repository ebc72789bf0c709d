import { isNotEmpty } from 'helpers/values';
import type { ReactTestRenderer, ReactTestRendererJSON as View } from 'react-test-renderer';
import { createPersonas } from '../stand-in/personas';

/**
 * Identifies the sample customers. Their devices and SIMs are often called after them, as in
 * "Amara’s phone".
 */
const personalData = createPersonas()
  .list()
  .flatMap(({ me, home, mobile }) => [
    me.customerDetails?.firstName,
    me.customerDetails?.lastName,
    me.personalDetails?.contact?.email,
    ...(me.billingAccount ?? []).map((account) => account?.accountNumber),
    ...(home?.devices ?? []).map(({ reference }) => reference),
    ...mobile.sims.map(({ number }) => number),
  ])
  .filter(isNotEmpty);
const pattern = new RegExp(`(^|\\W)(${[...new Set(personalData)].join('|')})(\\W|$)`);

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
    .filter((text) => pattern.test(text));
