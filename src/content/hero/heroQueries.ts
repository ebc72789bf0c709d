import {
  type ContentQueryOptions,
  transformContent,
  useKOVAV2Content,
  useTraceKOVAV2Content,
} from 'core/content';
import type { ContentHeader, HeroMedia } from './contentHeader';

export const useKOVAV2ContentStackContentHeader = (
  id: string,
  options?: ContentQueryOptions<ContentHeader[] | null>,
) =>
  useTraceKOVAV2Content({
    id,
    request: { endpoint: 'content_header', query: { orvo_id: id } },
    includedContent: [
      'content.label.texture',
      'content_header_button_action',
      'content_header_button_action.action.open.url_internal.link',
      'content_header_button_action.action.open.article.article',
    ],
    transform: transformContent<ContentHeader>,
    options,
  });

export const useKovaV2CSMedia = (id: string, options?: ContentQueryOptions<HeroMedia[] | null>) =>
  useKOVAV2Content({
    id,
    request: { endpoint: 'media', query: { orvo_id: id } },
    transform: transformContent<HeroMedia>,
    options,
  });
