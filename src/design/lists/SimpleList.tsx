import { Divider } from 'design/tiles';
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { ShowAll } from './ShowAll';
import { type ListItem, type RowSettings, SimpleListItem } from './SimpleListItem';

type Props = RowSettings & {
  data?: readonly ListItem[];
  /** Stands in for the rows while there are none. */
  emptyListItem?: ReactNode;
  showDivider?: boolean;
  /** Folds away all rows after the first few. */
  collapsible?: boolean;
  collapsedThreshold?: number;
  /** Shown in place of what the rows remember by themselves, which those folded away forget. */
  selectedIds?: readonly string[];
};

/** Rows of an icon and a title, drawn within the scrolling page around them. */
export function SimpleList({
  data = [],
  emptyListItem,
  showDivider = true,
  collapsible = false,
  collapsedThreshold,
  selectedIds,
  ...settings
}: Props) {
  const rows = data.map((item, index) => (
    <Fragment key={item.itemId ?? `${item.title}-${index}`}>
      <SimpleListItem {...settings} {...item} selected={selectedIds?.includes(item.itemId ?? '')} />
      {showDivider && index < data.length - 1 && <Divider />}
    </Fragment>
  ));
  const content = rows.length > 0 ? rows : emptyListItem;

  return collapsible ? (
    <ShowAll threshold={collapsedThreshold} testID="collapsible-device-list">
      {content}
    </ShowAll>
  ) : (
    <View testID="device-list">{content}</View>
  );
}
