import { changeAppState } from 'platform/appState/memory';
import { Platform } from 'react-native';
import { showAlert } from './index';

type Answer = (action: string) => void;

/** Like Android, shows one dialog at a time. */
const mockDialogs = {
  close: undefined as Answer | undefined,
  getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed' }),
  showAlert(_: object, _onError: () => void, answer: Answer) {
    mockDialogs.close?.('dismissed');
    mockDialogs.close = answer;
  },
};
jest.mock('react-native/Libraries/NativeModules/specs/NativeDialogManagerAndroid', () => ({
  __esModule: true,
  default: mockDialogs,
}));

const mockOpen = jest.fn();
jest.mock('react-native/Libraries/Alert/RCTAlertManager', () => ({ alertWithArgs: mockOpen }));

test('an iPhone shows both answers to a question whose texts editors have removed', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  showAlert('', '', [{ text: '', style: 'cancel' }, { text: '' }]);
  expect(mockOpen.mock.lastCall[0].buttons).toEqual([{ 0: 'Cancel' }, { 1: 'OK' }]);
});

test('a question that another dialog replaces on Android counts as declined', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const answers: string[] = [];
  const answer = (text: string) => ({ text, onPress: () => answers.push(text) });
  showAlert('Sign in again?', undefined, [
    { ...answer('Not now'), style: 'cancel' },
    answer('Sign in'),
  ]);
  expect(answers).toEqual([]);
  showAlert('The download has failed');
  expect(answers).toEqual(['Not now']);
});

test('a dialog that opens in the background waits until the customer returns', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const open = jest.spyOn(mockDialogs, 'showAlert');
  changeAppState(false);
  showAlert('Please sign in again');
  expect(open).not.toHaveBeenCalled();
  changeAppState(true);
  changeAppState(false);
  changeAppState(true);
  expect(open).toHaveBeenCalledTimes(1);
});
