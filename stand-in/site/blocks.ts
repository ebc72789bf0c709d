import { randomUUID } from 'node:crypto';
import type { Persona } from '../personas/persona';
import { type PictureName, pictures } from '../pictures';
import { here } from './addresses';
import { type Html, html } from './html';
import type { Message } from './journey';

export type Link = {
  title: string;
  text?: string;
  to: string;
  picture: PictureName;
  /** Values that replace the ones above for customers in Ireland. */
  inIreland?: Partial<Link>;
};

/** Pictures have no alternative text, because the words beside them say the same. */
export const picture = (name: PictureName, className: string) =>
  html`<img class="${className}" src="${pictures[name].path}" alt="">`;

export const paragraph = (text: string) => html`<p>${text}</p>`;

export const section = (heading: string, ...content: Html[]) =>
  html`<section><h2>${heading}</h2>${content}</section>`;

const label = ({ title, text }: Pick<Link, 'title' | 'text'>) =>
  html`<span><b>${title}</b>${text && html`<small>${text}</small>`}</span>`;

const linkList = (kind: string) => (links: readonly Link[]) =>
  html`<ul class="${kind}">${links.map(({ inIreland, ...inBritain }) => (customer?: Persona) => {
    const link = customer?.locale === 'en-IE' ? { ...inBritain, ...inIreland } : inBritain;
    return html`<li><a href="${here(link.to)}">${picture(link.picture, 'thumb')}${label(link)}</a></li>`;
  })}</ul>`;

/** Links below each other, each with a small round picture. */
export const rows = linkList('rows');
/** Links side by side, each with a small round picture. */
export const tiles = linkList('tiles');
/** Links side by side, each below a wide picture. */
export const cards = linkList('cards');

const textList = (kind: string) => (texts: readonly string[]) =>
  html`<ol class="${kind}">${texts.map((text) => html`<li>${text}</li>`)}</ol>`;

export const steps = textList('steps');
export const ticks = textList('ticks');

/** Names with their values. `hasTotal` highlights the last line. */
export const facts = (lines: readonly (readonly [string, string])[], { hasTotal = false } = {}) =>
  html`<dl class="facts ${hasTotal && 'with-total'}">${lines.map(
    ([name, value]) => html`<div><dt>${name}</dt><dd>${value}</dd></div>`,
  )}</dl>`;

export const questions = (answers: Record<string, string>) =>
  html`<div class="questions">${Object.entries(answers).map(
    ([question, answer]) =>
      html`<details><summary>${question}</summary>${paragraph(answer)}</details>`,
  )}</div>`;

export const notice = (text: string, tone: 'good' | 'bad' = 'good') =>
  html`<p class="notice ${tone}" role="${tone === 'bad' ? 'alert' : 'status'}">${text}</p>`;

/** The page also follows the link after sending a message, unless the app has closed the page. */
export const button = (
  text: string,
  to: string,
  kind: 'primary' | 'secondary' = 'primary',
  publishes?: Message,
) =>
  html`<a class="button ${kind}" href="${here(to)}" data-publishes="${publishes && JSON.stringify(publishes)}">${text}</a>`;

export const downloadButton = (text: string, file: string) =>
  html`<a class="button primary" href="${here(file)}" download>${text}</a>`;

/** A button that only sends a message to the app. */
export const messageButton = (text: string, message: Message) =>
  html`<button class="button primary" type="button" data-publishes="${JSON.stringify(message)}">${text}</button>`;

/**
 * Returns where a form is sent. The address contains a new id each time the page opens, because the
 * site accepts each form only once.
 */
const addressOf = (to: string) => () =>
  html`${here(to)}${to.includes('?') ? '&' : '?'}formId=${randomUUID()}`;

type Form = { to: string; submit: string; method?: 'get' | 'post'; kind?: 'primary' | 'secondary' };

export const form = ({ to, submit, method = 'post', kind = 'primary' }: Form, ...fields: Html[]) =>
  html`<form action="${method === 'post' ? addressOf(to) : here(to)}" method="${method}">${fields}<button class="button ${kind}">${submit}</button></form>`;

/**
 * A form that is sent in the background. If that succeeds, the page sends a message to the app.
 * Without a message, the next page replaces the form in the history, so that the back button does
 * not return to a form that has been sent.
 */
export const quietForm = (
  { to, submit, publishes }: Form & { publishes?: Message },
  ...fields: Html[]
) =>
  html`<form action="${addressOf(to)}" data-is-quiet="true" data-publishes="${publishes && JSON.stringify(publishes)}">${fields}<p class="notice bad" role="alert" hidden>That didn’t go through. Please try again.</p><button class="button primary">${submit}</button></form>`;

type Field = { name: string; label: string; type?: string; value?: string | null; hint?: string };

export const field = ({ name, label, type = 'text', value, hint }: Field) =>
  html`<label class="field"><b>${label}</b>${hint && html`<small>${hint}</small>`}<input name="${name}" type="${type}" value="${value}" required></label>`;

export const hidden = (name: string, value: string) =>
  html`<input type="hidden" name="${name}" value="${value}">`;

type Choice = { value: string; title: string; text?: string; monthly?: string };

/** A choice of one option. By default, the first is selected. */
export const choices = (
  legend: string,
  name: string,
  options: readonly Choice[],
  selected = options[0]?.value,
) =>
  html`<fieldset><legend>${legend}</legend>${options.map(
    (option) =>
      html`<label class="choice"><input type="radio" name="${name}" value="${option.value}" ${option.value === selected && 'checked'}>${label(option)}${option.monthly && html`<span class="price"><b>${option.monthly}</b><small>a month</small></span>`}</label>`,
  )}</fieldset>`;
