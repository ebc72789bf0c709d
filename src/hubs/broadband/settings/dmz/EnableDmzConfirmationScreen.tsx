import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import type { ToggleDmzMutationVariables } from 'core/operations/homeWifi/toggleDmz.generated';
import { elements } from 'helpers/analyticsKeys';
import { getScreenConfig, ScreenRegistry } from 'helpers/screens';
import { steps } from '../../network/changes';
import { useCorvNavigation } from '../../network/opening';
import { FirewallWarning } from '../FirewallWarning';
import { refreshDmz, useDmzChange } from './useToggleDmz';

type Props = { route: { params?: Partial<ToggleDmzMutationVariables> } };

const { cmsKey, analyticsKey } = getScreenConfig(ScreenRegistry.CORV_DMZ_CONFIRMATION);

export function EnableDmzConfirmationScreen({ route }: Props) {
  const { isEnabled = true, ipAddress } = route.params ?? {};
  const { goBack } = useCorvNavigation();
  const enable = useDmzChange(false, {
    onSuccess: [refreshDmz, steps.toast(wifiSettings.dmz.enableToastMessage), steps.goBack],
  });

  return (
    // The cross only goes back, because the page underneath has unsaved input.
    <CmsModal cmsKey={cmsKey} trackedScreen={analyticsKey} overrideClose={() => goBack()}>
      <Pod podKey=".pod">
        <FirewallWarning
          confirmKey="confirm"
          cancelKey="cancel"
          isActive={enable.isPending}
          analyticsElement={elements.dmzConfirmEnable}
          onConfirm={() => enable.mutate({ isEnabled, ipAddress })}
          testID="confirm-enable-dmz-button"
        />
      </Pod>
    </CmsModal>
  );
}
