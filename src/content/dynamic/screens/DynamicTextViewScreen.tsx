import { ScreenHeader } from 'design/frames';
import { useIsInSheet } from 'design/frames/SheetBoundary';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { Markdown } from 'design/markdown';
import { themed, useThemedStyles } from 'design/theme';
import { ScrollView } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';

type Props = { route: { params?: { title?: string; text?: string } } };

const lowerEdges: Edge[] = ['left', 'right', 'bottom'];

/** Terms and conditions, or another long text. */
export function DynamicTextViewScreen({ route }: Props) {
  const styles = useThemedStyles(createStyles);
  const { title, text } = route.params ?? {};
  const isInSheet = useIsInSheet();

  return (
    <SafeAreaView
      edges={isInSheet ? lowerEdges : ['top', ...lowerEdges]}
      style={styles.screen}
      testID="dynamic-web-view"
    >
      <ScreenHeader title={title} goBack />
      <ScrollView {...scrollByKeys} contentContainerStyle={styles.text}>
        <Markdown testID="dynamic-textviewscreen-text">{text}</Markdown>
      </ScrollView>
    </SafeAreaView>
  );
}

const createStyles = themed(({ colors, screens }) => ({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
  text: { marginHorizontal: screens.marginHorizontal, paddingBottom: 30 },
}));
