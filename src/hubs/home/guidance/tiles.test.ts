import type { AppAction } from 'webPages/actions/appActions/readAppActions';
import { formatVisitDescription } from './formatVisitDescription';
import {
  type ActionHighlight,
  type GuidanceHighlight,
  getCustomerGuidanceAndActions,
} from './highlights';
import {
  getTransformedCustomerActionsFromHighlights,
  getTransformedCustomerGuidanceFromHighlights,
} from './tiles';

type Both = ActionHighlight & GuidanceHighlight;

const pay: AppAction = { id: 'Pay', title: 'Pay', type: 'url_internal', url: '/bill' };

const highlight = (fields: Partial<Both>): Both => ({
  ...{ id: null, trackingId: null, contentId: null, heading: null, subHeading: null },
  ...{ description: null, severity: null, icon: null, category: null, location: null },
  ...{ behaviours: null, actionable: null, timestamp: null },
  type: 'ACTION',
  cta: { id: pay.id, text: null, href: null },
  ...fields,
});

const visit = (start: string, end: string) =>
  `Visit scheduled for 05/03/2024, between 05/03/2024 ${start} and 05/03/2024 ${end}`;

test.each([
  [`${visit('08:00', '13:30')}.`, 'Visit scheduled for 05/03/2024, between 8am and 1:30pm.'],
  [` ${visit('00:00', '12:00')} `, 'Visit scheduled for 05/03/2024, between 12am and 12pm.'],
  [` ${visit('08:00', '13:00')}. Be in. `, `${visit('08:00', '13:00')}. Be in.`],
])('shortens "%s" to "%s"', (text, expected) => {
  expect(formatVisitDescription(text)).toBe(expected);
});

test('returns only highlights that ask for an action', () => {
  const asking = highlight({});
  const list = [null, highlight({ type: 'ALERT' }), asking, highlight({ type: 'RECOMMENDATION' })];
  expect(getCustomerGuidanceAndActions({ customerActions: list, customerGuidance: null })).toEqual({
    customerActions: [asking],
    customerGuidance: [],
  });
});

test('leaves out cards without an action, also when numbering them', () => {
  const cards = getTransformedCustomerActionsFromHighlights(
    [
      highlight({ id: 'A', severity: { level: 'CRITICAL' } }),
      highlight({ id: 'B', cta: null }),
      highlight({ id: 'IN_FLIGHT_VISITS_UNSCHEDULED', description: ' As it came ' }),
    ],
    [pay],
  );
  expect(cards).toMatchObject([
    { id: 'A', position: 0, isCritical: true, analyticsElement: 'Pay' },
    { position: 1, isCritical: false, description: ' As it came ' },
  ]);
});

test('an update is identified by its kind and time, and passes its heading to its own page only', () => {
  const updates = getTransformedCustomerGuidanceFromHighlights(
    [
      highlight({ id: 'FAILED_PAYMENT', timestamp: '2024-03-05T10:15:00.000Z', heading: 'Missed' }),
      highlight({ heading: 'Other', behaviours: ['DISMISSABLE'] }),
    ],
    [pay],
  );
  expect(updates).toMatchObject([
    {
      analyticsElement: 'failed_payment-2024-03-05T10:15:00',
      ctaContent: { heading: 'Missed' },
      isDismissible: false,
    },
    {
      analyticsElement: 'customerguidance:no-analytics-element-defined',
      ctaContent: { heading: 'Other' },
      isDismissible: true,
    },
  ]);
});
