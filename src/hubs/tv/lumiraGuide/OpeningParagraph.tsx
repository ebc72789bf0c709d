import { PodImage } from 'content/media';
import { PodText, usePodContext } from 'content/pod';
import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { themed, useThemedStyles } from 'design/theme';
import { VideoWrapper } from 'design/video';
import { GuideHeading } from './GuideHeading';

export function OpeningParagraph() {
  const styles = useThemedStyles(createStyles);
  const isMotionReduced = useIsMotionReduced();
  const { asset, logo: poster } = usePodContext().helpers.getMediaByIndex(0) ?? {};

  return (
    <>
      <GuideHeading
        textType="heading1"
        gradientStyle="orvoPrimaryGradient"
        testID="lumira-gradient-title"
      />
      {asset?.content_type?.includes('video/mp4') ? (
        <VideoWrapper
          url={asset.url}
          poster={poster?.url}
          controls={false}
          paused={isMotionReduced}
          repeat
          style={styles.film}
        />
      ) : (
        asset && <PodImage mediaIndex={0} fallbackStyles={styles.fallback} />
      )}
      <PodText component="body" type="body2" center style={styles.body} />
    </>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  film: { width: '85%', aspectRatio: 1, alignSelf: 'center', borderRadius: spacing.m },
  fallback: { minHeight: 210, backgroundColor: colors.grey20 },
  body: { marginTop: spacing.m, marginHorizontal: spacing.xl },
}));
