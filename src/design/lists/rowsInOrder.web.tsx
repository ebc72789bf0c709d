import type { ComponentProps } from 'react';
import { View } from 'react-native';

const marked = (index: number) => ({ dataSet: { row: index } });
const indexOf = (row: Element) => Number(row.getAttribute('data-row'));

const Row = ({ index, ...view }: ComponentProps<typeof View> & { index: number }) => (
  <View {...view} {...marked(index)} />
);

/** Works outwards from the row that has the focus, which would lose it if it were moved. */
function sortRows(list: Element) {
  const rows = [...list.children].sort((a, b) => indexOf(a) - indexOf(b));
  const focused = rows.findIndex((row) => row.contains(document.activeElement));
  const fixed = focused >= 0 ? focused : Math.floor(rows.length / 2);

  rows.slice(fixed).reduce((above, row) => {
    if (above.nextSibling !== row) above.after(row);
    return row;
  });
  rows.slice(0, fixed + 1).reduceRight((below, row) => {
    if (below.previousSibling !== row) below.before(row);
    return row;
  });
}

function sortLists() {
  for (const { parentElement } of document.querySelectorAll('[data-row]:first-child')) {
    if (parentElement) sortRows(parentElement);
  }
}

/**
 * Properties for a FlashList. Tab and screen readers follow the order of the document, in which
 * recycled rows are shuffled. Each row has its own position, so sorting moves nothing on the screen.
 */
export const rowsInOrder = {
  CellRendererComponent: Row,
  // After the picture: a row that is moved is laid out anew, which nobody should wait for.
  onCommitLayoutEffect: () => requestAnimationFrame(() => setTimeout(sortLists)),
};
