import ESimPicture from 'assets/images/esim-icon.svg';
import NewSimPicture from 'assets/images/orvo-sim.svg';
import RestrictedPicture from 'assets/images/restricted-sim.svg';
import SimPicture from 'assets/images/sim-icon.svg';
import { labelOnPhones, VisuallyHidden } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { ProductTile, type ProductTileProps } from 'design/tiles';
import { View } from 'react-native';

const pictures = {
  new: NewSimPicture,
  eSim: ESimPicture,
  sim: SimPicture,
  restricted: RestrictedPicture,
};

type Props = Omit<ProductTileProps, 'image'> & {
  picture?: keyof typeof pictures;
  /** Text that screen readers announce, but that is not visible on the tile. */
  hiddenText?: string;
};

/**
 * A card of the SIM carousel. The part above the title has a minimum height, so that the titles of
 * all cards line up.
 */
export function SimTile({ picture, accessibilityLabel, hiddenText, children, ...tile }: Props) {
  const styles = useThemedStyles(createStyles);
  const Picture = picture && pictures[picture];

  return (
    <ProductTile
      {...tile}
      accessibilityLabel={labelOnPhones(accessibilityLabel)}
      accessibilityRole="button"
      gradient="greyGradientStripe"
      fullHeight
    >
      <View style={styles.face}>
        {Picture && (
          <View style={styles.picture} testID={`${tile.testID}-product-image`}>
            <Picture width={76} height={76} />
          </View>
        )}
        {children}
        <VisuallyHidden>{hiddenText}</VisuallyHidden>
      </View>
    </ProductTile>
  );
}

const createStyles = themed(({ spacing }) => ({
  face: { minHeight: 124, justifyContent: 'center', paddingTop: spacing.xs },
  picture: { alignSelf: 'center' },
}));
