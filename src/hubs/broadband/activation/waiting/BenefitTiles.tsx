import { CmsPageVariantContext, selectPodByKey } from 'content/page';
import { findByKey } from 'content/page/findContent';
import { themed, useFontScale, useThemedStyles } from 'design/theme';
import { SMALL_TILE_RESPONSIVE_FONT_SCALE, SmallTile } from 'design/tiles/SmallTile';
import { TilePicture } from 'design/tiles/TilePicture';
import { useContext, useState } from 'react';
import { View } from 'react-native';
import { gridTilesData } from './gridTilesData';
import { HubInformationTray } from './HubInformationTray';

/** Renders a tile for each benefit of the new hub. A press opens a sheet with details. */
export function BenefitTiles() {
  const styles = useThemedStyles(createStyles);
  const fontScale = useFontScale();
  const { pageVariant } = useContext(CmsPageVariantContext);
  const [chosenKey, setChosenKey] = useState('');
  const [isTrayOpen, setIsTrayOpen] = useState(false);

  function renderWifiAmpleTile(tile: (typeof gridTilesData)[number], index: number) {
    const { contentKey, icon, analyticsElement } = tile;
    const pod = selectPodByKey(pageVariant, contentKey);
    if (!pod) return null;
    const { heading = '', media } = pod;
    const picture = findByKey(media, contentKey + icon)?.asset?.url;

    return (
      <View
        key={contentKey}
        style={fontScale > 1 ? styles.whole : styles.half}
        testID={`hub-tile-${heading.toLowerCase().replaceAll(' ', '-')}`}
      >
        <SmallTile
          text={heading}
          icon={
            <TilePicture picture={picture} gradientStyle="bbPrimaryGradient" style={styles.icon} />
          }
          gradientStyle="bbPrimaryGradient"
          noPadding
          viewStyle={styles.inside}
          textStyle={fontScale >= SMALL_TILE_RESPONSIVE_FONT_SCALE ? styles.large : styles.small}
          analyticsElement={analyticsElement}
          onPress={() => {
            setChosenKey(contentKey);
            setIsTrayOpen(true);
          }}
          testID={`hub-tile-${index}`}
        />
      </View>
    );
  }

  return (
    <>
      <View style={styles.grid}>{gridTilesData.map(renderWifiAmpleTile)}</View>
      <HubInformationTray
        contentKey={chosenKey}
        displayModal={isTrayOpen}
        setDisplayModal={setIsTrayOpen}
      />
    </>
  );
}

const createStyles = themed(({ spacing, textVariants }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m, marginTop: spacing.s },
  half: { width: '40%', flexGrow: 1 },
  whole: { width: '100%' },
  inside: { padding: spacing.s },
  icon: { width: 32, height: 32 },
  small: textVariants.body2,
  large: textVariants.body1Secondary,
}));
