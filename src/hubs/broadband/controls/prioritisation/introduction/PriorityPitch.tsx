import { PodImage } from 'content/media';
import { PodSections, PodText, SectionText } from 'content/pod';
import { ThemedIcon, TickInCircle } from 'design/icons';
import { type TextVariant, themed, useThemedStyles } from 'design/theme';
import { ScreenRegistry } from 'helpers/screens';
import type { ReactNode } from 'react';
import { ModalForm } from '../../../network/views/ModalForm';

type Props = { itemType: TextVariant; subHeadingID: string; button: ReactNode };

const picture = `${ScreenRegistry.CORV_DEVICE_PRIORITISATION_NAVIGATOR.cmsKey}.introduction.pod.media`;

/**
 * Stretches the gradient to twice the width of the text, so that only its first half is visible.
 */
const gradientPosition = { start: { x: 0, y: 0 }, end: { x: 2, y: 0 } };

/** Lists the benefits of prioritising a device. The text comes from the surrounding content pod. */
export function PriorityPitch({ itemType, subHeadingID, button }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <>
      <PodImage mediaKey={picture} />
      <ModalForm buttons={button}>
        <PodText
          component="sub_heading"
          type="gradient"
          gradientProps={{
            gradientStyle: 'broadbandPrimary',
            textType: 'heading3',
            gradientPosition,
          }}
          bold
          style={styles.subHeading}
          testID={subHeadingID}
        />
        <PodSections sectionStyle={styles.item}>
          <ThemedIcon Icon={TickInCircle} size={20} isScalable viewStyle={styles.tick} />
          <SectionText component="body" type={itemType} style={styles.text} />
        </PodSections>
      </ModalForm>
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  subHeading: { marginHorizontal: spacing.none },
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  tick: { marginTop: spacing.xxs },
  text: { flex: 1 },
}));
