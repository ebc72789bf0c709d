import { ShowAll } from 'design/lists';
import { ScreenNames } from 'helpers/screens';
import { ProfileCard } from '../../../network/cards';
import type { DeviceProfile } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';

export function ProfileList({ profiles }: { profiles: readonly DeviceProfile[] }) {
  const { navigate } = useCorvNavigation();
  return (
    <ShowAll threshold={3} testID="profile-list">
      {profiles.map((profile) => (
        <ProfileCard
          key={profile.reference}
          profile={profile}
          onPress={() =>
            navigate(ScreenNames.CORV_PROFILE_DETAIL_SCREEN, { groupReference: profile.reference })
          }
        />
      ))}
    </ShowAll>
  );
}
