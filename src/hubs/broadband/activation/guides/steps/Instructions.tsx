import { CachedImage } from 'design/images';
import { Text, type TextProps } from 'design/text/Text';
import { themed, useThemedStyles } from 'design/theme';
import { IconText } from 'design/tiles';
import { screens, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import type { HubOnboardingStepProgress } from '../data/step';
import { StepButtons } from '../StepButtons';
import { ForwardButton } from './ForwardButton';
import { HelpButton } from './HelpButton';
import type { HubOnboardingStepProps } from './stepProps';
import { TrackedStep } from './TrackedStep';

const descriptionLooks = {
  Default: undefined,
  Subtitle: { type: 'body2' },
  Warning: { type: 'body1', bold: true },
  SubtitleWarning: { type: 'screenHeading', bold: true },
} satisfies Record<string, TextProps | undefined>;

/** Only one instruction has no number: the one that helps to find the fibre box. */
const nameForAnalytics = (step?: HubOnboardingStepProgress) =>
  step
    ? {
        screen: `${screens.hubOnboardingInstructions}-step-${step.current}`,
        section: `${sections.step}-${step.current}-of-${step.maximum}`,
      }
    : {
        screen: screens.hubOnboardingInstructions,
        section: sections.findYourOpticalNetworkTerminal,
      };

/** Renders one instruction with its diagram. */
export function Instructions(props: HubOnboardingStepProps) {
  const { description, variant = 'Default', customImageHeight, step, helpCta } = props;
  const styles = useThemedStyles(createStyles);
  const look = descriptionLooks[variant];
  const [image] = props.images;
  const [note] = props.additionalInfo;

  return (
    <TrackedStep {...nameForAnalytics(step)}>
      {look && !!description && (
        <Text {...look} center>
          {description}
        </Text>
      )}
      {!!image?.source && (
        <CachedImage
          source={{ uri: image.source }}
          caption={image.altText}
          resizeMode="contain"
          applyBorderRadiusStyle
          style={[styles.image, customImageHeight]}
          testID="instructions-image"
        />
      )}
      {note && <IconText text={note.text} />}
      <StepButtons>
        <View style={image && note ? styles.near : styles.apart}>
          <ForwardButton {...props} testID="single-step-button" />
        </View>
        {helpCta && <HelpButton helpCta={helpCta} testID="instructions-already-connected-button" />}
      </StepButtons>
    </TrackedStep>
  );
}

const createStyles = themed(({ borders, spacing }) => ({
  image: { height: 330, borderRadius: borders.borderRadius.regular },
  near: { marginTop: spacing.xs },
  apart: { marginTop: spacing['2xl'] },
}));
