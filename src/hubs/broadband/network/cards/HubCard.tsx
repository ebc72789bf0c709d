import { hubDetails } from 'config/copy/homeWifi/devices';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { decodeCorvUnicodeString } from 'helpers/text';
import { type Hub, HubIcon } from '../model';
import { useCorvNavigation } from '../opening';
import { StatusDisclosureCard } from './StatusDisclosureCard';

export function HubCard({ hub }: { hub?: Hub }) {
  const { navigate } = useCorvNavigation();
  return (
    <StatusDisclosureCard
      title={decodeCorvUnicodeString(hub?.hubName || hubDetails.title)}
      isTitlePII
      subtitle={hub?.connectionDisplayStatus}
      icon={HubIcon}
      status={hub?.connectionStatus}
      analyticsElement={elements.hubTile}
      onPress={() => navigate(ScreenNames.CORV_HUB_DETAIL_SCREEN)}
      testID="hub-card"
    />
  );
}
