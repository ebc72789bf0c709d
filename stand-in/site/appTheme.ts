import { colors } from 'design/theme/colors';
import { spacingScale } from 'design/theme/spacingScale';
import { textStyles } from 'design/theme/textStyles';

const toVariables = (kind: string, values: Record<string, string>) =>
  Object.entries(values).map(([name, value]) => `--${kind}-${name}: ${value};`);

const mapValues = <Value>(map: Record<string, Value>, change: (value: Value) => string) =>
  Object.fromEntries(Object.entries(map).map(([name, value]) => [name, change(value)]));

type Font = { fontFamily: string; fontSize: number; lineHeight: number };

/** The sizes are relative, so that text follows the size that the customer has chosen. */
const toFont = ({ fontFamily, fontSize, lineHeight }: Font) =>
  `${fontSize / 16}rem/${lineHeight / fontSize} ${fontFamily}, sans-serif`;

/**
 * The app's colours, distances and text styles as CSS variables, such as `--color-blue`,
 * `--space-m` and `--text-body2`. With them, the site looks like the app.
 */
export const appTheme = `:root {
  ${[
    ...toVariables('color', colors),
    ...toVariables(
      'space',
      mapValues(spacingScale, (points) => `${points}px`),
    ),
    ...toVariables('text', mapValues<Font>(textStyles, toFont)),
  ].join('\n  ')}
}
`;
