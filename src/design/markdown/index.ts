export { Accordion, AccordionItem } from './Accordion';
export { GradientMarkdown } from './GradientMarkdown';
export { Markdown } from './Markdown';
export { NumberedList, NumberedListMarkdownRules } from './NumberedList';
