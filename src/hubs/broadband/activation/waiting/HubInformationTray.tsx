import { CmsPageVariant } from 'content/page';
import { Pod, PodSections, PodText, SectionText } from 'content/pod';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { ThemedIcon, TickInCircle } from 'design/icons';
import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import { OverlayModal } from 'design/sheets/OverlayModal';
import { themed, useIsWindowShort, useThemedStyles } from 'design/theme';
import { ScrollView } from 'react-native';
import { getWaitingPages } from './waitingPages';

type Props = {
  contentKey: string;
  displayModal: boolean;
  setDisplayModal: (isDisplayed: boolean) => void;
};

/** Lists the details of one benefit in a sheet. */
export function HubInformationTray({ contentKey, ...sheet }: Props) {
  const styles = useThemedStyles(createStyles);
  const { hasWifiPack } = useCorvane();
  // A fixed picture would leave too little room for the details.
  const scrollsWhole = useIsWindowShort();

  return (
    <CmsPageVariant cmsPageKey={getWaitingPages(hasWifiPack).trays} alwaysRender>
      {({ isPending }) => (
        <OverlayModal {...sheet} isLoading={isPending}>
          <Pod podKey={contentKey}>
            {({ getMediaByIndex }) => {
              const picture = <Picture uri={getMediaByIndex(0)?.asset_blurhash?.imageURL} />;
              return (
                <>
                  {!scrollsWhole && picture}
                  <ScrollView
                    {...scrollByKeys}
                    contentContainerStyle={styles.points}
                    testID="information-tray"
                  >
                    {scrollsWhole && picture}
                    <PodText
                      component="heading"
                      type="gradient"
                      gradientProps={{ gradientStyle: 'bbPrimaryGradient' }}
                      textType="body1"
                      bold
                      style={styles.title}
                      testID="tray-title"
                    />
                    <PodSections sectionStyle={styles.point}>
                      <ThemedIcon Icon={TickInCircle} size={24} testID="information-tray-icon" />
                      <SectionText
                        component="heading"
                        type="body2"
                        style={styles.words}
                        testID="information-tray-description"
                      />
                    </PodSections>
                  </ScrollView>
                </>
              );
            }}
          </Pod>
        </OverlayModal>
      )}
    </CmsPageVariant>
  );
}

const Picture = ({ uri }: { uri?: string }) =>
  uri ? (
    <CachedImage
      source={{ uri }}
      resizeMode="contain"
      aspectRatio={FAST_IMAGE_DEFAULT_ASPECT_RATIO}
      testID="tray-image"
    />
  ) : null;

const createStyles = themed(({ spacing }) => ({
  points: { gap: spacing.m, padding: spacing.l, paddingBottom: spacing['2xl'] },
  title: { marginHorizontal: 0 },
  point: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  words: { flex: 1 },
}));
