import { useNavigation } from '@react-navigation/native';
import { Pod } from 'content/pod';
import { AnimatedSubsection } from 'design/press';
import { themed, useFontScale, useThemedStyles } from 'design/theme';
import { SMALL_TILE_RESPONSIVE_FONT_SCALE, SmallTile } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import type { ViewStyle } from 'react-native';
import { getHelpDestination } from './gridTiles';

const podKey = 'zuviz3.homePage.help';

export function HelpTile({ style }: { style: ViewStyle }) {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const hasIcon = useFontScale() < SMALL_TILE_RESPONSIVE_FONT_SCALE;

  return (
    <Pod podKey={podKey}>
      {({ getCtaByIndex }) => {
        const cta = getCtaByIndex(0);
        return (
          cta && (
            <AnimatedSubsection style={style} testID="home-tile-help">
              <SmallTile
                icon={cta.media?.[0]?.asset?.url}
                text={cta.text ?? ''}
                gradientStyle="productPrimaryGradient"
                onPress={() => navigate(...getHelpDestination(cta.url))}
                viewStyle={styles.row}
                textStyle={[styles.text, hasIcon && styles.besideIcon]}
                analyticsElement={elements.help}
                testID={podKey}
              />
            </AnimatedSubsection>
          )
        );
      }}
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', justifyContent: 'center', marginVertical: -spacing.xs },
  text: { alignSelf: 'center', flexShrink: 1, marginTop: 0 },
  besideIcon: { marginLeft: spacing.l },
}));
