import { components } from 'config/copy/components';
import { PodButton } from 'content/buttons';
import { CmsPageVariant } from 'content/page';
import { PodText, usePodContext } from 'content/pod';
import { DismissableNamespace } from 'core/store/uiSlice';
import { Card } from 'design/cards';
import { Dismissable, DismissButton } from 'design/dismissal';
import { ProgressBar, useDefaultProgressBarAnimation } from 'design/progress';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { View } from 'react-native';
import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';

const podKey = '.entryPoint';

/** The number of completed tasks, and of all tasks. */
type Progress = { current: number; maximum: number };

/**
 * Shows the customer's progress in a checklist, with a button that opens it. The id of the
 * checklist is also the key of its content page. Once dismissed, the card never returns.
 */
export const DismissibleProgressCard = ({
  pageVariant,
  ...progress
}: Progress & { pageVariant: string }) => (
  <Dismissable id={pageVariant} namespace={DismissableNamespace.TASKLIST_ENTRYPOINT}>
    <CmsPageVariant
      cmsPageKey={pageVariant}
      pod={{ podKey }}
      fieldData={{ completed: `${progress.current}`, total: `${progress.maximum}` }}
    >
      <ProgressCardComponent {...progress} />
    </CmsPageVariant>
  </Dismissable>
);

function ProgressCardComponent({ current, maximum }: Progress) {
  const styles = useThemedStyles(createStyles);
  const follow = useKOVAURLHandler();
  const width = useDefaultProgressBarAnimation({ currentProgress: current, total: maximum });
  const { getText, getCtaByIndex } = usePodContext().helpers;
  const { text, url } = getCtaByIndex(0) ?? {};

  return (
    <Card accessible={false} noPadding testID="progress-card">
      <View style={styles.card}>
        <PodText
          component="heading"
          type="heading3"
          accessibilityRole="header"
          aria-level={2}
          style={styles.heading}
        />
        <PodText component="sub_heading" type="body2" />
        {getText().body ? (
          <PodText component="body" type="body2" testID="progress-card-pod-text" />
        ) : (
          <Text type="body2" testID="progress-card-text">
            {components.taskList.triplePlayOnboarding.fallbackProgressText(current, maximum)}
          </Text>
        )}
        <ProgressBar width={width} />
        {!!text && !!url && (
          <PodButton
            ctaKey=".cta"
            type="secondary"
            analyticsElement={formatStringForAdobeAnalytics(text)}
            onPress={() => follow({ id: podKey, type: ValidAppActions.OPEN_IN_APP, url })}
            containerStyle={styles.button}
            testID="progress-card-cta"
          />
        )}
        <DismissButton analyticsElement={elements.close} />
      </View>
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({
  card: { gap: spacing.s, padding: spacing.m },
  heading: { marginRight: spacing['2xl'] },
  button: { marginHorizontal: 0, marginBottom: -spacing.s },
}));
