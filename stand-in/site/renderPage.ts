import { here, SITE_HOST } from './addresses';
import { picture } from './blocks';
import { html } from './html';
import type { Page, Visit } from './journey';

/** Shown only outside the app, which has a header of its own. */
const masthead = ({ url, customer }: Visit) =>
  url.host.endsWith('orvo.example')
    ? html`<img src="${here('/assets/logo.svg')}" alt="Orvo" height="24">
        <span class="pii">${customer?.fullName ?? 'You’re not signed in'}</span>`
    : html`<b>${url.host}</b>`;

const script = ({ publishes, thenGoesTo }: Page) =>
  html`<script src="${here('/assets/site.js')}"
    data-publishes="${publishes && JSON.stringify(publishes)}"
    data-then-goes-to="${thenGoesTo && here(thenGoesTo)}"></script>`;

export function renderPage(page: Page, visit: Visit) {
  const shape = page.picture?.endsWith('Spot') ? 'spot' : 'scene';
  return html`<!doctype html>
<html lang="${visit.customer?.locale ?? 'en-GB'}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${page.title}</title>
    <link rel="icon" href="${here('/assets/logo.svg')}">
    <link rel="stylesheet" href="${here('/assets/theme.css')}">
    <link rel="stylesheet" href="${here('/assets/site.css')}">
    ${!page.isPlain && script(page)}
  </head>
  <body>
    ${!visit.isInApp && html`<header>${masthead(visit)}</header>`}
    <main>
      <div class="opening with-${shape}">
        ${page.picture && picture(page.picture, shape)}
        <h1>${page.title}</h1>
        ${page.lead && html`<p>${page.lead}</p>`}
      </div>
      ${page.content}
    </main>
    ${!visit.isInApp && visit.url.host === SITE_HOST && html`<footer>© Orvo, United Kingdom and Ireland</footer>`}
  </body>
</html>`.writeFor(visit.customer);
}
