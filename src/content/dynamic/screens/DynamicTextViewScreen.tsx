import { ScreenHeader } from 'design/frames';
import { SafeArea } from 'design/frames/SafeArea';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { Markdown } from 'design/markdown';
import { themed, useThemedStyles } from 'design/theme';
import { ScrollView } from 'react-native';

type Props = { route: { params?: { title?: string; text?: string } } };

/** Renders terms and conditions, or other long text. */
export function DynamicTextViewScreen({ route }: Props) {
  const styles = useThemedStyles(createStyles);
  const { title, text } = route.params ?? {};

  return (
    <SafeArea
      edges={['top', 'left', 'right', 'bottom']}
      style={styles.screen}
      testID="dynamic-web-view"
    >
      <ScreenHeader title={title} goBack />
      <ScrollView {...scrollByKeys} contentContainerStyle={styles.text}>
        <Markdown testID="dynamic-textviewscreen-text">{text}</Markdown>
      </ScrollView>
    </SafeArea>
  );
}

const createStyles = themed(({ colors, screens }) => ({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
  text: { marginHorizontal: screens.marginHorizontal, paddingBottom: 30 },
}));
