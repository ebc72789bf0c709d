import { AnimatedScrollView, type LazyFunctionProps, Section } from 'design/press';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import type { ReactNode } from 'react';
import { ScreenFrame, type ScreenFrameProps } from './ScreenFrame';
import type { ScreenHeaderProps } from './ScreenHeader';
import { scrollByKeys } from './scrollByKeys';
import { usePullToRefresh } from './usePullToRefresh';

type Props = ScreenFrameProps &
  Pick<ScreenHeaderProps, 'title' | 'goBack'> & {
    hero?: ReactNode;
    /** Rendered above the hero. */
    preMediaContent?: ReactNode;
    /** Rendered below the scroll view, so it is always visible. */
    Footer?: ReactNode;
    hideScreenHeader?: boolean;
    lazyFunctionProps?: LazyFunctionProps;
    onRefreshPull?: () => unknown;
    isRefreshControlEnabled?: boolean;
    hasPaddingBottom?: boolean;
  };

/** Renders the frame of screens that start with a large picture. */
export function ScreenWithHeroImage({
  title,
  goBack,
  hero,
  preMediaContent,
  Footer,
  hideScreenHeader = false,
  lazyFunctionProps,
  onRefreshPull,
  isRefreshControlEnabled = false,
  hasPaddingBottom = false,
  children,
  ...frame
}: Props) {
  const { insetBottom } = useTheme().screens;
  const styles = useThemedStyles(createStyles);
  const { refreshControl } = usePullToRefresh(isRefreshControlEnabled ? onRefreshPull : undefined);

  return (
    <ScreenFrame
      {...frame}
      header={hideScreenHeader ? undefined : { title, goBack }}
      footer={Footer}
    >
      <AnimatedScrollView
        {...scrollByKeys}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, hasPaddingBottom && styles.padded]}
        contentInset={{ bottom: insetBottom }}
        lazyFunctionProps={lazyFunctionProps}
        refreshControl={refreshControl}
        testID="screen-with-header-scrollview"
      >
        {preMediaContent}
        <Section name={sections.hero}>{hero}</Section>
        {children}
      </AnimatedScrollView>
    </ScreenFrame>
  );
}

const createStyles = themed(({ spacing }) => ({
  content: { flexGrow: 1 },
  padded: { paddingBottom: spacing.m },
}));
