import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { Section } from 'design/press';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useHubPage } from 'hubs/broadband/network/provider';
import { useCorvNavigation } from '../../../network/opening';
import { CreatedProfileSummary } from './CreatedProfileSummary';
import type { CreatedProfile } from './newProfile';
import { useOutcome } from './outcomes';

type Props = { route: { params?: Partial<CreatedProfile> } };

/**
 * Shows the new profile and offers the next step. There is no back button, because the profile has
 * already been created.
 */
export function ProfileUpdatedSuccessScreen({ route: { params = {} } }: Props) {
  const isOnboarding = useCorvNavigation().isInOnboarding();
  const { hub, frame } = useHubPage({ isHubOptional: true });
  const profile = hub?.groups.all.find(({ name }) => name === params.groupName);
  // A schedule can be created before the hub lists the profile, but the profile's page cannot open.
  const groupReference = profile?.reference ?? (isOnboarding ? params.groupReference : undefined);

  const { Outcome, podKey } = useOutcome(isOnboarding, params.isSelectedDevices);

  return (
    <CmsModal
      {...frame}
      cmsKey={ScreenRegistry.CORV_PROFILE_UPDATED}
      showTitle={false}
      isFirstScreen
      closeButton={[podKey, ...Outcome.closeButton]}
    >
      {({ getPage }) => (
        <Section
          name={isOnboarding ? sections.hubOnboardingProfileCreated : sections.profileUpdated}
        >
          <Pod podKey={podKey}>
            <Outcome groupReference={groupReference}>
              <CreatedProfileSummary {...params} title={getPage()?.page_title} />
            </Outcome>
          </Pod>
        </Section>
      )}
    </CmsModal>
  );
}
