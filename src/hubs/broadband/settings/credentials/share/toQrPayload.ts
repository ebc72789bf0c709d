/** Phones take these characters for the payload's own, unless a backslash stands before them. */
const escapeField = (text: string) => text.replace(/[\\;,:"]/g, '\\$&');

/** What a camera reads to join the network. "WPA" stands for every security level. */
export const toQrPayload = (ssid: string, password: string) =>
  `WIFI:S:${escapeField(ssid)};T:WPA;P:${escapeField(password)};;`;
