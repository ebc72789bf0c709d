import { link, page } from '../../editor';

export const hub = page('corv.hubDetail.screen', {
  title: 'Your hub',
  pods: { '.pod': { sub_heading: 'About this hub' } },
});

export const pod = page('corv.extenderDetail.screen', {
  title: 'Your pod',
  pods: {
    '.pod': {
      sections: {
        '.placementTips': { body: 'Where to put your pod' },
        '.extenderInformation': { body: 'About this pod' },
        '.connectedDevices': {},
      },
      buttons: {
        '.connectPod': 'Connect this pod',
        '.reconnectPod': 'Reconnect this pod',
        '.problemSetup': ['Pod won’t connect?', link.site('/help/articles/pod-will-not-connect')],
      },
    },
  },
});
