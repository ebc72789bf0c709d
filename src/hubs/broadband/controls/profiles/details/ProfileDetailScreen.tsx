import { CmsModal, CmsScreenWithHeader } from 'content/frames';
import { Pod } from 'content/pod';
import { StylableSection } from 'design/press';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useLastWhileLeaving } from '../../../network/opening/useLastWhileLeaving';
import { useRemoveFromBackStack } from '../../../network/opening/useRemoveFromBackStack';
import { useCorvContext, useHubPage } from '../../../network/provider';
import { DisplayDowntime } from './DisplayDowntime';
import { DisplayProfileDevices } from './DisplayProfileDevices';
import { ProfileAction } from './ProfileAction';
import { ProfileDetail } from './ProfileDetail';
import { ProfileMissing } from './ProfileMissing';

type Props = { route: { params?: { groupReference?: string; isModal?: boolean } } };

/** Shows a profile's status, downtime schedules and devices. */
export function ProfileDetailScreen({ route }: Props) {
  const { groupReference = '', isModal = false } = route.params ?? {};
  const { hub, frame, refresh } = useHubPage({ isInTab: true });
  const found = hub?.findProfileBy(groupReference);
  useRemoveFromBackStack(!!hub && !found);
  // While the customer deletes the profile, this page is still open behind the form.
  const profile = useLastWhileLeaving(found);

  const { isFetching } = useCorvContext().corvQuery;

  const page = {
    ...frame,
    // The hub may not list a new profile until the next response.
    isLoading: frame.isLoading || (!profile && isFetching && !frame.isError),
    cmsKey: ScreenRegistry.CORV_PROFILE_DETAIL_SCREEN,
    onRefreshPull: refresh,
    testID: 'profile-detail-screen',
  };

  const body =
    hub && profile ? (
      <Pod podKey=".pod" analyticsName={sections.profileDetails}>
        <ProfileDetail group={profile} showEdit />
        {profile.hasDevices && <ProfileAction profile={profile} />}
        <StylableSection name={sections.downtimeSchedules} marginTopSize="l" showGutter>
          <DisplayDowntime
            schedules={profile.schedules}
            devices={profile.devices}
            groupReference={groupReference}
            groupName={profile.name}
            hubHasSchedules={hub.hasDowntimeSchedules}
          />
        </StylableSection>
        <StylableSection name={sections.assignedDevices} marginTopSize="xl" showGutter>
          <DisplayProfileDevices
            devices={profile.devices}
            groupReference={groupReference}
            groupName={profile.name}
          />
        </StylableSection>
      </Pod>
    ) : (
      hub && <ProfileMissing />
    );

  return isModal ? (
    <CmsModal {...page}>{body}</CmsModal>
  ) : (
    <CmsScreenWithHeader {...page} fullPage goBack>
      {body}
    </CmsScreenWithHeader>
  );
}
