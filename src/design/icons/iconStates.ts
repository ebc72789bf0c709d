import type { ColorName } from 'design/theme';

/** Maps each icon state to a theme colour. */
export const iconStates = {
  default: 'grey70',
  backgroundDark: 'white',
  selected: 'action',
  positive: 'positive',
  negative: 'negative',
  activeTab: 'activeTab',
  inactiveTab: 'inactiveTab',
  iconPrimary: 'iconPrimary',
  paused: 'grey20',
  error: 'negativeDark',
  white: 'white',
  attention: 'attention',
  downtime: 'deviceDowntime',
  blue: 'buttonPrimaryBackground',
  attentionDark: 'attentionDark',
  disabled: 'disabled',
  prioritised: 'prioritised',
} as const satisfies Record<string, ColorName>;

export type IconState = keyof typeof iconStates;

export const IconStateNames = Object.keys(iconStates) as IconState[];
