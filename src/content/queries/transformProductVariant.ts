/*
 * Turns the body of a product variant response into flatter objects. Each entry passes through
 * toProductVariant, which hands its states to toStateDetail and toPrice and its portfolio to
 * toLineItem. The `__typename` values are constants added here, not content from the response.
 */
import { type ContentProduct, type ContentProductVariant, transformContent } from 'core/content';
import { ContentStates } from './contentStates';

type State = NonNullable<ContentProduct['states']>[number];
type LineItem = NonNullable<ContentProduct['portfolio']>[number];

export type ProductVariant = ReturnType<typeof toProductVariant>;

export const transformProductVariant = (body: string) =>
  transformContent<ContentProductVariant>(body)?.map(toProductVariant) ?? null;

/**
 * Only the first pod and the first price are used. Without a pod, the texts are undefined, but
 * `stateDetails` and `portfolioLineItems` are still empty arrays.
 */
function toProductVariant({ key, title, product_price, pod: pods }: ContentProductVariant) {
  const pod = pods?.[0];
  const { thumbnail, portfolio, basket, states, notices } = pod?.product ?? {};
  const { extensions, negative, one_off, recurring } = product_price?.[0] ?? {};
  return {
    reference: key,
    title,
    heading: pod?.heading,
    subHeading: pod?.sub_heading,
    body: pod?.body_text,
    media: pod?.media?.[0],
    thumbnail: { url: thumbnail?.url, description: thumbnail?.description },
    portfolio,
    basket,
    sections: pod?.section,
    states,
    stateDetails: states?.filter(isKnown).map(toStateDetail) ?? [],
    notices,
    productPrice: { extensions, negative, one_off, recurring, title },
    portfolioLineItems: portfolio?.map(toLineItem) ?? [],
    terms: pod?.terms,
    ctas: pod?.cta?.map(({ url, key }) => ({ url, key })),
  };
}

const knownStates: readonly string[] = Object.values(ContentStates);
/**
 * The match is exact. A state that ContentStates does not list stays in `states` but gets no entry
 * in `stateDetails`.
 */
const isKnown = ({ state }: State) => knownStates.includes(state);

/**
 * `rest` still holds `product_price`, which toPrice needs together with the state. The defaults
 * replace undefined, not null.
 */
const toStateDetail = ({ state, heading = '', body_text = '', ctas = [], ...rest }: State) => ({
  key: state,
  heading,
  bodyText: body_text,
  ctas: ctas.map(({ key = '', text = '', url = '' }) => ({
    key,
    text,
    href: url,
    __typename: 'CTA' as const,
  })),
  price: toPrice({ state, ...rest }),
  __typename: 'ProductState' as const,
});

/** The product pages replace the placeholders in `duration`. */
function toPrice({ state, product_price }: State) {
  // The first extension with an `existing_customer` wins, wherever it is in the list.
  const offer = product_price?.[0]?.extensions?.find((entry) => entry.existing_customer);
  const { suffix = '', legend = '' } = offer?.existing_customer ?? {};
  const isRunning = state === ContentStates.ACTIVE || state === ContentStates.DOWNGRADING;
  // For example, "active" gives "until %%endDate%%", while "options:active" gives "for
  // %%duration%% months".
  const duration = isRunning ? 'until %%endDate%%' : 'for %%duration%% months';
  // An empty suffix also empties the duration, so no duration appears on its own.
  return { suffix, duration: suffix && duration, legend, __typename: 'ProductPrice' as const };
}

const toLineItem = ({ subcopy = '', status = '', additional_subcopy = [] }: LineItem) => ({
  subcopy,
  status,
  additionalSubcopy: additional_subcopy.map(({ key, text }) => ({
    key,
    text,
    __typename: 'AdditionalSubcopy' as const,
  })),
  __typename: 'ProductPortfolioItem' as const,
});
