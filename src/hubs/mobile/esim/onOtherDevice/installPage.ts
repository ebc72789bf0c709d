/**
 * The content page of the QR code screen, the manual installation screen and their support tile.
 */
export const cmsKey = 'zuviz3.mobile.esim.install';
