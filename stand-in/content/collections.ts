export type Collection = {
  /** The path that the app requests. Its last segment is the type of the resources. */
  path: string;
  /**
   * Fields that are sent as JSON:API relationships. The response contains the related resources
   * only if the request asks for them. A dotted name is a relationship of a related resource. All
   * other fields are sent as attributes.
   */
  related?: readonly string[];
};

const core = '/v1/core-content-v2';

/**
 * The service's collections. Filters and includes also work for collections that are added here.
 */
export const collections = {
  page: { path: `${core}/page_variant`, related: ['page', 'pods'] },
  zeltPage: { path: '/zelt-content/page_variant', related: ['page', 'pods'] },
  pod: { path: `${core}/pod`, related: ['media', 'cta', 'section', 'terms', 'children'] },
  product: { path: `${core}/product_variant`, related: ['pod', 'product_price'] },
  zeltProduct: { path: '/zelt-content/product_variant', related: ['pod', 'product_price'] },
  capability: { path: `${core}/capability_variant`, related: ['details'] },
  capabilityDetail: { path: `${core}/capability_detail` },
  digitalCatalogue: { path: '/digital-config/catalogue', related: ['products'] },
  media: { path: `${core}/media` },
  terms: { path: `${core}/terms_and_conditions` },
  formField: { path: `${core}/form_field` },
  contentHeader: { path: '/kova-v2/content_header', related: ['content_header_button_action'] },
  heroMedia: { path: '/kova-v2/media' },
  article: { path: '/kova-v2/article_with_pages' },
  campaign: { path: '/kova-v2/campaign', related: ['article'] },
  contentHero: { path: '/kova-v2/content_hero' },
  journey: { path: '/kova-v2/journey' },
  link: { path: '/kova-v2/link' },
  tvPackage: { path: '/kova-v2/package', related: ['detail_article'] },
  notification: { path: '/notifications/actions' },
  appAction: { path: '/kova-v2/deeplink_actions' },
  storyGroup: { path: '/v1/kova-v2/story_group', related: ['stories'] },
  partnerMapping: { path: '/kova-v2/stretch_url_mapping' },
  vipReward: { path: '/kova-v2/vip_reward', related: ['detail_article', 'success_article'] },
} as const satisfies Record<string, Collection>;

export type CollectionName = keyof typeof collections;
