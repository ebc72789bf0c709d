import type { ContentSection } from 'core/content';
import type { PersonalisationsQuery } from 'core/operations/personalisations.generated';
import { elements } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { transformHeroContents } from 'shop/hero/heroContents';
import { personalisationComponents } from 'telemetry/personalisation/locationNames';

export const DynamicHeroBehaviours = { STATIC: 'static', VIDEO: 'video' } as const;

const namesASection = new RegExp(`(${Object.values(DynamicHeroBehaviours).join('|')}):.`);

/**
 * Returns the experience that was chosen for the customer. It consists of a behaviour and the key
 * of a section: "video:far-orbit".
 */
export function selectPersonalisation({ personalisations }: PersonalisationsQuery) {
  const chosen = personalisations?.find(
    (entry) => entry?.reference === personalisationComponents.tvScreenHero1,
  );
  const personalisation = chosen?.experience ?? '';
  return { personalisation, isDynamicHeroPersonalisation: namesASection.test(personalisation) };
}

/** Returns the content of the chosen section, or of the default one if editors have removed it. */
export function transformDynamicHero(
  pod: { section?: ContentSection[] } | undefined,
  personalisation: string,
) {
  if (!pod) return undefined;
  const [behaviour, key] = personalisation.split(':');
  const find = (wanted?: string) => pod.section?.find((section) => section.key === wanted);

  const section = find(key);
  if (!section) {
    return { contents: transformHeroContents(find('default')), analyticsElement: elements.default };
  }
  const mode = behaviour === DynamicHeroBehaviours.VIDEO ? 'video' : 'image';
  return {
    contents: transformHeroContents(section, mode),
    analyticsElement: formatStringForAdobeAnalytics(section.key),
  };
}
