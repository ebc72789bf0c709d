import { type SpacingStep, themed, useTheme, useThemedStyles } from 'design/theme';
import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { Page } from './Page';
import { ScreenFrame, type ScreenFrameProps } from './ScreenFrame';
import type { ScreenHeaderProps } from './ScreenHeader';
import { scrollByKeys } from './scrollByKeys';
import { usePullToRefresh } from './usePullToRefresh';

type Props = ScreenFrameProps &
  ScreenHeaderProps & {
    onRefreshPull?: () => unknown;
    scrollEnabled?: boolean;
    /** Called on mount with a ref to the scroll view. */
    onScrollRef?: (scrollView: RefObject<ScrollView | null>) => void;
    /** The space below each child. */
    spacing?: SpacingStep;
    /** Removes the page's margins. */
    fullPage?: boolean;
    /** Replaces the page's margins. */
    pageStyle?: StyleProp<ViewStyle>;
    innerPageStyle?: StyleProp<ViewStyle>;
    /** Rendered below the scroll view, so it is always visible. */
    footer?: ReactNode;
  };

/** Renders the frame of most screens: a header, and a scrolling page below it. */
export function ScreenWithHeader({
  title,
  isTitlePII,
  goBack,
  onGoBack,
  hideIcon,
  onRefreshPull,
  scrollEnabled = true,
  onScrollRef,
  spacing,
  fullPage = false,
  pageStyle,
  innerPageStyle,
  children,
  ...frame
}: Props) {
  const { insetBottom } = useTheme().screens;
  const styles = useThemedStyles(createStyles);
  const { refreshControl } = usePullToRefresh(onRefreshPull);
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    onScrollRef?.(scrollView);
  }, [onScrollRef]);

  const page = (
    <Page
      spacing={spacing}
      style={pageStyle ?? (!fullPage && styles.margins)}
      innerContainerStyle={innerPageStyle}
    >
      {children}
    </Page>
  );

  return (
    <ScreenFrame {...frame} header={{ title, isTitlePII, goBack, onGoBack, hideIcon }}>
      {scrollEnabled ? (
        <ScrollView
          ref={scrollView}
          {...scrollByKeys}
          keyboardShouldPersistTaps="handled"
          contentInset={{ bottom: insetBottom }}
          refreshControl={refreshControl}
          testID="screen-with-header-scrollview"
        >
          {page}
        </ScrollView>
      ) : (
        page
      )}
    </ScreenFrame>
  );
}

const createStyles = themed(({ screens }) => ({
  margins: { marginHorizontal: screens.marginHorizontal, marginTop: screens.marginTop },
}));
