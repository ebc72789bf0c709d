import { actions, notifications, opens } from '../../editor';

export const troubles = notifications({
  RED_RAG_STATUS: {
    heading: 'We’ve found a problem',
    subheading: 'Service status',
    description: '%%lastChecked%%Let’s get your broadband back on its feet.',
    tags: ['SERVICE_STATUS'],
  },
  GREY_RAG_STATUS: {
    heading: 'We couldn’t check your services',
    subheading: 'Service status',
    description: '%%lastChecked%%If something isn’t right, run a quick check.',
    tags: ['SERVICE_STATUS'],
  },
});

export const check = actions({
  'service-checker': ['Service Checker', opens.inApp('/servicechecker')],
});
