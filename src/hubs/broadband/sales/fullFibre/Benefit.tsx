import { broadbandProspect } from 'config/copy/broadband';
import { SectionButton } from 'content/buttons';
import { SectionImage } from 'content/media';
import { SectionText, usePodSection } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { useOpenShopPage } from '../pieces/ShopButton';

const FOR_GAMERS = 'zuviz3.broadband.fullFibre.benefits.gameChangingSpeeds';

/** Renders the surrounding content section as a tile. */
export function Benefit() {
  const styles = useThemedStyles(createStyles);
  const { section } = usePodSection();
  const openGaming = useOpenShopPage({
    title: broadbandProspect.fullFibreGaming,
    testID: 'broadband-prospect-full-fibre-gaming',
  });

  return (
    <View style={styles.tile}>
      <SectionImage mediaIndex={0} resizeMode="contain" style={styles.picture} />
      <SectionText component="heading" type="body1" center />
      <SectionText component="body" type="body2" center />
      {section?.key === FOR_GAMERS && (
        <SectionButton
          ctaKey=".fullFibreGaming"
          type="plain"
          buttonStyle={styles.link}
          onPress={openGaming}
        />
      )}
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  tile: {
    gap: spacing.s,
    padding: spacing.ml,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey5,
  },
  picture: { height: 80 },
  link: { marginVertical: 0 },
}));
