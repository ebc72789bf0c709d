import { Text } from 'design/text';
import { screens, sections } from 'helpers/analyticsKeys';
import { SingleOptionSelector } from '../choices/SingleOptionSelector';
import { Banner } from './Banner';
import type { HubOnboardingStepProps } from './stepProps';
import { TrackedStep } from './TrackedStep';

/** Asks whether the customer uses a landline. `buttons` holds the button for yes, then for no. */
export function TextSelection(step: HubOnboardingStepProps) {
  const { question, description, images, cmsCtas, buttons, onPress } = step;
  const [yes, no] = buttons;
  const wordFor = (answer: string) => cmsCtas.find(({ key }) => key === answer)?.text;

  return (
    <TrackedStep screen={screens.hubOnboardingLandline} section={sections.doYouUseALandline}>
      {!!description && (
        <Text type="body2" center testID="text-selection-description">
          {description}
        </Text>
      )}
      <Banner image={images[0]} testID="text-selection-image" />
      <SingleOptionSelector
        accessibilityLabel={question}
        options={[
          { title: wordFor('yes') || 'Yes', value: 1, nextScreen: yes?.nextScreen },
          { title: wordFor('no') || 'No', value: 2, nextScreen: no?.nextScreen },
        ]}
        ctaText={yes?.text ?? ''}
        onCtaPress={({ nextScreen }) => onPress(nextScreen)}
      />
    </TrackedStep>
  );
}
