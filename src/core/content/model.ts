/**
 * Content types, with the content service's own field names. Any field except a key may be missing.
 * No field is null, because `parseContent` removes nulls.
 */

type Texts = { heading?: string; sub_heading?: string; body_text?: string; disclaimer?: string };
type Dimensions = { width: number; height: number };

export type ContentFile = { url?: string; description?: string; content_type?: string };
export type BlurHash = { imageURL?: string; blurHash?: string; imageDimensions?: Dimensions };

export type ContentMedia = {
  key: string;
  uid?: string;
  asset?: ContentFile;
  /** A second picture: a brand's logo, or the poster of a video. */
  logo?: ContentFile;
  asset_blurhash?: BlurHash;
  logo_blurhash?: BlurHash;
  asset_focal_point?: { imageDimensions?: Dimensions };
  caption?: string;
  /** The role of this item among the pod's media. For a logo, a list of its variants. */
  context?: string | { variant?: { key?: string; assets?: ContentFile[] } }[];
};

/** A button or link. */
export type ContentCta = {
  key: string;
  text?: string;
  /** A link into the app, or a web address. */
  url?: string;
  media?: ContentMedia[];
  accessible_title?: string;
  /** For a tile, the name of its background gradient. */
  description?: string;
};

export type ContentTerms = { title?: string; body_text?: string };

export type ContentPrice = {
  extensions?: { existing_customer?: { suffix?: string; legend?: string } }[];
  negative?: boolean;
  one_off?: number;
  recurring?: number;
};

/** A price as formatted text. Despite its name, `zero_cost` can hold any amount, not only zero. */
export type ContentPodPrice = {
  recurring?: { zero_cost?: string; prefix?: string; suffix?: string; disclaimer?: string };
  /** The price before the discount. */
  negative?: { recurring?: { zero_cost?: string } };
};

export type ContentSection = Texts & {
  key: string;
  /** The editors' internal name for this section. */
  title?: string;
  media?: ContentMedia[];
  cta?: ContentCta[];
  terms?: ContentTerms[];
  highlight?: { text?: string }[];
  theme?: { appearance?: string };
  /** The name of an icon that ships with the app. */
  icon?: { name?: string };
  _metadata?: { uid?: string };
};

/** The content of a pod that describes a product. */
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
  /** The slides of a carousel, or the rows of a list. */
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
  /** Only the first item is used. */
  page?: ContentPage[];
};

export type ContentProductVariant = {
  key: string;
  title?: string;
  product_price?: ContentPrice[];
  /** Only the first item is used. It holds the product's content. */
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
  /**
   * Each error message, with the names of the validation rules it applies to, such as "required".
   */
  validation?: { keys?: string[]; message?: string }[];
};
