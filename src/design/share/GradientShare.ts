import nodes from 'assets/icons/share-nodes.svg';
import tray from 'assets/icons/share-tray.svg';
import { createIcon } from 'design/icons/createIcon';
import { Platform } from 'react-native';

/** The share icon that customers know from their phone's operating system. */
export const GradientShare = createIcon(Platform.OS === 'android' ? nodes : tray);
