import { unescape as decode } from 'node:querystring';
import { renderOperatorPage } from './operatorPage';

const style = `
  .banner { margin-bottom: 16px; padding: 28px 20px; border-radius: 14px; background: linear-gradient(135deg, #8e2ae6, #000ff5); color: #fff }
  .banner h1 { color: inherit; overflow-wrap: anywhere; text-wrap: balance }
  .banner p { margin: 8px 0 0 }
  h2 { color: #000; font-size: 18px }
  a { display: block; margin-top: 10px; padding: 14px 16px; border-radius: 14px; background: #fff; color: #000ff5; font-weight: 700; text-decoration: none; box-shadow: 0 1px 4px #0001 }
`;

const site = '/stand-in/web';
const places = { help: 'Help', offers: 'Offers', community: 'Community' };

/** "/myaccount/change-plan" is called "Change plan". */
function nameOf(path: string) {
  const words = decode(path.split('/').findLast(Boolean) ?? 'welcome');
  const name = words.replace(/[^\p{L}\p{N}]+/gu, ' ').trim();
  return name.charAt(0).toUpperCase() + name.slice(1);
}

/** The operator's web site, which has a page for every address. */
export function answerWebPage(request: Request): Response {
  const title = nameOf(new URL(request.url).pathname.slice(site.length));
  const links = Object.entries(places)
    .filter(([, name]) => name !== title)
    .map(([place, name]) => `<a href="${site}/${place}">${name}</a>`);

  const page = renderOperatorPage({
    title,
    style,
    content: `
      <div class="banner">
        <h1>${title}</h1>
        <p>You are on the operator’s web site, as it lives on this machine.</p>
      </div>
      <h2>Have a look around</h2>
      ${links.join('')}`,
  });
  return new Response(page, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
