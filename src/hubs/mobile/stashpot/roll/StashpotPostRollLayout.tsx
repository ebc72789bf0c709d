import { SectionButton } from 'content/buttons';
import { PodSection } from 'content/pod';
import { elements } from 'helpers/analyticsKeys';
import { RollMessage } from './RollMessage';

const outcomes = {
  success: { sectionKey: 'rollSuccess', ctaKey: 'rollMoreData', element: elements.rollMoreData },
  failure: {
    sectionKey: 'rollFailed',
    ctaKey: 'resetToTryAgain',
    element: elements.resetAndTryAgain,
  },
};

type Props = { outcome: keyof typeof outcomes; names?: Record<string, string>; onPress(): void };

/** Shows the result of a roll, with a button for starting another. */
export function StashpotPostRollLayout({ outcome, names, onPress }: Props) {
  const { sectionKey, ctaKey, element } = outcomes[outcome];
  return (
    <PodSection sectionKey={sectionKey}>
      <RollMessage
        names={names}
        isFailure={outcome === 'failure'}
        testID={`${outcome}-layout-text`}
      />
      <SectionButton
        ctaKey={ctaKey}
        analyticsElement={element}
        onPress={onPress}
        testID={`${outcome}-layout-button`}
      />
    </PodSection>
  );
}
