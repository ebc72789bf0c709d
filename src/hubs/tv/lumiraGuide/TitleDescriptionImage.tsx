import { PodImage } from 'content/media';
import { PodText, usePodContext } from 'content/pod';
import { themed, useThemedStyles, useWindowSize } from 'design/theme';
import { device } from 'platform/device';
import { GuideHeading } from './GuideHeading';

function getPictureHeight(screenHeight: number) {
  if (device.isTablet) return screenHeight >= 1200 ? 900 : 800;
  return screenHeight <= 700 ? 350 : 400;
}

/** Renders the heading, the body and the picture of the surrounding pod, if it has them. */
export function TitleDescriptionImage() {
  const styles = useThemedStyles(createStyles);
  const height = getPictureHeight(useWindowSize().height);
  const { getText, getMediaUrlByIndex } = usePodContext().helpers;

  return (
    <>
      <GuideHeading testID="title-lumira-gradient" />
      <PodText component="body" type="body2" center optional style={styles.body} />
      {!!getMediaUrlByIndex(0) && (
        <PodImage
          mediaIndex={0}
          caption={getText().heading}
          style={{ height }}
          testID="title-fallback-image"
        />
      )}
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  body: { marginHorizontal: spacing.xl, marginBottom: spacing.m },
}));
