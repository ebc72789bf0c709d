import { TextLink } from 'design/buttons/TextLink';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

export type SectionTitleProps = Pick<
  ComponentProps<typeof TextLink>,
  'onPress' | 'analyticsElement' | 'iconPosition' | 'appearance'
> & { header: string; link?: string; showLink?: boolean };

export function SectionTitle({ header, link, showLink = true, ...textLink }: SectionTitleProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.row} testID="section-title-container">
      <View accessible accessibilityRole="header" aria-level={2} accessibilityLabel={header}>
        <Text type="heading3" testID="section-title-header">
          {header}
        </Text>
      </View>
      {showLink && <TextLink text={link} {...textLink} />}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.m,
  },
}));
