import { home } from 'config/copy/home';
import { Dismissable, DismissibleCarousel } from 'design/dismissal';
import { CarouselHeader } from 'design/lists';
import { StylableSection } from 'design/press';
import { LoadingSpinner } from 'design/spinners';
import { spacingScale, themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ExperimentAudiences, ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperimentWithAudience } from 'telemetry/experiments/useExperimentWithAudience';
import type { CustomerGuidanceProps } from '../tiles';
import { CustomerGuidanceTile } from './CustomerGuidanceTile';
import { railNamespace, useShownUpdates } from './useShownUpdates';

type Props = {
  items?: readonly CustomerGuidanceProps[];
  /** False while some of the customer's updates may still be loading. */
  hasLoaded: boolean;
  isCustomerGuidanceLoading?: boolean;
  /** The width of one tile and its gap. */
  tileWidth: number;
  isAnimated?: boolean;
  setShouldRefreshOnFocus?: (shouldRefresh: boolean) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const GAP = spacingScale.m;

/** The "Your updates" carousel. Customers can dismiss some of its tiles. */
export function CustomerGuidanceCarousel({
  items = [],
  hasLoaded,
  isCustomerGuidanceLoading = false,
  tileWidth,
  isAnimated = true,
  setShouldRefreshOnFocus,
  style,
  testID,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { offered, shown } = useShownUpdates(items, hasLoaded);
  const peekWidth = usePeekWidth(shown.length);
  const [first] = shown;

  const spinner = isCustomerGuidanceLoading && (
    <View style={styles.spinner}>
      <LoadingSpinner />
    </View>
  );
  if (!first) return spinner && <View>{spinner}</View>;

  const cell = [styles.cell, { width: tileWidth - GAP - peekWidth }];
  return (
    <View aria-busy={isCustomerGuidanceLoading} style={style} testID={testID}>
      <View style={isCustomerGuidanceLoading && styles.hidden}>
        <StylableSection
          name={sections.yourUpdates}
          showGutter
          marginTopSize="l"
          {...{ isAnimated }}
        >
          <CarouselHeader header={home.carousels.customerGuidance} itemCount={shown.length} />
          <DismissibleCarousel
            // Remounts the carousel when an update arrives late, because a mounted carousel cannot
            // show additional items.
            key={offered.map(({ id }) => id).join()}
            items={shown}
            styles={styles.toTheEdges}
            tileWidth={tileWidth}
            peekWidth={peekWidth}
            renderItem={({ item, index }) => (
              <Dismissable id={item.analyticsElement} namespace={railNamespace}>
                <View
                  style={[cell, item.id === first.id && styles.firstCell]}
                  testID={`${testID}-${index}-container`}
                >
                  <CustomerGuidanceTile
                    {...item}
                    setShouldRefreshOnFocus={setShouldRefreshOnFocus}
                  />
                </View>
              </Dismissable>
            )}
          />
        </StylableSection>
      </View>
      {spinner}
    </View>
  );
}

/** Returns by how much to narrow the tiles, so that the edge of the next tile is visible. */
function usePeekWidth(tileCount: number) {
  const hasNext = tileCount > 1;
  const { isDecisionOn } = useExperimentWithAudience({
    name: ExperimentNames.ENABLE_GUIDANCE_RAIL_PEEK_V2,
    audience: ExperimentAudiences.HAS_CUSTOMER_GUIDANCE,
    enabled: hasNext,
  });
  return hasNext && isDecisionOn ? spacingScale['4xl'] : 0;
}

const createStyles = themed(({ spacing }) => ({
  spinner: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
  // Hidden behind the spinner, but still takes up space so that the page does not jump.
  hidden: { opacity: 0, pointerEvents: 'none' },
  toTheEdges: { marginHorizontal: -GAP, marginBottom: -spacing.ml },
  cell: { marginTop: spacing.m, marginBottom: spacing.sl, marginRight: GAP },
  firstCell: { marginLeft: GAP },
}));
