import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { getPriorityExperiment, placeHighlights } from './priorityExperiments';

const payment = 'FAILED_PAYMENT';
const order = 'IN_FLIGHT_ORDERS';
const visit = 'IN_FLIGHT_VISITS_SCHEDULED';
const message = 'UNREAD_MESSAGES';
const withoutPayments = [ExperimentNames.ENABLE_MISSED_PAYMENT_IN_EXPERIENCE_TRACKER_V2];

type Lists = [guidance: string[], actions: string[]];
const toHighlights = (ids: string[]) => ids.map((id) => ({ id }));

test.each<[string, Lists, { isOn: boolean; disabled?: string[] }, Lists]>([
  [
    '"on" makes the most urgent an update',
    [[order, payment], [payment]],
    { isOn: true },
    [[payment], []],
  ],
  ['"off" leaves it an action', [[order, payment], [payment]], { isOn: false }, [[], [payment]]],
  [
    'a disabled experiment passes its turn',
    [[order, payment], [payment]],
    { isOn: true, disabled: withoutPayments },
    [[order], [payment]],
  ],
  [
    'a missed payment needs no experiment',
    [[payment], []],
    { isOn: false, disabled: withoutPayments },
    [[payment], []],
  ],
  [
    'a visit waits behind an order',
    [[visit, order, message], [visit]],
    { isOn: true },
    [[order, message], [visit]],
  ],
  ['otherwise the action wins', [[message], [message]], { isOn: true }, [[], [message]]],
])('%s', (_, [guidance, actions], { isOn, disabled = [] }, expected) => {
  const offered = {
    customerGuidance: toHighlights(guidance),
    customerActions: toHighlights(actions),
  };
  const chosen = getPriorityExperiment(offered.customerGuidance, disabled);

  const placed = placeHighlights(offered, chosen && { ...chosen, isOn });

  expect([placed.guidance, placed.actions]).toEqual(expected.map(toHighlights));
});
