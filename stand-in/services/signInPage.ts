import { readFileSync } from 'node:fs';
import type { Persona } from '../personas/persona';

const assets = 'packages/assets';
const logo = readFileSync(`${assets}/images/orvo-logo.svg`, 'utf8');
const fontFace = (file: string, weight: number) => {
  const font = readFileSync(`${assets}/fonts/OrvoText-${file}.ttf`, 'base64');
  return `@font-face { font-family: Orvo; font-weight: ${weight}; src: url(data:font/ttf;base64,${font}) }`;
};

const style = `
  ${fontFace('Regular', 400)}
  ${fontFace('Bold', 700)}
  * { box-sizing: border-box; margin: 0 }
  body { min-height: 100dvh; padding: 20px; background: #f2f2f2; color: #4a4a4a; font: 16px/1.5 Orvo, sans-serif }
  main { max-width: 420px; margin: auto }
  svg { display: block; height: 44px; margin-bottom: 16px }
  h1 { color: #000; font-size: 28px; line-height: 1.2 }
  p { margin: 4px 0 20px }
  ul { padding: 0; list-style: none }
  button { width: 100%; border: 0; font: inherit; color: inherit; cursor: pointer }
  .customer { display: flex; gap: 16px; align-items: center; margin-bottom: 10px; padding: 12px 16px; border-radius: 14px; background: #fff; text-align: left; box-shadow: 0 1px 4px #0001; transition: box-shadow .2s }
  .customer:hover { box-shadow: 0 3px 14px #0003 }
  .initial { flex: none; width: 44px; border-radius: 50%; background: linear-gradient(135deg, #8e2ae6, #000ff5); color: #fff; font-weight: 700; line-height: 44px; text-align: center }
  .about { display: block; font-size: 14px; line-height: 1.35; text-wrap: balance }
  b { color: #000 }
  .cancel { margin-top: 8px; padding: 14px; background: none; color: #000ff5; font-weight: 700 }
  :focus-visible { outline: 3px solid #000ff5; outline-offset: 2px }
`;

const toButton = ({ id, fullName, about }: Persona) => `
  <li>
    <button class="customer" name="customer" value="${id}">
      <span class="initial" aria-hidden="true">${fullName[0]}</span>
      <span><b>${fullName}</b> <span class="about">${about}</span></span>
    </button>
  </li>`;

/** The form goes back to the page's own address, which says where the customer came from. */
export const renderSignInPage = (personas: readonly Persona[]) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <title>Sign in to My Orvo</title>
    <style>${style}</style>
  </head>
  <body>
    <main>
      ${logo}
      <h1>Who is signing in?</h1>
      <p>Sample customers of an operator that lives on this machine. They need no password.</p>
      <form method="post">
        <ul>${personas.map(toButton).join('')}</ul>
        <button class="cancel">Cancel</button>
      </form>
    </main>
  </body>
</html>`;
