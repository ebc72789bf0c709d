import { PodText } from 'content/pod';
import type { TextVariant } from 'design/theme';

type Props = { headingType: TextVariant; testID: string };

/** Renders the heading and body of the surrounding content pod. */
export const OutcomeMessage = ({ headingType, testID }: Props) => (
  <>
    <PodText
      component="heading"
      type="gradient"
      aria-level={2}
      gradientProps={{ gradientStyle: 'bbPrimaryGradient', textType: headingType }}
      bold
      textAlign="center"
      testID={testID}
    />
    <PodText component="body" type="body1Secondary" center isPII />
  </>
);
