import { useContentStackPod } from 'content/queries';
import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { CachedImage, FAST_IMAGE_SQUARE_ASPECT_RATIO } from 'design/images';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { Text } from 'design/text';
import { spacingScale, themed, useFontScale, useThemedStyles, useWindowSize } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useSkipUnavailable } from '../useSkipUnavailable';
import { NotificationsPermissionFooter } from './NotificationsPermissionFooter';
import { PROMPT_POD_KEY, selectPromptPages } from './promptPages';

type Props = {
  onPushPrompted: () => void;
  onPushSkipped: () => void;
  /** Called when there is nothing to show. */
  onUnavailable: () => void;
};

/** Explains what notifications are for, before the operating system asks for permission. */
export function NotificationsPermission({ onUnavailable, ...answers }: Props) {
  const styles = useThemedStyles(createStyles);
  const window = useWindowSize();
  const fontScale = useFontScale();
  const isMotionReduced = useIsMotionReduced();
  const pod = useContentStackPod([PROMPT_POD_KEY], { select: selectPromptPages });
  const pages = pod.data ?? [];
  const pager = useRef<ScrollView>(null);
  const [width, setWidth] = useState(window.width);
  const [index, setIndex] = useState(0);
  useSkipUnavailable(
    { isReady: pages.length > 0, isLoading: pod.isPending && !pod.isPaused },
    onUnavailable,
  );

  const { trackScreen } = useAnalytics();
  const track = useEffectEvent(() => trackScreen(ScreenNames.PUSH_NOTIFICATIONS_PERMISSION_PROMPT));
  useEffect(() => track(), []);

  if (pod.isPending) {
    return (
      <View style={[styles.screen, styles.centred]}>
        <LoadingSpinner animating />
      </View>
    );
  }
  if (pages.length === 0) return null;

  // On iOS, the pager can be pulled beyond its ends.
  const current = Math.min(Math.max(index, 0), pages.length - 1);
  // Shrinks the picture on short screens and with large text, to leave room for the text.
  const pictureWidth = { maxWidth: (window.height * 0.36) / fontScale };
  // The pages are not centred, because the pictures would jump when a second button appears below.
  const headroom = { paddingTop: Math.max((window.height - 500) / 3, spacingScale.l) };

  return (
    <SafeAreaView role="main" style={styles.screen} testID="notifications-permission">
      <ScrollView
        ref={pager}
        style={styles.pager}
        horizontal
        pagingEnabled
        scrollEnabled={pages.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIndex(Math.round(nativeEvent.contentOffset.x / width))}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        testID="notifications-permission-scroll-view"
      >
        {pages.map(({ imageUrl, heading, body }, place) => (
          <ScrollView
            key={heading}
            {...(place === current ? scrollByKeys : { 'aria-hidden': true, tabIndex: -1 })}
            style={{ width }}
            contentContainerStyle={[styles.page, headroom]}
          >
            <View style={[styles.picture, pictureWidth]}>
              <CachedImage
                source={{ uri: imageUrl }}
                aspectRatio={FAST_IMAGE_SQUARE_ASPECT_RATIO}
              />
            </View>
            <Text type="display5" center role="heading" aria-level={1}>
              {heading}
            </Text>
            <Text type="body2" center>
              {body}
            </Text>
          </ScrollView>
        ))}
      </ScrollView>
      <NotificationsPermissionFooter
        {...answers}
        primaryCtaText={pages[current]?.primaryCtaText}
        secondaryCtaText={pages[current]?.secondaryCtaText}
        currentPageIndex={current}
        pageCount={pages.length}
        onNext={() =>
          pager.current?.scrollTo({ x: (current + 1) * width, animated: !isMotionReduced })
        }
      />
    </SafeAreaView>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  centred: { justifyContent: 'center' },
  pager: { flex: 1 },
  page: { gap: spacing.sm, padding: spacing.l },
  picture: {
    alignSelf: 'center',
    width: '100%',
    marginBottom: spacing.sm,
    borderRadius: spacing.xl,
    overflow: 'hidden',
  },
}));
