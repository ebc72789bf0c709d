import { useNavigation } from '@react-navigation/native';
import { protect } from 'config/copy/smartHome';
import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { CmsPageVariant, selectPodByKey } from 'content/page';
import { Pod, PodText } from 'content/pod';
import { useAppDispatch } from 'core/store';
import { DialogView } from 'design/focus';
import { ModalHeader, ModalWithHeader, useSafeAreaEdges } from 'design/frames';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { useSheetFocus } from 'design/sheets/useSheetFocus';
import { GradientText } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { getScreenConfig, ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { ModalForm } from '../network/views/ModalForm';
import { dismissOffer } from './useInsuranceOffer';

const { cmsKey, analyticsKey } = getScreenConfig(ScreenRegistry.CORV_ORVO_PROTECT_UPSELL);
const podKey = `${cmsKey}.pod`;

/**
 * Offers a home insurance quote in a dialog. A close button is available until the dialog's own
 * buttons have loaded.
 */
export function OrvoProtectUpsell() {
  const styles = useThemedStyles(createStyles);
  const safeArea = useSafeAreaEdges();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(dismissOffer()), [dispatch]);
  const dialog = useRef<View>(null);
  useSheetFocus(dialog);
  useTrackedScreen(analyticsKey);

  return (
    <DialogView
      ref={dialog}
      role="dialog"
      aria-modal
      aria-label={protect.title}
      onEscape={() => navigation.goBack()}
      style={[styles.dimmed, safeArea]}
    >
      <CmsPageVariant cmsPageKey={cmsKey} alwaysRender>
        {({ pageVariant, isPending, refetch }) =>
          selectPodByKey(pageVariant, podKey) ? (
            <Offer />
          ) : (
            <View style={[styles.card, styles.awaited]}>
              <ModalWithHeader
                isFirstScreen
                isLoading={isPending}
                isError={!isPending}
                retry={refetch}
                backgroundColour={styles.page}
              />
            </View>
          )
        }
      </CmsPageVariant>
    </DialogView>
  );
}

function Offer() {
  const styles = useThemedStyles(createStyles);
  const { navigate, goBack } = useNavigation();
  const openQuote = (url: string) =>
    navigate(ScreenNames.WEB_VIEW_MODAL, { title: '', url, testID: 'orvo-protect-upsell' });

  const buttons = (
    <>
      <PodButton
        ctaKey="quote"
        onPress={openQuote}
        analyticsElement={elements.getAQuote}
        testID="quote-orvo-protect"
      />
      <PodButton
        ctaKey="skip"
        type="plain"
        onPress={() => goBack()}
        analyticsElement={elements.skip}
        testID="skip-to-broadband"
      />
    </>
  );

  return (
    <Pod podKey={podKey} analyticsName={sections.orvoProtectUpsell} style={styles.card}>
      {({ getCta, getText }) => (
        <ScrollView
          {...scrollByKeys}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {!getCta('skip') && <ModalHeader isFirstScreen />}
          <ModalForm buttons={buttons}>
            <View accessible accessibilityRole="header" aria-level={1} style={styles.heading}>
              <GradientText
                text={getText().heading}
                textType="heading1"
                gradientStyle="orvoPrimaryGradient"
                textAlign="center"
                bold
                testID="orvo-protect-heading"
              />
            </View>
            <PodText component="body" type="screenSubHeading" center />
            <PodImage mediaKey={`${cmsKey}.media`} resizeMode="contain" style={styles.picture} />
          </ModalForm>
        </ScrollView>
      )}
    </Pod>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  dimmed: { flex: 1, justifyContent: 'center', backgroundColor: colors.translucentDark },
  card: {
    flexShrink: 1,
    margin: spacing.m,
    overflow: 'hidden',
    borderRadius: borders.borderRadius.mediumCircle,
    backgroundColor: colors.white,
  },
  awaited: { height: 580 },
  page: { padding: 0, paddingBottom: spacing.l, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  heading: { marginTop: spacing.m },
  picture: { width: '100%', height: 240 },
}));
