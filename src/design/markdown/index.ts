export { Accordion } from './Accordion';
export { AccordionItem } from './AccordionItem';
export { Markdown, type MarkdownProps } from './Markdown';
