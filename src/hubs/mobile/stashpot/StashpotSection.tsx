import { useNavigation } from '@react-navigation/native';
import { useRemoteSetting } from 'config/remote';
import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { CarouselHeader } from 'design/lists';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { type RollFlags, toRollData } from '../shared/params';
import { chooseRollButton } from './chooseRollButton';

const asTile = {
  component: 'productSettingsTile',
  marginVertical: 's',
  paddingVertical: 'm',
  marginHorizontal: 'm',
} as const;

type Props = RollFlags & {
  stashpotDataRemaining: string;
  isUnlimitedOnly?: boolean;
  onFocusRefetch(): void;
};

/** Shows the saved data, with buttons for rolling it and for exchanging it for rewards. */
export function StashpotSection({
  stashpotDataRemaining,
  isUnlimitedOnly = false,
  onFocusRefetch,
  ...rollFlags
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const { isRoiCustomer } = useAppSelector(selectUser);
  const { pushUserToBrowser } = usePushUserToBrowser();

  const { canRollData, hasEnoughDataToRoll } = rollFlags;
  const rollsInApp = useRemoteSetting('FEATURE_FLAG_SHOW_NATIVE_STASHPOT_ROLL_DATA_SCREEN');
  const rollKey = chooseRollButton({ rollsInApp, isUnlimitedOnly, canRollData });
  const hasRewards = !(isUnlimitedOnly && stashpotDataRemaining === '0MB');

  const openRoll = () => navigate(...toRollData({ hasEnoughDataToRoll }));
  const openRewards = (url: string) =>
    isRoiCustomer
      ? pushUserToBrowser(url)
      : navigate(ScreenNames.DYNAMIC_HEIGHT_MODAL_NAVIGATOR, {
          screen: ScreenNames.STASHPOT_REWARDS_MODAL,
          params: rollFlags,
        });

  return (
    <Pod podKey=".stashpot" fieldData={{ data_remaining: stashpotDataRemaining }}>
      {({ getText }) => (
        <StylableSection
          name={sections.stashpot}
          onFocusRefetch={onFocusRefetch}
          marginTopSize="m"
          showGutter
          testID="stashpot-tile"
        >
          <CarouselHeader header={getText().heading} hideCount />
          <View style={styles.row}>
            <PodImage mediaIndex={0} resizeMode="contain" style={styles.picture} />
            <View style={styles.texts}>
              {!!stashpotDataRemaining && (
                <PodText
                  component="sub_heading"
                  type="gradient"
                  gradientProps={{ gradientStyle: 'mobilePrimaryGradient', textType: 'body1' }}
                  bold
                  style={styles.balance}
                  testID="stashpot-data-remaining"
                />
              )}
              <PodText component="body" type="body2" />
            </View>
          </View>
          {rollKey && (
            <PodButton
              {...asTile}
              ctaKey={rollKey}
              onPress={rollKey === 'native-roll-data' ? openRoll : undefined}
            />
          )}
          {hasRewards && <PodButton {...asTile} ctaKey="stashpot.rewards" onPress={openRewards} />}
        </StylableSection>
      )}
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    marginTop: spacing.m,
    marginBottom: spacing.s,
  },
  picture: { width: spacing['5xl'], height: spacing['5xl'] },
  texts: { flex: 1 },
  balance: { marginHorizontal: 0 },
}));
