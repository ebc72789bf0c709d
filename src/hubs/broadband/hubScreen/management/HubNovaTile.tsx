import { Pod } from 'content/pod';
import type { IconDrawing } from 'design/icons';
import { themed, useFontScale, useThemedStyles } from 'design/theme';
import { SMALL_TILE_RESPONSIVE_FONT_SCALE, SmallTile } from 'design/tiles/SmallTile';

export type TileDescription = {
  /** The key of the CMS button whose text the tile shows. */
  textId: string;
  icon: IconDrawing;
  analyticsElement: string;
  onPress?: () => void;
};

type Props = TileDescription & { index: number; testID: string };

export function HubNovaTile({ textId, icon: Icon, index, testID, ...press }: Props) {
  const styles = useThemedStyles(createStyles);
  const hasIcon = useFontScale() < SMALL_TILE_RESPONSIVE_FONT_SCALE;

  return (
    <Pod podKey="zuviz3.hubNovaTiles">
      {({ getCtaText }) => (
        <SmallTile
          {...press}
          text={getCtaText(textId)}
          icon={<Icon size={32} gradient="bbPrimaryGradient" />}
          gradientStyle="bbPrimaryGradient"
          noPadding
          containerStyle={styles.tile}
          viewStyle={styles.content}
          textStyle={hasIcon && styles.text}
          iconContainerStyle={styles.icon}
          testID={`${testID}-${index}`}
        />
      )}
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  tile: { flex: 1, minHeight: 'auto' },
  content: { marginVertical: spacing.ml, marginHorizontal: spacing.xs },
  icon: { height: 32 },
  text: { marginTop: spacing.m },
}));
