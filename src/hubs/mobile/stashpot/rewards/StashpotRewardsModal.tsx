import { StackActions } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { mobile, stashpotRewards as texts } from 'config/copy/mobile';
import { KovaRemoteConfig } from 'config/remote';
import { KovaEnvironmentVariables } from 'config/settings';
import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import { DataRefetchProvider } from 'design/press';
import { DynamicHeightModal } from 'design/sheets';
import { LoadingSpinner } from 'design/spinners';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { isTrue } from 'helpers/values';
import { View } from 'react-native';
import type { JourneyContent } from 'shop/offers/marketing/journeyContent';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { type RollFlagParams, toRollData } from '../../shared/params';
import { useStashBank } from '../../shared/useStashBank';
import { RewardTile } from './RewardTile';
import { OPTIONS_JOURNEY, useRewardJourneys } from './useRewardJourneys';

type Props = StackScreenProps<
  Record<string, object | undefined> & { sheet?: RollFlagParams },
  'sheet'
>;

/** Lists the rewards that the customer can exchange saved data for. */
export function StashpotRewardsModal({ route, navigation }: Props) {
  const styles = useThemedStyles(createStyles);
  const { hasEnoughDataToRoll, canRollData } = route.params ?? {};
  const { dataRemaining, refetchStashpotData } = useStashBank();
  const { journeys, isLoading } = useRewardJourneys();
  const { pushUserToBrowser } = usePushUserToBrowser();
  const picture = KovaEnvironmentVariables.getValue('STASHPOT_REWARDS_IMAGE_URL');

  const rollsInApp = ({ journeyId }: JourneyContent) =>
    journeyId === OPTIONS_JOURNEY &&
    KovaRemoteConfig.FEATURE_FLAG_SHOW_NATIVE_STASHPOT_ROLL_DATA_SCREEN;
  const shown = journeys.filter((journey) => isTrue(canRollData) || !rollsInApp(journey));

  function open(journey: JourneyContent) {
    if (journey.externalUrl) pushUserToBrowser(journey.externalUrl);
    else if (rollsInApp(journey)) {
      navigation.dispatch(StackActions.replace(...toRollData({ hasEnoughDataToRoll })));
    } else if (journey.internalUrl) {
      navigation.navigate(ScreenNames.DYNAMIC_HEIGHT_WEB_VIEW_MODAL, {
        title: texts.pageTitle,
        url: journey.internalUrl,
        testID: 'web-view',
      });
    }
  }

  return (
    <DynamicHeightModal
      title={mobile.title}
      trackedScreen={ScreenRegistry.STASHPOT_REWARDS_MODAL.analyticsKey}
      contentStyle={styles.sheet}
      testID="stashpot-rewards-modal"
    >
      {!!picture && (
        <CachedImage source={{ uri: picture }} aspectRatio={FAST_IMAGE_DEFAULT_ASPECT_RATIO} />
      )}
      <View style={styles.content}>
        <View>
          <Text type="heading2" center testID="data-remaining-text">
            <Text type="heading2" bold>
              {dataRemaining}
            </Text>
            {texts.heading}
          </Text>
          <Text type="heading2" center>
            {texts.subHeading}
          </Text>
        </View>
        <Text type="body2" center>
          {texts.body}
        </Text>
        {isLoading && <LoadingSpinner />}
        <DataRefetchProvider onFocusRefetch={refetchStashpotData}>
          {shown.map((journey) => (
            <RewardTile key={journey.journeyId} journey={journey} onPress={() => open(journey)} />
          ))}
        </DataRefetchProvider>
      </View>
    </DynamicHeightModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  sheet: { paddingTop: 0 },
  content: { gap: spacing.m, padding: spacing.m, paddingVertical: spacing.l },
}));
