import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { isNotEmpty } from 'helpers/values';
import type { StyleProp, TextStyle } from 'react-native';
import {
  type DescriptionItem,
  DescriptionListItem,
  type DescriptionStyles,
} from './DescriptionListItem';

type Props = DescriptionStyles & {
  heading?: string;
  descriptions: readonly DescriptionItem[];
  headingStyle?: StyleProp<TextStyle>;
};

/** Renders a list of short descriptions, each beside a small picture. */
export function DescriptionList({ heading, descriptions, headingStyle, ...rowStyles }: Props) {
  const styles = useThemedStyles(createStyles);
  const isEmpty = !isNotEmpty(heading) && descriptions.length === 0;
  return (
    <StylableSection
      name={sections.descriptionList}
      isAnimated
      marginTopSize={isEmpty ? 'none' : 'l'}
      testID="description-list"
    >
      {isNotEmpty(heading) && (
        <Text
          type="heading1"
          center
          accessibilityRole="header"
          aria-level={2}
          style={[styles.heading, headingStyle]}
          testID="description-list-heading"
        >
          {heading}
        </Text>
      )}
      {descriptions.map(({ uid, disclaimer: _, ...description }, index) => (
        <DescriptionListItem
          key={uid ?? index}
          {...description}
          {...rowStyles}
          testID={`description-list-item-${index}`}
        />
      ))}
    </StylableSection>
  );
}

const createStyles = themed(({ spacing }) => ({ heading: { marginBottom: spacing.s } }));
