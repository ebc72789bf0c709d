import { readFileSync } from 'node:fs';
import { appTheme } from '../site/appTheme';

const assets = 'packages/assets';
const logo = readFileSync(`${assets}/images/orvo-logo.svg`, 'utf8');
const fontFace = (name: string, file: string) => {
  const font = readFileSync(`${assets}/fonts/OrvoText-${file}.ttf`, 'base64');
  return `@font-face { font-family: ${name}; src: url(data:font/ttf;base64,${font}) }`;
};

const sharedStyle = `
  ${fontFace('OrvoText-Regular', 'Regular')}
  ${fontFace('OrvoTextMedium', 'Medium')}
  ${appTheme}
  * { box-sizing: border-box; margin: 0 }
  body { padding: var(--space-l); background: var(--color-mainBackground); color: var(--color-grey70); font: var(--text-body2); text-wrap: pretty }
  main { max-width: 432px; margin: auto; text-align: center }
  svg { height: 32px; margin: var(--space-s) 0 var(--space-l) }
  h1 { font: var(--text-heading1) }
  p { margin: var(--space-s) 0 var(--space-l) }
  ul { padding: 0; list-style: none }
  :focus-visible { outline: 2px solid var(--color-focusedInputHighlight); outline-offset: 2px }
`;

type Page = { title: string; style: string; content: string };

/** Returns a page in the operator's design that needs no other files. */
export const renderOperatorPage = ({ title, style, content }: Page) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <title>${title}</title>
    <style>${sharedStyle}${style}</style>
  </head>
  <body>
    <main>
      ${logo}
      ${content}
    </main>
  </body>
</html>`;
