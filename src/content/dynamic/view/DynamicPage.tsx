import { Page } from 'design/frames';
import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { DynamicSection } from '../sections/DynamicSection';
import type { ContentSection } from '../sections/section';
import { focusablePage } from './turnByKeys';

type Props = PropsWithChildren<{
  sections: readonly ContentSection[];
  /** The page's position, starting at 0. */
  index: number;
  count: number;
  width: number;
  /** If true, screen readers read the page as one element. */
  isGrouped: boolean;
  /** Scrolls with the page. */
  footer?: ReactNode;
}>;

const getUid = ({ label, media_new, divider, media }: ContentSection) =>
  label?._metadata?.uid ??
  media_new?._metadata?.uid ??
  divider?._metadata?.uid ??
  media?.image?.[0]?.image?.asset?.uid ??
  media?.video?.[0]?.video?.asset?.uid;

export function DynamicPage({ sections, index, count, width, isGrouped, footer, children }: Props) {
  const styles = useThemedStyles(createStyles);
  const group = isGrouped && {
    accessible: true,
    role: 'group' as const,
    accessibilityLabel: sections.flatMap(({ label }) => label?.text || []).join('. '),
    accessibilityHint: `item ${index + 1} of ${count}`,
  };

  return (
    <View {...group} style={styles.page} testID={`scroll_view_page_${index}`}>
      <ScrollView {...focusablePage} style={{ width }} contentContainerStyle={styles.content}>
        <Page>
          {sections.map((section, position) => (
            <DynamicSection key={`section-${getUid(section) ?? position}`} section={section} />
          ))}
          {children}
        </Page>
        {footer}
      </ScrollView>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { height: '100%' },
  content: { flexGrow: 1, paddingBottom: spacing.m },
}));
