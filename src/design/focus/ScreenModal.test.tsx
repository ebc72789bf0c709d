import { act, screen } from '@testing-library/react-native';
import { Dropdown } from 'design/dropdown';
import { toDestination } from 'design/navigation';
import { OverlayModal } from 'design/sheets/OverlayModal';
import { Text } from 'design/text';
import { TimeSelect } from 'design/timeSelect';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { openDropdown } from 'testing/openDropdown';
import { renderInApp } from 'testing/renderInApp';

const timeSelect = {
  time: { hour: 1, minute: 0 },
  possibleHours: [0, 1],
  possibleMinutes: [0, 30],
  modalText: { header: 'Pause for', button: 'Set' },
  onFinished: noop,
};

test.each([
  [
    'sheet',
    <OverlayModal key="1" displayModal setDisplayModal={noop}>
      <Text>Pause for</Text>
    </OverlayModal>,
    noop,
  ],
  ['time picker', <TimeSelect key="2" {...timeSelect} displayModal />, noop],
  ['dropdown', <Dropdown key="3" items={[{ text: 'Pause for' }]} onPress={noop} />, openDropdown],
])('an open %s is hidden while a link shows another screen', async (_, element, open) => {
  const { DYNAMIC_ARTICLE } = ScreenNames;
  const { navigation } = renderInApp(element, { routes: [{ name: DYNAMIC_ARTICLE }] });
  open();
  expect(await screen.findByText('Pause for')).toBeOnTheScreen();

  await act(async () => navigation.navigate(...toDestination(DYNAMIC_ARTICLE)));
  const all = { includeHiddenElements: true };
  expect(screen.queryByText('Pause for', all)).not.toBeOnTheScreen();

  await act(async () => navigation.goBack());
  expect(await screen.findByText('Pause for')).toBeOnTheScreen();
});
