import { link, page } from '../../editor';

const onTo = (pod: string) => link.to('CORV_POD_NAVIGATOR', 'CORV_POD_INTRO_MODAL', { pod });

export const introduction = page('corv.podOnboarding.intro', {
  title: 'Set up your pod',
  pods: {
    '.connect': {
      tags: ['template:callout'],
      heading: 'Let’s add your pod',
      sub_heading: 'It plugs straight into the wall, and carries your WiFi further.',
      body: 'This takes about 5 minutes.',
      picture: 'podToMains',
      buttons: { next: ['Get started', onTo('.location')] },
    },
    '.location': {
      tags: ['template:content-image'],
      heading: 'Halfway is best',
      body: 'Plug your pod in halfway between your hub and the room where the WiFi is weak. A hall or landing is ideal.',
      picture: 'podHalfway',
      buttons: { next: ['Next', onTo('.signal')] },
    },
    '.signal': {
      tags: ['template:image-bullet'],
      heading: 'Give it a clear signal',
      picture: 'podSignal',
      sections: [
        'Use a wall socket, not an extension lead.',
        'Keep it out from behind furniture and curtains.',
        'Stay within two rooms of your hub or another pod.',
      ],
      buttons: { next: ['Done', link.to('CORV_POD_NAVIGATOR', 'CORV_FINDING_POD_MODAL')] },
    },
  },
});
