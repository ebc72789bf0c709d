import type { StackScreenProps } from '@react-navigation/stack';
import { mobile } from 'config/copy/mobile';
import { environmentUrl } from 'config/urls';
import { CmsPageVariant, type PageState } from 'content/page';
import { Pod, PodSections } from 'content/pod';
import { useFrameState } from 'design/frames/useFrameState';
import { DynamicHeightModal } from 'design/sheets';
import { LoadingSpinner } from 'design/spinners';
import { GradientText, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { getScreenConfig, ScreenNames, ScreenRegistry } from 'helpers/screens';
import { capitalizeString } from 'helpers/text';
import { View } from 'react-native';
import type { SimRecord } from '../shared/params';
import { SheetError, useTallSheetHeight } from '../shared/SheetError';
import { SettingsCard } from './SettingsCard';
import { useSim } from './useSim';

const { cmsKey } = getScreenConfig(ScreenRegistry.MOBILE_SETTINGS_MODAL);
const shownSections = ['plan-and-data-settings', 'number-switching', 'manage-roaming'];

type Props = StackScreenProps<{ sheet: { sim?: SimRecord | string } | undefined }>;

/** The settings of one SIM. Each one opens a page of the website. */
export function MobileSettings({ route }: Props) {
  const sim = useSim(route.params?.sim);

  return (
    <DynamicHeightModal
      accessibilityLabel={mobile.simDataDialCarousel.yourSim}
      testID="mobile-settings-modal"
    >
      {({ navigateWithAnimation }) => {
        if (!sim) return <SheetError />;
        const openPage = (address: string) =>
          navigateWithAnimation(ScreenNames.WEB_VIEW_MODAL, {
            title: '',
            url: environmentUrl(address, { simIndex: sim.id }),
            testID: 'sim-data-modal',
          });
        return (
          <CmsPageVariant cmsPageKey={cmsKey} alwaysRender>
            {(page) => <Settings page={page} sim={sim} openPage={openPage} />}
          </CmsPageVariant>
        );
      }}
    </DynamicHeightModal>
  );
}

type SettingsProps = { page: PageState; sim: SimRecord; openPage(address: string): void };

function Settings({ page, sim, openPage }: SettingsProps) {
  const styles = useThemedStyles(createStyles);
  const height = useTallSheetHeight();
  const state = useFrameState({ isLoading: page.isPending, isError: page.isError });

  if (state === 'loading') {
    return (
      <View style={[styles.waiting, { height }]}>
        <LoadingSpinner />
      </View>
    );
  }
  if (state !== 'content')
    return <SheetError state={state} error={page.error} retry={page.refetch} />;

  return (
    <Pod podKey={cmsKey} style={styles.settings}>
      <View style={styles.sim}>
        {!!sim.friendlyName && (
          <GradientText
            text={capitalizeString(sim.friendlyName)}
            textType="display1"
            textAlign="center"
            gradientStyle="mobilePrimaryGradient"
            isPII
            testID="mobile-settings-title"
          />
        )}
        {!!sim.phoneNumber && (
          <Text type="heading1" center maxFontSizeMultiplier={1.5} isPII>
            {sim.phoneNumber}
          </Text>
        )}
      </View>
      <PodSections filter={({ key }) => shownSections.includes(key)}>
        {(section) => <SettingsCard section={section} onPress={openPage} />}
      </PodSections>
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  waiting: { justifyContent: 'center' },
  settings: { paddingHorizontal: spacing.m },
  // The number stays close to the name, because further apart it seems to belong to the first card.
  sim: { gap: spacing.xs, marginTop: spacing.l, marginBottom: spacing.m },
}));
