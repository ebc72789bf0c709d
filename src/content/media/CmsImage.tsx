import type { ContentMedia } from 'core/content';
import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import { toAria } from 'design/press';
import { noop } from 'helpers/values';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SvgProps, SvgUri } from 'react-native-svg';

export type CmsImageProps = Omit<ComponentProps<typeof CachedImage>, 'source'> & {
  mediaAsset?: ContentMedia;
  /** Takes all the room it is given; a drawing keeps to the left of it. */
  isTitleImage?: boolean;
  /** Settings that replace a drawing's own. */
  svgProps?: SvgProps;
};

const titleSettings: SvgProps = {
  preserveAspectRatio: 'xMinYMid meet',
  width: '100%',
  viewBox: '0 0 100 75',
  style: { minHeight: 100 },
};

/** One media item, be it a photograph or a drawing. */
export function CmsImage({ mediaAsset, isTitleImage = false, svgProps, ...image }: CmsImageProps) {
  const { url, content_type } = mediaAsset?.asset ?? {};
  const isDrawing = content_type === 'image/svg+xml';
  const settings = isTitleImage ? { ...svgProps, ...titleSettings } : svgProps;

  // The image view draws and caches vectors too. Only one that is to be altered is taken apart.
  if (isDrawing && url && settings) {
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
          {...settings}
          style={[settings.style, style]}
          fallback={<CachedImage style={style} testID={testID} />}
          onError={noop}
        />
      </View>
    );
  }

  const picture = (
    <CachedImage
      aspectRatio={isDrawing ? getShape(mediaAsset) : FAST_IMAGE_DEFAULT_ASPECT_RATIO}
      resizeMode={isDrawing ? 'contain' : undefined}
      source={{ uri: url }}
      blurHash={mediaAsset?.asset_blurhash?.blurHash}
      {...image}
    />
  );
  return isTitleImage ? <View style={styles.title}>{picture}</View> : picture;
}

/** A drawing is never cropped, so it is given its own shape where that is known. */
function getShape(media?: ContentMedia) {
  const size = media?.asset_blurhash?.imageDimensions;
  return size ? size.width / size.height : FAST_IMAGE_DEFAULT_ASPECT_RATIO;
}

const styles = StyleSheet.create({ title: { flex: 1 } });
