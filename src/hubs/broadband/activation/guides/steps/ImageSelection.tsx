import { broadbandHub } from 'config/copy/broadband';
import { hubOnboarding } from 'config/copy/homeWifi/installation';
import { Button } from 'design/buttons';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { useState } from 'react';
import { RadioImage } from '../choices/RadioImage';
import { getNextScreenProps, type NextScreenProps } from '../data/step';
import { StepButtons } from '../StepButtons';
import { HelpButton } from './HelpButton';
import type { HubOnboardingStepProps } from './stepProps';
import { TrackedStep } from './TrackedStep';

/** Asks for the type of phone socket. The key of the chosen picture is the key of the next step. */
export function ImageSelection({ question, images, helpCta, onPress }: HubOnboardingStepProps) {
  const [next, setNext] = useState<NextScreenProps>();

  return (
    <TrackedStep
      screen={screens.hubOnboardingPortSelection}
      section={sections.selectYourPhoneSocket}
    >
      <RadioImage
        accessibilityLabel={question}
        imageUrls={images}
        unselectedText={hubOnboarding.portPlaceholder}
        onValueChanged={(key) => setNext(getNextScreenProps(key))}
        testID="image-selection"
      />
      <StepButtons>
        <Button
          text={broadbandHub.corv.hubOnboarding.next}
          disabled={!next}
          analyticsElement={elements.continue}
          onPress={() => onPress(next)}
          testID="image-selection-continue-button"
        />
        {helpCta && <HelpButton helpCta={helpCta} testID="image-selection" />}
      </StepButtons>
    </TrackedStep>
  );
}
