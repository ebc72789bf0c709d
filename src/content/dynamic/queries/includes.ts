/** What the service must include for a linked article to be drawn, given the path to the link. */
export const includeArticleOf = (action: string) => {
  const article = `${action}.open.article.article`;
  return [
    article,
    `${article}.footer.tagged_task.task`,
    `${article}.pages.page.content.label.texture`,
  ];
};
