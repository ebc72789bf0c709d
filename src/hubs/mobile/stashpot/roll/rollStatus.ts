import { ScreenRegistry } from 'helpers/screens';

export const RollStatus = {
  INITIAL: 'initial',
  ROLLING: 'rolling',
  SUCCESS: 'success',
  FAILED: 'failed',
  /** The customer has not saved enough data. */
  RESTRICTED: 'restricted',
} as const;
export type RollStatus = (typeof RollStatus)[keyof typeof RollStatus];

export const SimSelectionState = {
  INITIAL: 'initial',
  SUCCESS: 'success',
  FAILED: 'failed',
} as const;
export type SimSelectionState = (typeof SimSelectionState)[keyof typeof SimSelectionState];

const { INITIAL, ROLLING, SUCCESS, FAILED, RESTRICTED } = RollStatus;

export type RollEvent = 'enough' | 'tooLittle' | 'sent' | 'confirmed' | 'failed' | 'restarted';

const transitions: Record<RollStatus, Partial<Record<RollEvent, RollStatus>>> = {
  [INITIAL]: { tooLittle: RESTRICTED, sent: ROLLING, failed: FAILED, confirmed: SUCCESS },
  [RESTRICTED]: { enough: INITIAL },
  [ROLLING]: { confirmed: SUCCESS, failed: FAILED },
  [SUCCESS]: { restarted: INITIAL },
  [FAILED]: { restarted: INITIAL },
};

/**
 * Returns the next status. Events without a transition leave the status unchanged. For example, a
 * balance update after a successful roll keeps the success status.
 */
export const nextRollStatus = (status: RollStatus, event: RollEvent) =>
  transitions[status][event] ?? status;

const screen = ScreenRegistry.STASHPOT_ROLL_DATA_MODAL.analyticsKey;

type Look = { trackedScreen?: string; ring: SimSelectionState; isLocked: boolean };

export const rollLooks: Record<RollStatus, Look> = {
  [INITIAL]: { trackedScreen: screen, ring: 'initial', isLocked: false },
  [ROLLING]: { ring: 'initial', isLocked: true },
  [SUCCESS]: { trackedScreen: `${screen}-success`, ring: 'success', isLocked: true },
  [FAILED]: { trackedScreen: `${screen}-failed`, ring: 'failed', isLocked: true },
  [RESTRICTED]: {
    trackedScreen: `${screen}-insufficient-data-balance`,
    ring: 'failed',
    isLocked: false,
  },
};
