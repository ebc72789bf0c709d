export type ActivationFacts = {
  isHubReady: boolean;
  /** It has taken the place of an earlier hub of the platform. */
  isReplacement: boolean;
  hasActivationTimedOut: boolean;
  isCorvaneAccountActivated: boolean;
};

export type ActivationStage = 'activated' | 'replaced' | 'neverSeen' | 'oldFirmware' | 'activating';

/** The first rule that holds wins. A hub that is activated and not ready has old firmware. */
export function decideActivationStage(now: ActivationFacts): ActivationStage {
  if (now.isHubReady) return now.isReplacement ? 'replaced' : 'activated';
  if (!now.hasActivationTimedOut) return 'activating';
  return now.isCorvaneAccountActivated ? 'oldFirmware' : 'neverSeen';
}
