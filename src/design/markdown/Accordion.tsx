import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AccordionItem } from './AccordionItem';

type Props = {
  title?: string;
  items: readonly { uid: string; title: string; text: string }[];
  viewStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Frequently asked questions, each with its answer folded away. */
export function Accordion({ title, items, viewStyle, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[title && styles.box, viewStyle]} testID={testID}>
      {isNotEmpty(title) && (
        <Text type="body1" style={styles.title}>
          {title}
        </Text>
      )}
      {items.map(({ uid, ...item }, index) => {
        const name = `FAQ item ${index + 1} of ${items.length}`;
        return (
          <AccordionItem
            key={uid}
            {...item}
            accessibilityLabel={`${item.title}, ${name}`}
            analyticsElement={name}
            viewStyle={styles.item}
          />
        );
      })}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  box: {
    borderWidth: 1,
    borderColor: colors.grey20,
    borderRadius: spacing.xs,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.sm,
  },
  title: { marginBottom: spacing.sl },
  item: { marginBottom: spacing.m },
}));
