import { type ComponentProps, useRef, useState } from 'react';
import { FlatList, Platform, StyleSheet } from 'react-native';

/**
 * Renders a list that scrolls sideways.
 *
 * Workaround: on Android, such a list keeps its scroll position when the items at its end disappear,
 * and the customer sees only empty space. Android corrects the position only when the size of the list
 * itself changes, so this changes its width by one pixel. Remove once React Native corrects the
 * position, as it does in vertical lists.
 */
export function HorizontalList<Item>({
  data,
  style,
  ...list
}: ComponentProps<typeof FlatList<Item>>) {
  const count = data?.length ?? 0;
  const lastCount = useRef(count);
  const [isNarrower, setIsNarrower] = useState(false);

  // Called after the remaining items have been laid out.
  function correctPosition() {
    if (count < lastCount.current) setIsNarrower(!isNarrower);
    lastCount.current = count;
  }

  return (
    <FlatList
      {...list}
      data={data}
      horizontal
      onContentSizeChange={Platform.OS === 'android' ? correctPosition : undefined}
      showsHorizontalScrollIndicator={false}
      style={[style, isNarrower && { marginRight: StyleSheet.hairlineWidth }]}
    />
  );
}
