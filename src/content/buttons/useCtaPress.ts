import { useNavigation } from '@react-navigation/native';
import { parseNavigationUrl } from 'config/urls/appLinks';
import type { FieldData } from 'content/page/CmsPageVariantContext';
import type { ContentCta } from 'core/content';
import { useLogger } from 'core/logger/useLogger';
import { followLink } from './followLink';
import type { Wiring } from './wiring';

/**
 * Returns the press handler for buttons with app links. It follows the link, unless `wiring`
 * contains a handler for the button.
 */
export function useCtaPress(fieldData?: FieldData, wiring?: Wiring) {
  const navigation = useNavigation();
  const logger = useLogger();

  return (cta: ContentCta) => {
    // Ignore the second press of a double press, which can happen before the next screen covers
    // this one.
    if (!navigation.isFocused()) return;
    const link = cta.url?.startsWith('vedezozaz') && parseNavigationUrl(cta.url, fieldData);
    const reportFailure = () => logger.error(`CCv2 PodButton had no onPress: ${cta.key}`);
    if (!link) return reportFailure();

    const onPressNavigate = (to = link) => followLink(navigation, to, reportFailure);
    const handler = wiring?.[cta.key];
    if (handler) handler(cta, { ...link, onPressNavigate });
    else onPressNavigate();
  };
}
