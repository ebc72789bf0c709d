import { PodButton } from 'content/buttons';
import { CmsScreenWithHeader } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { Groups } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { useHubPage } from '../../../network/provider';
import { CreateCTA } from '../details/CreateCTA';
import { ProfileList } from './ProfileList';

/** Lists all profiles. Paused profiles and those in downtime come first. */
export function ProfilesHomeScreen() {
  const styles = useThemedStyles(createStyles);
  const { hub, frame, refresh } = useHubPage({ isInTab: true });
  const { modalNav } = useCorvNavigation();
  const profiles = Groups.sortProfilesByStatus(hub?.groups.all ?? []);

  const create = () =>
    modalNav({
      screen:
        profiles.length > 0
          ? ScreenNames.CORV_PERSONALISE_PROFILE
          : ScreenNames.CORV_INTRODUCING_PROFILES_MODAL,
    });

  return (
    <CmsScreenWithHeader
      {...frame}
      cmsKey={ScreenRegistry.CORV_PROFILES_SCREEN}
      goBack
      onRefreshPull={refresh}
      testID="profiles-home-screen"
    >
      <Pod podKey=".pod" analyticsName={sections.yourProfiles}>
        <PodText component="heading" type="body2" />
        <PodText
          component="sub_heading"
          type="body1"
          accessibilityRole="header"
          aria-level={2}
          style={styles.listHeading}
        />
        <ProfileList profiles={profiles} />
        <PodButton ctaKey=".createProfile">
          {({ text = '' }) => (
            <CreateCTA
              title={text}
              accessibilityRole="link"
              analyticsElement={elements.createProfile}
              onPress={create}
              containerStyle={styles.create}
            />
          )}
        </PodButton>
      </Pod>
    </CmsScreenWithHeader>
  );
}

const createStyles = themed(({ spacing }) => ({
  create: { marginTop: spacing.s },
  listHeading: { marginTop: spacing.l, marginBottom: spacing.m },
}));
