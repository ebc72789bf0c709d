import { CachedImage } from 'design/images';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useFontScale, useThemedStyles, useWindowSize } from 'design/theme';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { FlatList, View } from 'react-native';
import { type GridTile, measureGrid } from './grid';

type Props = { tiles: readonly GridTile[]; testID: string };

export function CmsSimpleContentGrid({ tiles, testID }: Props) {
  const { columns, tileWidth } = measureGrid(useWindowSize().width, useFontScale());

  return (
    <FlatList
      // `FlatList` does not support a change of `numColumns`. The new key creates a new list
      // instead.
      key={columns}
      numColumns={columns}
      data={tiles}
      keyExtractor={({ tileKey }, index) => `${tileKey}-${index}`}
      renderItem={({ item }) => <CmsSimpleContentGridTile {...item} width={tileWidth} />}
      scrollEnabled={false}
      testID={`${testID}-content`}
    />
  );
}

function CmsSimpleContentGridTile(tile: GridTile & { width: number }) {
  const { tileKey, text, imageUrl, blurHash, onPress, width } = tile;
  const styles = useThemedStyles(createStyles);
  const testID = tileKey ? `grid-tile-${tileKey}` : 'grid-tile';
  const box = { style: [styles.tile, { width }], testID };

  const face = (
    <>
      <View style={styles.holder}>
        <CachedImage
          source={{ uri: imageUrl }}
          blurHash={blurHash}
          style={[styles.picture, { width: width / 2, height: width / 2 }]}
          testID={`applinking-tile-image-${testID}`}
        />
      </View>
      <Text type="body2Medium" center style={styles.text}>
        {text}
      </Text>
    </>
  );

  return onPress ? (
    <PressableWithAnalytics
      {...box}
      onPress={onPress}
      analyticsElement={formatStringForAdobeAnalytics(text)}
    >
      {face}
    </PressableWithAnalytics>
  ) : (
    <View {...box} accessible role="img" aria-label={text}>
      {face}
    </View>
  );
}

const createStyles = themed(({ colors, shadows, spacing }) => ({
  tile: {
    // Lets the tiles shrink in browsers, where a scroll bar takes up some of the width.
    flexShrink: 1,
    alignItems: 'center',
    marginVertical: spacing.m,
    backgroundColor: colors.cardPrimaryBackground,
  },
  holder: { borderRadius: '8%', ...shadows.tile },
  picture: { overflow: 'hidden', borderRadius: '8%' },
  text: { marginTop: spacing.sm, color: colors.black },
}));
