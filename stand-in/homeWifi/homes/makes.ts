import type { BroadbandDeviceType } from 'core/gateway/schema';
import type { Make } from '../home';

const make = (
  type: BroadbandDeviceType,
  brand?: string,
  model?: string,
  operatingSystem?: string,
): Make => ({ type, brand, model, operatingSystem });

/** The models of the sample customers' devices. The manufacturers are invented. */
export const makes = {
  phone: make('PHONE', 'Corvid', 'One 12', 'Android'),
  smallPhone: make('PHONE', 'Halden', 'Pocket 5', 'Android'),
  tablet: make('TABLET', 'Corvid', 'Slate 11', 'Android'),
  laptop: make('LAPTOP', 'Marlowe', 'Feather 14', 'Windows'),
  desktop: make('DESKTOP', 'Marlowe', 'Studio Tower', 'Linux'),
  console: make('GAMES_CONSOLE', 'Kestrel', 'Arcade X'),
  tv: make('TV', 'Halden', 'Vista 50'),
  lumira: make('TV', 'Orvo', 'Lumira 55'),
  brioBox: make('SET_TOP_BOX', 'Orvo', 'Brio'),
  puck: make('STREAMING_DEVICE', 'Orvo', 'Tallis'),
  camera: make('CAMERA', 'Orvo', 'Indoor camera'),
  doorbell: make('DOORBELL', 'Porchlight', 'Chime 2'),
  thermostat: make('THERMOSTAT', 'Ember & Oak', 'Dial'),
  light: make('LIGHT', 'Porchlight', 'Glow'),
  speaker: make('MICROPHONE', 'Wren', 'Voice Mini'),
  printer: make('PRINTER', 'Inkwell', 'Home 300'),
  watch: make('WEARABLE', 'Corvid', 'Pulse 3'),
  storage: make('NETWORK_DEVICE', 'Marlowe', 'Vault 2', 'Linux'),
  sensor: make('IOT', 'Ember & Oak', 'Sense'),
  unknown: make('GENERIC'),
};
