/** `nextScreen` is the key of a step, or `ACTIVATING`. */
export type NextScreenProps = { nextScreen: string };

export const getNextScreenProps = (nextScreen: string): NextScreenProps => ({ nextScreen });

/** Not the key of a step: ends a guide and starts the wait for the hub. */
export const ACTIVATING = 'activating';

export type HubOnboardingButton = { text: string; nextScreen: NextScreenProps };
export type HubOnboardingStepProgress = { current: number; maximum: number };

/** All keys are complete, not relative to the page. */
export type HubOnboardingContentKey = {
  pageVariant: string;
  pod: { key: string; section?: readonly { key: string }[] };
};

/** One step of a guide. */
export type HubOnboardingScreenConfig = {
  type:
    | 'ContentsPack'
    | 'ImageSelection'
    | 'TextList'
    | 'TextSelection'
    | 'Instructions'
    | 'SingleStep';
  buttons: readonly HubOnboardingButton[];
  contentKey: HubOnboardingContentKey;
  /** How an instruction shows the body text of its content pod. */
  variant?: 'Default' | 'Subtitle' | 'Warning' | 'SubtitleWarning';
  step?: HubOnboardingStepProgress;
  customImageHeight?: { height: number };
};

/** Steps by key. */
export type Steps = Readonly<Record<string, HubOnboardingScreenConfig>>;

export const leadsTo = (nextScreen: string, text = 'Next'): HubOnboardingButton => ({
  text,
  nextScreen: getNextScreenProps(nextScreen),
});

export const content = (
  pageVariant: string,
  pod: string,
  ...sections: string[]
): HubOnboardingContentKey => ({
  pageVariant,
  pod: { key: pod, section: sections.map((key) => ({ key })) },
});
