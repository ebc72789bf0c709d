import { Card, type CardProps } from 'design/cards';
import { Text } from 'design/text';
import { themed, useFontScale, useThemedStyles } from 'design/theme';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { type Picture, TilePicture } from './TilePicture';

/** From this font scale on, tiles hide their icon to leave room for the text. */
export const SMALL_TILE_RESPONSIVE_FONT_SCALE = 1.5;

type Props = Pick<
  CardProps,
  'gradientStyle' | 'onPress' | 'noPadding' | 'analyticsElement' | 'accessibilityRole' | 'testID'
> & {
  icon?: Picture;
  text: string;
  containerStyle?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
};

/** Renders a tile for grids: an icon above a short label. */
export function SmallTile({
  icon,
  text,
  gradientStyle = 'orvoPrimaryGradient',
  noPadding = false,
  containerStyle,
  viewStyle,
  textStyle,
  iconContainerStyle,
  testID,
  ...card
}: Props) {
  const styles = useThemedStyles(createStyles);
  const hasRoomForIcon = useFontScale() < SMALL_TILE_RESPONSIVE_FONT_SCALE;

  return (
    <View style={[styles.container, containerStyle]} testID={`${testID}-view`}>
      <Card {...card} gradientStyle={gradientStyle} noPadding={noPadding} testID={testID}>
        <View style={[styles.content, !hasRoomForIcon && !noPadding && styles.wide, viewStyle]}>
          {hasRoomForIcon && (
            <View style={[styles.icon, iconContainerStyle]} testID="small-tile-icon-container">
              <TilePicture
                picture={icon}
                gradientStyle={gradientStyle}
                style={styles.picture}
                fallbackSize={48}
                testID="small-tile"
              />
            </View>
          )}
          <Text
            type="body2"
            center
            style={[styles.text, hasRoomForIcon && styles.underIcon, textStyle]}
            testID={`${testID}-text`}
          >
            {text}
          </Text>
        </View>
      </Card>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  container: { flexGrow: 1, alignSelf: 'stretch' },
  content: { alignItems: 'center', marginVertical: spacing.s },
  // Extends the text to the card's edges, because very large words need the space.
  wide: { marginHorizontal: -spacing.l },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 40, height: 40 },
  text: { alignSelf: 'stretch' },
  underIcon: { marginTop: spacing.l },
}));
