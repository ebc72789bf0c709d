import type { ReactTestInstance } from 'react-test-renderer';
import type { RunningApp } from './launchApp';
import type { Phone } from './phone';

const isDrawn = ({ type }: ReactTestInstance) => typeof type === 'string';

/** Tells each view that asks its size, as the system would. All are as large as the window. */
export function layOut({ screen, act }: RunningApp, { frame }: Phone) {
  const asking = screen.UNSAFE_root.findAll((view) => isDrawn(view) && view.props.onLayout);
  const event = { nativeEvent: { layout: frame }, persist() {} };
  return act(async () => {
    for (const onLayout of asking.map(({ props }) => props.onLayout)) onLayout(event);
  });
}

type Drawn = { type: string; children: (Drawn | string)[] | null };

/** A phone crashes on a text outside `<Text>`; the test renderer accepts it silently. */
export function findLooseTexts({ screen }: RunningApp) {
  const search = ({ type, children }: Drawn): string[] =>
    (children ?? []).flatMap((child) => {
      if (typeof child !== 'string') return search(child);
      return child && !/Text|TSpan/.test(type) ? [`"${child}" in ${type}`] : [];
    });
  return [screen.toJSON() ?? []].flat().flatMap(search);
}
