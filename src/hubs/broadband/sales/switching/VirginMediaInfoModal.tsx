import { CmsModal } from 'content/frames';
import { Pod, PodSection, SectionText } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenRegistry } from 'helpers/screens';
import { BrandText } from '../pieces/Heading';

/**
 * Explains how to switch from a provider with its own network. Both countries use the text of the
 * UK page.
 */
export function VirginMediaInfoModal() {
  const styles = useThemedStyles(createStyles);

  return (
    <CmsModal
      cmsKey={ScreenRegistry.BROADBAND_PROSPECT_SCREEN_NATIVE.cmsKey}
      isFirstScreen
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
