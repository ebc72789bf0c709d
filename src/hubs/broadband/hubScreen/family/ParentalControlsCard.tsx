import { groups } from 'config/copy/homeWifi/profiles';
import { PodButton } from 'content/buttons';
import { PodText } from 'content/pod';
import { fullWidth } from 'design/buttons';
import { Card } from 'design/cards';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { useMemo } from 'react';
import { View } from 'react-native';
import { Groups } from '../../network/model';
import { useCorvContext } from '../../network/provider';
import { GradientFamily } from '../../network/status';
import { ProfileIconGrid } from './ProfileIconGrid';

export function ParentalControlsCard() {
  const styles = useThemedStyles(createStyles);
  const isTextLarge = useIsFontScaled();
  const all = useCorvContext().hub?.groups.all;
  const profiles = useMemo(() => Groups.sortProfilesByStatus(all ?? []), [all]);
  const hasProfiles = profiles.length > 0;

  return (
    <Card
      accessible={false}
      accessibilityLabel={groups.tile.accessibilityLabel}
      analyticsElement={elements.parentalControls}
      gradientStyle="bbPrimaryGradient"
      noPadding
      testID="parental-controls"
    >
      <View style={styles.content}>
        <View style={styles.top}>
          <View style={styles.heading}>
            <PodText component="heading" type="body1" accessibilityRole="header" aria-level={2} />
          </View>
          {!isTextLarge && (
            <GradientFamily size={32} gradient="bbPrimaryGradient" viewStyle={styles.icon} />
          )}
        </View>
        {hasProfiles ? (
          <ProfileIconGrid profiles={profiles} />
        ) : (
          <PodText component="sub_heading" type="body2" />
        )}
        <PodButton
          ctaKey={hasProfiles ? '.manageProfiles' : '.noProfiles'}
          type="secondary"
          containerStyle={fullWidth}
        />
      </View>
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({
  content: { gap: spacing.m, paddingVertical: spacing.ml, paddingHorizontal: spacing.m },
  top: { flexDirection: 'row', alignItems: 'center' },
  heading: { flex: 1 },
  // Aligns the icon with those of the tiles above and below.
  icon: { marginHorizontal: spacing.sm },
}));
