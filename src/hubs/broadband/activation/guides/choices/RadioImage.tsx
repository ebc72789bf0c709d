import { components } from 'config/copy/components';
import { moveByArrows, tabStop } from 'design/choices/moveByArrows';
import { CachedImage, FAST_IMAGE_SQUARE_ASPECT_RATIO } from 'design/images';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { useState } from 'react';
import { View } from 'react-native';
import { createChoiceStyles } from './choiceStyles';

export type HubOnboardingImage = { key: string; source: string; altText: string };

type Props = {
  /** Tells screen readers what is being chosen. */
  accessibilityLabel: string;
  imageUrls: readonly HubOnboardingImage[];
  /** Shown in place of the enlarged picture until the customer has chosen one. */
  unselectedText: string;
  onValueChanged: (key: string) => void;
  testID: string;
};

/** Renders a row of pictures to choose from, with the chosen picture enlarged below. */
export function RadioImage({
  accessibilityLabel,
  imageUrls: images,
  unselectedText,
  onValueChanged,
  testID,
}: Props) {
  const choice = useThemedStyles(createChoiceStyles);
  const styles = useThemedStyles(createStyles);
  const [chosenKey, setChosenKey] = useState<string>();
  const chosen = images.find(({ key }) => key === chosenKey);

  function choose(key: string) {
    if (key === chosenKey) return;
    setChosenKey(key);
    onValueChanged(key);
  }

  return (
    <>
      <View
        {...moveByArrows}
        role="radiogroup"
        aria-label={accessibilityLabel}
        style={choice.row}
        testID={testID}
      >
        {images.map((image, index) => (
          <PressableWithAnalytics
            key={image.key}
            {...tabStop(image === (chosen ?? images[0]))}
            accessibilityRole="radio"
            accessibilityLabel={image.altText}
            accessibilityHint={components.radioImage.accessibilityHint(index + 1, images.length)}
            accessibilityState={{ checked: image === chosen }}
            analyticsElement={toAnalyticsElement(image.altText)}
            onPress={() => choose(image.key)}
            style={[
              choice.option,
              image === chosen ? [choice.chosen, choice.chosenPicture] : choice.other,
            ]}
            testID={`${testID}-select-${image.key}`}
          >
            <CachedImage
              source={{ uri: image.source }}
              aspectRatio={FAST_IMAGE_SQUARE_ASPECT_RATIO}
            />
          </PressableWithAnalytics>
        ))}
      </View>
      {chosen ? (
        <>
          <CachedImage
            source={{ uri: chosen.source }}
            aspectRatio={FAST_IMAGE_SQUARE_ASPECT_RATIO}
            applyBorderRadiusStyle
            style={styles.large}
            testID={`${testID}-selected-image-large`}
          />
          <Text type="body2" center>
            {chosen.altText}
          </Text>
        </>
      ) : (
        <View style={[styles.large, styles.placeholder]}>
          <Text type="body2Secondary" center>
            {unselectedText}
          </Text>
        </View>
      )}
    </>
  );
}

const createStyles = themed(({ borders, spacing }) => ({
  large: { alignSelf: 'center', width: '75%', borderRadius: borders.borderRadius.regular },
  placeholder: {
    ...borders.radioImagePlaceholder,
    aspectRatio: FAST_IMAGE_SQUARE_ASPECT_RATIO,
    justifyContent: 'center',
    padding: spacing.m,
  },
}));
