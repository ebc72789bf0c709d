import type { HelpRequest, Persona } from '../../personas/persona';
import { button, field, form, hidden, notice, rows, section } from '../blocks';
import { html } from '../html';
import { forCustomer, type Journey, redirectTo } from '../journey';
import { links } from '../links';

const list = '/myaccount/help-requests';
const ask = `${list}/new`;
const reply = `${list}/reply`;

const toList = button('See all your requests', list, 'secondary');

const inWords = (date = '') =>
  new Date(date).toLocaleDateString('en-GB', { day: 'numeric', month: 'long' });

const findRequest = ({ helpRequests }: Persona, wanted?: string | null) =>
  helpRequests.find(({ reference }) => reference === wanted);

const readUpdate = (sent: URLSearchParams) =>
  ({ from: 'customer', date: new Date().toISOString(), text: sent.get('text') ?? '' }) as const;

function listRequests(heading: string, requests: HelpRequest[]) {
  const toRow = ({ reference, subject, isOpen, updates }: HelpRequest) => {
    const last = updates.at(-1);
    const news = last?.from === 'team' ? 'We replied' : 'You wrote';
    return {
      title: subject,
      text: `${isOpen ? news : 'Sorted'} on ${inWords(last?.date)}`,
      to: `${list}/${reference}`,
      picture: isOpen ? ('agentSpot' as const) : ('checklistSpot' as const),
    };
  };
  return requests.length > 0 ? [section(heading, rows(requests.map(toRow)))] : [];
}

const bubble = ({ from, date, text }: HelpRequest['updates'][number]) =>
  from === 'team'
    ? html`<p class="bubble from-assistant"><b>Orvo, ${inWords(date)}</b><br>${text}</p>`
    : html`<p class="bubble from-visitor"><b>You, ${inWords(date)}</b><br>${text}</p>`;

/** "My Help Requests": the problems that a customer has reported. */
export const helpRequests: Journey = {
  [list]: forCustomer(({ customer: { helpRequests: all } }) => {
    const open = all.filter(({ isOpen }) => isOpen);
    const closed = all.filter(({ isOpen }) => !isOpen);
    return {
      title: 'Your help requests',
      lead:
        open.length > 0
          ? 'Here’s what we’re looking into for you.'
          : 'Nothing is open just now. Ask us to look into something, and follow it here.',
      picture: 'helpSpot',
      content: [
        ...listRequests('Open', open),
        button('Ask for help', ask),
        ...listRequests('Closed', closed),
        section('Can’t wait?', rows([links.chat, links.call])),
      ],
    };
  }),

  [ask]: forCustomer(() => ({
    title: 'Ask for help',
    lead: 'We’ll reply within one working day.',
    picture: 'agentSpot',
    content: [
      form(
        { to: ask, submit: 'Send my request' },
        field({ name: 'subject', label: 'What’s it about?' }),
        field({ name: 'text', label: 'What happened?', hint: 'A sentence or two is plenty' }),
      ),
      toList,
    ],
  })),

  [`POST ${ask}`]: forCustomer(({ customer: { helpRequests: all }, form: sent }) => {
    const reference = `HR-${50001 + all.length}`;
    const subject = sent.get('subject') ?? '';
    all.unshift({ reference, subject, isOpen: true, updates: [readUpdate(sent)] });
    return redirectTo(`${list}/${reference}?sent`);
  }),

  [`${list}/:id`]: forCustomer(({ customer, id, url }) => {
    const request = findRequest(customer, id);
    if (!request) return redirectTo(list);

    const { reference, subject, isOpen, updates } = request;
    const replyForm = form(
      { to: reply, submit: 'Send' },
      hidden('reference', reference),
      field({ name: 'text', label: 'Add a message' }),
    );
    return {
      title: subject,
      lead: `Request ${reference} is ${isOpen ? 'open' : 'closed'}.`,
      content: [
        html`<div class="talk">${updates.map(bubble)}</div>`,
        ...(url.searchParams.has('sent')
          ? [notice('Sent. We’ll reply within a working day.')]
          : []),
        ...(isOpen ? [replyForm] : []),
        toList,
      ],
    };
  }),

  [`POST ${reply}`]: forCustomer(({ customer, form: sent }) => {
    const request = findRequest(customer, sent.get('reference'));
    if (!request?.isOpen) return redirectTo(list);
    request.updates.push(readUpdate(sent));
    return redirectTo(`${list}/${request.reference}?sent`);
  }),
};
