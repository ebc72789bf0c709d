import { components } from 'config/copy/components';
import type { ContentSection } from 'core/content';
import { Card } from 'design/cards';
import { ChevronRight, TickInCircle, TickInDisc } from 'design/icons';
import { Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import type { FollowLink } from '../useFollowPodLink';

const TICK_ICON_SIZE = 28;
const CHEVRON_ICON_SIZE = 24;

const { taskComplete, taskIncomplete } = components.taskList.triplePlayOnboarding;

const analyticsElements = new Map([
  ['tallis-onboarding-no-active-broadband', 'orvo-tallis-setup'],
  ['tallis-onboarding-app-linking', 'link-your-tv-streaming'],
  ['tallis-onboarding-remote-ui-tips', 'tallis-powerful-features'],
]);

const looks = {
  done: {
    Icon: TickInDisc,
    colour: 'success',
    label: taskComplete,
    testID: 'task-complete-icon',
    bodyType: 'body2Medium',
  },
  open: {
    Icon: TickInCircle,
    colour: 'grey20',
    label: taskIncomplete,
    testID: 'task-incomplete-icon',
    bodyType: 'body2',
  },
} as const;

type Props = {
  tasks: readonly ContentSection[];
  /** The keys of the tasks that are done. */
  ticked: readonly string[];
  follow: FollowLink;
};

export function TaskList({ tasks, ticked, follow }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.list}>
      {tasks.map((task, index) => (
        <Task
          // biome-ignore lint/suspicious/noArrayIndexKey: headings are not unique
          key={`${task.heading}-${index}`}
          task={task}
          isComplete={ticked.includes(task.key)}
          follow={follow}
        />
      ))}
    </View>
  );
}

type TaskProps = { task: ContentSection; isComplete: boolean; follow: FollowLink };

function Task({ task, isComplete, follow }: TaskProps) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  const { Icon, colour, label, testID, bodyType } = looks[isComplete ? 'done' : 'open'];

  return (
    <Card
      onPress={isComplete ? undefined : () => follow(task.cta?.[0]?.url)}
      analyticsElement={analyticsElements.get(task.key) ?? UNTITLED_ANALYTICS_ELEMENT}
    >
      <View style={styles.row}>
        {/* Phones ignore labels of inaccessible views, except inside the button of an open task. */}
        <View role="img" aria-label={label} accessible={isComplete} collapsable={false}>
          <Icon size={TICK_ICON_SIZE} color={colors[colour]} testID={testID} />
        </View>
        <View style={styles.texts}>
          <Text type="body1Secondary">{task.heading}</Text>
          <Text type={bodyType}>{task.body_text}</Text>
        </View>
        {!isComplete && (
          <ChevronRight size={CHEVRON_ICON_SIZE} color={colors.grey50} testID="chevron-right" />
        )}
      </View>
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({
  list: {
    gap: spacing.m,
    marginHorizontal: spacing.s,
    marginTop: spacing.l,
    marginBottom: spacing['3xl'],
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flex: 1, gap: spacing.s, paddingHorizontal: spacing.m },
}));
