import { AfterPaint } from 'design/frames/AfterPaint';
import { StylableSection } from 'design/press';
import { Boundary } from 'design/status/Boundary';
import { memo } from 'helpers/memo';
import {
  Children,
  type ComponentProps,
  isValidElement,
  type PropsWithChildren,
  type ReactElement,
} from 'react';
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
  /**
   * Set this on the first row that is below the visible part of the screen. This row and all rows
   * after it render after those above have been painted, so that the screen opens quickly.
   */
  startsBelowFold?: boolean;
};

const isSame = (before: PieceProps, now: PieceProps) =>
  before.element.type === now.element.type &&
  shallowEqual(before.element.props, now.element.props) &&
  shallowEqual(before.section, now.section);

/** Memoised, because each response that a hub receives changes only a few elements. */
const Piece = memo(
  ({ element, section }: PieceProps) => (
    <Boundary data={element}>
      {section ? (
        <StylableSection showGutter marginTopSize="l" {...section}>
          {element}
        </StylableSection>
      ) : (
        element
      )}
    </Boundary>
  ),
  isSame,
);

/** Renders each child on its own, so that one that fails to render does not affect the others. */
export const Pieces = ({ children }: PropsWithChildren) =>
  Children.map(children, (child) => (isValidElement(child) ? <Piece element={child} /> : child));

const renderRows = (rows: readonly Row[]) =>
  rows.map(({ key, when, element, section }) =>
    when ? <Piece key={key} element={element} section={section} /> : null,
  );

/** Renders all rows whose condition is true, from top to bottom. */
export function Rows({ rows }: { rows: readonly Row[] }) {
  const fold = rows.findIndex(({ startsBelowFold }) => startsBelowFold);
  if (fold < 0) return renderRows(rows);
  return (
    <>
      {renderRows(rows.slice(0, fold))}
      <AfterPaint isBelowFold>{renderRows(rows.slice(fold))}</AfterPaint>
    </>
  );
}
