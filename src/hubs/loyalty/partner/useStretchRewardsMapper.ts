import { parseContent, useContentQuery } from 'core/content';
import type { Mapping } from './stretchLink';

type Mappings = { mappings?: Mapping[] };

function extractMappings(body: string): Mappings {
  try {
    const attributes = parseContent<Mappings>(body).data?.[0]?.attributes;
    if (!attributes) throw new TypeError('The answer holds no mappings');
    return attributes;
  } catch (failure) {
    console.warn('error extracting mappings', failure);
    // Taken for an answer, it would be kept, and not asked for again.
    throw failure;
  }
}

export const useStretchRewardsMapper = () =>
  useContentQuery({
    queryKey: ['stretch_url_mapping'],
    path: '/kova-v2/stretch_url_mapping',
    isAlwaysBritish: true,
    params: { locale: undefined, imageRewrite: undefined },
    transform: extractMappings,
  });
