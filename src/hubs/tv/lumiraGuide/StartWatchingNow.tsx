import { PodImage } from 'content/media';
import { PodSection, SectionText } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { GuideHeading } from './GuideHeading';
import type { BlockProps } from './guideKey';

export function StartWatchingNow({ variant }: BlockProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <>
      <GuideHeading testID="start-watching-lumira-gradient" />
      <PodImage
        mediaIndex={0}
        caption="orvo logo"
        resizeMode="contain"
        style={styles.icon}
        testID="modal-with-body-image"
      />
      <PodSection sectionKey={`.${variant}`} style={styles.body}>
        <SectionText component="body" type="body2" center />
      </PodSection>
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  icon: { width: 60, height: 60, alignSelf: 'center' },
  body: { marginTop: spacing.m, marginHorizontal: spacing.xl },
}));
