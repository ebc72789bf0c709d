import { PodText } from 'content/pod';
import { FocusedHeading } from './FocusedHeading';

type Props = { textType?: 'heading1' | 'heading2'; testID: string };

/** Renders the content pod's heading, large and in the Broadband colours. */
export const Headline = ({ textType = 'heading1', testID }: Props) => (
  <FocusedHeading>
    <PodText
      component="heading"
      type="gradient"
      gradientProps={{ gradientStyle: 'bbPrimaryGradient' }}
      textType={textType}
      textAlign="center"
      bold
      testID={testID}
    />
  </FocusedHeading>
);
