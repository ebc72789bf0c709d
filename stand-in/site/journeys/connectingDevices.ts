import type { PictureName } from '../../pictures';
import { questions, section, steps } from '../blocks';
import type { Journey } from '../journey';

const choose = 'Choose your WiFi name and enter the password. Both are on the card from the box.';

const article = (title: string, picture: PictureName, toDo: string[]) => () => ({
  title,
  lead: 'It takes about a minute, and only has to be done once.',
  picture,
  content: [
    steps(toDo),
    section(
      'Not connecting?',
      questions({
        'I can’t see my WiFi name': 'Move closer to your hub, and check that its light is green.',
        'My password isn’t accepted':
          'Capital letters and dashes count. Type it just as it’s printed.',
      }),
    ),
  ],
});

/** How to connect each kind of device to the Wi-Fi. */
export const connectingDevices: Journey = {
  '/help/connect/phone': article('Connect a phone or tablet', 'phoneSpot', [
    'Open the camera and point it at the code on the card from the box.',
    'Tap the message that appears, then Join.',
  ]),
  '/help/connect/computer': article('Connect a computer or laptop', 'devicesSpot', [
    'Click the WiFi symbol in the corner of the screen.',
    choose,
  ]),
  '/help/connect/tv': article('Connect a TV or console', 'gamingSpot', [
    'Open its settings and look for Network or Internet.',
    choose,
    'Close to the hub? An Ethernet cable is steadier still.',
  ]),
  '/help/connect/smart-home': article('Connect a smart home device', 'speakerSpot', [
    'Open the app that came with the device.',
    'Look for its WiFi or network settings.',
    choose,
  ]),
  '/help/connect/orvo-tv': article('Connect your Orvo TV', 'remoteSpot', [
    'Press Home on your remote, then go to Settings and Network.',
    choose,
    'Wait for the green tick, and you’re ready to watch.',
  ]),
};
