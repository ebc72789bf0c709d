export { Accordion, AccordionItem } from './Accordion';
export { Markdown, type MarkdownProps } from './Markdown';
