/**
 * What editors write, under the names that the content service gives it. Any field but a key may
 * be missing; none is null, since `parseContent` drops those.
 */

type Texts = { heading?: string; sub_heading?: string; body_text?: string; disclaimer?: string };
type Dimensions = { width: number; height: number };

export type ContentFile = { url?: string; description?: string; content_type?: string };
export type BlurHash = { imageURL?: string; blurHash?: string; imageDimensions?: Dimensions };

export type ContentMedia = {
  key: string;
  uid?: string;
  asset?: ContentFile;
  /** A second picture: a brand's mark, or the poster of a video. */
  logo?: ContentFile;
  asset_blurhash?: BlurHash;
  logo_blurhash?: BlurHash;
  asset_focal_point?: { imageDimensions?: Dimensions };
  caption?: string;
  /** Names the item's role, where a pod has several; or lists other forms of its logo. */
  context?: string | { variant?: { key?: string; assets?: ContentFile[] } }[];
};

/** A call to action. */
export type ContentCta = {
  key: string;
  text?: string;
  /** A link to a place in the app, or a web address. */
  url?: string;
  media?: ContentMedia[];
  accessible_title?: string;
  /** For a tile, the name of its gradient. */
  description?: string;
};

export type ContentTerms = { title?: string; body_text?: string };

export type ContentPrice = {
  extensions?: { existing_customer?: { suffix?: string; legend?: string } }[];
  negative?: boolean;
  one_off?: number;
  recurring?: number;
};

/** A price as editors spell it out. `zero_cost` holds the text, whatever the amount. */
export type ContentPodPrice = {
  recurring?: { zero_cost?: string; prefix?: string; suffix?: string; disclaimer?: string };
  /** The former price. */
  negative?: { recurring?: { zero_cost?: string } };
};

export type ContentSection = Texts & {
  key: string;
  /** The editors' name for it. */
  title?: string;
  media?: ContentMedia[];
  cta?: ContentCta[];
  terms?: ContentTerms[];
  highlight?: { text?: string }[];
  theme?: { appearance?: string };
  /** One of the app's own drawings. */
  icon?: { name?: string };
  _metadata?: { uid?: string };
};

/** What a pod says about the product that it describes. */
export type ContentProduct = {
  thumbnail?: ContentFile;
  portfolio?: {
    title?: string;
    subcopy?: string;
    status?: string;
    additional_subcopy?: { key?: string; text?: string }[];
  }[];
  basket?: Record<string, unknown>;
  states?: {
    state: string;
    heading?: string;
    body_text?: string;
    ctas?: Partial<Pick<ContentCta, 'key' | 'text' | 'url'>>[];
    product_price?: ContentPrice[];
  }[];
  notices?: Record<string, unknown>[];
};

export type ContentPod = ContentSection & {
  section?: ContentSection[];
  /** The slides of a carousel, the rows of a list. */
  children?: ContentPod[];
  tags?: string[];
  product_price?: ContentPodPrice[];
  product?: ContentProduct;
};

export type ContentPage = { page_title?: string };

export type PageVariant = {
  reference: string;
  title?: string;
  pods?: ContentPod[];
  /** The first is the page. */
  page?: ContentPage[];
};

export type ContentProductVariant = {
  key: string;
  title?: string;
  product_price?: ContentPrice[];
  /** The first holds the product's content. */
  pod?: ContentPod[];
};

export type ContentFormField = {
  key: string;
  title?: string;
  label?: string;
  placeholder_text?: string;
  help_text?: string;
  disclaimer?: string;
  cta?: ContentCta[];
  /** Each message with the names of the rules that it covers, such as "required". */
  validation?: { keys?: string[]; message?: string }[];
};
