import { PodText } from 'content/pod';
import { Announced } from './Announced';

/** The pod's heading, large and in the colours of Broadband. */
export const Headline = ({ testID }: { testID: string }) => (
  <Announced>
    <PodText
      component="heading"
      type="gradient"
      gradientProps={{ gradientStyle: 'bbPrimaryGradient' }}
      textType="heading1"
      textAlign="center"
      bold
      testID={testID}
    />
  </Announced>
);
