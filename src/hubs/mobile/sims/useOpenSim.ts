import { useNavigation } from '@react-navigation/native';
import { KovaRemoteConfig } from 'config/remote';
import { environmentUrl } from 'config/urls';
import type { ContentCta } from 'core/content';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { ScreenNames } from 'helpers/screens';
import type { Plan } from '../ground/Plan';
import type { RollFlags, SimRecord } from '../ground/params';
import type { SimDestination } from './describeSim';

/** The editors' addresses, by the keys of their buttons. */
export type SimCtaMap = ReadonlyMap<string, string | undefined>;

export const createSimCtaMap = (ctas: readonly ContentCta[]): SimCtaMap =>
  new Map(ctas.map(({ key, url }) => [key, url]));

export function useOpenSim(ctaMap: SimCtaMap, rollFlags: RollFlags) {
  const { navigate } = useNavigation();
  const { isUKCustomer } = useAppSelector(selectUser);

  return ({ id, friendlyName, phoneNumber }: Plan, simPosition: number, opens: SimDestination) => {
    if (opens === 'eSim') {
      const screen = KovaRemoteConfig.FEATURE_FLAG_ENABLE_NATIVE_SEAMLESS_ESIM_INSTALLATION
        ? ScreenNames.ESIM_INSTALL_PICKED_ESIM_SCREEN
        : ScreenNames.SEAMLESS_ACTIVATION_QR;
      return navigate(ScreenNames.ESIM_MODAL, { screen, params: { sid: id, simPosition } });
    }

    if (opens === 'menu') {
      const sim: SimRecord = { id, friendlyName, phoneNumber };
      return navigate(ScreenNames.DYNAMIC_HEIGHT_MODAL_NAVIGATOR, {
        screen: ScreenNames.SIM_MENU_MODAL,
        params: { sim, simPosition, ...rollFlags },
      });
    }

    const address = ctaMap.get(isUKCustomer ? opens.uk : opens.elsewhere);
    navigate(ScreenNames.WEB_VIEW_MODAL, {
      title: '',
      url: address ? environmentUrl(address, { serviceInstanceId: id }) : '',
      testID: 'sim-data-modal',
    });
  };
}
