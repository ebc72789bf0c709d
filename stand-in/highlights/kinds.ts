import type { Highlight } from 'core/gateway/schema';

export type HighlightDraft = Omit<Highlight, 'id' | 'cta'> & {
  /** Where the highlight appears. If both are listed, an experiment in the app decides. */
  as: ('update' | 'action')[];
  /** The id of the app action to open. */
  opens: string;
};

const dismissable: Highlight['behaviours'] = ['DISMISSABLE'];

/** Every highlight that an account can have, by kind. */
export const highlightKinds = {
  FAILED_PAYMENT: {
    as: ['update', 'action'],
    opens: 'debt_payment_failure_zelt_action',
    heading: 'You’ve missed a payment',
    subHeading: 'Your bill',
    description: 'Your last Direct Debit didn’t go through. Pay now to keep watching.',
    category: 'PAYMENTS',
    icon: 'linearAlert',
    severity: { level: 'CRITICAL' },
  },
  CANCELLED_MANDATE: {
    as: ['update'],
    opens: 'cancelled_mandate_action',
    heading: 'Your Direct Debit was cancelled',
    description: 'Set up a new one before your next bill.',
    category: 'PAYMENTS',
  },
  UNREAD_MESSAGES: {
    as: ['update'],
    opens: 'unread_messages_action',
    heading: 'You have an unread message',
    description: 'Your TV offer ends soon. Here’s what happens next.',
    category: 'MESSAGES',
    behaviours: dismissable,
  },
  BILL_READY: {
    as: ['update'],
    opens: 'view-bill',
    heading: 'Your bill is ready',
    description: 'It’s the same as last month, and there’s nothing you need to do.',
    category: 'BILLING',
    behaviours: dismissable,
  },
  LUMIRA_FIRST_BILL: {
    as: ['update'],
    opens: 'lumira-first-bill',
    heading: 'Your first Lumira bill',
    description: 'It looks a little different. We’ll show you why.',
    category: 'BILLING',
    behaviours: dismissable,
  },
  TRIPLE_PLAY_ONBOARDING: {
    as: ['update'],
    opens: 'tv-checklist',
    heading: 'Get ready to watch',
    description: 'Three quick steps, and you’re set for your first night in.',
    category: 'GETTING_STARTED',
    behaviours: dismissable,
    // The app appends the timestamp to the tile's name. Without one, the name stays constant, so
    // editors can refer to it.
    timestamp: null,
  },
  IN_FLIGHT_ORDERS: {
    as: ['update'],
    opens: 'track-order',
    heading: 'We’ve got your order',
    category: 'ORDERS',
  },
  IN_FLIGHT_VISITS_SCHEDULED: {
    as: ['update', 'action'],
    opens: 'track-order',
    heading: 'Your engineer is booked',
    subHeading: 'Your visit',
    category: 'VISITS',
    icon: 'linearHelp',
    behaviours: dismissable,
  },
  CREDIT_AGREEMENT: {
    as: ['action'],
    opens: 'CREDIT_AGREEMENT',
    heading: 'Sign your credit agreement',
    subHeading: 'Orvo Lumira',
    description: 'We can’t send your TV until you’ve signed. It takes about two minutes.',
    icon: 'linearTv',
    severity: { level: 'CRITICAL' },
  },
  RECONTRACTING: {
    as: ['action'],
    opens: 'tripleplay-recontracting',
    heading: 'Your contract ends soon',
    subHeading: 'Your package',
    description: 'Stay for another year and we’ll hold your price.',
    icon: 'linearTv',
  },
  PLUG_IN_HUB: {
    as: ['action'],
    opens: 'set-up-hub',
    heading: 'Your new hub is ready for you',
    subHeading: 'Orvo Broadband',
    description: 'Plug it in with the app beside you. We’ll show you each step.',
    icon: 'linearWifi',
  },
  INSTALL_ESIM: {
    as: ['action'],
    opens: 'install-esim',
    heading: 'Your eSIM is ready',
    subHeading: 'Orvo Mobile',
    description: 'Install it in a couple of minutes. No card, no waiting.',
    icon: 'linearESim',
  },
} satisfies Record<string, HighlightDraft>;

export type HighlightKind = keyof typeof highlightKinds;

/** A kind of highlight, with the details that differ for one customer. */
export type RaisedHighlight = Partial<Highlight> & { id: HighlightKind };
