import { link, page } from '../../editor';

const toMoreDevices = link.push('CORV_CONNECT_MORE_DEVICES');

export const confirmConnection = page('corv.confirmDeviceConnection.modal', {
  title: 'Connect to WiFi',
  pods: {
    '.pod': {
      body: 'You’re connected if you can see {{icon}} at the top of your screen.',
      media: { '.wifiIcon': 'phoneJoined' },
      buttons: {
        '.next': ['Yes, I can see it', toMoreDevices],
        '.retry': { text: 'Try again', description: 'Nothing there after a few seconds?' },
      },
    },
  },
});

export const retryConnection = page('corv.retryDeviceConnection.modal', {
  title: 'Connect to WiFi',
  pods: {
    '.pod': {
      body: 'Scan the WiFi card from the box with your camera. If you’ve had an Orvo hub before, use the name and password you know.',
      media: {
        '.image.connectToWifi': 'phoneJoining',
        'corv.featureOnboardingWifi.modal.qrCard': 'wifiCard',
      },
      buttons: {
        '.retry': {
          text: 'Connect to WiFi',
          active: 'Connecting',
          description: 'Stand near your hub, and tap Join when your phone asks.',
        },
        '.skip': ['Skip for now', toMoreDevices],
      },
    },
  },
});

export const connectionError = page('corv.deviceConnectionError.modal', {
  title: 'Connect to WiFi',
  pods: {
    '.pod': {
      heading: 'We couldn’t connect your phone',
      disclaimer: 'Stand near your hub with WiFi switched on, and tap Join when your phone asks.',
      buttons: {
        retry: { text: 'Try again', active: 'Connecting' },
        manual: ['Connect it myself', link.push('CORV_FEATURE_ONBOARD_CONNECT_WIFI')],
        skip: ['Skip for now', toMoreDevices],
      },
    },
  },
});
