import { reject } from 'helpers/reject';
import { type Edge, SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { useSheetTop } from './SheetBoundary';

type Props = Omit<SafeAreaViewProps, 'edges'> & { edges: readonly Edge[] };

/** Ignores the top edge in iPhone sheets, which already start below the status bar. */
export function SafeArea({ edges, ...view }: Props) {
  const isInSheet = useSheetTop() > 0;
  return <SafeAreaView {...view} edges={isInSheet ? reject(edges, ['top']) : edges} />;
}
