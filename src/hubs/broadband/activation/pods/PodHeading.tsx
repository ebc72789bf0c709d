import { PodText } from 'content/pod';

type Props = { textType?: 'heading1' | 'heading2'; testID: string };

/** The heading of the content pod around it, in Broadband's colours. */
export const PodHeading = ({ textType = 'heading1', testID }: Props) => (
  <PodText
    component="heading"
    type="gradient"
    gradientProps={{ gradientStyle: 'bbPrimaryGradient' }}
    textType={textType}
    textAlign="center"
    bold
    testID={testID}
  />
);
