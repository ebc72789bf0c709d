/** The editors' page of both screens, and of the support tile on them. */
export const cmsKey = 'zuviz3.mobile.esim.install';
