import { PodButton, SectionButton } from 'content/buttons';
import { PodSection, PodText, SectionText } from 'content/pod';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvContext } from 'hubs/broadband/network/provider';
import type { PropsWithChildren } from 'react';
import { useCorvNavigation } from '../../../network/opening';
import { useOnboardingContext } from '../../../network/provider/OnboardingContext';
import { ModalForm } from '../../../network/views/ModalForm';
import { Ticks } from './Ticks';

/**
 * `children` is the profile's summary. Outside the onboarding, `groupReference` is undefined until the
 * hub lists the new profile.
 *
 * Each outcome's `closeButton` is the path of the button that closes the flow, below the pod.
 */
type Props = PropsWithChildren<{ groupReference?: string }>;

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
    <ModalForm
      buttons={<PodButton ctaKey="continue" analyticsElement={elements.continue} onPress={goOn} />}
    >
      {children}
      <Ticks />
    </ModalForm>
  );
}
ContinueToProfile.closeButton = ['continue'];

/**
 * Shown during the onboarding if the new profile has devices. Offers to create a first downtime
 * schedule for them.
 */
function OfferDowntime({ groupReference, children }: Props) {
  const { nav, close } = useCorvNavigation();
  const createSchedule = () =>
    nav({
      screen: ScreenNames.CORV_PERSONALISE_SCHEDULE_MODAL,
      params: { groupId: groupReference },
    });

  return (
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
  );
}
OfferDowntime.closeButton = ['.skip'];

/**
 * Shown during the onboarding if the new profile has no devices. Ends the onboarding, because there
 * is nothing to schedule.
 */
function FinishOnboarding({ children }: Props) {
  const { close } = useCorvNavigation();
  const { journey } = useOnboardingContext();

  return (
    <PodSection sectionKey=".nodevices">
      <ModalForm buttons={<SectionButton ctaKey=".gotoBroadbandHome" onPress={close} />}>
        {children}
        {journey !== 'Resume' && <SectionText component="sub_heading" type="body1" bold center />}
        <SectionText component="body" type="body2" center />
      </ModalForm>
    </PodSection>
  );
}
FinishOnboarding.closeButton = ['.nodevices', '.gotoBroadbandHome'];

const journeyPods = { Onboarding: '.onboarding', Resume: '.resume' };

/** Chooses the next step, and returns it with the key of its pod. */
export function useOutcome(isOnboarding: boolean, hasDevices = false) {
  const { journey } = useOnboardingContext();
  if (!isOnboarding) {
    return { Outcome: ContinueToProfile, podKey: ScreenRegistry.CORV_PROFILE_UPDATED.cmsKey };
  }
  return { Outcome: hasDevices ? OfferDowntime : FinishOnboarding, podKey: journeyPods[journey] };
}
