import { parseContent, useContentQuery } from 'core/content';
import type { Mapping } from './stretchLink';

type Mappings = { mappings?: Mapping[] };

function extractMappings(body: string): Mappings {
  try {
    const attributes = parseContent<Mappings>(body).data?.[0]?.attributes;
    if (!attributes) throw new TypeError('The response contains no mappings');
    return attributes;
  } catch (failure) {
    console.warn('error extracting mappings', failure);
    // Rethrown, because a returned value would be cached as a valid response.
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
