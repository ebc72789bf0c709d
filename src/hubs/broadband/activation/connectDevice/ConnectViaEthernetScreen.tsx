import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodSection, SectionText } from 'content/pod';
import { textStyles, themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';

const entry = ScreenRegistry.CORV_ETHERNET_CONNECTION_SCREEN;

export function ConnectViaEthernetScreen() {
  const styles = useThemedStyles(createStyles);
  return (
    <CmsModal cmsKey={entry} testID="connect-via-ethernet">
      <Pod podKey=".pod" analyticsName={sections.ethernetConnection} style={styles.page}>
        <PodImage mediaKey={`${entry.name}.ethernet`} resizeMode="contain" />
        <Divider testID="divider" />
        <PodSection sectionKey=".text">
          <SectionText component="body" type="screenSubHeading" />
        </PodSection>
        <PodSection sectionKey=".numberedList">
          <SectionText
            component="body"
            type="markdown"
            additionalStyles={textStyles.screenSubHeading}
          />
        </PodSection>
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { flexGrow: 1, gap: spacing.m, padding: spacing.l },
}));
