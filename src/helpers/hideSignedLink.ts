/**
 * Hides the customer's party id and the signature in links to the rewards partner. Anybody who has
 * such a link can act as the customer on the partner's site.
 */
export const hideSignedLink = (text: string) =>
  text
    // Inside another address, slashes are encoded.
    .replace(/(\/|%2F)[^\s/%]+(\1[A-D]\1[\da-f]{64})/gi, '$1PARTY_ID$2')
    .replace(/[\da-f]{64}/g, 'SIGNATURE');
