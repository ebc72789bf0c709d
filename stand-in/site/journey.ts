import type { Persona } from '../personas/persona';
import type { PictureName } from '../pictures';
import { here } from './addresses';
import type { Html } from './html';

/** What a page tells the app. */
export type Message = { tag: string; context?: Record<string, unknown> };

export type Page = {
  title: string;
  /** A sentence beneath the title. */
  lead?: string;
  /** A scene fills the top of the page; a spot stands above a centred title. */
  picture?: PictureName;
  content?: Html | Html[];
  /** Published as soon as the app listens. */
  publishes?: Message;
  /** Loaded a moment after the page has been shown, and after what it publishes. */
  thenGoesTo?: string;
  /** Comes without the site's script, and so without "PubSub". */
  isPlain?: boolean;
};

export type Visit = {
  url: URL;
  /** Whom the cookies name. What is changed on them is remembered. */
  customer?: Persona;
  /** What stands in the address where the step's path says ":id". */
  id?: string;
  /** What a form has sent. */
  form: URLSearchParams;
};

export type Step = (visit: Visit) => Page | Response;

/**
 * Steps by path: "/bill" is shown, "POST /bill/pay" takes a form, "other.example/" is another
 * host's, and "other.example/*" answers for all of that host.
 */
export type Journey = Record<string, Step>;

export const redirectTo = (address: string) =>
  new Response(null, { status: 303, headers: { location: here(address) } });

/** A step that nobody takes without being signed in. */
export const forCustomer =
  (step: (visit: Visit & { customer: Persona }) => Page | Response): Step =>
  ({ customer, ...visit }) =>
    customer
      ? step({ ...visit, customer })
      : {
          title: 'Sign in to carry on',
          lead: 'This page is about your account. Sign in to the My Orvo app and open it from there.',
          picture: 'padlockSpot',
        };
