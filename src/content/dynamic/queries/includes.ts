/**
 * Returns the references that a content request must include to render a linked article. `action`
 * is the path to the action that opens the article.
 */
export const includeArticleOf = (action: string) => {
  const article = `${action}.open.article.article`;
  return [
    article,
    `${article}.footer.tagged_task.task`,
    `${article}.pages.page.content.label.texture`,
  ];
};
