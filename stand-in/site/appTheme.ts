import { colors } from 'design/theme/colors';
import { spacingScale } from 'design/theme/spacingScale';
import { textStyles } from 'design/theme/textStyles';

type Font = { fontFamily: string; fontSize: number; lineHeight: number };

/** The sizes are relative to the text size that the customer has chosen. */
const toFont = ({ fontFamily, fontSize, lineHeight }: Font) =>
  `${fontSize / 16}rem/${lineHeight / fontSize} ${fontFamily}, sans-serif`;

const toVariables = <Value>(
  kind: string,
  values: Record<string, Value>,
  write: (value: Value) => string,
) => Object.entries(values).map(([name, value]) => `--${kind}-${name}: ${write(value)};`);

/**
 * The app's colours, distances and text styles as CSS variables, such as `--color-blue`,
 * `--space-m` and `--text-body2`. With them, the site looks like the app.
 */
export const appTheme = `:root {
  ${[
    ...toVariables('color', colors, String),
    ...toVariables('space', spacingScale, (points) => `${points}px`),
    ...toVariables<Font>('text', textStyles, toFont),
  ].join('\n  ')}
}
`;
