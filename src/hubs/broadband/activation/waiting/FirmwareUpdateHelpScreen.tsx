import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { leaveForBrowser } from 'webPages/browser/leaveForBrowser';
import { ModalForm } from '../../network/views/ModalForm';
import { HubProblem } from './HubProblem';
import { useCloseWhenReady } from './useCloseWhenReady';

const visits = {
  first: {
    podKey: '.first',
    screen: screens.hubActivationFirmwareUpdateHelp,
    section: sections.hubActivationFirmwareUpdateHelp,
    button: { ctaKey: '.done', analyticsElement: elements.iHaveDoneThis },
  },
  later: {
    podKey: '.second',
    screen: screens.hubActivationFirmwareUpdateHelpCallUs,
    section: sections.firmwareInstallationFailure,
    button: { ctaKey: '.call', analyticsElement: elements.callUs },
  },
};

const call = (url: string) => url && leaveForBrowser(url);

/**
 * Shown if the hub is online but has not updated its firmware. Offers another try the first time,
 * and a phone call after that.
 */
export function FirmwareUpdateHelpScreen() {
  const dispatch = useAppDispatch();
  const isFirstVisit = !useCorvane().hasVisitedFirmwareHelpScreen;
  const { podKey, screen, section, button } = isFirstVisit ? visits.first : visits.later;
  useCloseWhenReady();

  function restartActivationProcess() {
    dispatch(actions.startActivationTimer());
    dispatch(actions.setVisitedFirmwareHelpScreen());
  }

  return (
    <CmsModal
      cmsKey={ScreenNames.CORV_FIRMWARE_UPDATE_HELP_MODAL}
      trackedScreen={screen}
      isFirstScreen
      overrideClose={isFirstVisit ? restartActivationProcess : undefined}
    >
      <Pod key={podKey} podKey={podKey} analyticsName={section}>
        <ModalForm
          buttons={
            <PodButton {...button} onPress={isFirstVisit ? restartActivationProcess : call} />
          }
        >
          <HubProblem mediaKey="corv.hubActivationHelp.modal.hub" />
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}
