import { components } from 'config/copy/components';
import { themed, useThemedStyles } from 'design/theme';
import type { Ref } from 'react';
import { ScrollView, View } from 'react-native';
import { NumLabel } from './NumLabel';
import { twoDigits } from './time';
import { useLoopingScroll } from './useLoopingScroll';
import { useWheelControls } from './useWheelControls';
import { ITEM_HEIGHT, WHEEL_HEIGHT } from './wheelGeometry';

type Props = {
  value: number;
  /** Whole numbers, starting at 0. */
  values: readonly number[];
  /** Called with the value at which the wheel stops. */
  onChange(value: number): void;
  /** Called with the value on the centre line, even while the wheel is still turning. */
  onTurn?(value: number): void;
  padSingleDigits?: boolean;
  /** The unit that screen readers read after the number, in the singular. */
  units: string;
  ref?: Ref<View>;
};

const keepTouch = () => true;

/** Renders a wheel of whole numbers that wraps around. */
export function NumberSelector({
  value,
  values,
  onChange,
  onTurn,
  padSingleDigits = false,
  units,
  ref,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const scroll = useLoopingScroll({ initialValues: values, value, onChange, onTurn });
  const label = `${value} ${components.timeSelect.unitFor(value, units)}`;
  const { frame, scroller } = useWheelControls({ ...scroll, value, unit: units, label });

  return (
    <View {...frame} ref={ref} style={styles.wheel}>
      <View style={styles.band} />
      <ScrollView
        {...scroller}
        ref={scroll.scrollRef}
        aria-hidden
        nestedScrollEnabled
        // On phones, React Native ignores `aria-hidden` on a scroll view.
        importantForAccessibility="no-hide-descendants"
        showsVerticalScrollIndicator={false}
        // With the usual 16, browsers may skip the last event, and "Confirm" would take the number before.
        scrollEventThrottle={1}
        onScroll={({ nativeEvent }) => scroll.infiniteLooping(nativeEvent.contentOffset.y)}
        testID={`${units}-wheel`}
      >
        <View onStartShouldSetResponder={keepTouch} style={styles.items}>
          {scroll.values.map((number, position) => (
            <NumLabel
              // biome-ignore lint/suspicious/noArrayIndexKey: each number appears twice and never moves
              key={position}
              text={padSingleDigits ? twoDigits(number) : `${number}`}
              position={position}
              scrollPositionY={scroll.scrollPositionY}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const createStyles = themed(({ borders, colors }) => ({
  wheel: { width: 74, height: WHEEL_HEIGHT, borderRadius: borders.borderRadius.regular },
  band: {
    position: 'absolute',
    top: 81,
    width: '100%',
    height: 38,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey5,
  },
  items: { paddingVertical: (WHEEL_HEIGHT - ITEM_HEIGHT) / 2 },
}));
