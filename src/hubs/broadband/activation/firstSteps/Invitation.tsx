import { PodImage } from 'content/media';
import { PodText } from 'content/pod';
import { Section } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { ModalForm } from '../../network/views/ModalForm';

type Props = PropsWithChildren<{ section: string; buttons: ReactNode; imageTestID?: string }>;

/** Recommends one feature, with the picture and text of the content pod. */
export function Invitation({ section, buttons, imageTestID, children }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <ModalForm buttons={<Section name={section}>{buttons}</Section>}>
      <View style={styles.picture}>
        <PodImage mediaKey=".main" style={styles.size} testID={imageTestID} />
      </View>
      <PodText component="body" type="screenSubHeading" center accessibilityLiveRegion="polite" />
      {children}
    </ModalForm>
  );
}

const createStyles = themed(({ spacing }) => ({
  picture: { alignItems: 'center', marginTop: spacing['6xl'], marginBottom: spacing.s },
  size: { width: 80, height: 80 },
}));
