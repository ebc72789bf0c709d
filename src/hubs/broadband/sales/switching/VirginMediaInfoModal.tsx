import { useNavigation } from '@react-navigation/native';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, SectionText } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenRegistry } from 'helpers/screens';
import { BrandText } from '../pieces/Heading';

/** What a switch from another network takes. Both countries read the British page. */
export function VirginMediaInfoModal() {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();

  return (
    <CmsModal
      cmsKey={ScreenRegistry.BROADBAND_PROSPECT_SCREEN_NATIVE.cmsKey}
      isFirstScreen
      // It lies inside the tab, which the frame would close as a whole.
      overrideClose={() => navigation.goBack()}
      testID="virgin-media-info-modal"
    >
      <Pod podKey=".switching" showGutter>
        <PodSection sectionKey=".virginMediaInfo" style={styles.section}>
          {({ getText }) => (
            <>
              <BrandText text={getText().sub_heading} testID="virgin-media-info-heading" />
              <SectionText component="body" type="body1" testID="virgin-media-info-body" />
            </>
          )}
        </PodSection>
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  section: { gap: spacing.l, marginVertical: spacing.l },
}));
