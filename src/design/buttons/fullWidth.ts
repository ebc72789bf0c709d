/** Removes a button's side margins, so that it is as wide as the content around it. */
export const fullWidth = { marginHorizontal: 0 };
