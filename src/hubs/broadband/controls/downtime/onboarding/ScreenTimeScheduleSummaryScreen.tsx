import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { TickInDisc } from 'design/icons';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { type ScheduleRecord, Schedules } from '../../../network/model';
import { useCorvNavigation } from '../../../network/opening';
import { useHubPage } from '../../../network/provider';
import { useOnboardingContext } from '../../../network/provider/OnboardingContext';
import { AvatarImage } from '../../../network/status';
import { ModalForm } from '../../../network/views/ModalForm';
import { getScheduleFacts, Mode, ScheduleCard } from '../ScheduleCard';

type Props = { route: { params?: { groupId?: string; schedules?: ScheduleRecord[] } } };

/** The last onboarding screen. It shows the schedule that has just been created. */
export function ScreenTimeScheduleSummaryScreen({ route }: Props) {
  const { groupId, schedules } = route.params ?? {};
  const styles = useThemedStyles(createStyles);
  const { avatarSize, colors } = useTheme();
  const { isInOnboarding, close } = useCorvNavigation();
  const isResuming = useOnboardingContext().journey === 'Resume';
  const podKey = isResuming ? '.resumePod' : '.pod';
  const { hub, frame } = useHubPage();
  const profileName = hub?.findProfileBy(groupId)?.displayName ?? '';
  const [schedule] = new Schedules(schedules).all;

  return (
    <CmsModal
      {...frame}
      cmsKey={ScreenNames.CORV_ONBOARDING_SCHEDULE_SUMMARY}
      trackedScreen={
        isInOnboarding() ? screens.hubOnboardingDowntimeCreated : screens.downtimeOnboarding
      }
      showTitle={false}
      isFirstScreen
      closeButton={[podKey, '.cta']}
    >
      <Pod podKey={podKey} fieldData={{ profileName }} analyticsName={sections.profileUpdated}>
        <ModalForm
          buttons={<PodButton ctaKey=".cta" analyticsElement={elements.continue} onPress={close} />}
        >
          <TickInDisc size={32} color={colors.success} viewStyle={styles.badge} />
          <PodText
            component="heading"
            type="gradient"
            aria-level={1}
            gradientProps={{ gradientStyle: 'bbPrimaryGradient' }}
            textType="heading1"
            textAlign="center"
            bold
            isPII
          />
          {schedule && (
            <View style={styles.schedule}>
              <AvatarImage uri={schedule.getIconURL()} size={avatarSize.extraLarge.width} />
              <ScheduleCard mode={Mode.SUMMARY} {...getScheduleFacts(schedule)} />
            </View>
          )}
          {!isResuming && <PodText component="body" type="body2" center />}
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  badge: { alignSelf: 'center' },
  schedule: { alignItems: 'center', gap: spacing.m, marginVertical: spacing.m },
}));
