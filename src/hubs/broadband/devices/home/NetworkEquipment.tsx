import { extenderDetails } from 'config/copy/homeWifi/devices';
import { PodText } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { isNotEmpty } from 'helpers/values';
import { ExtenderList, HubCard, StatusDisclosureCard } from '../../network/cards';
import { ExtenderIcon } from '../../network/model';
import { useCorvNavigation } from '../../network/opening';
import { useCorvContext } from '../../network/provider';

const podScreen = ScreenNames.CORV_EXTENDER_DETAIL_SCREEN;

/** Lists the hub, its pods, and the customer's pods that are not set up yet. */
export function NetworkEquipment() {
  const styles = useThemedStyles(createStyles);
  const { hub, extenders, unregisteredExtenders } = useCorvContext();
  const { navigate } = useCorvNavigation();
  const serialNumbers = unregisteredExtenders.map((pod) => pod.serialNumber).filter(isNotEmpty);

  return (
    <>
      <PodText
        component="heading"
        type="body1"
        accessibilityRole="header"
        aria-level={2}
        style={styles.heading}
      />
      <HubCard hub={hub ?? undefined} />
      <ExtenderList extenders={extenders} nextScreen={podScreen} />
      {serialNumbers.map((serialNumber) => (
        <StatusDisclosureCard
          key={serialNumber}
          title={serialNumber}
          subtitle={extenderDetails.status.offline}
          icon={ExtenderIcon}
          status="offline"
          analyticsElement={elements.unregisteredExtenderTile}
          onPress={() => navigate(podScreen, { reference: serialNumber })}
          testID="unregistered-extender-card"
        />
      ))}
    </>
  );
}

const createStyles = themed(({ spacing }) => ({ heading: { marginBottom: spacing.m } }));
