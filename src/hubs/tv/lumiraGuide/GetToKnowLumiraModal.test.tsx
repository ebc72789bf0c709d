import { fireEvent, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { page } from '../../../../stand-in/content/editor';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { GetToKnowLumiraModal } from './GetToKnowLumiraModal';

test.each([
  [undefined, ['Plug, pair, play', 'Find it in a flash', 'Recordings, only better'], false],
  ['false', ['Plug, pair, play', 'Find it in a flash', 'Recordings, only better'], false],
  ['true', ['Recordings, only better', 'Find it in a flash'], true],
])('with activeLumiraCustomer %j, shows %j', async (activeLumiraCustomer, blocks, hasButton) => {
  renderInApp(<GetToKnowLumiraModal route={{ params: { activeLumiraCustomer } }} />);
  const headings = await screen.findAllByTestId('title-lumira-gradient');
  expect(headings.map(({ props }) => props.accessibilityLabel)).toEqual(blocks);
  expect(!!screen.queryByText('How Playlists work')).toBe(hasButton);
});

test('each question opens its own answer, even if the content lists them in another order', async () => {
  const standIn = createStandIn();
  const buttons = {
    'faq-point-2': { text: 'Second?', url: '/second', description: 'webview' },
    'faq-point-1': { text: 'First?', url: 'first' },
  };
  standIn.content.publish(
    page('zuviz3.homepage.gettingToKnowOrvoLumira', {
      pods: { 'zuviz3.gettingToKnowOrvoLumira.faqs': { sections: { '.preactive': { buttons } } } },
    }),
  );
  const { unhandledActions } = renderInApp(<GetToKnowLumiraModal route={{}} />, { standIn });

  fireEvent.press(await screen.findByText('First?'));
  fireEvent.press(screen.getByText('Second?'));
  expect(unhandledActions).toMatchObject([
    { name: ScreenNames.DYNAMIC_ARTICLE, params: { id: 'first' } },
    { params: { screen: ScreenNames.NESTED_WEB_VIEW_MODAL, params: { url: '/second' } } },
  ]);
});
