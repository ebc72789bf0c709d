/** Experiments by the names that the operator gave them. */
export const ExperimentNames = {
  ENABLE_VIP_TAB_BAR_BADGE: 'enable_vip_tab_bar_badge',
} as const;

export type ExperimentName = (typeof ExperimentNames)[keyof typeof ExperimentNames];
