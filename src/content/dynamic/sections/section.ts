/** Makes all fields optional, at any depth, because editors can leave each of them empty. */
export type DeepPartial<Shape> = Shape extends readonly (infer Entry)[]
  ? readonly DeepPartial<Entry>[]
  : Shape extends object
    ? { [Field in keyof Shape]?: DeepPartial<Shape[Field]> }
    : Shape;

export type Identified = { _metadata: { uid: string } };
export type Asset = { url: string; uid: string };
export type Dimensions = { width: number; height: number };
export type BlurHash = { blurHash: string; imageDimensions: Dimensions };
export type Texture = { orvo_id: string };

type Block = Identified & { requires_full_width: boolean };

/** The colour consists of six hexadecimal digits, without "#". */
export type DividerBlock = DeepPartial<Block & { colour: string }>;

export type LabelBlock = DeepPartial<
  Block & { text: string; font_style: string; alignment: string; texture: Texture[] }
>;

export type ImageEntry = DeepPartial<{
  image: Asset;
  blurhash: BlurHash;
  focal_point: unknown;
  caption: string;
}>;

export type VideoEntry = DeepPartial<{
  video: Asset;
  autoplay: boolean;
  looping: boolean;
  show_controls: boolean;
  thumbnail: { image: Asset }[];
}>;

export type MediaBlock = DeepPartial<Block & { image: ImageEntry[]; video: VideoEntry[] }>;

/** The format of images and videos in older content. */
export type DeprecatedMediaBlock = DeepPartial<{
  image: { image: { asset: Asset; blur_hash: string; dimensions: Dimensions }; caption: string }[];
  video: { video: { asset: Asset }; thumbnail: { asset: Asset } }[];
}>;

/** A section of a hero or of an article's page. It can contain one block of each type. */
export type ContentSection = {
  divider?: DividerBlock;
  label?: LabelBlock;
  media_new?: MediaBlock;
  media?: DeprecatedMediaBlock;
};
