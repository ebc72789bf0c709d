import { VideoWrapper } from 'design/video';
import { StyleSheet, View } from 'react-native';
import { DynamicImage } from './DynamicImage';
import type { DeprecatedMediaBlock } from './section';

export function DynamicDeprecatedMedia({ section }: { section: DeprecatedMediaBlock }) {
  const picture = section.image?.[0];
  const film = section.video?.[0];
  const { asset, blur_hash, dimensions } = picture?.image ?? {};

  return (
    <View>
      {picture && (
        <DynamicImage
          image={{
            image: asset,
            blurhash: { blurHash: blur_hash, imageDimensions: dimensions },
            caption: picture.caption,
          }}
        />
      )}
      {film && (
        <VideoWrapper
          url={film.video?.asset?.url}
          poster={film.thumbnail?.asset?.url}
          style={styles.video}
          testID="video"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ video: { height: 281, backgroundColor: '#00000080' } });
