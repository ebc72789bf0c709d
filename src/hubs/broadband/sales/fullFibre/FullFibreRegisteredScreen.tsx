import { useNavigation } from '@react-navigation/native';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { findByKey, selectPodByKey } from 'content/page/findContent';
import { PodText } from 'content/pod';
import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import { fullWidth } from 'design/buttons';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { Block } from '../pieces/Block';
import { BrandHeading } from '../pieces/Heading';

const pageKey = ScreenNames.FULL_FIBRE_REGISTERED_MODAL;
const podKey = `${pageKey}.pod`;
const closeKey = `${podKey}.close`;

/** Confirms that the customer's interest in full fibre has been registered. */
export function FullFibreRegisteredScreen() {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();
  const { data: page } = useContentStackPageVariant(pageKey);
  const hasOwnWayOut = !!findByKey(selectPodByKey(page, podKey)?.cta, closeKey);

  return (
    <CmsModal cmsKey={pageKey} isFirstScreen showTitle={false} hideClose={hasOwnWayOut}>
      <Block podKey={podKey} marginTopSize="none" style={styles.page}>
        <PodImage mediaKey=".tick" style={styles.tick} />
        <BrandHeading textType="display5" testID="registered" />
        <PodImage mediaKey=".image" aspectRatio={1} style={styles.picture} />
        <PodText component="body" type="screenSubHeading" center />
        <View style={styles.spacer} />
        <PodButton
          ctaKey={closeKey}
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
