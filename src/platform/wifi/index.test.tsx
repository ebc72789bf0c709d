import { wifiManager } from './index';

const mockConnect = jest.fn();
jest.mock('react-native-wifi-reborn', () => ({
  connectToProtectedSSID: (...network: unknown[]) => mockConnect(...network),
}));

const join = () => wifiManager.connectProtected('Kitchen', 'secret-123', false);

test('a phone that is on the network already has joined it', async () => {
  mockConnect.mockRejectedValueOnce(new Error('already associated.'));
  await expect(join()).resolves.toBeUndefined();

  mockConnect.mockRejectedValueOnce(new Error('User denied.'));
  await expect(join()).rejects.toThrow('User denied.');
});
