import 'platform/analytics/startCore';
import { DecisionScope, Offer, Optimize, Proposition } from '@adobe/react-native-aepoptimize';
import { Target, TargetParameters, TargetRequestObject } from '@adobe/react-native-aeptarget';
import { createEmitter } from 'helpers/createEmitter';
import { takeTurns } from 'helpers/takeTurns';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { type LocationRequest, type Personalisation, TIMEOUT } from './port';

const inTurn = takeTurns();

/** Requests all locations in one call. Each has its own response. */
function ask(requests: readonly LocationRequest[]) {
  const questions: TargetRequestObject[] = [];
  const answers = requests.map(
    ({ name, defaultContent, profileParameters }) =>
      new Promise<string | null>((resolve, reject) => {
        const parameters = new TargetParameters(undefined, profileParameters);
        questions.push(
          new TargetRequestObject(name, parameters, defaultContent, (failure, content) =>
            failure ? reject(failure) : resolve(content),
          ),
        );
      }),
  );
  Target.retrieveLocationContent(questions);
  return Promise.all(answers);
}

// The kit accepts only one handler, which cannot be removed. This one forwards to our listeners.
const events = createEmitter<{ update: Proposition[] }>();
Optimize.onPropositionUpdate({
  call: (propositions) => events.emit('update', [...(propositions?.values() ?? [])]),
});

export const personalisation: Personalisation = {
  // Wait for earlier calls. Otherwise, a request that is still waiting would be sent with the next
  // customer's id.
  setCustomerId: (id) => void inTurn(async () => Target.setThirdPartyId(id)).catch(noop),
  retrieve: (requests) => inTurn(() => within(TIMEOUT, ask(requests))),
  reportDisplayed: (names) => Target.displayedLocations([...names]),

  clearCachedPropositions: () => Optimize.clearCachedPropositions(),
  updatePropositions: (scopes) =>
    Optimize.updatePropositions(scopes.map((scope) => new DecisionScope(scope))),
  subscribeToPropositions: (listener) => events.subscribe('update', listener),
  reportOfferDisplayed(proposition, offer) {
    // The kit's own objects contain data that the report needs, so other objects cannot be
    // reported.
    if (offer instanceof Offer && proposition instanceof Proposition) offer.displayed(proposition);
  },
};
