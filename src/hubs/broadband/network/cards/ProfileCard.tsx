import { labelOnPhones, Text } from 'design/text';
import type { DeviceProfile } from '../model';
import { ProfileAvatar } from '../status';
import { RowCard } from './RowCard';

type Props = { profile: DeviceProfile; onPress(): void };

/** Renders one profile of a list. The page must include the content pod `AVATARS_POD`. */
export const ProfileCard = ({ profile, onPress }: Props) => (
  <RowCard
    accessibilityLabel={labelOnPhones(`${profile.displayName} ${profile.subtitle}`)}
    onPress={onPress}
    picture={<ProfileAvatar profile={profile} />}
    testID="profile-card"
  >
    <Text type="screenSubHeading" maxFontSizeMultiplier={1.5} isPII>
      {profile.displayName}
    </Text>
    {!!profile.subtitle && (
      <Text type="body2" maxFontSizeMultiplier={1.5} isPII>
        {profile.subtitle}
      </Text>
    )}
  </RowCard>
);
