import { StylableSection } from 'design/press';
import { type ComponentProps, memo, type ReactElement, useDeferredValue } from 'react';
import { shallowEqual } from 'react-redux';

type PieceProps = {
  element: ReactElement;
  /** For a piece that brings no section of its own. It is given the page's margins. */
  section?: Omit<ComponentProps<typeof StylableSection>, 'children'>;
};

/** One piece of the screen, and when it shows. */
export type Row = PieceProps & {
  key: string;
  when: unknown;
  /** Stands so far down that it can follow the screen's first picture. */
  isLate?: boolean;
};

const isSame = (before: PieceProps, now: PieceProps) =>
  before.element.type === now.element.type &&
  shallowEqual(before.element.props, now.element.props) &&
  shallowEqual(before.section, now.section);

/** Many answers arrive while a hub opens: each redraws only the pieces that it changes. */
const Piece = memo(
  ({ element, section }: PieceProps) =>
    section ? (
      <StylableSection showGutter marginTopSize="l" {...section}>
        {element}
      </StylableSection>
    ) : (
      element
    ),
  isSame,
);

/** Draws a table of pieces from top to bottom. */
export function Rows({ rows }: { rows: readonly Row[] }) {
  const isSettled = useDeferredValue(true, !rows.some(({ isLate }) => isLate));
  return rows.map(({ key, when, isLate, ...piece }) =>
    when && (isSettled || !isLate) ? <Piece key={key} {...piece} /> : null,
  );
}
