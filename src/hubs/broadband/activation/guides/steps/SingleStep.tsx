import { useNavigation } from '@react-navigation/native';
import { Button } from 'design/buttons';
import { StepButtons } from '../StepButtons';
import type { HubOnboardingStepProps } from './stepProps';

/** The error step. Its only button goes back. */
export function SingleStep({ cmsCtas }: HubOnboardingStepProps) {
  const { goBack } = useNavigation();
  return (
    <StepButtons>
      <Button
        text={cmsCtas[0]?.text || 'Next'}
        onPress={() => goBack()}
        testID="single-step-button"
      />
    </StepButtons>
  );
}
