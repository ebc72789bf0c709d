import { environmentUrl } from 'config/urls';
import { PodButton } from 'content/buttons';
import { Pod, PodText, usePodContext } from 'content/pod';
import { MobilePrimaryStatus } from 'core/gateway/schema';
import {
  type FetchMobilePlanStatusQuery,
  useFetchMobilePlanStatusQuery,
} from 'core/operations/mobile/fetchMobilePlanStatus.generated';
import { Spacer } from 'design/frames';
import { ErrorLayout, LoadingLayout } from 'design/status';
import { elements, sections } from 'helpers/analyticsKeys';
import { useWebview } from 'webPages/screens/useWebview';
import { InstallESimModal, SeamlessEsimScreenNames } from './InstallESimModal';
import { tryOpenInBrowser } from './tryOpenInBrowser';

const ORDER_PATH = '/hub/mobile/sim/%%serviceInstanceId%%/replace-sim/order?simType=esim';

const selectHasActivePlan = ({ mobile }: FetchMobilePlanStatusQuery) =>
  !!mobile?.plans?.some((plan) => plan?.status?.primary === MobilePrimaryStatus.IsActive);

export const InstallEsimHelp = () => (
  <InstallESimModal trackScreen={SeamlessEsimScreenNames.HELP_SCREEN}>
    {({ sid }) => <Help sid={sid} />}
  </InstallESimModal>
);

function Help({ sid }: { sid: string }) {
  const hasActivePlan = useFetchMobilePlanStatusQuery({}, { select: selectHasActivePlan });
  if (hasActivePlan.isPending) return <LoadingLayout />;
  if (hasActivePlan.isLoadingError) return <ErrorLayout hideLogout />;

  return (
    <Pod
      podKey={hasActivePlan.data ? '.help.replace' : '.help.contact'}
      analyticsName={sections.eSimSeamlessActivationHelp}
    >
      <PodText component="heading" type="heading3" center />
      <Spacer spacing="l" />
      <PodText component="body" type="body2" center />
      <Spacer spacing="xl" />
      {hasActivePlan.data ? <OrderButton sid={sid} /> : <ContactButton />}
    </Pod>
  );
}

function OrderButton({ sid }: { sid: string }) {
  const { generateWebviewNavigation } = useWebview();
  const path = usePodContext().helpers.getCtaURL('order') || ORDER_PATH;
  return (
    <PodButton
      ctaKey="order"
      analyticsElement={elements.seamlessActivationReplacement}
      onPress={generateWebviewNavigation({
        title: '',
        url: environmentUrl(path, { serviceInstanceId: sid }),
        testID: 'install-esim-help-replacement',
      })}
      testID="install-esim-modal-help-button"
    />
  );
}

function ContactButton() {
  if (!usePodContext().helpers.getCtaURL('contact-us')) return null;
  return (
    <PodButton
      ctaKey="contact-us"
      analyticsElement={elements.seamlessActivationContactUs}
      onPress={tryOpenInBrowser}
      testID="install-esim-modal-contact-us-button"
    />
  );
}
