import { TickInDisc } from 'design/icons';
import { GradientText, Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { getAvatarUriByIconType } from 'hubs/broadband/network/model';
import { AvatarImage } from 'hubs/broadband/network/status';
import { View } from 'react-native';
import { ProfileDetailSubtitle } from '../details/ProfileDetailSubtitle';
import type { CreatedProfile } from './newProfile';

type Props = Partial<CreatedProfile> & { title?: string };

/** Renders the success message with the new profile's avatar and name. */
export function CreatedProfileSummary({
  title = '',
  groupName,
  avatarID,
  selectedDevices,
  isSelectedDevices = false,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { colors } = useTheme();

  return (
    <View style={styles.summary}>
      <TickInDisc size={36} color={colors.success} />
      <View accessible role="heading" aria-level={1} style={styles.title}>
        <GradientText
          text={title}
          textType="heading1"
          gradientStyle="bbPrimaryGradient"
          textAlign="center"
          bold
        />
      </View>
      <AvatarImage uri={getAvatarUriByIconType(avatarID)} size={120} />
      {!!groupName && (
        <Text type="heading2" bold center isPII>
          {groupName}
        </Text>
      )}
      {selectedDevices && (
        <ProfileDetailSubtitle
          groupHasDevices={isSelectedDevices}
          devicesConnected={selectedDevices.length}
          groupPaused={false}
        />
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  summary: { alignItems: 'center', gap: spacing.s, marginBottom: spacing.s },
  title: { marginBottom: spacing.m },
}));
