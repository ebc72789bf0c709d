/**
 * On Android, banks' pages open their app with addresses such as "intent://pay#Intent;scheme=bank;end".
 * Only browsers can open these. Returns the address that any app can open, "bank://pay". Ignores the
 * name of the app, so a page can only open what a plain link could open, too.
 */
export const fromIntent = (address: string) =>
  address.replace(/^intent:(.*?)#Intent;(?:.*;)?scheme=([^;]+);.*$/, '$2:$1');
