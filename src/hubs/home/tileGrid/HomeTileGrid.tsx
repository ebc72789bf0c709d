import { useNavigation } from '@react-navigation/native';
import { RagTileSmall } from 'account/serviceStatus/RagTileSmall';
import { Pod } from 'content/pod';
import type { Portfolio } from 'core/customer';
import { useGetUserProducts } from 'core/customer/useGetUserProducts';
import { useAppSelector } from 'core/store';
import { AnimatedSubsection, Section } from 'design/press';
import { isOrvoGradient, themed, useFontScale, useThemedStyles } from 'design/theme';
import { SmallTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import {
  decideDestination,
  getHomeTileGridPodKeys,
  homepageGridCtaMatchesUserProducts,
  STATUS_CTA,
} from './gridTiles';
import { HelpTile } from './HelpTile';

type Props = { userPortfolio?: Portfolio; isUserProductsLoading: boolean; showRagTile: boolean };

/**
 * Shows the tiles for bill, products, settings and service status in two columns, and help below
 * them.
 */
export function HomeTileGrid({ userPortfolio, isUserProductsLoading, showRagTile }: Props) {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const products = useGetUserProducts(userPortfolio);
  const hasPartyId = useAppSelector(({ auth }) => Boolean(auth.tokens?.partyID));
  const isTextLarge = useFontScale() > 1;
  const cell = isTextLarge ? styles.wholeRow : styles.halfRow;
  const viewStyle = !isTextLarge && styles.besideAnother;

  const entries = isUserProductsLoading ? [] : getHomeTileGridPodKeys({ showRagTile });
  const isForCustomer = homepageGridCtaMatchesUserProducts(products);

  return (
    <Section name={sections.userActions}>
      <View style={styles.grid} testID="home-tile-grid">
        {entries.map(({ podKey, analyticsElement }) => (
          <Pod key={podKey} podKey={podKey}>
            {({ getCtas }) =>
              getCtas()
                .filter(isForCustomer)
                .map((cta) => (
                  <AnimatedSubsection key={`home-grid-tile-${cta.key}`} style={cell}>
                    {cta.key === STATUS_CTA ? (
                      <RagTileSmall
                        podKey={podKey}
                        viewStyle={viewStyle}
                        analyticsElement={analyticsElement}
                        testID={podKey}
                      />
                    ) : (
                      <SmallTile
                        icon={cta.media?.[0]?.asset?.url}
                        text={cta.text ?? ''}
                        gradientStyle={
                          isOrvoGradient(cta.description) ? cta.description : undefined
                        }
                        onPress={() =>
                          navigate(...decideDestination(cta, { products, hasPartyId }))
                        }
                        viewStyle={viewStyle}
                        analyticsElement={analyticsElement}
                        testID={podKey}
                      />
                    )}
                  </AnimatedSubsection>
                ))
            }
          </Pod>
        ))}
        <HelpTile style={styles.wholeRow} />
      </View>
    </Section>
  );
}

const createStyles = themed(({ spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m },
  halfRow: { width: '40%', flexGrow: 2 },
  // Keeps the icons of a row aligned if one text is longer than the other.
  besideAnother: { flexGrow: 1, marginHorizontal: -spacing.m, marginVertical: 0 },
  wholeRow: { width: '100%' },
}));
