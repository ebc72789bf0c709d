import { Button } from 'design/buttons';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { CachedImage } from 'design/images';
import { GradientText, Text } from 'design/text';
import { themed, useThemedStyles, useWindowSize } from 'design/theme';
import { ScrollView, View } from 'react-native';
import type { HighlightSlide } from './highlightSlides';

type Props = { slide: HighlightSlide; highlightId: string; onClose(): void };

export function FeatureHighlightItem({ slide, highlightId: id, onClose }: Props) {
  const styles = useThemedStyles(createStyles);
  const { width } = useWindowSize();
  const { featureImageUri, iconUri, gradientText, description, closeButtonText } = slide;

  return (
    <ScrollView {...scrollByKeys} style={{ width }}>
      {!!featureImageUri && (
        <CachedImage
          source={{ uri: featureImageUri }}
          aspectRatio={0.9375}
          testID={`${id}-feature-image`}
        />
      )}
      <View style={styles.words}>
        {!!iconUri && (
          <CachedImage
            source={{ uri: iconUri }}
            resizeMode="contain"
            style={styles.icon}
            testID={`${id}-title-image`}
          />
        )}
        {!!gradientText && (
          <GradientText
            text={gradientText}
            textType="heading1"
            gradientStyle="bbPrimaryGradient"
            bold
            textAlign="center"
            testID={`${id}-heading`}
          />
        )}
        {!!description && (
          <Text type="body1" center testID={`${id}-description`}>
            {description}
          </Text>
        )}
        {!!closeButtonText && (
          <Button
            type="secondary"
            text={closeButtonText}
            onPress={onClose}
            testID={`${id}-close`}
          />
        )}
      </View>
    </ScrollView>
  );
}

const createStyles = themed(({ spacing }) => ({
  words: { gap: spacing.m, padding: spacing.l },
  icon: { alignSelf: 'center', width: 32, height: 50 },
}));
