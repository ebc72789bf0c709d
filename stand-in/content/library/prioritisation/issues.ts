import { link, type PodDraft, page } from '../../editor';

const weakSignal: PodDraft = {
  picture: 'warningSpot',
  heading: 'This device has a weak signal',
  body: 'Priority can’t make a signal stronger. Move the device closer to your hub to feel the difference.',
};

const connectedToPod: PodDraft = {
  picture: 'warningSpot',
  heading: 'This device is connected to a pod',
  body: 'Priority works best straight from your hub. Through a pod, you may notice less of a difference.',
};

const inDowntime = (then: string): PodDraft => ({
  picture: 'warningSpot',
  heading: 'This device is in downtime',
  body: `Its profile is having a break from the WiFi. End the downtime, then come back to ${then}.`,
  buttons: { 'manage-downtime': 'Manage downtime', cancel: 'Cancel' },
});

const orGoOn = (confirm: string): PodDraft['buttons'] => ({
  'connection-tips': ['Tips for a better connection', link.site('/help/articles/connection-tips')],
  confirm,
  cancel: 'Cancel',
});

export const prioritisationIssues = page('corv.devicePrioritisation.issues', {
  title: 'Device Priority',
  pods: {
    '.weakSignal': { ...weakSignal, buttons: orGoOn('Prioritise anyway') },
    '.weakSignal.extend': { ...weakSignal, buttons: orGoOn('Extend anyway') },
    '.connectedToPod': { ...connectedToPod, buttons: orGoOn('Prioritise anyway') },
    '.connectedToPod.extend': { ...connectedToPod, buttons: orGoOn('Extend anyway') },
    '.inDowntimeSchedule': inDowntime('give it priority'),
    '.inDowntimeSchedule.extend': inDowntime('add more time'),
  },
});
