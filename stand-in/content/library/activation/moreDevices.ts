import type { PictureName } from '../../../pictures';
import { link, page } from '../../editor';
import { finishLater } from './finishLater';

const tile = (text: string, picture: PictureName, article: string) => ({
  text,
  picture,
  url: link.site(`/help/connect/${article}`),
});

const devices = {
  heading: 'What else would you like to connect?',
  body: 'You can add more at any time.',
  buttons: {
    '.orvoLumira': tile('Orvo Lumira', 'tvIcon', 'orvo-tv'),
    '.orvoTallis': tile('Orvo Tallis', 'tvBoxIcon', 'orvo-tv'),
    '.orvoBrio': tile('Orvo Brio', 'tvBoxIcon', 'orvo-tv'),
    '.phoneOrTablet': tile('Phone or tablet', 'phoneIcon', 'phone'),
    '.computerOrLaptop': tile('Computer or laptop', 'laptopIcon', 'computer'),
    '.tvOrConsoles': tile('TV or games console', 'gamepadIcon', 'tv'),
    '.homeDevices': tile('Smart home devices', 'speakerIcon', 'smart-home'),
    '.next': 'Next',
    '.noWifiPack': 'Finish',
    '.finish': 'Done',
  },
};

export const moreDevices = page('corv.connectMoreDevices.modal', {
  title: 'Connect your devices',
  pods: {
    'corv.connectMoreDevices.modal': devices,
    'corv.connectMoreDevices.ztr40.modal': devices,
    '.alert': finishLater,
  },
});
