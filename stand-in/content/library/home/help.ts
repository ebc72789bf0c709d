import { link, type PodDraft } from '../../editor';

export const help: Record<string, PodDraft> = {
  'zuviz3.livePersonConversationTile': {
    heading: 'You have a new chat message',
    sub_heading: 'Carry on with your chat',
    media: { '.media': 'chatIcon' },
  },
  'zuviz3.orvoAssistant.button': {
    buttons: {
      '.cta': {
        text: 'Orvo Assistant',
        accessible_title: 'Ask the Orvo Assistant',
        url: link.site('/help/assistant'),
      },
    },
  },
};
