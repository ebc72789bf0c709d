import { type ContentQueryOptions, transformContent, useKOVAV2Content } from 'core/content';
import type { ContentHero } from '../dynamicContent';
import { includeArticleOf } from './includes';

const transformHero = (body: string): ContentHero | null =>
  transformContent<ContentHero>(body)?.[0] ?? null;

export const useKovaV2ContentStackHero = (
  id: string,
  options?: ContentQueryOptions<ContentHero | null>,
) =>
  useKOVAV2Content({
    id,
    request: { endpoint: 'content_hero', query: { content_hero_id: id } },
    includedContent: includeArticleOf('new_action'),
    transform: transformHero,
    options,
  });
