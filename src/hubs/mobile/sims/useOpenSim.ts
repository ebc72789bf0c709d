import { useNavigation } from '@react-navigation/native';
import { environmentUrl } from 'config/urls';
import type { ContentCta } from 'core/content';
import { toESimInstallation } from 'core/mobile/toESimInstallation';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { ScreenNames } from 'helpers/screens';
import type { Plan } from '../shared/Plan';
import { type RollFlags, toSimRecord } from '../shared/params';
import type { SimDestination } from './describeSim';

/** Maps the keys of the content page's buttons to their URLs. */
export type SimCtaMap = ReadonlyMap<string, string | undefined>;

export const createSimCtaMap = (ctas: readonly ContentCta[]): SimCtaMap =>
  new Map(ctas.map(({ key, url }) => [key, url]));

export function useOpenSim(ctaMap: SimCtaMap, rollFlags: RollFlags) {
  const { navigate } = useNavigation();
  const { isUKCustomer } = useAppSelector(selectUser);

  return (plan: Plan, simPosition: number, opens: SimDestination) => {
    const { id } = plan;
    if (opens === 'eSim') return navigate(...toESimInstallation({ sid: id, simPosition }));

    if (opens === 'menu') {
      return navigate(ScreenNames.DYNAMIC_HEIGHT_MODAL_NAVIGATOR, {
        screen: ScreenNames.SIM_MENU_MODAL,
        params: {
          sim: toSimRecord(plan),
          simPosition,
          ...rollFlags,
          canRollData: rollFlags.canRollData && plan.canReceiveData,
        },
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
