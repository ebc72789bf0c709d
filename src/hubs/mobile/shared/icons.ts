import cardSim from 'assets/icons/card-sim.svg';
import circleMinus from 'assets/icons/circle-minus.svg';
import circleSwitch from 'assets/icons/circle-switch.svg';
import cpu from 'assets/icons/cpu.svg';
import infinity from 'assets/icons/infinity.svg';
import radio from 'assets/icons/radio.svg';
import settings from 'assets/icons/settings.svg';
import { createIcon } from 'design/icons';

export const InfinityIcon = createIcon(infinity);
export const LinearESim = createIcon(cpu);
export const LinearSettings = createIcon(settings);
export const LinearSimCard = createIcon(cardSim);
export const LinearSwitchCircle = createIcon(circleSwitch);
export const MinusInCircle = createIcon(circleMinus);
export const Wps = createIcon(radio);
