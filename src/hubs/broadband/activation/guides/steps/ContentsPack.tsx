import { Text } from 'design/text';
import { IconText } from 'design/tiles';
import { screens, sections } from 'helpers/analyticsKeys';
import { StepButtons } from '../StepButtons';
import { ForwardButton } from './ForwardButton';
import { ListRowImages } from './ListRowImages';
import type { HubOnboardingStepProps } from './stepProps';
import { TrackedStep } from './TrackedStep';

/**
 * Lists what the customer needs for the installation. The note, if there is one, is about the last
 * item, which not every customer needs.
 */
export function ContentsPack(step: HubOnboardingStepProps) {
  const { description, images, additionalInfo, disableTransparentizeLast } = step;
  const note = additionalInfo[0]?.text;

  return (
    <TrackedStep screen={screens.hubOnboardingContentsPack} section={sections.whatYouWillNeed}>
      {!!description && (
        <Text type="body2" center>
          {description}
        </Text>
      )}
      <ListRowImages images={images} transparentizeLast={!!note && !disableTransparentizeLast} />
      {!!note && <IconText text={note} markdown />}
      <StepButtons>
        <ForwardButton {...step} testID="contents-pack-continue-button" />
      </StepButtons>
    </TrackedStep>
  );
}
