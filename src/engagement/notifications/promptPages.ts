import type { PodRecord } from 'content/queries';

export const PROMPT_POD_KEY = 'push.notification.onboarding';

/**
 * Returns the sections that have a picture. Returns none if the last of them has no button, because
 * the customer could not continue to the app.
 */
export function selectPromptPages(pods: PodRecord[] | null) {
  const pages = (pods?.[0]?.section ?? []).flatMap(({ media, heading, body_text, cta }) => {
    const imageUrl = media?.[0]?.asset_blurhash?.imageURL;
    if (!imageUrl) return [];
    return {
      imageUrl,
      heading,
      body: body_text,
      primaryCtaText: cta?.[0]?.text,
      secondaryCtaText: cta?.[1]?.text,
    };
  });
  const last = pages.at(-1);
  return last?.primaryCtaText || last?.secondaryCtaText ? pages : [];
}
