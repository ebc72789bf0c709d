/** The content page of the Mobile tab and of the SIM menu. */
export const HUB_PAGE = 'zuviz3.mobile';
