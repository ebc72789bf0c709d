import type { ContentMedia } from 'core/content';
import { Button } from 'design/buttons';
import { ModalWithHeader } from 'design/frames';
import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

type Props = Pick<
  ComponentProps<typeof ModalWithHeader>,
  'isFirstScreen' | 'isLoading' | 'isError' | 'retry' | 'screenId' | 'testID'
> & {
  heading: string;
  title?: string;
  media?: Pick<ContentMedia, 'asset'>;
  /** Used if `media` has no URL. */
  mediaUrl?: string;
  bodyText?: string;
  cta?: { text?: string; onPress?: () => void };
};

/** A modal with one picture, a paragraph of text and at most one button. */
export function ModalWithBody({ heading, title, media, mediaUrl, bodyText, cta, ...modal }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <ModalWithHeader {...modal} title={heading}>
      <CachedImage
        source={{ uri: media?.asset?.url ?? mediaUrl }}
        caption={`${title ?? ''} image`}
        style={styles.picture}
        testID="modal-with-body-image"
      />
      <View style={styles.texts}>
        <Text type="heading2" testID="product-modal-title-text">
          {title}
        </Text>
        <Text type="body2" testID="product-modal-body-text">
          {bodyText}
        </Text>
      </View>
      {!!cta?.text && cta.onPress && (
        <Button
          text={cta.text}
          onPress={cta.onPress}
          containerStyle={styles.button}
          testID="modal-with-body-cta"
        />
      )}
    </ModalWithHeader>
  );
}

const createStyles = themed(({ spacing }) => ({
  picture: { height: 210 },
  texts: { flexGrow: 1, gap: spacing.s, padding: spacing.l },
  button: { marginHorizontal: spacing.l, marginBottom: spacing.m },
}));
