/** The error that an error page reports in place of a page that editors have not published. */
export const notPublished = new Error('The page is empty or not published');
