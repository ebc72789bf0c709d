import { StylableSection } from 'design/press';
import { type ComponentProps, memo, type ReactElement } from 'react';
import { shallowEqual } from 'react-redux';

type PieceProps = {
  element: ReactElement;
  /** For a piece that brings no section of its own. It is given the page's margins. */
  section?: Omit<ComponentProps<typeof StylableSection>, 'children'>;
};

/** One piece of the screen, and when it shows. */
export type Row = PieceProps & { key: string; when: unknown };

const isSame = (before: PieceProps, now: PieceProps) =>
  before.element.type === now.element.type &&
  shallowEqual(before.element.props, now.element.props) &&
  shallowEqual(before.section, now.section);

/** Some twenty answers arrive during a start: each redraws only the pieces that it changes. */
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

export const Rows = ({ rows }: { rows: readonly Row[] }) =>
  rows.map(({ key, when, ...piece }) => (when ? <Piece key={key} {...piece} /> : null));
