import { useNavigation } from '@react-navigation/native';
import { parseNavigationUrl } from 'config/urls';
import { useLogger } from 'core/logger/useLogger';
import { useAppDispatch } from 'core/store';
import { useTarget } from 'telemetry/personalisation/useTarget';
import type { URLAction } from '../urlAction';
import { handleDismissal } from './handleDismissal';
import { handlers } from './handlers';

/**
 * Returns a function that follows links with an operation and a screen, such as
 * "vedezozaz+push://WEB_VIEW_MODAL".
 */
export function useNavigateKOVASchemeURL() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const logger = useLogger();
  const { mutateTargetField } = useTarget();

  return ({ url = '' }: Pick<URLAction, 'url'>) => {
    const link = parseNavigationUrl(url);
    if (!link) return;
    const onFailure = () => {
      // A link without a screen only dismisses tiles.
      if (link.screen) logger.error(`The link ${url.split('?')[0]} opens nothing`);
    };
    if (!Object.hasOwn(handlers, link.op)) return onFailure();
    handleDismissal(link.data, { dispatch, mutateTargetField });
    handlers[link.op]?.({ ...link, navigation, onFailure });
  };
}
