import { ShowAll } from 'design/lists';
import { ScreenNames } from 'helpers/screens';
import type { DeviceProfile } from '../../model';
import { useCorvNavigation } from '../../navigation';
import { ProfileCard } from '../cards';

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
