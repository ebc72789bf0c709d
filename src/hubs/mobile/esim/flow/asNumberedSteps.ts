import { NumberedListMarkdownRules } from 'design/markdown';
import { textStyles } from 'design/theme';

/** Props that render the body of a pod or section as numbered steps, with the numbers aligned. */
export const asNumberedSteps = {
  component: 'body',
  type: 'markdown',
  rules: NumberedListMarkdownRules,
  additionalStyles: textStyles.body2,
} as const;
