import doorbell from 'assets/icons/bell-ring.svg';
import cast from 'assets/icons/cast.svg';
import cctv from 'assets/icons/cctv.svg';
import cpu from 'assets/icons/cpu.svg';
import gamepad from 'assets/icons/gamepad-2.svg';
import laptop from 'assets/icons/laptop.svg';
import lightbulb from 'assets/icons/lightbulb.svg';
import mic from 'assets/icons/mic.svg';
import monitor from 'assets/icons/monitor.svg';
import screens from 'assets/icons/monitor-smartphone.svg';
import network from 'assets/icons/network.svg';
import printer from 'assets/icons/printer.svg';
import radio from 'assets/icons/radio.svg';
import receiver from 'assets/icons/radio-receiver.svg';
import router from 'assets/icons/router.svg';
import smartphone from 'assets/icons/smartphone.svg';
import tablet from 'assets/icons/tablet.svg';
import thermometer from 'assets/icons/thermometer.svg';
import tv from 'assets/icons/tv.svg';
import watch from 'assets/icons/watch.svg';
import type { BroadbandDeviceType } from 'core/gateway/schema';
import { createIcon, type IconDrawing } from 'design/icons';

export const HubIcon = createIcon(router);
export const ExtenderIcon = createIcon(radio);

const deviceIcons: Record<BroadbandDeviceType, IconDrawing> = {
  CAMERA: createIcon(cctv),
  DESKTOP: createIcon(monitor),
  DOORBELL: createIcon(doorbell),
  EXTENDER: ExtenderIcon,
  GAMES_CONSOLE: createIcon(gamepad),
  GENERIC: createIcon(screens),
  IOT: createIcon(cpu),
  LAPTOP: createIcon(laptop),
  LIGHT: createIcon(lightbulb),
  MICROPHONE: createIcon(mic),
  NETWORK_DEVICE: createIcon(network),
  PHONE: createIcon(smartphone),
  PRINTER: createIcon(printer),
  SET_TOP_BOX: createIcon(receiver),
  STREAMING_DEVICE: createIcon(cast),
  TABLET: createIcon(tablet),
  THERMOSTAT: createIcon(thermometer),
  TV: createIcon(tv),
  WEARABLE: createIcon(watch),
};

/** Falls back to a generic icon, because the platform may send unknown device types. */
export const getDeviceIcon = (type?: BroadbandDeviceType) =>
  (type && deviceIcons[type]) ?? deviceIcons.GENERIC;
