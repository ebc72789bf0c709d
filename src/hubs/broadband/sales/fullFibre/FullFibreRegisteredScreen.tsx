import { useNavigation } from '@react-navigation/native';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { PodText } from 'content/pod';
import { fullWidth } from 'design/buttons';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { Block } from '../pieces/Block';
import { BrandHeading } from '../pieces/Heading';

/** Confirms that the customer's interest in full fibre has been registered. */
export function FullFibreRegisteredScreen() {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();

  return (
    <CmsModal
      cmsKey={ScreenNames.FULL_FIBRE_REGISTERED_MODAL}
      isFirstScreen
      showTitle={false}
      closeButton={['.pod', '.close']}
      isClosedByBack
    >
      <Block podKey=".pod" marginTopSize="none" style={styles.page}>
        <PodImage mediaKey=".tick" style={styles.tick} />
        <BrandHeading textType="display5" testID="registered" />
        <PodImage mediaKey=".image" aspectRatio={1} style={styles.picture} />
        <PodText component="body" type="screenSubHeading" center />
        <View style={styles.spacer} />
        <PodButton
          ctaKey=".close"
          containerStyle={fullWidth}
          onPress={() => navigation.goBack()}
          testID="close-button"
        />
      </Block>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { flexGrow: 1, marginBottom: spacing.m },
  tick: { alignSelf: 'center', width: spacing['6xl'], height: spacing['6xl'] },
  picture: { alignSelf: 'center', width: 260, maxWidth: '100%' },
  spacer: { flexGrow: 1 },
}));
