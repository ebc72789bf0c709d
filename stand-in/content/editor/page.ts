import type { ContentPrice } from 'core/content/model';
import { type MediaDraft, toMedia } from './media';
import { mapKeyed, type PodDraft, toPod } from './pod';
import { Publication, publish, read, type Written } from './publish';

/** The content for TV over the internet is in a separate stack of the content service, "zelt". */
type InStack = { stack?: 'zelt' };

type PageDraft = InStack & {
  title?: string;
  /** All pods in an array get the same key. */
  pods?: Record<string, PodDraft | PodDraft[]>;
};

/**
 * Publishes a page. Pods whose key starts with the page's key can also be requested separately.
 * Pods with other keys can appear on several pages.
 */
export const page = (key: string, written: Written<PageDraft>) =>
  new Publication((edition) => {
    const { stack, title, pods: drafts } = read(written, edition);
    const pods = mapKeyed(key, drafts, (podKey, sharing) =>
      [sharing].flat().map((draft) => toPod(podKey, draft)),
    ).flat();
    const ownPods = stack ? [] : pods.filter((pod) => pod.key?.startsWith(key));
    return [
      {
        collection: stack ? 'zeltPage' : 'page',
        fields: { key, title, page: [{ page_title: title }], pods },
      },
      ...ownPods.map((fields) => ({ collection: 'pod' as const, fields })),
    ];
  });

/** Publishes a pod that belongs to no page. */
export const pod = (key: string, written: Written<PodDraft>) =>
  publish('pod', (edition) => toPod(key, read(written, edition)));

/**
 * Publishes the content of a product as a single pod. The pod's `product` contains the copy for
 * each state of the product.
 */
export const product = (
  code: string,
  written: Written<PodDraft & InStack & { price?: ContentPrice }>,
) =>
  new Publication((edition) => {
    const { stack, price, ...draft } = read(written, edition);
    const content = toPod(code, draft);
    const fields = {
      key: code,
      title: content.title,
      pod: [content],
      product_price: price ? [price] : [],
    };
    return [{ collection: stack ? 'zeltProduct' : 'product', fields }];
  });

/** Publishes pictures that belong to no page, by their full keys. */
export const media = (drafts: Record<string, MediaDraft>) =>
  publish('media', mapKeyed('', drafts, toMedia));
