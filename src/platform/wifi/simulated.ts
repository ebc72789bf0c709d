import { showAlert } from 'platform/alert';
import { recorder } from 'platform/simulation/recorder';
import { getSimulatedPhone } from 'platform/simulation/simulatedPhone';
import type { WifiManager } from './port';

let joined: string | undefined;

const canJoin = () => getSimulatedPhone() === 'ios';

/** Shows the same dialog as an iPhone, so that the tester can accept or refuse. */
const askToJoin = (ssid: string) =>
  new Promise<boolean>((answer) =>
    showAlert(`“My Orvo” wants to join the WiFi network “${ssid}”`, undefined, [
      { text: 'Cancel', style: 'cancel', onPress: () => answer(false) },
      { text: 'Join', onPress: () => answer(true) },
    ]),
  );

/** Never record or pass on the password. */
async function join(ssid: string) {
  const isAllowed = canJoin() && (await askToJoin(ssid));
  recorder.note('wifi', isAllowed ? 'joined' : 'refused', { ssid });
  if (!isAllowed) throw new Error('The network was not joined');
  joined = ssid;
}

/** Simulates an iPhone that joins a network, if a build setting asks for it. */
export const wifiManager: WifiManager = {
  canJoin,
  connect: join,
  connectProtected: join,
  async wifiDisconnect(ssid) {
    recorder.note('wifi', 'left', { ssid });
    if (joined === ssid) joined = undefined;
  },
  async wifiCurrentSSID() {
    if (joined === undefined) throw new Error('No network has been joined');
    return joined;
  },
};
