import type { PictureName } from '../../../pictures';
import { asset, product } from '../../editor';

/**
 * Selling points about the speed of the line. `sub_heading` is the name of the icon. The app hides
 * a selling point if it does not know the speed in the heading.
 */
const speeds = {
  'ksp-speed-est-download': {
    heading: 'Download: %%estimatedDownloadSpeed%%',
    sub_heading: 'downloadLinear',
    body: 'What you can expect at your hub, even at the busiest time of day.',
  },
  'ksp-speed-est-upload': {
    heading: 'Upload: %%estimatedUploadSpeed%%',
    sub_heading: 'uploadLinear',
    body: 'For video calls, backups and sending photos.',
  },
  'ksp-speed-min-guarantee': {
    heading: 'Guaranteed: %%minGuaranteedSpeed%%',
    sub_heading: 'stopwatchLinear',
    body: 'If downloads stay slower than this for three days running, you get a month’s money back.',
  },
};

const line = (key: string, heading: string, name: PictureName, room: string, mark?: PictureName) =>
  product(key, {
    heading,
    picture: name,
    product: { thumbnail: mark && asset(mark) },
    sections: {
      ...speeds,
      'ksp-other-devices': {
        heading: room,
        sub_heading: 'wifiLockCircleLinear',
        body: 'Your devices share the line. Over WiFi, walls and distance slow each one a little.',
      },
    },
  });

export const fullFibre150 = line(
  'KOVA_BB_FULL_FIBRE_150',
  'Full Fibre 150',
  'fullFibre150Name',
  'Room for 30 devices',
  'fibreMarkIcon',
);
export const fullFibre500 = line(
  'KOVA_BB_FULL_FIBRE_500',
  'Full Fibre 500',
  'fullFibre500Name',
  'Room for 80 devices',
  'fibreMarkIcon',
);
export const fullFibre900 = line(
  'KOVA_BB_FULL_FIBRE_VELOCOR',
  'Full Fibre 900',
  'fullFibre900Name',
  'Room for 120 devices',
  'fibreMarkIcon',
);
export const fullFibre2500 = line(
  'KOVA_BB_FULL_FIBRE_2500',
  'Full Fibre 2500',
  'fullFibre2500Name',
  'Room for 250 devices',
  'fibreMarkIcon',
);
export const ultrafast = line(
  'KOVA_BB_ULTRAFAST_MAX',
  'Ultrafast',
  'ultrafastName',
  'Room for 80 devices',
  'fibreMarkIcon',
);
export const superfast80 = line(
  'KOVA_BB_SUPERFAST_80',
  'Superfast 80',
  'superfast80Name',
  'Room for 15 devices',
);
export const anyOtherLine = line(
  'KOVA_BB_FALLBACK_PRODUCT',
  'Orvo Broadband',
  'broadbandName',
  'Room for the whole home',
);

export const anytime = product('ST_VOIP_ANYTIME_GBR', {
  heading: 'Anytime UK Calls',
  sub_heading:
    'Call UK landlines and mobiles at any time of day, for up to an hour at a time. Hang up and redial to talk for longer.',
});

export const freetime = product('ST_VOIP_FREETIME_ROI', {
  heading: 'Freetime',
  sub_heading:
    'Call Irish landlines for free from 6pm to 8am and all weekend, for up to an hour at a time.',
});
