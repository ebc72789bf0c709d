import { type GradientName, gradients, palette, useFontScale, useTheme } from 'design/theme';
import { Spinner } from './Spinner';

type Look = { gradientStyle: GradientName; backgroundColor: string };

const onBlue: Look = {
  gradientStyle: 'orvoSpinnerNonGradientPrimary',
  backgroundColor: gradients.primaryButton[1],
};
const onWhite: Look = {
  gradientStyle: 'orvoSpinnerNonGradientSecondary',
  backgroundColor: palette.white,
};

type Props = { isOnBlue: boolean; testID: string };

/** Renders a spinner that is as high as the button's text. */
export function ButtonSpinner({ isOnBlue, testID }: Props) {
  const { maxFontScale } = useTheme().typography.threshold;
  const size = 18 * Math.min(useFontScale(), maxFontScale);
  return (
    <Spinner
      {...(isOnBlue ? onBlue : onWhite)}
      animating
      fadeIn={false}
      size={size}
      testID={testID}
    />
  );
}
