import { PodButton, SectionButton } from 'content/buttons';
import { Pod, PodSection, PodText, SectionText } from 'content/pod';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvContext } from 'hubs/broadband/network/provider';
import type { PropsWithChildren } from 'react';
import { useCorvNavigation } from '../../../network/opening';
import { useOnboardingContext } from '../../../network/provider/OnboardingContext';
import { ModalForm } from '../../../network/views/ModalForm';
import { Ticks } from './Ticks';

/**
 * `children` is the profile's summary. `groupReference` is undefined until the hub lists the new
 * profile.
 */
type Props = PropsWithChildren<{ groupReference?: string }>;

const journeyPods = { Onboarding: '.onboarding', Resume: '.resume' };

/** Shown outside the onboarding. The button opens the new profile's page. */
function ContinueToProfile({ groupReference, children }: Props) {
  const { pageNav, close, isFocused } = useCorvNavigation();
  const { corvQuery } = useCorvContext();

  async function goOn() {
    if (groupReference) {
      return pageNav({
        screen: ScreenNames.CORV_PROFILE_DETAIL_SCREEN,
        params: { groupReference },
      });
    }
    await corvQuery.refetch();
    if (isFocused()) close();
  }

  return (
    <Pod podKey={ScreenRegistry.CORV_PROFILE_UPDATED.cmsKey}>
      <ModalForm
        buttons={
          <PodButton ctaKey="continue" analyticsElement={elements.continue} onPress={goOn} />
        }
      >
        {children}
        <Ticks />
      </ModalForm>
    </Pod>
  );
}

/**
 * Shown during the onboarding if the new profile has devices. Offers to create a first downtime
 * schedule for them.
 */
function OfferDowntime({ groupReference, children }: Props) {
  const { nav, close } = useCorvNavigation();
  const { journey } = useOnboardingContext();
  const createSchedule = () =>
    nav({
      screen: ScreenNames.CORV_PERSONALISE_SCHEDULE_MODAL,
      params: { groupId: groupReference },
    });

  return (
    <Pod podKey={journeyPods[journey]}>
      <ModalForm
        buttons={
          <>
            <PodButton ctaKey=".createschedule" onPress={createSchedule} />
            <PodButton ctaKey=".skip" type="plain" onPress={close} />
          </>
        }
      >
        {children}
        <PodText component="body" type="body2" center />
      </ModalForm>
    </Pod>
  );
}

/**
 * Shown during the onboarding if the new profile has no devices. Ends the onboarding, because there
 * is nothing to schedule.
 */
function FinishOnboarding({ children }: Props) {
  const { close } = useCorvNavigation();
  const { journey } = useOnboardingContext();

  return (
    <Pod podKey={journeyPods[journey]}>
      <PodSection sectionKey=".nodevices">
        <ModalForm buttons={<SectionButton ctaKey=".gotoBroadbandHome" onPress={close} />}>
          {children}
          {journey !== 'Resume' && <SectionText component="sub_heading" type="body1" bold center />}
          <SectionText component="body" type="body2" center />
        </ModalForm>
      </PodSection>
    </Pod>
  );
}

/** Chooses the next step, and returns it with the path of the button that closes the flow. */
export function useOutcome(isOnboarding: boolean, hasDevices = false) {
  const podKey = journeyPods[useOnboardingContext().journey];
  if (!isOnboarding) {
    const closeButton = [ScreenRegistry.CORV_PROFILE_UPDATED.cmsKey, 'continue'];
    return { Outcome: ContinueToProfile, closeButton };
  }
  return hasDevices
    ? { Outcome: OfferDowntime, closeButton: [podKey, '.skip'] }
    : { Outcome: FinishOnboarding, closeButton: [podKey, '.nodevices', '.gotoBroadbandHome'] };
}
