import axios from 'axios';
import { takeTurns } from 'helpers/takeTurns';
import { buildSettings } from 'platform/buildSettings';
import { recorder } from 'platform/simulation/recorder';
import { type LocationRequest, type Personalisation, type Proposition, TIMEOUT } from './port';

const note = (call: string, details?: unknown) => recorder.note('personalisation', call, details);

const listeners = new Set<(propositions: readonly Proposition[]) => void>();
const offers = new Map<string, string>();
let customerId = '';
const inTurn = takeTurns();

async function ask(question: { customerId: string; requests: readonly LocationRequest[] }) {
  note('retrieve', question);
  const { data } = await axios.post<Partial<Record<string, string>>>(
    buildSettings.PERSONALISATION_URL ?? '',
    question,
    { timeout: TIMEOUT },
  );
  return question.requests.map(({ name, defaultContent }) => {
    const content = data[name];
    if (content) offers.set(name, content);
    else offers.delete(name);
    return content ?? defaultContent;
  });
}

// Without the service's kit, the app requests the content directly, and the recorder stores the
// reports.
export const personalisation: Personalisation = {
  setCustomerId(id) {
    customerId = id;
  },
  retrieve(requests) {
    const question = { customerId, requests };
    return inTurn(() => ask(question));
  },
  reportDisplayed: (names) => note('reportDisplayed', names),

  clearCachedPropositions: () => offers.clear(),
  updatePropositions(scopes) {
    const propositions = scopes.map((scope) => {
      const content = offers.get(scope);
      return { scope, items: content ? [{ content }] : [] };
    });
    for (const listener of listeners) listener(propositions);
  },
  subscribeToPropositions(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  reportOfferDisplayed: ({ scope }, { content }) =>
    note('reportOfferDisplayed', { scope, content }),
};
