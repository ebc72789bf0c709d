import { ScrollDots } from 'design/scrollDots/ScrollDots';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { themed, useIsFontScaled, useIsWindowShort, useThemedStyles } from 'design/theme';
import { type ReactNode, useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { DynamicActions } from '../actions/DynamicActions';
import type { DynamicAction } from '../actions/dynamicAction';
import type { PageEntry } from '../dynamicContent';
import { DynamicPage } from './DynamicPage';
import { turnByKeys } from './turnByKeys';
import { DynamicViewContext } from './useDynamicViewContext';
import { usePager } from './usePager';

export type DynamicInlineProps = {
  pages?: readonly PageEntry[];
  actions?: readonly DynamicAction[];
  modal?: boolean;
  /** Rendered at the end of each page. */
  innerContent?: ReactNode;
  /** Rendered below the actions. */
  bottomContent?: ReactNode;
  /** If true, screen readers read each page as one element. */
  groupContentForAccessibility?: boolean;
};

/**
 * Renders pages side by side, with dots and actions below. Shows a spinner until there are pages.
 * With large text or in a short window, the actions scroll with each page.
 */
export function DynamicInline({
  pages,
  actions,
  modal = false,
  innerContent,
  bottomContent,
  groupContentForAccessibility = false,
}: DynamicInlineProps) {
  const styles = useThemedStyles(createStyles);
  const { ref, width, index, onLayout, onScroll } = usePager();
  const count = pages?.length ?? 0;
  const isLastPage = index === count - 1;
  const context = useMemo(() => ({ isLastPage }), [isLastPage]);
  const isFontScaled = useIsFontScaled();
  const areActionsFixed = !useIsWindowShort() && !isFontScaled;

  if (!pages?.length) {
    return (
      <View style={styles.waiting}>
        <LoadingSpinner animating />
      </View>
    );
  }

  const footer = !!actions?.length && (
    <View style={styles.actions}>
      <DynamicActions actions={actions} modal={modal} />
    </View>
  );

  return (
    <DynamicViewContext value={context}>
      <View {...turnByKeys} onLayout={onLayout} style={styles.pager} testID="dynamic-pages">
        <ScrollView
          ref={ref}
          horizontal
          pagingEnabled
          scrollEnabled={count > 1}
          showsHorizontalScrollIndicator={false}
          onScroll={onScroll}
          scrollEventThrottle={16}
          testID="dynamic-pager"
        >
          {pages.map(({ page }, position) => (
            <DynamicPage
              key={`page-${page?._metadata?.uid ?? position}`}
              sections={page?.content ?? []}
              index={position}
              count={count}
              width={width}
              isGrouped={groupContentForAccessibility}
              footer={!areActionsFixed && footer}
            >
              {innerContent}
            </DynamicPage>
          ))}
        </ScrollView>
      </View>
      {count > 1 && <ScrollDots count={count} currentIndex={index} />}
      {areActionsFixed && footer}
      {bottomContent}
    </DynamicViewContext>
  );
}

const createStyles = themed(({ spacing }) => ({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pager: { flex: 1 },
  actions: { marginTop: 'auto', padding: spacing.m },
}));
