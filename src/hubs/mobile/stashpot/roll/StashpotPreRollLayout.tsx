import { mobile } from 'config/copy/mobile';
import { SectionButton } from 'content/buttons';
import { PodSection, SectionText } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { View } from 'react-native';
import { FadeAnimationWrapper } from './animations';
import { CheckingText } from './CheckingText';
import { RollStatus } from './rollStatus';
import { StashpotStepper } from './StashpotStepper';
import type { Roll } from './useRoll';

/** Shows the amount to roll, and the button that rolls it. */
export function StashpotPreRollLayout({ roll }: { roll: Roll }) {
  const styles = useThemedStyles(createStyles);
  const isRolling = roll.status === RollStatus.ROLLING;
  const place = roll.sims.findIndex(({ id }) => id === roll.sim?.id) + 1;
  const element = `${elements.rollDataSimPlan}-${place}-${roll.amount}`;

  return (
    <PodSection sectionKey="rollDataSection">
      {roll.isChecking ? (
        <View style={styles.amount}>
          <CheckingText />
        </View>
      ) : (
        <FadeAnimationWrapper isVisible={!isRolling} style={styles.amount}>
          <SectionText component="heading" type="body1Secondary" center />
          <StashpotStepper
            values={roll.increments}
            value={roll.amount}
            onChange={roll.chooseAmount}
          />
        </FadeAnimationWrapper>
      )}
      <SectionButton
        ctaKey="rollData"
        component="spinner"
        isActive={isRolling}
        transparentOverlay
        accessibilityLabel={roll.isChecking ? mobile.stashpotRollData.checking : undefined}
        isPII
        analyticsElement={formatStringForAdobeAnalytics(element)}
        onPress={roll.roll}
        testID="roll-data-button"
      />
    </PodSection>
  );
}

const createStyles = themed(({ spacing }) => ({
  amount: { flexGrow: 1, justifyContent: 'center', gap: spacing.ml, marginBottom: spacing.l },
}));
