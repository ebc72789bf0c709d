import { findByKey } from 'content/page/findContent';
import type { ContentPod } from 'core/content';

export const selectCtaByKey = (pod: Pick<ContentPod, 'cta'> | undefined, key: string) =>
  findByKey(pod?.cta, key);
