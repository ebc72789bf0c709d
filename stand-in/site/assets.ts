import { readFileSync } from 'node:fs';
import local from '../../environments/local.json';
import { appTheme } from './appTheme';
import type { Journey, Step } from './journey';

const css = 'text/css; charset=utf-8';

const respond = (body: BodyInit, type: string) =>
  new Response(body, { headers: { 'content-type': type, 'cache-control': 'max-age=60' } });

const file =
  (path: string, type: string): Step =>
  () =>
    respond(new Uint8Array(readFileSync(path)), type);

const font = (name: string): Journey => ({
  [`/assets/${name}.ttf`]: file(`packages/assets/fonts/${name}.ttf`, 'font/ttf'),
});

/** The files that all pages use. */
export const assets: Journey = {
  '/assets/theme.css': () => respond(appTheme, css),
  '/assets/site.css': file('stand-in/site/public/site.css', css),
  '/assets/site.js': file('stand-in/site/public/site.js', 'text/javascript; charset=utf-8'),
  // The session replay script. It is empty, because the stand-in does not record sessions.
  [`/uxa/${local.SESSION_REPLAY_TAG_ID}.js`]: () => respond('', 'text/javascript'),
  '/assets/logo.svg': file('packages/assets/images/orvo-logo.svg', 'image/svg+xml'),
  ...font('OrvoText-Regular'),
  ...font('OrvoText-Medium'),
};
