import type { ReactTestInstance } from 'react-test-renderer';
import type { RunningApp } from './launchApp';
import type { Phone } from './phone';

const isDrawn = ({ type }: ReactTestInstance) => typeof type === 'string';

/** Calls every `onLayout` handler, as the system would. Each view is as large as the window. */
export function layOut({ screen, act }: RunningApp, { frame }: Phone) {
  const asking = screen.UNSAFE_root.findAll((view) => isDrawn(view) && view.props.onLayout);
  const event = { nativeEvent: { layout: frame }, persist() {} };
  return act(async () => {
    for (const onLayout of asking.map(({ props }) => props.onLayout)) onLayout(event);
  });
}

type Drawn = { type: string; children: (Drawn | string)[] | null };

/** Finds text outside `<Text>`, which crashes a phone but not the test renderer. */
export function findLooseTexts({ screen }: RunningApp) {
  const search = ({ type, children }: Drawn): string[] =>
    (children ?? []).flatMap((child) => {
      if (typeof child !== 'string') return search(child);
      return child && !/Text|TSpan/.test(type) ? [`"${child}" in ${type}`] : [];
    });
  return [screen.toJSON() ?? []].flat().flatMap(search);
}
