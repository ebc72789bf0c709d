import { useNavigation } from '@react-navigation/native';
import { KovaRemoteConfig } from 'config/remote';
import { environmentUrl } from 'config/urls';
import { PodImage } from 'content/media';
import { usePodContext } from 'content/pod';
import { LabsFeature } from 'core/store/labsPreferencesSlice';
import type { ScreenName } from 'design/navigation';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { SmallTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { isTrue } from 'helpers/values';
import { Platform } from 'react-native';
import { useLabsFeatures } from 'telemetry/labs/useLabsFeatures';
import { type RollFlagParams, type SimRecord, toRollData } from '../shared/params';

const roll = {
  ctaKey: '.cta.rollData',
  mediaKey: 'zuviz3.mobile.rotate.icon',
  iconSize: 55,
  element: elements.rollDataTile,
  pageTestID: 'roll-data-modal',
};
const manage = {
  ctaKey: '.cta.manage.sim',
  mediaKey: 'zuviz3.customerProducts.mobile.activateSimIcon',
  iconSize: 50,
  element: elements.manageSimTile,
  pageTestID: 'manage-sim-modal',
};
type Entry = typeof roll | typeof manage;

type Props = RollFlagParams & {
  sim: SimRecord;
  /** Closes the menu and opens the next sheet. */
  navigateWithAnimation(name: ScreenName, params: object): void;
};

/**
 * Each tile opens a screen of the app if the tile's feature is switched on, and the website
 * otherwise.
 */
export function SimMenuTiles({
  sim,
  canRollData,
  hasEnoughDataToRoll,
  navigateWithAnimation,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const { getCtaText, getCtaURL } = usePodContext().helpers;
  const rollsInApp = KovaRemoteConfig.FEATURE_FLAG_SHOW_NATIVE_STASHPOT_ROLL_DATA_SCREEN;
  const managesInApp = useLabsFeatures()[LabsFeature.NATIVE_MOBILE_SETTINGS];

  const openPage = ({ ctaKey, pageTestID }: Entry) =>
    navigateWithAnimation(ScreenNames.DYNAMIC_HEIGHT_WEB_VIEW_MODAL, {
      title: getCtaText(ctaKey),
      url: environmentUrl(getCtaURL(ctaKey), { serviceInstanceId: sim.id }),
      testID: pageTestID,
    });
  const openRoll = () =>
    rollsInApp
      ? navigate(...toRollData({ selectedSimId: sim.id, hasEnoughDataToRoll }))
      : openPage(roll);
  const openSettings = () =>
    managesInApp ? navigate(ScreenNames.MOBILE_SETTINGS_MODAL, { sim }) : openPage(manage);

  return (
    <StylableSection name={sections.simMenu} style={styles.row}>
      {(!rollsInApp || isTrue(canRollData)) && <SimMenuTile entry={roll} onPress={openRoll} />}
      <SimMenuTile entry={manage} onPress={openSettings} />
    </StylableSection>
  );
}

function SimMenuTile({ entry, onPress }: { entry: Entry; onPress(): void }) {
  const styles = useThemedStyles(createStyles);
  const { ctaKey, mediaKey, iconSize, element } = entry;

  return (
    <SmallTile
      text={usePodContext().helpers.getCtaText(ctaKey)}
      icon={<PodImage mediaKey={mediaKey} style={{ width: iconSize, height: iconSize }} />}
      gradientStyle="mobilePrimaryGradient"
      noPadding
      accessibilityRole="button"
      analyticsElement={element}
      onPress={onPress}
      containerStyle={styles.tile}
      viewStyle={styles.content}
      testID={element}
    />
  );
}

const createStyles = themed(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    gap: spacing.m,
    padding: spacing.m,
    paddingBottom: Platform.OS === 'android' ? spacing.xl : spacing.l,
  },
  tile: { flex: 1 },
  content: {
    minHeight: 150,
    justifyContent: 'center',
    marginVertical: 0,
    paddingHorizontal: spacing.xs,
  },
}));
