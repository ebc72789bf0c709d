export const errors = {
  mutationAlert: {
    heading: 'Something went wrong',
    body: 'Your request couldn’t be processed. Please close this message and try again.',
    cta: 'Close',
  },
  checking: 'We’re checking whether your change was saved…',
  resultUnknown: 'We’re not sure if your change was saved. Please check it again in a minute.',
  leavingWithUnknownResult: {
    title: 'Leave this page?',
    body: 'We’re not sure if your last change was saved. Please check it again in a minute.',
  },
} as const;

/** Name the change in an error alert, because the customer may have left its screen. */
export const failures = {
  activateSecurity: 'We couldn’t turn on Advanced Security',
  assignDevice: 'We couldn’t change the device’s profile',
  createProfile: (name: string) => `We couldn’t create the profile ${name}`,
  createSchedule: (name: string) => `We couldn’t create the schedule ${name}`,
  deletePortRules: 'We couldn’t delete the port rules',
  deleteProfile: 'We couldn’t delete the profile',
  deleteSchedule: 'We couldn’t delete the schedule',
  editProfile: 'We couldn’t change the profile',
  editProfileDevices: 'We couldn’t change the profile’s devices',
  editSchedule: (name: string) => `We couldn’t change the schedule ${name}`,
  endPriority: (device: string) => `We couldn’t end the priority of ${device}`,
  forgetDevice: 'We couldn’t remove the device',
  pause: (name: string) => `We couldn’t pause ${name}`,
  prioritise: (device: string) => `We couldn’t prioritise ${device}`,
  registerPod: 'We couldn’t register your pod',
  rename: (name: string) => `We couldn’t rename ${name}`,
  setDmz: 'We couldn’t change the DMZ',
  setPortRules: 'We couldn’t save the port rules',
  setSecurityLevel: 'We couldn’t change your WiFi security',
  setWifi: 'We couldn’t change your WiFi name and password',
  wakeDevice: 'We couldn’t wake the device',
  wakeProfile: (name: string) => `We couldn’t wake ${name}`,
} as const;
