import type { ContentSection } from 'core/content';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';

/**
 * Returns a section's buttons in display order. In a row, the link comes first. In a column, the
 * order is reversed, so that the primary button is at the top.
 */
export function arrangeButtons({ cta = [], heading = '' }: ContentSection, isColumn: boolean) {
  return (isColumn ? [...cta].reverse() : cta).map((button, position) => {
    const isLink = isColumn ? position > 0 : position === 0;
    const { text = '' } = button;
    return {
      button,
      type: isLink ? 'link' : 'primary',
      analyticsElement: formatStringForAdobeAnalytics(isLink ? `${text} ${heading}` : text),
    } as const;
  });
}
