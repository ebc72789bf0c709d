import { PodImage } from 'content/media';
import { PodText } from 'content/pod';
import { SolidAlert, ThemedIcon } from 'design/icons';
import { responsiveHeight, themed, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ModalForm } from '../../network/screens/views';

/** Warns, in the words of the pod around it, before a device is opened to the internet. */
export function FirewallWarning({ buttons }: { buttons: ReactNode }) {
  const styles = useThemedStyles(createStyles);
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
