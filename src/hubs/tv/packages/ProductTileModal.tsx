import type { ContentCta, ContentMedia } from 'core/content';
import { screens } from 'helpers/analyticsKeys';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { selectCtaByKey } from '../shared/selectCtaByKey';
import { useChangePackage } from '../shared/useChangePackage';
import { ModalWithBody } from './ModalWithBody';

type Params = {
  title?: string;
  media?: ContentMedia;
  mediaUrl?: string;
  bodyText?: string;
  /** A string comes from a deep link and is ignored. */
  cta?: ContentCta[] | string;
};

/** Shows one package. Its text and picture come from the route params. */
export function ProductTileModal({ route }: { route: { params?: Params } }) {
  const { title, media, mediaUrl, bodyText, cta } = route.params ?? {};
  const changePackage = useChangePackage();
  const buttons = Array.isArray(cta) ? cta : [];
  const { text, url } = selectCtaByKey({ cta: buttons }, 'orvoSovrel.changeMyPackage') ?? {};

  useTrackedScreen(screens.productTile);

  return (
    <ModalWithBody
      {...{ title, media, mediaUrl, bodyText }}
      heading={title ?? ''}
      cta={{ text, onPress: () => url && changePackage(url) }}
      isFirstScreen
    />
  );
}
