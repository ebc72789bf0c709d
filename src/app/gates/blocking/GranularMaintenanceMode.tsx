import { useNavigation } from '@react-navigation/native';
import { maintenanceMode as texts } from 'config/copy/gates';
import type { HubMaintenance } from 'config/remote';
import { Text } from 'design/text';
import { ScreenNames } from 'helpers/screens';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { BlockingLayout } from './BlockingLayout';

/** Replaces one hub during its maintenance. The other hubs still work. */
export function GranularMaintenanceMode({ screen }: { screen: HubMaintenance }) {
  const { title, message, ctas } = screen;
  const { navigate } = useNavigation();
  useTrackedScreen(`${ScreenNames.GRANULAR_MAINTENANCE_MODE_SCREEN}-${title}`);

  const open = (url: string) =>
    navigate(ScreenNames.WEB_VIEW_MODAL, { title: '', url, testID: 'granular-web-view' });

  return (
    <BlockingLayout
      heading={texts.heading}
      buttons={ctas.map(({ text, url }) => ({ text, onPress: () => open(url) }))}
      testID="maintenance-screen"
    >
      <Text type="heading2" center testID="maintenance-screen-sub-heading">
        {texts.subHeading}
      </Text>
      <Text type="body2" center testID="maintenance-screen-message">
        {message}
      </Text>
    </BlockingLayout>
  );
}
