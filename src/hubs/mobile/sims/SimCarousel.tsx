import { mobile } from 'config/copy/mobile';
import { Pod, usePodContext } from 'content/pod';
import { BasicCarousel, CarouselHeader, CarouselType } from 'design/lists';
import {
  spacingScale,
  themed,
  useIsFontScaled,
  useThemedStyles,
  useWindowSize,
} from 'design/theme';
import { useMemo } from 'react';
import { Platform, View } from 'react-native';
import type { Plans } from '../shared/Plans';
import type { RollFlags } from '../shared/params';
import { AddSimCard } from './AddSimCard';
import { SimDataDialCard } from './SimDataDialCard';
import { createSimCtaMap } from './useOpenSim';

const texts = mobile.simDataDialCarousel;

type Props = RollFlags & { sims: Plans };

/**
 * Shows the customer's SIMs, and a card for adding one. SIMs that are not active yet come first.
 */
export const SimCarousel = (props: Props) => (
  <Pod podKey=".sim.carousel" alwaysRender>
    <CarouselHeader
      header={props.sims.size === 1 ? texts.yourSim : texts.yourSims}
      itemCount={props.sims.size}
      carouselType={CarouselType.SIMS}
    />
    <SimCards {...props} />
  </Pod>
);

/** Two cards and the gap between them fill the page's width. Very large text needs wider cards. */
function useCardSize() {
  const pageWidth = useWindowSize().width - 2 * spacingScale.l;
  const share = useIsFontScaled('large') ? 0.75 : 0.475;
  return { width: pageWidth * share, gap: pageWidth * 0.05 };
}

function SimCards({ sims, ...rollFlags }: Props) {
  const styles = useThemedStyles(createStyles);
  const { width, gap } = useCardSize();
  const ctaMap = createSimCtaMap(usePodContext().helpers.getCtas());
  const ordered = useMemo(() => sims.orderPreactiveFirst, [sims]);
  const total = sims.size + (sims.hasMaxSims ? 0 : 1);

  if (!sims.hasVisibleSims) {
    return (
      <View style={styles.alone}>
        <AddSimCard ctaUrl={ctaMap.get('addSim')} />
      </View>
    );
  }

  return (
    <BasicCarousel
      items={ordered}
      customKeyExtractor={({ id, index }) => id || `${index}`}
      renderItem={({ item, index }) => (
        <View style={[styles.row, { gap, marginLeft: index > 0 ? gap : 0 }]}>
          <View style={{ width }} testID={`sim-data-dial-card-container-${index}`}>
            <SimDataDialCard
              {...rollFlags}
              sim={item}
              simPosition={index}
              accessibilityLabelSuffix={texts.itemCount(index + 1, total)}
              ctaMap={ctaMap}
            />
          </View>
          {index === sims.size - 1 && !sims.hasMaxSims && (
            <View style={{ width }}>
              <AddSimCard
                ctaUrl={ctaMap.get('addSim')}
                doesUserHaveVisibleSim
                accessibilityLabelSuffix={texts.itemCount(total, total)}
              />
            </View>
          )}
        </View>
      )}
    />
  );
}

const createStyles = themed(({ spacing }) => ({
  alone: { marginTop: spacing.m },
  row: {
    flexDirection: 'row',
    marginTop: spacing.m,
    // Makes room for the card's shadow, which Android clips at the edge of the list.
    marginBottom: Platform.OS === 'android' ? spacing.l : 0,
  },
}));
