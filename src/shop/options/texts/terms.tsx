import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Lines = readonly string[] | undefined;

type Props = { lines: Lines; bold?: boolean; isOnCard?: boolean };

/**
 * Renders lines of legal text. They are centred, except on a card, where all text is left-aligned.
 */
export function LegalLines({ lines = [], bold, isOnCard }: Props) {
  const styles = useThemedStyles(createStyles);
  return lines.map((line, index) => (
    <Text
      // biome-ignore lint/suspicious/noArrayIndexKey: two lines can have the same text
      key={index}
      type="productOptionsLegal"
      bold={bold}
      center={!isOnCard}
      style={!isOnCard && styles.line}
    >
      {line}
    </Text>
  ));
}

export const PincTerms = ({ terms, isOnCard }: { terms: Lines; isOnCard?: boolean }) => (
  <LegalLines lines={terms} bold isOnCard={isOnCard} />
);

export const CmsTerms = ({ cmsTerms }: { cmsTerms: Lines }) => (
  <View>
    <LegalLines lines={cmsTerms} />
  </View>
);

const createStyles = themed(({ spacing }) => ({ line: { marginVertical: spacing.s } }));
