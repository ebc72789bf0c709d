import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { ScreenNames } from 'helpers/screens';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';

const menuPod = `${ScreenNames.CORV_ADVANCED_WIFI_SCREEN}.pod`;

/** Shows the website's page for turning the Wi-Fi off. The page itself shows the result. */
export const DisableWifi = () => (
  <CmsModal cmsKey={ScreenNames.CORV_DISABLE_WIFI_SCREEN} disableScroll testID="disable-wifi">
    <Pod podKey={menuPod}>
      <PodButton ctaKey="disableWifiCta">
        {({ url = '' }) => <OrvoWebView url={url} disableBack />}
      </PodButton>
    </Pod>
  </CmsModal>
);
