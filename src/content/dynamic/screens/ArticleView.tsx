import type { UseQueryResult } from '@tanstack/react-query';
import { notPublished } from 'content/page/notPublished';
import type { Article } from '../dynamicContent';
import { DynamicView, type DynamicViewProps } from '../view/DynamicView';

/** The props that all types of dynamic content share. */
export type DynamicContentProps = { id: string } & Pick<
  DynamicViewProps,
  'testID' | 'hideIcon' | 'fullPage' | 'goBack' | 'modal'
>;

type Props = DynamicViewProps & { query: UseQueryResult; article?: Article | null };

/**
 * Renders the article from a query. Shows an error page if the query fails or the article no longer
 * exists.
 */
export function ArticleView({ query, article, fullPage = true, goBack = true, ...view }: Props) {
  // Content that has loaded once stays visible, even if a refetch fails.
  const hasFailed = query.data === undefined && (query.isError || query.isPaused);
  const pages = view.pages ?? article?.pages;
  const isDeleted = query.data !== undefined && !query.isFetching && !pages?.length;
  return (
    <DynamicView
      title={article?.navigation_bar_title}
      pages={pages}
      isError={hasFailed || isDeleted}
      error={isDeleted ? notPublished : query.error}
      retry={() => query.refetch()}
      fullPage={fullPage}
      goBack={goBack}
      {...view}
    />
  );
}
