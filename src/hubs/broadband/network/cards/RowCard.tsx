import { Card, type CardProps } from 'design/cards';
import { ChevronRight, ThemedIcon } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { View } from 'react-native';

export type RowCardProps = Pick<
  CardProps,
  'onPress' | 'accessibilityLabel' | 'analyticsElement' | 'style' | 'testID' | 'children'
> & { picture?: ReactNode };

/** A card in a list, with a picture, lines of text, a chevron and the gap to the next card. */
export function RowCard({ picture, children, style, ...card }: RowCardProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.place, style]}>
      <Card {...card} noPadding>
        <View style={styles.row}>
          {picture && <View style={styles.picture}>{picture}</View>}
          <View style={styles.texts}>{children}</View>
          <ThemedIcon Icon={ChevronRight} size={24} />
        </View>
      </Card>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  place: { marginBottom: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, padding: spacing.m },
  // Leaves room for the status dot, which extends beyond the picture.
  picture: { marginRight: spacing.m },
  texts: { flex: 1 },
}));
