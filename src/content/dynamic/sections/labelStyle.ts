import { type GradientName, palette, type TextVariant, textStyles } from 'design/theme';
import type { FlexAlignType, TextStyle } from 'react-native';
import type { LabelBlock } from './section';

type Table<Value> = Partial<Record<string, Value>>;

const fontStyles: Table<TextVariant> = {
  body_1: 'body1',
  body_2: 'body2',
  body_3: 'body3',
  caption: 'caption',
  heading_1: 'heading1',
  heading_2: 'heading2',
  display_1: 'display1',
  display_2: 'display2',
};

type Alignment = { text: TextStyle['textAlign']; block: FlexAlignType };

const left: Alignment = { text: 'left', block: 'flex-start' };
const centre: Alignment = { text: 'center', block: 'center' };

const alignments: Table<Alignment> = {
  left,
  center: centre,
  centre,
  right: { text: 'right', block: 'flex-end' },
  justify: { text: 'justify', block: 'flex-start' },
};

const textureColours: Table<string> = {
  critical_texture: palette.criticalRed,
  grey_text: palette.grey70,
  white: palette.white,
  vorlet_primary: palette.vorletPrimary,
};

const textureGradients: Table<GradientName> = {
  broadband_primary_gradient: 'bbPrimaryGradient',
  mobile_primary_gradient: 'mobilePrimaryGradient',
  orvo_primary_gradient: 'orvoPrimaryGradient',
  zelt_primary_gradient: 'orvoPrimaryGradient',
  broadband_primary: 'broadbandPrimary',
  mobile_primary: 'mobilePrimary',
  tv_primary_gradient: 'tvPrimaryGradient',
};

/**
 * Returns the app's styles for the style names in the content. Unknown names result in plain body
 * text.
 */
export function getLabelStyle({ font_style, alignment, texture }: LabelBlock) {
  const textureId = texture?.[0]?.orvo_id ?? '';
  const { text, block } = alignments[alignment ?? ''] ?? left;
  return {
    textStyle: {
      ...textStyles[fontStyles[font_style ?? ''] ?? 'body1'],
      color: textureColours[textureId] ?? palette.grey70,
      textAlign: text,
    },
    blockAlignment: block,
    gradient: textureGradients[textureId],
  };
}
