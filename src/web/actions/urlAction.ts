/** The kinds of action that editors can name. */
export const ValidAppActions = {
  OPEN_IN_BROWSER: 'url_external',
  OPEN_IN_APP: 'url_internal',
  ARTICLE: 'article',
  JOURNEY: 'journey',
  REDIRECT: 'redirect',
} as const;
export type ValidAppActions = (typeof ValidAppActions)[keyof typeof ValidAppActions];

/** How the app asks before the customer leaves it for the browser. */
export type ExitDialog = {
  title?: string | null;
  message?: string | null;
  cancel_button_text?: string | null;
  /** Older content has this in place of `cancel_button_text`. */
  cancel_button?: string | null;
  ok_button_text?: string | null;
};

/** What was pressed. */
export type URLAction = {
  /** One of `ValidAppActions`; anything else opens nothing. */
  type?: string;
  /** Of the content, the button or the tile. */
  id: string;
  /** An address, a path of the site, a link to the app or, for a redirect, a route's name. */
  url?: string;
  exitDialog?: ExitDialog | null;
  /** The title above a web page. */
  heading?: string;
  testID?: string;
  isCustomerActionWebView?: boolean;
};
