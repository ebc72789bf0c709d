import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import type { RunningApp } from './launchApp';
import type { Phone } from './phone';

const isDrawn = ({ type }: ReactTestInstance) => typeof type === 'string';

/**
 * Calls every `onLayout` handler, as the operating system would. Each view is reported to be as
 * large as the window.
 */
export function layOut({ screen, act }: RunningApp, { frame }: Phone) {
  const asking = screen.UNSAFE_root.findAll((view) => isDrawn(view) && view.props.onLayout);
  const event = { nativeEvent: { layout: frame }, persist() {} };
  return act(async () => {
    for (const onLayout of asking.map(({ props }) => props.onLayout)) onLayout(event);
  });
}

/** False inside a view whose style ignores touches on its children. */
export function isTouchable({ parent }: ReactTestInstance): boolean {
  if (!parent) return true;
  const { pointerEvents } = StyleSheet.flatten(parent.props.style) ?? {};
  return pointerEvents !== 'none' && pointerEvents !== 'box-only' && isTouchable(parent);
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
