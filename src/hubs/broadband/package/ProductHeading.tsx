import { CmsImage, PodImage } from 'content/media';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useFontScale, useIsFontScaled, useTheme, useThemedStyles } from 'design/theme';
import { EventError } from 'helpers/events';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { usePackagePlaybackContext } from './PackagePlaybackProvider';
import { useLogoShape } from './useLogoShape';

/**
 * Renders the package's logo, or its name on the bill if there is no logo or the text size is very
 * large.
 */
export function ProductHeading() {
  const styles = useThemedStyles(createStyles);
  const isTextVeryLarge = useIsFontScaled('extraLarge');
  const { broadbandContent, userBroadbandAndTalkProducts } = usePackagePlaybackContext();
  const billName = userBroadbandAndTalkProducts?.broadband?.billName ?? '';
  const logo = broadbandContent?.media;
  const aspectRatio = useLogoShape(logo);
  useMissingLogoReport(!logo, billName);

  return (
    <View style={styles.row}>
      {logo && !isTextVeryLarge ? (
        <>
          <Thumbnail url={broadbandContent.thumbnail.url} />
          <CmsImage
            mediaAsset={logo}
            caption={billName}
            resizeMode="contain"
            isLeftAligned
            style={[styles.logo, aspectRatio ? { aspectRatio } : styles.unmeasured]}
            testID="broadband-logo"
          />
        </>
      ) : (
        !!billName && (
          <Text type="heading2" bold style={styles.name}>
            {billName}
          </Text>
        )
      )}
    </View>
  );
}

function Thumbnail({ url }: { url?: string }) {
  const { spacing } = useTheme();
  const styles = useThemedStyles(createStyles);
  const scale = useFontScale();
  const side = spacing['3xl'] * scale;
  const square = { width: side, height: side, borderRadius: spacing.xs * scale };
  const picture = { style: square, applyBorderRadiusStyle: true };

  return (
    <View style={[styles.thumbnail, square]}>
      {url ? (
        <CachedImage {...picture} source={{ uri: url }} testID="broadband-thumbnail" />
      ) : (
        <PodImage
          {...picture}
          mediaKey="zuviz3.packagePlayback.broadband.logo"
          testID="default-thumbnail"
        />
      )}
    </View>
  );
}

function useMissingLogoReport(isMissing: boolean, billName: string) {
  const { emitEvent } = useDataLayer();
  const location = useLocationName('product-heading');
  const report = useEffectEvent((name: string) =>
    emitEvent(EventError.APP_ERROR, location, {
      message: `Content is missing for broadband package ${name}`,
    }),
  );
  useEffect(() => {
    if (isMissing) report(billName);
  }, [isMissing, billName]);
}

const createStyles = themed(({ shadows, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: spacing.sm },
  thumbnail: { ...shadows.tile, marginRight: spacing.sm },
  logo: { flexShrink: 1, height: spacing.ml },
  unmeasured: { flexGrow: 1 },
  name: { flexShrink: 1 },
}));
