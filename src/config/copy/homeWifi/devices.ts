export const hubDetails = {
  title: 'Orvo HubNova',
  defaultName: 'Wireless Gateway',
} as const;

export const extenderDetails = {
  defaultName: 'Wireless Extender',
  renameAccessibilityLabel: 'Rename this pod',
  status: {
    online: 'Online',
    offline: 'Offline',
  },
} as const;

export const deviceTypes = {
  CAMERA: 'Camera',
  DESKTOP: 'Desktop computer',
  DOORBELL: 'Doorbell',
  EXTENDER: 'Extender',
  GAMES_CONSOLE: 'Games console',
  GENERIC: 'Other device',
  IOT: 'Smart home device',
  LAPTOP: 'Laptop',
  LIGHT: 'Light',
  MICROPHONE: 'Microphone',
  NETWORK_DEVICE: 'Network device',
  PHONE: 'Phone',
  PRINTER: 'Printer',
  SET_TOP_BOX: 'Set-top box',
  STREAMING_DEVICE: 'Streaming device',
  TABLET: 'Tablet',
  THERMOSTAT: 'Thermostat',
  TV: 'TV',
  WEARABLE: 'Wearable',
} as const;

export const deviceDetails = {
  connected: 'Connected',
  connectionPointDescription: (name: string) => `Connected to ${name}`,
  orvoAmpleHub: 'Orvo Ample Hub',
  orvoVelocorPlusHub: 'Orvo Velocor+ Hub',
  pauseDevice: 'Pause this device',
  unpauseDevice: {
    buttonText: 'Wake up',
    activeButtonText: 'Waking up',
    alert: {
      title: 'Wake up this device?',
      body: 'This device will be able to access the Broadband.',
      confirmButtonTitle: 'Confirm',
      cancelButtonTitle: 'Cancel',
    },
    successToastMessage: 'Device woken up',
  },
  removeDevice: {
    accessibilityLabel: 'Remove this device',
    alert: {
      title: 'Are you sure?',
      body: 'Removing this device will remove it from your device list. You will still be able to reconnect later.',
      cancelButtonText: 'Cancel',
      removeButtonText: 'Remove',
    },
    successToastMessage: 'Device removed',
  },
} as const;

export const deviceList = { connectADevice: 'Connect a device' } as const;

export const connectedDevices = {
  heading: 'Connected devices',
  noDevices: 'There are no devices currently connected.',
} as const;

export const assignDevice = {
  unassigned: 'Unassigned',
  successToastMessage: 'Device updated successfully',
} as const;

export const deviceRename = {
  accessibilityLabel: 'Edit icon',
  successToastMessage: 'Device updated',
  validation: {
    nameTooLong: 'Your device name cannot be more than 30 characters',
    nameAlreadyExists: 'This name is used by another device. We recommend using a unique name.',
  },
} as const;

export const hardwareDetails = {
  serialNumber: 'Serial Number',
  hostname: 'Hostname',
  brand: 'Brand',
  model: 'Model',
  operatingSystem: 'Operating System',
  deviceType: 'Device Type',
  connectionType: 'Connection Type',
  connectionPoint: 'Connection Point',
  macAddress: 'MAC Address',
  vendor: 'Vendor',
  hardwareVersion: 'Revision',
  modelName: 'Model name',
  ipAddress: 'IP Address',
  firmware: 'Firmware',
} as const;

export const upgrade = {
  parentalControls: {
    title: 'Parental controls',
    ctaText: 'Upgrade now',
    details: ['Create device profiles', 'Plan breaks from the WiFi', 'Pause devices with a tap'],
  },
  security: {
    heading: 'Advanced digital security',
    ctaText: 'Upgrade now',
    details: [
      'Block risky sites',
      'Monitor devices in real time',
      'Get alerts of security threats',
    ],
  },
} as const;

export const deviceState = {
  unknownName: 'unknown',
  notApplicable: 'N/A',
  paused: 'Paused',
  pausedUntil: (time: string) => `Paused until ${time}`,
  prioritised: 'Prioritised',
  prioritisedUntil: (time: string) => `Prioritised until ${time}`,
  tomorrowAt: (time: string) => `${time} tomorrow`,
} as const;

export const deviceSearch = {
  chips: {
    all: 'All',
    phone: 'Phone',
    console: 'Console',
    computer: 'Computer',
    tv: 'TV',
    tablet: 'Tablet',
    other: 'Other',
  },
  chipsAccessibilityLabel: 'Filter devices',
  showAllAccessibilityLabel: 'Show all devices',
  filterAccessibilityLabel: (kind: string) => `Filter devices by ${kind}`,
  clearAccessibilityLabel: 'Clear search',
} as const;
