import type { ContentPod } from 'core/content';
import { RailCarousel } from 'design/rail/RailCarousel';
import { sections } from 'helpers/analyticsKeys';
import { SMART_HOME_PROSPECT_CAROUSEL_POD_KEY } from '../shared/contentKeys';
import { getPicture } from '../shared/readContent';
import { nameByHeadings, type OnLoad, useReportTiles } from '../shared/tileReports';
import { useRequiredPod } from '../shared/useRequiredPod';

/** Shows what customers can do with the devices. */
export function SmartHomeCarousel({ onLoad }: { onLoad: OnLoad }) {
  const rail = transformSmartHomeCarousel(useRequiredPod(SMART_HOME_PROSPECT_CAROUSEL_POD_KEY));
  useReportTiles(rail && nameByHeadings(sections.yourHomeButSmarter, rail.items), onLoad);

  if (!rail) return null;
  return (
    <RailCarousel
      {...rail}
      isPortraitLayout={false}
      headingStyle={{ textAlign: 'center' }}
      testID="smart-home-carousel"
    />
  );
}

function transformSmartHomeCarousel(pod?: ContentPod) {
  if (!pod?.section?.length) return undefined;
  const items = pod.section.map((section) => {
    const { heading = '', body_text: description = '' } = section;
    const accessibilityLabel = `${heading}. ${description}`.trim();
    return { heading, description, accessibilityLabel, image: getPicture(section) };
  });
  return { heading: pod.heading, items };
}
