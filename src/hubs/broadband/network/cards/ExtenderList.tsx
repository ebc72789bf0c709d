import type { ScreenName } from 'design/navigation';
import { elements } from 'helpers/analyticsKeys';
import type { Extender } from '../model';
import { useCorvNavigation } from '../opening';
import { StatusDisclosureCard } from './StatusDisclosureCard';

type Props = {
  extenders: readonly Extender[];
  /** Opened when a Wi-Fi pod is pressed, with the pod's `reference` as a parameter. */
  nextScreen: ScreenName;
};

export function ExtenderList({ extenders, nextScreen }: Props) {
  const { navigate } = useCorvNavigation();
  return extenders.map((extender) => (
    <StatusDisclosureCard
      key={extender.reference}
      title={extender.displayName}
      isTitlePII
      subtitle={extender.connectionDisplayStatus}
      icon={extender.icon}
      status={extender.connectionStatus}
      analyticsElement={elements.extenderTile}
      onPress={() => navigate<string>(nextScreen, { reference: extender.reference })}
      testID="extender-card"
    />
  ));
}
