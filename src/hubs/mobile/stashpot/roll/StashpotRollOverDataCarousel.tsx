import { components } from 'config/copy/components';
import { mobile } from 'config/copy/mobile';
import { useAppSelector } from 'core/store';
import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { selectUser } from 'core/store/userSlice';
import { moveByArrows, tabStop } from 'design/choices/moveByArrows';
import { Pressable } from 'design/press';
import { useFontScale, useIsFontScaled, useWindowSize } from 'design/theme';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type NativeScrollEvent, ScrollView, View } from 'react-native';
import type { Plan } from '../../shared/Plan';
import type { SimSelectionState } from './rollStatus';
import { MAX_AMOUNT_SCALE, SimSelectorItem } from './SimSelectorItem';
import { getSimName } from './simName';
import { simScrolling, snapsToMiddle } from './simScrolling';

/** At a font scale of 1, the amount would not fit into the ring of a narrower item. */
const NARROWEST_ITEM = 104;

type Props = {
  sims: readonly Plan[];
  selectedSimId: string;
  onSelectSim(id: string): void;
  simSelectedState: SimSelectionState;
  scrollEnabled: boolean;
};

/**
 * Shows the SIMs side by side. Customers select one by pressing it, or by scrolling it into the
 * middle.
 */
export function StashpotRollOverDataCarousel(props: Props) {
  const { sims, selectedSimId, onSelectSim, simSelectedState, scrollEnabled } = props;
  const { isRoiCustomer } = useAppSelector(selectUser);
  const isMotionReduced = useIsMotionReduced();
  const { width } = useWindowSize();
  const narrowest = NARROWEST_ITEM * Math.min(useFontScale(), MAX_AMOUNT_SCALE);
  const itemWidth = Math.max(narrowest, width * (useIsFontScaled('extraLarge') ? 0.38 : 0.25));
  const selectedIndex = sims.findIndex(({ id }) => id === selectedSimId);

  const list = useRef<ScrollView>(null);
  const isUserScrolling = useRef(false);
  const setUserScrolling = (value: boolean) => {
    isUserScrolling.current = value;
  };

  function scrollToMiddle(index: number, animated = !isMotionReduced) {
    setUserScrolling(false);
    list.current?.scrollTo({ x: index * itemWidth, animated });
  }

  function selectMiddleSim({ contentOffset }: NativeScrollEvent) {
    if (!isUserScrolling.current || !scrollEnabled) return;
    const index = Math.min(Math.max(Math.round(contentOffset.x / itemWidth), 0), sims.length - 1);
    const middle = sims[index];
    if (middle && middle.id !== selectedSimId) onSelectSim(middle.id);
  }

  const follow = useEffectEvent(scrollToMiddle);
  useEffect(() => {
    if (!isUserScrolling.current || !scrollEnabled) follow(selectedIndex);
  }, [selectedIndex, scrollEnabled]);

  return (
    <View {...moveByArrows} role="radiogroup" aria-label={mobile.simDataDialCarousel.yourSims}>
      <ScrollView
        {...simScrolling(itemWidth, setUserScrolling)}
        ref={list}
        horizontal
        scrollEnabled={scrollEnabled}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: (width - itemWidth) / 2 }}
        onContentSizeChange={() => scrollToMiddle(selectedIndex, false)}
        onScroll={({ nativeEvent }) => selectMiddleSim(nativeEvent)}
        scrollEventThrottle={16}
        testID="stashpot-rollover-data-carousel"
      >
        {sims.map((sim, index) => (
          <Pressable
            key={sim.id}
            {...tabStop(index === selectedIndex)}
            role="radio"
            aria-checked={index === selectedIndex}
            accessibilityHint={components.genericCarousel.itemCountText(index, sims.length)}
            disabled={!scrollEnabled}
            onPress={() => {
              scrollToMiddle(index);
              onSelectSim(sim.id);
            }}
            style={[
              snapsToMiddle,
              { width: itemWidth, minHeight: 1.6 * itemWidth, outlineOffset: -2 },
            ]}
            testID="sim-selector"
          >
            <SimSelectorItem
              simName={getSimName(sim, isRoiCustomer)}
              availableData={sim.isDataKnown ? sim.remainingAllowance : ''}
              percentage={sim.percentageRemaining}
              state={simSelectedState}
              isSelected={index === selectedIndex}
              itemWidth={itemWidth}
            />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}
