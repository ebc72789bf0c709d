import { groups } from 'config/copy/homeWifi/profiles';
import { ThemedIcon } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { themed, useFontScale, useThemedStyles, useWindowSize } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import type { DeviceProfile } from '../../network/model';
import { useCorvNavigation } from '../../network/opening';
import { GradientFamily, IconWithStatus, ProfileAvatar } from '../../network/status';

const MOST_CELLS = 6;
const AVATAR_SIZE = 60;
/** Below this window width, a name of nine letters does not fit under its avatar at full size. */
const NARROW_WINDOW = 380;

function countColumns(fontScale: number) {
  if (fontScale < 1.2) return 3;
  return fontScale > 1.5 ? 1 : 2;
}

/** Renders up to six avatars. If there are more profiles, the sixth cell links to all of them. */
export function ProfileIconGrid({ profiles }: { profiles: readonly DeviceProfile[] }) {
  const styles = useThemedStyles(createStyles);
  const { pageNav } = useCorvNavigation();
  const fontScale = useFontScale();
  const isNarrow = useWindowSize().width < NARROW_WINDOW;

  const shown = profiles.length > MOST_CELLS ? profiles.slice(0, MOST_CELLS - 1) : profiles;
  const leftOut = profiles.length - shown.length;
  const size = AVATAR_SIZE * fontScale;
  const caption = { subtitleType: isNarrow ? 'body2' : 'body1', subtitleNumberOfLines: 2 } as const;
  const cell = [styles.cell, { width: `${Math.floor(100 / countColumns(fontScale))}%` } as const];

  return (
    <View style={styles.grid}>
      {shown.map((profile) => (
        <PressableWithAnalytics
          key={profile.reference}
          accessibilityLabel={`${profile.displayName} ${profile.subtitle}`}
          onPress={() =>
            pageNav({
              screen: ScreenNames.CORV_PROFILE_DETAIL_SCREEN,
              params: { groupReference: profile.reference },
            })
          }
          opacity
          style={cell}
          testID="profile-cell"
        >
          <ProfileAvatar
            profile={profile}
            size={size}
            subtitle={profile.displayName}
            {...caption}
            isSubtitlePII
            isScalable
          />
        </PressableWithAnalytics>
      ))}
      {leftOut > 0 && (
        <PressableWithAnalytics
          onPress={() => pageNav({ screen: ScreenNames.CORV_PROFILES_SCREEN })}
          opacity
          style={cell}
          testID="more-profiles-cell"
        >
          <IconWithStatus
            image={
              <View style={[styles.ring, { width: size, height: size, borderRadius: size / 2 }]}>
                <ThemedIcon Icon={GradientFamily} size={32} state="blue" isScalable />
              </View>
            }
            subtitle={groups.tile.more(leftOut)}
            {...caption}
          />
        </PressableWithAnalytics>
      )}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.m },
  cell: { flexGrow: 1, paddingHorizontal: spacing.xxs },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.buttonPrimaryBackground,
  },
}));
