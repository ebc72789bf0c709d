import { Button } from 'design/buttons';
import { elements } from 'helpers/analyticsKeys';
import type { HubOnboardingStepProps } from './stepProps';

type Props = Pick<HubOnboardingStepProps, 'buttons' | 'onPress'> & { testID: string };

/** The one way on of a step that asks nothing. */
export const ForwardButton = ({ buttons: [button], onPress, testID }: Props) => (
  <Button
    text={button?.text ?? ''}
    analyticsElement={elements.continue}
    onPress={() => onPress(button?.nextScreen)}
    testID={testID}
  />
);
