import { Accordion, AccordionItem, Markdown } from 'design/markdown';

const terms = `# What you agree to

You can leave at any time. We ask for **30 days’ notice**, and the [full terms](https://example.com/terms) tell you more.

## What we do

- We keep your prices for the length of your contract, whatever else changes.
- We tell you *before* it ends.

1. Choose a package
2. Tell us when to come
`;

const questions = [
  {
    uid: 'move',
    title: 'Can I take my broadband with me when I move home?',
    text: 'Yes. Tell us **two weeks** before, and [book your move](https://example.com/move).',
  },
  { uid: 'bill', title: 'When is my bill due?', text: 'On the same day of every month.' },
];

export const Terms = () => <Markdown>{terms}</Markdown>;

export const Questions = () => <Accordion title="Good to know" items={questions} />;

export const QuestionsWithoutTitle = () => <Accordion items={questions} />;

export const Legal = () => <AccordionItem title="The legal bit" text={terms} />;
