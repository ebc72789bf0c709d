import { reject } from 'helpers/reject';
import { noop } from 'helpers/values';
import { createContext, type PropsWithChildren, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Cover, type CoverProps } from './Cover';

/** Covers the content of the surrounding frame. Returns the function that uncovers it. */
export const CoverContext = createContext((_cover: CoverProps): (() => void) => noop);

/** Holds the covers of a frame's content. Pass the result to `Coverable`. */
export function useCovers() {
  const [covers, setCovers] = useState<readonly CoverProps[]>([]);
  const [addCover] = useState(() => (cover: CoverProps) => {
    setCovers((all) => [...all, cover]);
    return () => setCovers((all) => reject(all, [cover]));
  });
  return { cover: covers[0], addCover };
}

type Props = PropsWithChildren<ReturnType<typeof useCovers> & { style?: StyleProp<ViewStyle> }>;

/**
 * Renders the content of a frame. While an action runs, the content cannot be pressed, focused or
 * read aloud. The header stays outside, so the customer can always leave.
 */
export const Coverable = ({ cover, addCover, style = styles.fill, children }: Props) => (
  <View style={style}>
    <View
      {...(cover && covered)}
      // Always a native view. Adding one when the form is covered would detach its scroll view.
      collapsable={false}
      style={[style, cover && styles.untouchable]}
    >
      <CoverContext value={addCover}>{children}</CoverContext>
    </View>
    {cover && <Cover {...cover} />}
  </View>
);

/** `inert` works in browsers, and `aria-hidden` on phones. */
const covered = { inert: true, 'aria-hidden': true };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // On Android, a text field would otherwise react to touches on the cover above it.
  untouchable: { pointerEvents: 'none' },
});
