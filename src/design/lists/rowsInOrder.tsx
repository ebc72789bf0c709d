import { ListRow } from './ListRow';

/** Does not sort the rows on phones, whose screen readers follow their position on the screen. */
export const rowsInOrder = { CellRendererComponent: ListRow };
