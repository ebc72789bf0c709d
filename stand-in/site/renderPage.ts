import { here, SITE_HOST } from './addresses';
import { picture } from './blocks';
import { html } from './html';
import type { Page, Visit } from './journey';

const masthead = ({ url, customer }: Visit) =>
  url.host.endsWith('orvo.example')
    ? html`<img src="${here('/assets/logo.svg')}" alt="Orvo" height="24">
        <span class="pii">${customer?.fullName ?? 'You’re not signed in'}</span>`
    : html`<b>${url.host}</b>`;

/**
 * Lets the style sheet hide the masthead and the footer inside the app, which has a header of its
 * own. The app has its own user agent on phones, and shows pages in a frame in the browser.
 */
const recogniseApp = html`<script>
  const isInApp = self !== top || navigator.userAgent.startsWith('VeDezoZaz/');
  document.documentElement.classList.toggle('in-app', isInApp);
</script>`;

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
    ${recogniseApp}
    ${!page.isPlain && script(page)}
  </head>
  <body>
    <header>${masthead(visit)}</header>
    <main>
      <div class="opening with-${shape}">
        ${page.picture && picture(page.picture, shape)}
        <h1>${page.title}</h1>
        ${page.lead && html`<p>${page.lead}</p>`}
      </div>
      ${page.content}
    </main>
    ${visit.url.host === SITE_HOST && html`<footer>© Orvo, United Kingdom and Ireland</footer>`}
  </body>
</html>`.writeFor(visit.customer);
}
