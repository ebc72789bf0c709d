import { useNavigation } from '@react-navigation/native';
import { gettingToKnowLumiraModal as texts } from 'config/copy/tv';
import { PodButton, SectionButton } from 'content/buttons';
import { PodSection, usePodContext, usePodSection } from 'content/pod';
import { labelOnPhones } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { GuideHeading } from './GuideHeading';
import { type BlockProps, guideKey } from './guideKey';
import { useNestedWebview } from './useNestedWebview';

const moreKey = guideKey('faqs.more');

export function FAQs({ variant }: BlockProps) {
  const styles = useThemedStyles(createStyles);
  const navigateToWebview = useNestedWebview();
  const helpUrl = usePodContext().helpers.getCtaByIndex(0)?.url;

  return (
    <>
      <GuideHeading testID="faq-lumira-gradient" />
      <PodSection sectionKey={`.${variant}`}>
        {({ getCtas }) =>
          getCtas().map(({ key }, index, all) => (
            <Question key={key} position={index + 1} count={all.length} />
          ))
        }
      </PodSection>
      <PodButton
        ctaKey={moreKey}
        type="secondary"
        onPress={() => helpUrl && navigateToWebview(helpUrl, texts.helpWebviewTitle, moreKey)}
        containerStyle={styles.more}
      />
    </>
  );
}

/**
 * Renders the question with this number. The question's key contains the number, so the order of
 * the questions in the content does not matter.
 */
function Question({ position, count }: { position: number; count: number }) {
  const { navigate } = useNavigation();
  const navigateToWebview = useNestedWebview();
  const ctaKey = `faq-point-${position}`;
  const { text, description } = usePodSection().helpers.getCta(ctaKey) ?? {};

  const openAnswer = (url: string) =>
    description === 'webview'
      ? navigateToWebview(url, texts.faqWebviewTitle, ctaKey)
      : navigate(ScreenNames.DYNAMIC_ARTICLE, { id: url });

  return (
    <SectionButton
      ctaKey={ctaKey}
      type="link"
      accessibilityRole="link"
      accessibilityLabel={labelOnPhones(`Item ${position} of ${count}`)}
      accessibilityHint={text}
      onPress={openAnswer}
      buttonStyle={close}
    />
  );
}

const close = { marginVertical: 0 };

const createStyles = themed(({ spacing }) => ({
  // A plain `margin` would lose to the button's own horizontal margin.
  more: { marginVertical: spacing.xl, marginHorizontal: spacing.xl },
}));
