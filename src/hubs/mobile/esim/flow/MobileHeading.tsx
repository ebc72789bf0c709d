import { PodText } from 'content/pod';

type Props = { center?: boolean; testID: string };

/** Renders the pod's heading in Mobile's colours. */
export const MobileHeading = ({ center = false, testID }: Props) => (
  <PodText
    component="heading"
    type="gradient"
    gradientProps={{ gradientStyle: 'mobilePrimaryGradient' }}
    textType="heading1"
    textAlign={center ? 'center' : 'left'}
    style={{ marginHorizontal: 0 }}
    testID={testID}
  />
);
