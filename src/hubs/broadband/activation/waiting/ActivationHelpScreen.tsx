import { useOpenServiceChecker } from 'account/serviceStatus/useOpenServiceChecker';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { selectPodByKey } from 'content/page';
import { Pod, PodText } from 'content/pod';
import { useContentStackPageVariant } from 'content/queries/usePageVariant';
import { useAppDispatch } from 'core/store';
import { actions } from 'core/store/corvaneSlice';
import { spacingScale } from 'design/theme';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';
import { ModalForm } from '../../network/views/ModalForm';
import { HubProblem } from './HubProblem';
import { useActivationClock } from './useActivationClock';
import { useCloseWhenReady } from './useCloseWhenReady';

const pageKey = ScreenNames.CORV_ACTIVATION_HELP_MODAL;
const broadbandPageKey = ScreenRegistry.BROADBAND_HUB_SCREEN.cmsKey;

/** Shown if the hub has never contacted the platform. Offers the guide again, or a line check. */
export function ActivationHelpScreen() {
  const dispatch = useAppDispatch();
  const { navigate } = useCorvNavigation();
  const { isWithinActivationWindow } = useActivationClock();
  useCloseWhenReady();

  function repeatInstallationSteps() {
    navigate(ScreenNames.CORV_HUB_ONBOARDING_MODAL);
    // Starts a new wait, so that the app also finds the hub if the customer leaves the guide early.
    if (!isWithinActivationWindow) dispatch(actions.startActivationTimer());
  }

  return (
    <CmsModal
      cmsKey={pageKey}
      trackedScreen={screens.hubActivationHelp}
      isFirstScreen={!isWithinActivationWindow}
    >
      <Pod podKey={pageKey} analyticsName={sections.hubActivationHelp}>
        <ModalForm
          buttons={
            <>
              <PodButton
                ctaKey=".repeat"
                analyticsElement={elements.repeatInstallation}
                onPress={repeatInstallationSteps}
              />
              <PodText component="body" type="body2" center style={{ margin: spacingScale.s }} />
              <ServiceCheckerButton />
            </>
          }
        >
          <HubProblem mediaKey=".hub" />
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}

/** Opens the service checker. Its link is in the content of the Broadband hub screen. */
function ServiceCheckerButton() {
  // The general web modal may open inside the navigator of the set-up, and its cross would then also
  // close the set-up.
  const launchServiceChecker = useOpenServiceChecker(
    'service-checker-web-view',
    ScreenNames.CORV_WEB_VIEW_MODAL,
  );
  const { data, isPending } = useContentStackPageVariant(broadbandPageKey);
  const url = selectPodByKey(data, `${broadbandPageKey}.serviceChecker`)?.cta?.[0]?.url ?? '';
  if (!url && !isPending) return null;

  return (
    <PodButton
      ctaKey=".serviceChecker"
      type="secondary"
      disabled={isPending}
      analyticsElement={elements.serviceChecker}
      onPress={() => launchServiceChecker(url)}
    />
  );
}
