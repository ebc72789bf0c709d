import type { ContentPrice } from 'core/content/model';
import { type MediaDraft, toMedia } from './media';
import { mapKeyed, type PodDraft, toPod } from './pod';
import { Publication, publish, read, type Written } from './publish';

/** Television over the internet has a stack of its own. */
type InStack = { stack?: 'zelt' };

type PageDraft = InStack & {
  title?: string;
  /** The pods of a list share their key. */
  pods?: Record<string, PodDraft | PodDraft[]>;
};

/** A page. Pods named after it can also be asked for alone; other keys may be other pages' too. */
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

/** A pod that belongs to no page. */
export const pod = (key: string, written: Written<PodDraft>) =>
  publish('pod', (edition) => toPod(key, read(written, edition)));

/** What is said about a product: one pod, whose `product` holds the texts of each state. */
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

/** Pictures that belong to no page, by their full keys. */
export const media = (drafts: Record<string, MediaDraft>) =>
  publish('media', mapKeyed('', drafts, toMedia));
