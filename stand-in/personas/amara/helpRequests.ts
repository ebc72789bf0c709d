import { inDays } from '../dates';
import type { HelpRequest } from '../persona';

export const amarasHelpRequests = (): HelpRequest[] => [
  {
    reference: 'HR-48213',
    subject: 'The bedroom remote keeps sticking',
    isOpen: true,
    updates: [
      {
        from: 'customer',
        date: inDays(-3),
        text: 'The volume button on the mini box’s remote sticks. New batteries haven’t helped.',
      },
      {
        from: 'team',
        date: inDays(-2),
        text: 'Sorry about that, Amara. Wipe around the button with a dry cloth and give it a day or two. If it still sticks, tell us here and we’ll post you a new one.',
      },
    ],
  },
  {
    reference: 'HR-39570',
    subject: 'Weak WiFi in the garden room',
    isOpen: false,
    updates: [
      {
        from: 'customer',
        date: inDays(-34),
        text: 'Video calls keep freezing in the garden room.',
      },
      {
        from: 'team',
        date: inDays(-33),
        text: 'It’s a long way from your hub, so we’ve sent you another Ample pod, free of charge.',
      },
    ],
  },
];
