import { fireEvent, screen } from '@testing-library/react-native';
import { shownAlerts } from 'platform/alert/memory';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { renderInApp } from '../../../../testing/renderInApp';
import { BillFluctuationModal } from './BillFluctuationModal';

const findSteps = () => screen.findAllByTestId('information-step-tile');

test.each([
  ['amara', /TV and broadband may start on different days/],
  ['owen', /on the day your broadband goes live/],
  ['jamie', /on the day your service begins/],
])('shows %s the texts for their products, with the default heading', async (as, words) => {
  renderInApp(<BillFluctuationModal />, { as });
  const [first, , third] = await findSteps();
  expect(first).toHaveTextContent(/^1The day you startNothing to pay/);
  expect(first).toHaveTextContent(words);
  expect(third).toHaveTextContent(/^3Every month/);
});

test('shows the default texts without products, and its link asks before opening the browser', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { status: 500 });
  const { unhandledActions } = renderInApp(<BillFluctuationModal />, { as: 'owen', standIn });
  expect((await findSteps())[0]).toHaveTextContent(/your service begins/);

  fireEvent.press(screen.getByTestId('bill-fluctuation-journey-open_webview'));
  expect(shownAlerts).toHaveLength(1);
  expect(unhandledActions).toEqual([]);
});
