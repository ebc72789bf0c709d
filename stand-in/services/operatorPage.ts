import { readFileSync } from 'node:fs';

const assets = 'packages/assets';
const logo = readFileSync(`${assets}/images/orvo-logo.svg`, 'utf8');
const fontFace = (file: string, weight: number) => {
  const font = readFileSync(`${assets}/fonts/OrvoText-${file}.ttf`, 'base64');
  return `@font-face { font-family: Orvo; font-weight: ${weight}; src: url(data:font/ttf;base64,${font}) }`;
};

const sharedStyle = `
  ${fontFace('Regular', 400)}
  ${fontFace('Bold', 700)}
  * { box-sizing: border-box; margin: 0 }
  body { min-height: 100dvh; padding: 20px; background: #f2f2f2; color: #4a4a4a; font: 16px/1.5 Orvo, sans-serif }
  main { max-width: 420px; margin: auto }
  svg { display: block; height: 44px; margin-bottom: 16px }
  h1 { color: #000; font-size: 28px; line-height: 1.2 }
  p { margin: 4px 0 20px }
  ul { padding: 0; list-style: none }
  :focus-visible { outline: 3px solid #000ff5; outline-offset: 2px }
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
