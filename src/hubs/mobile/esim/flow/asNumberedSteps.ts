import { NumberedListMarkdownRules } from 'design/markdown';
import { textStyles } from 'design/theme';

/** Draws the body of a pod or section as instructions, their numbers in line. */
export const asNumberedSteps = {
  component: 'body',
  type: 'markdown',
  rules: NumberedListMarkdownRules,
  additionalStyles: textStyles.body2,
} as const;
