export type ActivationFacts = {
  isHubReady: boolean;
  /** True if the hub replaces an earlier hub of the same platform. */
  isReplacement: boolean;
  hasActivationTimedOut: boolean;
  isCorvaneAccountActivated: boolean;
};

export type ActivationStage = 'activated' | 'replaced' | 'neverSeen' | 'oldFirmware' | 'activating';

/** The first rule that matches applies. A hub that is activated but not ready has old firmware. */
export function decideActivationStage(now: ActivationFacts): ActivationStage {
  if (now.isHubReady) return now.isReplacement ? 'replaced' : 'activated';
  if (!now.hasActivationTimedOut) return 'activating';
  return now.isCorvaneAccountActivated ? 'oldFirmware' : 'neverSeen';
}
