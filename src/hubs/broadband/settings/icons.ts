import badgeCheck from 'assets/icons/badge-check.svg';
import copy from 'assets/icons/copy.svg';
import settings from 'assets/icons/settings.svg';
import { createIcon } from 'design/icons';

export const Copy = createIcon(copy);
export const Settings = createIcon(settings);
export const TickBadge = createIcon(badgeCheck);
