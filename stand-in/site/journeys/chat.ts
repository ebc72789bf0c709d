import { OPEN_LIVE_PERSON_CHAT_EVENT } from 'webPages/webView/bridge/messages';
import { findAdvice } from '../../chat/advice';
import { here } from '../addresses';
import { field, form, messageButton, rows, section, ticks } from '../blocks';
import { html } from '../html';
import { forCustomer, type Journey, type Step } from '../journey';
import { links } from '../links';

const startChat = (text: string, livepersonCampaign: string) =>
  messageButton(text, { tag: OPEN_LIVE_PERSON_CHAT_EVENT, context: { livepersonCampaign } });

const ASSISTANT = '/help/assistant';
const suggestions = ['Why has my bill changed?', 'My WiFi is slow', 'My TV has no picture'];

const bubble = (from: 'assistant' | 'visitor', text: string) =>
  html`<p class="bubble from-${from}">${text}</p>`;

const suggest = (question: string) =>
  html`<a href="${here(`${ASSISTANT}?${new URLSearchParams({ question })}`)}">${question}</a>`;

export const assistant: Step = ({ url, customer }) => {
  const question = url.searchParams.get('question');
  const advice = findAdvice(question ?? '');
  const name = customer?.me.customerDetails?.firstName ?? 'there';
  const talk = question
    ? [
        bubble('visitor', question),
        bubble('assistant', advice?.text ?? 'I’m not sure about that one, but our team will be.'),
      ]
    : [bubble('assistant', `Hi ${name}. Ask me about your bill, broadband, TV or mobile.`)];

  return {
    title: 'How can I help?',
    picture: question ? undefined : 'assistantSpot',
    content: [
      html`<div class="talk">${talk}</div>`,
      advice?.link
        ? rows([advice.link])
        : html`<div class="suggestions">${suggestions.map(suggest)}</div>`,
      form(
        { to: ASSISTANT, submit: 'Ask', method: 'get' },
        field({ name: 'question', label: 'Your question' }),
      ),
      section('Rather talk to a person?', rows([links.chat, links.call])),
    ],
  };
};

export const chat: Journey = {
  [ASSISTANT]: assistant,

  '/help/chat': forCustomer(() => ({
    title: 'Chat with us',
    lead: 'A real person, usually within two minutes.',
    picture: 'chatSpot',
    content: [
      ticks([
        'You’re signed in, so there are no security questions',
        'Leave whenever you like, and pick it up again from Home',
      ]),
      startChat('Start a chat', 'help-general'),
      section('Prefer to talk?', rows([links.call])),
    ],
  })),
};
