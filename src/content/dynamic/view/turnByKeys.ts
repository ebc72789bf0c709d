/** On phones, pages are only turned by touch. Browsers use `turnByKeys.web.ts`. */
export const turnByKeys = {};

export const focusablePage = {};
