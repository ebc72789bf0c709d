import type { ContentSection, LabelBlock, VideoEntry } from 'content/dynamic/sections/section';
import type { PictureName } from '../../pictures';
import { asset, blurHashOf } from './media';

const named = (text: string) => ({ uid: text.toLowerCase().replace(/\W+/g, '-').slice(0, 48) });

export const fileOf = (name: PictureName) => ({ ...asset(name), uid: name });

export const label = (text: string, look: LabelBlock = {}): ContentSection => ({
  label: { text, font_style: 'body_2', alignment: 'center', _metadata: named(text), ...look },
});

/** A heading in the colours of a texture, such as "tv_primary_gradient". */
export const heading = (text: string, texture = 'orvo_primary_gradient') =>
  label(text, { font_style: 'heading_1', texture: [{ orvo_id: texture }] });

/** A bulleted list. */
export const points = (...items: string[]) =>
  label(items.map((item) => `- ${item}`).join('\n'), { alignment: 'left' });

export const smallPrint = (text: string) => label(text, { font_style: 'caption' });

export const divider: ContentSection = { divider: { colour: 'E1E1E6', _metadata: named('line') } };

export const picture = (name: PictureName): ContentSection => ({
  media_new: {
    image: [{ image: fileOf(name), blurhash: blurHashOf(name), caption: asset(name).description }],
    video: [],
    requires_full_width: true,
    _metadata: named(name),
  },
});

export const videoOf = (name: PictureName, poster: PictureName, playing?: VideoEntry) => ({
  video: fileOf(name),
  thumbnail: [{ image: fileOf(poster) }],
  ...playing,
});

export const film = (name: PictureName, poster: PictureName): ContentSection => ({
  media_new: {
    image: [],
    video: [videoOf(name, poster)],
    requires_full_width: true,
    _metadata: named(name),
  },
});
