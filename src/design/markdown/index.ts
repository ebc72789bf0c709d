export { Accordion, AccordionItem } from './Accordion';
export { GradientMarkdown } from './GradientMarkdown';
export { Markdown, type MarkdownProps } from './Markdown';
export { NumberedList, NumberedListMarkdownRules } from './NumberedList';
