import type { ContentMedia } from 'core/content';
import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import { toAria } from 'design/press';
import { noop } from 'helpers/values';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SvgProps, SvgUri } from 'react-native-svg';

export type CmsImageProps = Omit<ComponentProps<typeof CachedImage>, 'source'> & {
  mediaAsset?: ContentMedia;
  /** Fills the available space. An SVG image is aligned to the left. */
  isTitleImage?: boolean;
  /** Replaces properties of an SVG image. */
  svgProps?: SvgProps;
};

const titleImageProps: SvgProps = {
  preserveAspectRatio: 'xMinYMid meet',
  width: '100%',
  viewBox: '0 0 100 75',
  style: { minHeight: 100 },
};

/** Renders an image from the content service, which can be a photo or an SVG image. */
export function CmsImage({ mediaAsset, isTitleImage = false, svgProps, ...image }: CmsImageProps) {
  const { url, content_type } = mediaAsset?.asset ?? {};
  const isSvg = content_type === 'image/svg+xml';
  const finalSvgProps = isTitleImage ? { ...svgProps, ...titleImageProps } : svgProps;

  // `CachedImage` renders SVG images too, but cannot change their properties. Only use `SvgUri` if
  // some of the properties must change.
  if (isSvg && url && finalSvgProps) {
    const { caption, style, testID } = image;
    return (
      <View
        {...toAria(image)}
        {...(caption && { accessible: true, accessibilityLabel: caption, role: 'img' })}
        style={isTitleImage && styles.title}
      >
        <SvgUri
          uri={url}
          testID={testID}
          {...finalSvgProps}
          style={[finalSvgProps.style, style]}
          fallback={<CachedImage style={style} testID={testID} />}
          onError={noop}
        />
      </View>
    );
  }

  const picture = (
    <CachedImage
      aspectRatio={isSvg ? getAspectRatio(mediaAsset) : FAST_IMAGE_DEFAULT_ASPECT_RATIO}
      resizeMode={isSvg ? 'contain' : undefined}
      source={{ uri: url }}
      blurHash={mediaAsset?.asset_blurhash?.blurHash}
      {...image}
    />
  );
  return isTitleImage ? <View style={styles.title}>{picture}</View> : picture;
}

/** Returns the image's own aspect ratio, if it is known, because SVG images must not be cropped. */
function getAspectRatio(media?: ContentMedia) {
  const size = media?.asset_blurhash?.imageDimensions;
  return size ? size.width / size.height : FAST_IMAGE_DEFAULT_ASPECT_RATIO;
}

const styles = StyleSheet.create({ title: { flex: 1 } });
