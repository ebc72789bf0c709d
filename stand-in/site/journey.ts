import type { Persona } from '../personas/persona';
import type { PictureName } from '../pictures';
import { here } from './addresses';
import type { Html } from './html';

/** A message from a page to the app. */
export type Message = { tag: string; context?: Record<string, unknown> };

export type Page = {
  title: string;
  /** The HTTP status, 200 by default. */
  status?: number;
  /** A sentence below the title. */
  lead?: string;
  /** A wide picture fills the top of the page. A round one appears above a centred title. */
  picture?: PictureName;
  content?: Html | Html[];
  /** A message to the app. The page sends it as soon as the app has subscribed to messages. */
  publishes?: Message;
  /** The next page, which loads shortly after this one has been shown and has sent its message. */
  thenGoesTo?: string;
  /**
   * True if the page does not load the site's script, and so cannot exchange messages with the app.
   */
  isPlain?: boolean;
};

export type Visit = {
  url: URL;
  /** The signed-in customer, according to the cookies. Changes to this object are kept. */
  customer?: Persona;
  /** The segment of the address that stands for ":id" in the step's path. */
  id?: string;
  /** The fields of a submitted form. */
  form: URLSearchParams;
};

export type Step = (visit: Visit) => Page | Response;

/**
 * Steps by path: "/bill" shows a page, "POST /bill/pay" handles a form, "other.example/" is a page
 * of another host, and "other.example/*" covers all other pages of that host.
 */
export type Journey = Record<string, Step>;

export const redirectTo = (address: string) =>
  new Response(null, { status: 303, headers: { location: here(address) } });

/** A step that requires the customer to be signed in. */
export const forCustomer =
  (step: (visit: Visit & { customer: Persona }) => Page | Response): Step =>
  ({ customer, ...visit }) =>
    customer
      ? step({ ...visit, customer })
      : {
          title: 'Sign in to carry on',
          status: 401,
          lead: 'This page is about your account. Sign in to the My Orvo app and open it from there.',
          picture: 'padlockSpot',
        };
