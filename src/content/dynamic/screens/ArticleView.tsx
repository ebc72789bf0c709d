import type { UseQueryResult } from '@tanstack/react-query';
import type { Article } from '../dynamicContent';
import { DynamicView, type DynamicViewProps } from '../view/DynamicView';

/** What each kind of content is opened with. */
export type DynamicContentProps = { id: string } & Pick<
  DynamicViewProps,
  'testID' | 'hideIcon' | 'fullPage' | 'goBack' | 'modal'
>;

type Props = DynamicViewProps & { query: UseQueryResult; article?: Article | null };

/** Shows the article that a query leads to, or why it cannot. */
export function ArticleView({ query, article, fullPage = true, goBack = true, ...view }: Props) {
  // What has been loaded once stays, whatever becomes of a later try.
  const hasFailed = query.data === undefined && (query.isError || query.isPaused);
  const pages = view.pages ?? article?.pages;
  const isWithdrawn = query.data !== undefined && !query.isFetching && !pages?.length;
  return (
    <DynamicView
      title={article?.navigation_bar_title}
      pages={pages}
      isError={hasFailed || isWithdrawn}
      retry={() => query.refetch()}
      fullPage={fullPage}
      goBack={goBack}
      {...view}
    />
  );
}
