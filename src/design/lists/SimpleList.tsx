import { Divider } from 'design/tiles';
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { ShowAll } from './ShowAll';
import { type ListItem, type RowSettings, SimpleListItem } from './SimpleListItem';

type Props = RowSettings & {
  data?: readonly ListItem[];
  /** Shown if there are no rows. */
  emptyListItem?: ReactNode;
  showDivider?: boolean;
  /** Shows only the first few rows until the customer expands the list. */
  collapsible?: boolean;
  collapsedThreshold?: number;
  /**
   * Ids of the selected rows. If missing, each row holds its own selection, and rows that are
   * hidden by collapsing the list lose theirs.
   */
  selectedIds?: readonly string[];
};

/** Renders rows with an icon and a title. The surrounding page scrolls them. */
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
