import bell from 'assets/icons/bell.svg';
import circleArrowUp from 'assets/icons/circle-arrow-up.svg';
import circlePause from 'assets/icons/circle-pause.svg';
import lock from 'assets/icons/lock.svg';
import devices from 'assets/icons/monitor-smartphone.svg';
import settings from 'assets/icons/settings.svg';
import wifiProtected from 'assets/icons/wifi-protected.svg';
import { createIcon } from 'design/icons';

export const GradientArrowUpCircle = createIcon(circleArrowUp);
export const GradientSettingsIcon = createIcon(settings);
export const GradientTvGroup = createIcon(devices);
export const GradientWifiProtected = createIcon(wifiProtected);
export const Lock = createIcon(lock);
export const Notification = createIcon(bell);
export const PauseInCircle = createIcon(circlePause);
