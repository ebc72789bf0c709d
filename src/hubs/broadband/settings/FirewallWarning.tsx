import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { PodText } from 'content/pod';
import { SolidAlert, ThemedIcon } from 'design/icons';
import { responsiveHeight, themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { useCorvNavigation } from '../network/opening';
import { ModalForm } from '../network/views';

type Props = {
  confirmKey: string;
  cancelKey: string;
  onConfirm(): void;
  /** `isActive`, `analyticsElement` and `testID` are passed to the confirm button. */
  isActive: boolean;
  analyticsElement: string;
  testID: string;
};

/**
 * Warns the customer before a device is opened to the internet, with the text of the surrounding
 * content pod.
 */
export function FirewallWarning({ confirmKey, cancelKey, onConfirm, ...confirm }: Props) {
  const styles = useThemedStyles(createStyles);
  const { goBack } = useCorvNavigation();

  const buttons = (
    <>
      <PodButton {...confirm} ctaKey={confirmKey} component="spinner" onPress={onConfirm} />
      <PodButton
        ctaKey={cancelKey}
        type="secondary"
        analyticsElement={elements.cancel}
        onPress={() => goBack()}
      />
    </>
  );

  return (
    <ModalForm buttons={buttons}>
      <View style={styles.words}>
        <ThemedIcon Icon={SolidAlert} size={40} state="attention" testID="solid-alert" />
        <PodText component="heading" type="heading1" bold center />
        <PodText component="sub_heading" type="screenSubHeading" center />
      </View>
      <PodImage
        mediaIndex={0}
        resizeMode="contain"
        style={[styles.picture, { height: responsiveHeight(175) }]}
      />
    </ModalForm>
  );
}

const createStyles = themed(({ spacing }) => ({
  words: { alignItems: 'center', gap: spacing.m },
  picture: { width: '100%', marginTop: spacing.s },
}));
