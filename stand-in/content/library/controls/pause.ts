import { page } from '../../editor';

export const pauseDevice = page('corv.pauseDevice.screen', {
  title: 'Pause device',
  pods: {
    '.pod': {
      sub_heading: 'How long shall we pause {{deviceName}}?',
      body: 'It will be off the internet until the time is up. You can wake it sooner whenever you like.',
      buttons: { '.pauseButton': { text: 'Pause device', active: 'Pausing' } },
    },
  },
});

export const pauseProfile = page('corv.profilePause.screen', {
  title: 'Pause profile',
  pods: {
    '.pod': {
      heading: 'How long a break for {{profileName}}?',
      body: 'Every device in this profile will be off your WiFi until the time is up. Mobile data isn’t affected.',
      buttons: { pauseDevicesCta: { text: 'Pause all devices', active: 'Pausing' } },
    },
    '.confirmAlert': {
      heading: 'Pause all devices for {{profileName}}?',
      body: 'Calls, games and downloads will stop straight away, so you may want to warn them first.',
      buttons: { '.cancel': 'Not now', '.confirm': 'Pause' },
    },
  },
});
