import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { Page } from 'design/frames';
import { Refresh, ThemedIcon } from 'design/icons';
import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { screens, sections } from 'helpers/analyticsKeys';

const pageKey = 'zuviz3.connectWithWpsArticle';

/**
 * Explains how to connect a device with the hub's WPS button. Leaves out any text that is missing
 * from the content.
 */
export function ConnectWithWpsScreen() {
  const styles = useThemedStyles(createStyles);

  return (
    <CmsModal
      cmsKey={pageKey}
      trackedScreen={screens.connectWithWps}
      testID="connect-with-wps-screen"
    >
      <Pod podKey={pageKey} analyticsName={sections.wpsConnection}>
        {({ getSections }) => {
          const [beforeIcon, afterIcon, closing] = getSections();
          const picture = afterIcon?.media?.[0];
          return (
            <Page spacing="ml" style={styles.page}>
              <PodImage
                mediaKey=".wps"
                resizeMode="contain"
                style={styles.firstPicture}
                testID="connect-with-wps-first-image"
              />
              <PodText component="body" type="body1" center />
              <Divider viewStyle={styles.divider} />
              <Text type="body1">
                {beforeIcon?.body_text} <ThemedIcon Icon={Refresh} size={18} testID="wps-icon" />{' '}
                {afterIcon?.body_text}
              </Text>
              {picture && (
                <CachedImage
                  source={{ uri: picture.asset?.url }}
                  caption={picture.caption}
                  resizeMode="contain"
                  style={styles.secondPicture}
                  testID="connect-with-wps-second-image"
                />
              )}
              {closing && <Text type="body1">{closing.body_text}</Text>}
            </Page>
          );
        }}
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { padding: spacing.l },
  firstPicture: { alignSelf: 'center', width: 120, height: 120 },
  divider: { marginVertical: spacing.s },
  secondPicture: { width: '100%', height: 200 },
}));
