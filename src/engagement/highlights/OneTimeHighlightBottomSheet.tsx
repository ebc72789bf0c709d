import { useNavigation } from '@react-navigation/native';
import { CmsPageVariant } from 'content/page';
import { Pod, usePodContext } from 'content/pod';
import { Button } from 'design/buttons';
import { StylableSection } from 'design/press';
import { DynamicHeightModal } from 'design/sheets';
import { themed, useThemedStyles } from 'design/theme';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { ScreenRegistry } from 'helpers/screens';
import { useEffect, useEffectEvent } from 'react';
import { AssistantBubble } from './AssistantBubble';
import { formatNewHighlight } from './highlightSlides';
import { useOneTimeHighlight } from './useOneTimeHighlight';

const { cmsKey } = ScreenRegistry.ONE_TIME_HIGHLIGHT_BOTTOM_SHEET;

type Props = { route: { params?: { oneTimeHighlightPodKey?: string } } };

/** Introduces a feature. Does not appear again, no matter how the customer closes it. */
export function OneTimeHighlightBottomSheet({ route }: Props) {
  const id = route.params?.oneTimeHighlightPodKey ?? '';
  return (
    <CmsPageVariant cmsPageKey={cmsKey} alwaysRender>
      <Pod podKey={id} alwaysRender>
        <Sheet id={id} />
      </Pod>
    </CmsPageVariant>
  );
}

function Sheet({ id }: { id: string }) {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();
  const { dismissOneTimeHighlight, onCtaPress } = useOneTimeHighlight({ currentHighlight: id });
  const { getText, getCtaText, getMediaUrl, getSections } = usePodContext().helpers;
  const { heading, body } = getText();
  const acceptText = getCtaText('show-me-how');
  const dismissText = getCtaText('dismiss');
  const name = `${id}-dynamic-height-modal`;

  // The sheet cannot report this itself, because Android's back button closes it without sliding it
  // down.
  const remember = useEffectEvent(dismissOneTimeHighlight);
  useEffect(() => navigation.addListener('beforeRemove', () => remember()), [navigation]);

  function accept(closePanel: () => void) {
    dismissOneTimeHighlight();
    onCtaPress({
      navigation,
      closePanel,
      oneTimeHighlightPodKey: id,
      transformedCarouselSections: getSections().map(formatNewHighlight),
    });
  }

  function dismiss(closePanel: () => void) {
    dismissOneTimeHighlight();
    closePanel();
  }

  return (
    <DynamicHeightModal
      title={heading}
      isFirstScreen
      contentStyle={styles.sheet}
      trackedScreen={name}
      testID={name}
    >
      {({ closePanel }) => (
        <StylableSection
          name={formatStringForAdobeAnalytics(`${id}-one-time-highlight`)}
          showGutter
          style={styles.content}
        >
          <AssistantBubble
            imageUrl={getMediaUrl('orvo-bot-assistant')}
            text={body}
            testID={`${id}-chatbot-text`}
          />
          {!!acceptText && (
            <Button
              type="secondary"
              text={acceptText}
              onPress={() => accept(closePanel)}
              analyticsElement={formatStringForAdobeAnalytics(
                `one-time-highlight-accept-cta-${id}`,
              )}
              testID={`${id}-one-time-highlight-cta`}
            />
          )}
          {!!dismissText && (
            <Button
              type="plain"
              text={dismissText}
              onPress={() => dismiss(closePanel)}
              containerStyle={styles.centred}
              analyticsElement={formatStringForAdobeAnalytics(
                `one-time-highlight-dismiss-cta-${id}`,
              )}
              testID={`${id}-dismiss-cta`}
            />
          )}
        </StylableSection>
      )}
    </DynamicHeightModal>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  sheet: { backgroundColor: colors.white },
  content: { paddingBottom: spacing.m },
  centred: { alignSelf: 'center' },
}));
