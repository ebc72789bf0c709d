/**
 * On Android, banks' pages open their app with addresses such as "intent://pay#Intent;scheme=bank;end".
 * Only browsers understand them. Returns the address that the operating system knows: "bank://pay".
 */
export const fromIntent = (address: string) =>
  address.replace(/^intent:(.*?)#Intent;(?:.*;)?scheme=([^;]+);.*$/, '$2:$1');
