import { PodText } from 'content/pod';
import { Announced } from './Announced';

type Props = { textType?: 'heading1' | 'heading2'; testID: string };

/** Renders the content pod's heading, large and in the Broadband colours. */
export const Headline = ({ textType = 'heading1', testID }: Props) => (
  <Announced>
    <PodText
      component="heading"
      type="gradient"
      gradientProps={{ gradientStyle: 'bbPrimaryGradient' }}
      textType={textType}
      textAlign="center"
      bold
      testID={testID}
    />
  </Announced>
);
