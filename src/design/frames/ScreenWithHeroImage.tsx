import { Pieces } from 'design/lists/Rows';
import { AnimatedScrollView, type LazyFunctionProps, Section } from 'design/press';
import { SplashContext } from 'design/splash/SplashContext';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { type ReactNode, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AfterPaint } from './AfterPaint';
import { ScreenFrame, type ScreenFrameProps } from './ScreenFrame';
import type { ScreenHeaderProps } from './ScreenHeader';
import { scrollByKeys } from './scrollByKeys';
import { usePullToRefresh } from './usePullToRefresh';

type Props = ScreenFrameProps &
  Pick<ScreenHeaderProps, 'title' | 'goBack'> & {
    hero?: ReactNode;
    /** Rendered above the hero. */
    preMediaContent?: ReactNode;
    /** Rendered below the scroll view, so it is always visible. It can also float over the header. */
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
  // Stored, because the content may only load after the splash has gone.
  const [isBehindSplash] = useState(use(SplashContext));
  const { insetBottom } = useTheme().screens;
  const styles = useThemedStyles(createStyles);
  const { refreshControl } = usePullToRefresh(isRefreshControlEnabled ? onRefreshPull : undefined);
  const body = (
    <>
      <Section name={sections.hero}>
        <Pieces>{hero}</Pieces>
      </Section>
      <AfterPaint>{children}</AfterPaint>
    </>
  );

  return (
    <ScreenFrame
      {...frame}
      header={hideScreenHeader ? undefined : { title, goBack }}
      overlay={Footer}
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
        {/* Phones keep the first visible child in place. At the very top, that is this view, so the
            page does not scroll by itself when its first sections arrive late. */}
        <View style={styles.top} />
        <Pieces>{preMediaContent}</Pieces>
        <SplashContext value={isBehindSplash}>
          {preMediaContent ? <AfterPaint>{body}</AfterPaint> : body}
        </SplashContext>
      </AnimatedScrollView>
    </ScreenFrame>
  );
}

const createStyles = themed(({ spacing }) => ({
  content: { flexGrow: 1 },
  top: { height: StyleSheet.hairlineWidth, marginBottom: -StyleSheet.hairlineWidth },
  padded: { paddingBottom: spacing.m },
}));
