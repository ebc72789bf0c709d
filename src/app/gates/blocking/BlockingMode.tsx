import { forceUpgrade } from 'config/copy/gates';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { Markdown } from 'design/markdown';
import { LoadingLayout } from 'design/status/LoadingLayout';
import { themed, useThemedStyles } from 'design/theme';
import { navigateToAppStore } from 'engagement/appUpdate/navigateToAppStore';
import { EventAction } from 'helpers/events';
import { useEffect } from 'react';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { BlockingLayout } from './BlockingLayout';
import { type BlockingKey, blockingScreens } from './blockingScreens';
import { useGetBlockingContent } from './useGetBlockingContent';

const SCREEN_EVENT_DELAY = 2000;

const updateButton = {
  text: forceUpgrade.updateButtonText,
  onPress: navigateToAppStore,
  testID: forceUpgrade.buttonTestId,
};

/** Replaces the app if an update is required, during maintenance, or in heavy traffic. */
export function BlockingMode({ csKey }: { csKey: BlockingKey }) {
  const styles = useThemedStyles(createStyles);
  const { screenContent } = useGetBlockingContent(csKey);
  const { pushUserToBrowser } = usePushUserToBrowser();
  const { emitEvent } = useDataLayer();

  useEffect(() => {
    const report = () => emitEvent(EventAction.SCREEN_NAVIGATE, blockingScreens[csKey].routeName);
    const timer = setTimeout(report, SCREEN_EVENT_DELAY);
    return () => clearTimeout(timer);
  }, [csKey, emitEvent]);

  if (!screenContent) return <LoadingLayout />;
  const { heading, subHeading, body, url, ctas } = screenContent;
  return (
    <BlockingLayout
      heading={heading}
      pictureUrl={url}
      buttons={[
        ...(csKey === forceUpgrade.key ? [updateButton] : []),
        ...ctas.map((cta) => ({ text: cta.text, onPress: () => pushUserToBrowser(cta.url) })),
      ]}
      testID={forceUpgrade.testId}
      headingTestID="screen-header-text"
    >
      <Markdown
        additionalStyles={styles.subHeading}
        additionalContainerStyles={styles.text}
        testID="maintenance-mode-subheading"
      >
        {subHeading}
      </Markdown>
      <Markdown
        additionalStyles={styles.body}
        additionalContainerStyles={styles.text}
        testID="maintenance-mode-body"
      >
        {body}
      </Markdown>
    </BlockingLayout>
  );
}

const centred = { textAlign: 'center', justifyContent: 'center' } as const;

const createStyles = themed(({ spacing, textVariants }) => ({
  text: { margin: 0 },
  subHeading: { ...textVariants.heading2, ...centred, marginTop: 0, marginBottom: 0 },
  body: { ...textVariants.body2, ...centred, marginTop: 0, marginBottom: spacing.xs },
}));
