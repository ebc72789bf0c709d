import type { PodHelpers } from 'content/pod';
import type { HubOnboardingImage } from '../choices/RadioImage';
import type {
  HubOnboardingContentKey,
  HubOnboardingScreenConfig,
  NextScreenProps,
} from '../data/step';

/** Reads the content of a step from its content pod. */
export function toStepContent(pod: PodHelpers, { pod: { section = [] } }: HubOnboardingContentKey) {
  const help = pod.getCta('help');
  return {
    question: pod.getText().heading,
    description: pod.getText().body,
    additionalInfo: pod
      .getSections()
      .filter(({ key }) => section.some((wanted) => wanted.key === key))
      .map(({ body_text = '', _metadata }) => ({ text: body_text, uid: _metadata?.uid })),
    images: pod.getAllMedia().map(
      ({ key = '', asset, caption = '' }): HubOnboardingImage => ({
        key,
        source: asset?.url ?? '',
        altText: caption,
      }),
    ),
    helpCta: help && { text: help.text ?? '', url: help.url ?? '' },
    cmsCtas: pod.getCtas(),
    disableTransparentizeLast: pod.getTags()?.includes('ztr40') ?? false,
  };
}

/** Every kind of step receives the same props, and uses only some of them. */
export type HubOnboardingStepProps = ReturnType<typeof toStepContent> &
  Omit<HubOnboardingScreenConfig, 'type' | 'contentKey'> & {
    onPress: (next?: NextScreenProps) => void;
  };
