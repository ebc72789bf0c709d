import { unescape as decode } from 'node:querystring';
import { COOKIE_OAUTH_TOKEN } from 'core/session/cookieNames';
import type { Service } from '../http';
import type { Personas } from '../personas';
import type { Sessions } from '../sessions';
import { readAddress, SITE_HOST } from './addresses';
import { anyOtherPage } from './anyOtherPage';
import { assets } from './assets';
import { redirectTo, type Step } from './journey';
import { journeys } from './journeys';
import { renderPage } from './renderPage';

const steps = new Map([assets, ...journeys].flatMap((journey) => Object.entries(journey)));
const tokenCookie = new RegExp(`(?:^|;\\s*)${COOKIE_OAUTH_TOKEN}=([^;]+)`);

/** Returns the step for an address, or undefined if no journey contains the address. */
export function findStep(method: string, { host, pathname }: URL) {
  const place = host === SITE_HOST ? pathname.replace(/(.)\/$/, '$1') : host + pathname;
  const wanted = method === 'POST' ? `POST ${place}` : place;
  return steps.get(wanted) ?? findStepWithId(wanted) ?? steps.get(`${host}/*`);
}

/**
 * Finds a step whose path contains ":id". Replaces one segment after the other with ":id" until a
 * step matches.
 */
function findStepWithId(wanted: string): Step | undefined {
  const pieces = wanted.split('/');
  for (const [index, id] of pieces.entries()) {
    const step = steps.get(pieces.with(index, ':id').join('/'));
    if (step) return (visit) => step({ ...visit, id: decode(id) });
  }
}

/** The operator's web site. Addresses that are not part of a journey return a default page. */
export function createSite(personas: Personas, sessions: Sessions): Service {
  function findCustomer(request: Request) {
    const [, token = ''] = tokenCookie.exec(request.headers.get('cookie') ?? '') ?? [];
    const session = sessions.find(token);
    return session && !session.isExpired ? personas.find(session.personaId) : undefined;
  }

  /** The responses to forms that have been carried out, by the id of the form. */
  const accepted = new Map<string | null, Response>();

  return async (request) => {
    const url = readAddress(request);
    const form = new URLSearchParams(await request.text());
    const visit = { url, form, customer: findCustomer(request) };
    const formId = url.searchParams.get('formId');
    // The customer has pressed the button twice, or tries again because the response was lost.
    const earlier = accepted.get(formId);
    if (earlier) return earlier;
    const step = findStep(request.method, url);
    // "Try again" opens the address of the form that has failed. Its page is one level higher.
    if (formId && !step) return redirectTo(url.pathname.replace(/\/[^/]*$/, ''));
    const result = (step ?? anyOtherPage)(visit);
    if (result instanceof Response) {
      if (formId && request.method === 'POST') accepted.set(formId, result);
      return result;
    }
    return new Response(renderPage(result, visit), {
      status: result.status,
      headers: { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' },
    });
  };
}
