import { Text, type TextProps } from 'design/text';

export const BodyText = (text: TextProps) => (
  <Text type="body1" maxFontSizeMultiplier={1.6} {...text} />
);
