import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { ModalWithHeader } from 'design/frames';
import { NumberedListMarkdownRules } from 'design/markdown/NumberedList';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';

type Props = { route: { params?: { pod?: string; pageVariant?: string } } };

/** Explains an update with the pictures, text and buttons of one pod. */
export function CustomerGuidanceModalScreen({ route }: Props) {
  const { pod, pageVariant = ScreenNames.CUSTOMER_GUIDANCE_MODAL } = route.params ?? {};
  const styles = useThemedStyles(createStyles);

  if (!pod) return <ModalWithHeader isError isFirstScreen testID={`${pageVariant}.error`} />;
  const name = pageVariant + pod;
  return (
    // A link can open another pod in place of this one. The key then scrolls to the top, and reports
    // the new screen.
    <CmsModal key={name} cmsKey={pageVariant} trackedScreen={name} isFirstScreen>
      <Pod podKey={pod} analyticsName={sections.yourUpdatesModal} style={styles.pod}>
        {({ getAllMedia, getCtas }) => (
          <>
            {getAllMedia().map(({ key, caption, asset }) => (
              <View key={key} style={styles.band}>
                <PodImage
                  mediaKey={key}
                  caption={caption ?? asset?.description}
                  resizeMode="contain"
                  style={styles.picture}
                  testID="customer-guidance-lumira-firstBill-billIcon"
                />
              </View>
            ))}
            <PodText
              component="body"
              type="markdown"
              rules={NumberedListMarkdownRules}
              additionalStyles={styles.text}
              additionalContainerStyles={styles.body}
            />
            <View style={styles.buttons}>
              {getCtas().map(({ key }, index) => (
                <CtaButton key={key} ctaKey={key} index={index} />
              ))}
            </View>
          </>
        )}
      </Pod>
    </CmsModal>
  );
}

const buttonTypes = ['primary', 'secondary', 'plain'] as const;

const CtaButton = ({ ctaKey, index }: { ctaKey: string; index: number }) => (
  <PodButton
    ctaKey={ctaKey}
    type={buttonTypes[index]}
    analyticsElement={formatStringForAdobeAnalytics(ctaKey)}
    testID={`customerGuidance-modal-${ctaKey}`}
  />
);

const createStyles = themed(({ spacing, textVariants }) => ({
  pod: { flexGrow: 1 },
  band: { height: 250, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F7F5F8' },
  picture: { width: 150, height: 150 },
  body: { flexGrow: 1, marginHorizontal: spacing.l, marginTop: spacing.m },
  text: { ...textVariants.body2, lineHeight: 24 },
  buttons: { marginHorizontal: spacing.m, marginBottom: spacing.m },
}));
