import { groups } from 'config/copy/homeWifi/profiles';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { DeviceList } from '../../../network/cards';
import { Devices } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { useCorvContext, withoutForgotten } from '../../../network/provider';
import { ListWrapper } from '../../../network/views';
import { CreateCTA } from './CreateCTA';
import { NothingYet } from './NothingYet';

type Props = { devices: Devices; groupReference: string; groupName: string };

const texts = groups.groupDetails;

export function DisplayProfileDevices({ devices, ...params }: Props) {
  const { nav } = useCorvNavigation();
  const { forgottenDevices } = useCorvContext();
  const known = withoutForgotten(devices.all, forgottenDevices);
  const manage = () => nav({ screen: ScreenNames.CORV_MANAGE_DEVICES_MODAL, params });

  return known.length > 0 ? (
    <ListWrapper
      title={texts.deviceListHeader}
      buttonText={texts.manageDevicesCTA}
      buttonAccessibilityLabel={texts.manageDevicesCTAAccessibilityLabel}
      analyticsElement={elements.manageDevices}
      onPress={manage}
      useFontScaling
    >
      <DeviceList devices={Devices.sortAllDevices(known)} />
    </ListWrapper>
  ) : (
    <NothingYet heading={texts.noDevicesTitle} text={texts.noDevicesSubtitle}>
      <CreateCTA
        title={texts.noDevicesAddDeviceCTA}
        analyticsElement={elements.assignDevice}
        onPress={manage}
      />
    </NothingYet>
  );
}
