import { type ContentQueryOptions, transformContent, useTraceKOVAV2Content } from 'core/content';
import type { Article, Journey } from '../dynamicContent';
import type { Asset, DeepPartial } from '../sections/section';
import { includeArticleOf } from './includes';

type PackageImage = { file: Asset };

type Package = DeepPartial<{
  /** The ids of the catalogue's products that the package describes. */
  package_id: string[];
  heading: string;
  image: PackageImage | PackageImage[];
  detail_article: Article[];
  action: Journey['action'];
}>;

function formatPackageContent({ package_id, heading, image, detail_article, action }: Package) {
  const detailArticle = detail_article?.[0];
  return {
    package_id: package_id?.[0],
    package_ids: package_id,
    // The body text is the third section of the first page, after an image and a heading.
    body: detailArticle?.pages?.[0]?.page?.content?.[2]?.label?.text,
    media: image,
    title: heading,
    detailArticle,
    action,
  };
}

const transformPackage = (body: string) =>
  transformContent<Package>(body)?.map(formatPackageContent) ?? [];

/** Loads the editors' content for TV packages, by the ids of their products. */
export const useKovaV2ContentStackPackage = (
  ids: readonly string[] = [],
  options?: ContentQueryOptions<ReturnType<typeof transformPackage>>,
  enabled = true,
) =>
  useTraceKOVAV2Content({
    id: ids.join(','),
    request: { endpoint: 'package', query: { package_id: { $in: ids } } },
    includedContent: [
      'detail_article',
      'detail_article.footer.tagged_task.task',
      ...includeArticleOf('action'),
    ],
    transform: transformPackage,
    options: { enabled, ...options },
  });
