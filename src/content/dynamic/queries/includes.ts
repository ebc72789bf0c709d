/**
 * Returns the paths that the service must include so that a linked article can be rendered.
 * `action` is the path to the action that opens the article.
 */
export const includeArticleOf = (action: string) => {
  const article = `${action}.open.article.article`;
  return [
    article,
    `${article}.footer.tagged_task.task`,
    `${article}.pages.page.content.label.texture`,
  ];
};
