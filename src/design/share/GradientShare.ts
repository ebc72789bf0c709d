import nodes from 'assets/icons/share-nodes.svg';
import tray from 'assets/icons/share-tray.svg';
import { createIcon } from 'design/icons/createIcon';
import { device } from 'platform/device';

/** The sign for sharing that people know from their own phone. */
export const GradientShare = createIcon(device.os === 'android' ? nodes : tray);
