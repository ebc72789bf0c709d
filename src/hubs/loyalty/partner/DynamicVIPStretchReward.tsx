import { vip } from 'config/copy/vip';
import { ModalWithHeader } from 'design/frames';
import { usePageHistory } from 'webPages/screens/usePageHistory';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';
import { DeadEnd } from '../shared/DeadEnd';
import { useStretchRewardsUrl } from './useStretchRewardsUrl';

type Props = { category?: string; promoId?: string; title?: string; testID?: string };

/** Opens the partner's website with a link that identifies the customer. */
export function DynamicVIPStretchReward({ category, promoId, title, testID }: Props) {
  const { url, isLoading, retry } = useStretchRewardsUrl(category, promoId);
  const { page, canGoBack, goBack } = usePageHistory();
  if (!url && !isLoading && !retry) return <DeadEnd />;

  return (
    <ModalWithHeader
      title={title || vip.title}
      isFirstScreen={!canGoBack}
      onGoBackHandle={goBack}
      isLoading={isLoading}
      isError={!url}
      retry={retry}
      disableScroll
      testID={testID ?? 'dynamic-vip-stretch-reward'}
    >
      <OrvoWebView url={url} disableCookies {...page} />
    </ModalWithHeader>
  );
}
