import type { StoryAttributes } from 'hubs/home/stories/storyData';
import type { PictureName } from '../../pictures';
import { asset } from './media';
import { publish } from './publish';

type StoryDraft = {
  /** Shown below the thumbnail. */
  title: string;
  picture: PictureName;
  channel: [name: string, logo: PictureName];
  /** The key of each segment, with its portrait film and the text shown over the film. */
  segments: Record<string, [film: PictureName, text: string]>;
};

const toStory = ([reference, draft]: [string, StoryDraft]): StoryAttributes => ({
  analytics_reference: reference,
  thumbnail: { title: draft.title, image: asset(draft.picture) },
  channel: [{ name: draft.channel[0], logo: asset(draft.channel[1]) }],
  segments: Object.entries(draft.segments).map(([analytics_reference, [film, overlay_text]]) => ({
    analytics_reference,
    media: asset(film),
    overlay_text,
    ctas: [],
  })),
});

/** Publishes stories in display order. Personalisation selects them by these keys. */
export const storyGroup = (key: string, stories: Record<string, StoryDraft>) =>
  publish('storyGroup', { key, stories: Object.entries(stories).map(toStory) });
