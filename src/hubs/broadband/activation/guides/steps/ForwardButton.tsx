import { Button } from 'design/buttons';
import { elements } from 'helpers/analyticsKeys';
import type { HubOnboardingStepProps } from './stepProps';

type Props = Pick<HubOnboardingStepProps, 'buttons' | 'onPress'> & { testID: string };

/** Opens the next step, for steps without a choice. */
export const ForwardButton = ({ buttons: [button], onPress, testID }: Props) => (
  <Button
    text={button?.text ?? ''}
    analyticsElement={elements.continue}
    onPress={() => onPress(button?.nextScreen)}
    testID={testID}
  />
);
