import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { Button } from 'design/buttons';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { Info } from 'design/icons';
import { Text } from 'design/text';
import {
  palette,
  responsiveHeight,
  themed,
  useIsFontScaled,
  useIsWindowShort,
  useThemedStyles,
} from 'design/theme';
import { screens } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { ScrollView, View } from 'react-native';
import { MobileHeading } from '../flow/MobileHeading';
import { useESimNavigation } from '../flow/useESimNavigation';

/** Explains what customers should know before they replace a plastic SIM with an eSIM. */
export function ConvertToESim() {
  const styles = useThemedStyles(createStyles);
  const { open, goBack } = useESimNavigation();
  // With large text or in a short window, a fixed footer would leave too little room for the content,
  // so the footer scrolls with it.
  const isFontScaled = useIsFontScaled();
  const scrollsWhole = useIsWindowShort() || isFontScaled;

  return (
    <CmsModal
      cmsKey="zuviz3.esim.convert"
      trackedScreen={screens.convertToEsim}
      disableScroll
      testID="convert-to-esim-screen"
    >
      <Pod podKey=".before.you.buy" style={styles.page}>
        {({ getCtaText, getSectionText }) => {
          const footer = (
            <View style={styles.footer}>
              <View style={styles.info}>
                <Info size={24} color={palette.grey70} testID="info.icon" />
                <Text type="body1" style={styles.infoText}>
                  {getSectionText('.info').body}
                </Text>
              </View>
              <Button
                text={getCtaText('.primary')}
                onPress={() => open(ScreenNames.CHOOSE_SIM_TO_CONVERT)}
                testID="cta-yes-i-have-my-device"
              />
              <Button
                type="secondary"
                text={getCtaText('.secondary')}
                onPress={goBack}
                testID="cta-convert-later"
              />
            </View>
          );
          return (
            <>
              <ScrollView {...scrollByKeys}>
                <View style={styles.texts}>
                  <MobileHeading testID="e-sim-activated-header" />
                  <PodText component="body" type="body1" />
                </View>
                <PodImage
                  mediaKey="esim.install"
                  resizeMode="contain"
                  style={styles.picture}
                  testID="convert-image"
                />
                {scrollsWhole && footer}
              </ScrollView>
              {!scrollsWhole && footer}
            </>
          );
        }}
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { flex: 1 },
  texts: { gap: spacing.m, padding: spacing.m },
  picture: { width: '100%', height: responsiveHeight(77), marginVertical: spacing.m },
  footer: { paddingHorizontal: spacing.s, paddingBottom: spacing.s },
  info: {
    flexDirection: 'row',
    gap: spacing.s,
    marginHorizontal: spacing.s,
    marginVertical: spacing.m,
  },
  infoText: { flex: 1 },
}));
