import { CachedImage, FAST_IMAGE_DEFAULT_ASPECT_RATIO } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

type Props = PropsWithChildren<{
  image: { url?: string; aspectRatio?: number; testID?: string };
  heading?: string;
  /** Rendered at the bottom of the page. */
  buttons: ReactNode;
}>;

/** Renders a welcome message for a member. Missing parts are left out. */
export function Greeting({ image, heading, buttons, children }: Props) {
  const styles = useThemedStyles(createStyles);
  const { url, aspectRatio = FAST_IMAGE_DEFAULT_ASPECT_RATIO, testID } = image;

  return (
    <>
      {!!url && (
        <CachedImage
          source={{ uri: url }}
          aspectRatio={aspectRatio}
          resizeMode="cover"
          testID={testID}
        />
      )}
      <View style={styles.texts}>
        {!!heading && (
          <Text type="heading2" center accessibilityRole="header" aria-level={2}>
            {heading}
          </Text>
        )}
        {children}
      </View>
      <View style={styles.buttons}>{buttons}</View>
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  texts: { flexGrow: 1, gap: spacing.l, padding: spacing.l },
  buttons: { paddingHorizontal: spacing.m, paddingBottom: spacing.l },
}));
