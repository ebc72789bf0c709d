import { type MediaDraft, type PodDraft, page } from '../../editor';

const hub: MediaDraft = { picture: 'hubPacked', caption: 'Your new hub' };
const archedHub: MediaDraft = { picture: 'archedHubPacked', caption: 'Your new hub' };
const power: MediaDraft = { picture: 'packedPowerCable', caption: 'Power cable' };
const purple: MediaDraft = { picture: 'packedBroadbandCable', caption: 'Purple cable' };
const blue: MediaDraft = { picture: 'packedFibreCable', caption: 'Blue cable' };
const filter: MediaDraft = { picture: 'packedMicrofilter', caption: 'Microfilter' };
const phone: MediaDraft = { picture: 'packedPhone', caption: 'Home phone' };

const pack = (...media: MediaDraft[]): PodDraft => ({
  heading: 'What you’ll need',
  body: 'Open the box, and take these to where your hub will stand.',
  media,
});

/** A note about the last picture. If a pod has a note, the app fades its last picture. */
const note = (body: string) => ({ 'zuviz3.hubonboarding.contentspack.section': { body } });

const sogeaPack = {
  ...pack(hub, power, purple, phone),
  sections: note('You’ll only need your **home phone** if you use a landline.'),
};

export const sogea = page('zuviz3.hubOnboarding.contentsPack.sogea', {
  pods: {
    'zuviz3.hubonboarding.contentspack.sogea.oneport': sogeaPack,
    'zuviz3.hubonboarding.contentspack.sogea.twoport': sogeaPack,
  },
});

export const fttc = page('zuviz3.hubOnboarding.contentsPack.fttc', {
  pods: {
    'zuviz3.hubonboarding.contentspack.fttc.oneport': pack(hub, power, purple, filter),
    'zuviz3.hubonboarding.contentspack.fttc.twoport': {
      ...pack(hub, power, purple, filter),
      sections: note('Leave the **microfilter** in the box. Your socket has one built in.'),
    },
  },
});

export const fttp = page('zuviz3.hubOnboarding.contentsPack.fttp', {
  pods: {
    'zuviz3.hubonboarding.contentspack.fttp.hubnova': pack(hub, power, blue),
    'zuviz3.hubonboarding.contentspack.fttp.ztr40': {
      ...pack(archedHub, power, blue, purple),
      tags: ['ztr40'],
      sections: {
        'zuviz3.AdditionalSectionInfo.first': {
          body: 'The **blue** cable is for a fibre box, the **purple** one for a phone socket. You’ll need only one.',
        },
      },
    },
  },
});
