import { PodText } from 'content/pod';

export const LabsHeading = ({ testID }: { testID: string }) => (
  <PodText
    component="heading"
    type="gradient"
    aria-level={2}
    gradientProps={{
      textType: 'heading2',
      gradientStyle: 'productPrimaryGradient',
      textAlign: 'center',
      testID,
    }}
  />
);
