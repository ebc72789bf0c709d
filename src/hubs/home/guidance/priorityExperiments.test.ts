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
    'with the experiment on, the most urgent kind is an update',
    [[order, payment], [payment]],
    { isOn: true },
    [[payment], []],
  ],
  [
    'with the experiment off, it is an action',
    [[order, payment], [payment]],
    { isOn: false },
    [[], [payment]],
  ],
  [
    'a disabled experiment is skipped',
    [[order, payment], [payment]],
    { isOn: true, disabled: withoutPayments },
    [[order], [payment]],
  ],
  [
    'a missed payment can be an update without its experiment',
    [[payment], []],
    { isOn: false, disabled: withoutPayments },
    [[payment], []],
  ],
  [
    'an order takes precedence over a visit',
    [[visit, order, message], [visit]],
    { isOn: true },
    [[order, message], [visit]],
  ],
  [
    'a kind without an experiment stays an action',
    [[message], [message]],
    { isOn: true },
    [[], [message]],
  ],
])('%s', (_, [guidance, actions], { isOn, disabled = [] }, expected) => {
  const offered = {
    customerGuidance: toHighlights(guidance),
    customerActions: toHighlights(actions),
  };
  const chosen = getPriorityExperiment(offered.customerGuidance, disabled);

  const placed = placeHighlights(offered, chosen && { ...chosen, isOn });

  expect([placed.guidance, placed.actions]).toEqual(expected.map(toHighlights));
});
