import { readFileSync } from 'node:fs';
import local from '../../environments/local.json';
import { appTheme } from './appTheme';
import type { Journey, Step } from './journey';

const file =
  (path: string, type: string): Step =>
  () =>
    new Response(new Uint8Array(readFileSync(path)), {
      headers: { 'content-type': type, 'cache-control': 'max-age=60' },
    });

const font = (name: string) =>
  ({ [`/assets/${name}.ttf`]: file(`packages/assets/fonts/${name}.ttf`, 'font/ttf') }) as const;

/** The files that all pages use. */
export const assets: Journey = {
  '/assets/theme.css': () =>
    new Response(appTheme, { headers: { 'content-type': 'text/css; charset=utf-8' } }),
  '/assets/site.css': file('stand-in/site/public/site.css', 'text/css; charset=utf-8'),
  '/assets/site.js': file('stand-in/site/public/site.js', 'text/javascript; charset=utf-8'),
  // The session replay script. It is empty, because the stand-in does not record sessions.
  [`/uxa/${local.SESSION_REPLAY_TAG_ID}.js`]: () =>
    new Response('', { headers: { 'content-type': 'text/javascript' } }),
  '/assets/logo.svg': file('packages/assets/images/orvo-logo.svg', 'image/svg+xml'),
  ...font('OrvoText-Regular'),
  ...font('OrvoText-Medium'),
};
