import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodSection, PodText, SectionText } from 'content/pod';
import { StylableSection } from 'design/press';
import { Spinner } from 'design/spinners/Spinner';
import {
  responsiveHeight,
  responsiveWidth,
  themed,
  useTheme,
  useThemedStyles,
  useWindowSize,
} from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { useConfirmBeforeClosing } from '../../../network/opening';
import { ModalForm } from '../../../network/views';
import { Headline } from '../../views/Headline';
import { Duration } from '../Duration';
import { usePodSerialNumbers } from '../serial/usePodSerialNumbers';
import { usePodSearch } from './usePodSearch';

const entry = ScreenRegistry.CORV_FINDING_POD_MODAL;

export function FindingPodScreen() {
  const { frame, isTakingLong, endWith } = usePodSearch();
  const { registrationScreen } = usePodSerialNumbers();
  const exit = useConfirmBeforeClosing();

  const connectManually = (
    <StylableSection name={sections.connectManually}>
      <PodSection sectionKey=".section">
        <SectionText component="body" type="body3" center />
      </PodSection>
      <PodButton
        ctaKey=".connectManually"
        type="plain"
        analyticsElement={elements.connectManually}
        onPress={() => endWith({ screen: registrationScreen })}
        testID="connect-manually-btn"
      />
    </StylableSection>
  );

  return (
    <CmsModal {...frame} cmsKey={entry} {...exit}>
      <Pod podKey={entry.name}>
        <ModalForm buttons={isTakingLong && connectManually}>
          <Headline textType="heading2" testID="find-pod-heading" />
          <PodText component="sub_heading" type="body2Medium" center testID="subheading-text" />
          <Duration />
          <SearchAnimation />
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}

function SearchAnimation() {
  const styles = useThemedStyles(createStyles);
  const { colors } = useTheme();
  const { width } = useWindowSize();

  return (
    <View style={styles.stage}>
      <Spinner
        animating
        size={width * 0.7}
        gradientStyle="orvoSpinnerGradient"
        backgroundColor={colors.white}
        fadeIn={false}
        testID="apply-changes-spinner"
      />
      <PodImage mediaKey=".image" resizeMode="contain" style={styles.picture} />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  // Hides the corners of the rotating square, which would make the page scroll.
  stage: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    marginTop: spacing.l,
  },
  picture: { position: 'absolute', width: responsiveWidth(165), height: responsiveHeight(165) },
}));
