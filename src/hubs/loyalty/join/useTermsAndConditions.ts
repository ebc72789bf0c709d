import { ContentStacks, parseContent, useContentQuery } from 'core/content';

type Terms = { body_text?: string };

export const useTermsAndConditions = (...keys: string[]) =>
  useContentQuery({
    queryKey: ['terms_and_conditions', keys],
    path: `${ContentStacks.CCV2}/terms_and_conditions`,
    query: { key: { $in: keys } },
    isAlwaysBritish: true,
    params: { imageRewrite: undefined },
    transform: (body) => ({ bodyText: parseContent<Terms>(body).data?.[0]?.attributes?.body_text }),
  });
