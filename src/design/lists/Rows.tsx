import { StylableSection } from 'design/press';
import { type ComponentProps, memo, type ReactElement, useDeferredValue } from 'react';
import { shallowEqual } from 'react-redux';

type PieceProps = {
  element: ReactElement;
  /**
   * Wraps the element in a section with margins. Not needed if the element renders its own section.
   */
  section?: Omit<ComponentProps<typeof StylableSection>, 'children'>;
};

/** One element of a screen, and the condition for showing it. */
export type Row = PieceProps & {
  key: string;
  when: unknown;
  /** Set this if the element is far down the screen, so that it renders after the first paint. */
  isLate?: boolean;
};

const isSame = (before: PieceProps, now: PieceProps) =>
  before.element.type === now.element.type &&
  shallowEqual(before.element.props, now.element.props) &&
  shallowEqual(before.section, now.section);

/** Memoised, because each response that a hub receives changes only a few elements. */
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

/** Renders all rows whose condition is true, from top to bottom. */
export function Rows({ rows }: { rows: readonly Row[] }) {
  const showsLateRows = useDeferredValue(true, !rows.some(({ isLate }) => isLate));
  return rows.map(({ key, when, isLate, ...piece }) =>
    when && (showsLateRows || !isLate) ? <Piece key={key} {...piece} /> : null,
  );
}
