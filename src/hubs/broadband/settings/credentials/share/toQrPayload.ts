/** Escapes the characters that have a meaning in the QR code's format. */
const escapeField = (text: string) => text.replace(/[\\;,:"]/g, '\\$&');

/** Returns the text of a QR code for joining the network. "WPA" covers every security level. */
export const toQrPayload = (ssid: string, password: string) =>
  `WIFI:S:${escapeField(ssid)};T:WPA;P:${escapeField(password)};;`;
