import type { ComponentProps } from 'react';
import { ListRow } from './ListRow';

const getRowData = (index: number) => ({ dataSet: { row: index } });
const indexOf = (row: Element) => Number(row.getAttribute('data-row'));

const Row = ({ index, ...view }: ComponentProps<typeof ListRow> & { index: number }) => (
  <ListRow {...view} {...getRowData(index)} />
);

/** Sorts the rows without moving the focused one, because an element that moves loses the focus. */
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
 * Props for a FlashList that keep its rows in order in the document. The Tab key and screen readers
 * follow that order, but recycling shuffles the rows. Sorting does not move them on the screen,
 * because each row has an absolute position.
 */
export const rowsInOrder = {
  CellRendererComponent: Row,
  // Sort after the next paint, because the browser has to lay out moved rows again.
  onCommitLayoutEffect: () => requestAnimationFrame(() => setTimeout(sortLists)),
};
