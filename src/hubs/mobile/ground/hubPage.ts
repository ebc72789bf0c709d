/** The editors' page for the tab, and for the menu of a SIM. */
export const HUB_PAGE = 'zuviz3.mobile';
