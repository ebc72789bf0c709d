import { useNavigation } from '@react-navigation/native';
import { mobile } from 'config/copy/mobile';
import { PodButton } from 'content/buttons';
import { Pod, PodSection, PodText } from 'content/pod';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { setAccessibilityFocus } from 'design/focus';
import { noFocusRing } from 'design/focus/noFocusRing';
import { Section } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { FadeAnimationWrapper } from './animations';
import { RollMessage } from './RollMessage';
import { RollStatus, rollLooks } from './rollStatus';
import { StashpotPostRollLayout } from './StashpotPostRollLayout';
import { StashpotPreRollLayout } from './StashpotPreRollLayout';
import { StashpotRollOverDataCarousel } from './StashpotRollOverDataCarousel';
import { getSimName } from './simName';
import { TextOverIcon } from './TextOverIcon';
import type { Roll } from './useRoll';

/** Renders the balance, the SIMs, and below them the actions that are possible now. */
export function RollContent({ roll }: { roll: Roll }) {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const { isRoiCustomer } = useAppSelector(selectUser);
  const { status, sim, sims, amount } = roll;
  const { ring, isLocked } = rollLooks[status];
  const names = { amountToRoll: amount, simFriendlyName: getSimName(sim, isRoiCustomer) };

  return (
    <Pod podKey=".rollData" fieldData={{ ...names, simPhoneNumber: sim?.phoneNumber }}>
      <Balance balance={roll.balance} />
      {sim && (
        <>
          <Question roll={roll} />
          <StashpotRollOverDataCarousel
            sims={sims}
            selectedSimId={sim.id}
            onSelectSim={roll.chooseSim}
            simSelectedState={ring}
            scrollEnabled={!isLocked}
          />
          <Section name={sections.rollData}>
            <View style={styles.actions}>
              <StatusActions roll={roll} names={names} />
              <PodButton
                ctaKey="viewStashpotActivity"
                type="plain"
                analyticsElement={elements.viewStashpotActivity}
                onPress={() => navigate(ScreenNames.STASHPOT_ACTIVITY_MODAL)}
                containerStyle={styles.activity}
                testID="view-activity-button"
              />
            </View>
          </Section>
        </>
      )}
    </Pod>
  );
}

/**
 * Renders the heading. Moves the focus of screen readers and the keyboard to it when the customer
 * starts another roll.
 */
function Question({ roll: { status, isChoosingAgain } }: { roll: Roll }) {
  const styles = useThemedStyles(createStyles);
  const question = useRef<View>(null);

  useEffect(() => {
    if (isChoosingAgain) setAccessibilityFocus(question);
  }, [isChoosingAgain]);

  return (
    <FadeAnimationWrapper isVisible={status === RollStatus.INITIAL}>
      <View ref={question} accessible style={[styles.heading, noFocusRing]}>
        <PodText component="heading" type="body1Secondary" center />
      </View>
    </FadeAnimationWrapper>
  );
}

const Balance = ({ balance }: { balance: string }) => (
  <PodSection sectionKey="stashImageSection">
    {({ getMediaByIndex, getText }) => {
      const imageUri = getMediaByIndex(0)?.asset?.url;
      return (
        !!imageUri && (
          <TextOverIcon
            imageUri={imageUri}
            overlayText={balance}
            subOverlayText={getText().sub_heading}
            accessibilityLabel={mobile.stashpotRollData.stashpotSavedData.accessibilityLabel(
              balance,
            )}
          />
        )
      );
    }}
  </PodSection>
);

function StatusActions({ roll, names }: { roll: Roll; names: Record<string, string> }) {
  switch (roll.status) {
    case RollStatus.INITIAL:
    case RollStatus.ROLLING:
      return <StashpotPreRollLayout roll={roll} />;
    case RollStatus.SUCCESS:
      return <StashpotPostRollLayout outcome="success" names={names} onPress={roll.startAgain} />;
    case RollStatus.FAILED:
      return <StashpotPostRollLayout outcome="failure" onPress={roll.startAgain} />;
    case RollStatus.RESTRICTED:
      return (
        <PodSection sectionKey="rollRestricted">
          <RollMessage testID="restricted-text" />
        </PodSection>
      );
  }
}

const createStyles = themed(({ spacing }) => ({
  heading: { marginTop: spacing.m, marginBottom: spacing.xxs, marginHorizontal: spacing.l },
  actions: { flexGrow: 1, width: '85%', alignSelf: 'center' },
  activity: { marginTop: spacing.s, marginBottom: spacing.l },
}));
