import { HorizontalList } from 'design/lists/HorizontalList';
import { useWindowSize } from 'design/theme';
import { type ListRenderItem, type StyleProp, View, type ViewStyle } from 'react-native';
import { CarouselFooter } from './CarouselFooter';
import { pageBy, pageStyle } from './paging';
import { type ChangeMethod, useCurrentPage } from './useCurrentPage';

type Props<Item> = {
  data: readonly Item[];
  renderItem: ListRenderItem<Item>;
  showPrevNextButtons?: boolean;
  bounces?: boolean;
  /** Also called on mount, for the first page, with the method "tap". */
  onCurrentItemChange?: (index: number, method: ChangeMethod) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Renders pages as wide as the window, with one dot for each page. */
export function Carousel<Item>({
  data,
  renderItem,
  showPrevNextButtons = false,
  bounces = true,
  onCurrentItemChange,
  style,
  testID,
}: Props<Item>) {
  const { width } = useWindowSize();
  const { index, list, ...buttons } = useCurrentPage<Item>({
    count: data.length,
    width,
    onChange: onCurrentItemChange,
  });

  return (
    <View style={style} testID={testID}>
      <HorizontalList
        {...list}
        {...pageBy(width)}
        bounces={bounces}
        data={data}
        getItemLayout={(_, page) => ({ length: width, offset: width * page, index: page })}
        keyExtractor={(_, page) => `${page}`}
        renderItem={(page) => <View style={[pageStyle, { width }]}>{renderItem(page)}</View>}
        scrollEventThrottle={16}
        testID="carousel-pages"
      />
      {data.length > 1 && (
        <CarouselFooter
          {...buttons}
          currentIndex={index}
          itemCount={data.length}
          showPrevNextButtons={showPrevNextButtons}
        />
      )}
    </View>
  );
}
