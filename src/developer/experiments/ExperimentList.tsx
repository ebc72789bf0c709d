import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from 'core/store';
import { type Experiment, selectExperiments } from 'core/store/experimentationSlice';
import { SegmentedControl } from 'design/choices';
import { SimpleList } from 'design/lists';
import { ScreenNames } from 'helpers/screens';
import { ExperimentPage } from './ExperimentPage';

const isInactive = ({ decision }: Experiment) => decision === 'off' || decision === null;

const groups = [
  { key: 'active', headingText: 'Active', holds: (one: Experiment) => !isInactive(one) },
  { key: 'inactive', headingText: 'Inactive', holds: isInactive },
];

export function ExperimentList() {
  const { navigate } = useNavigation();
  const experiments = useAppSelector(selectExperiments);

  const segments = groups.map(({ holds, ...group }) => ({
    ...group,
    testID: `${group.key}-experiments-tab`,
    segmentView: (
      <SimpleList
        data={experiments.filter(holds).map(({ experimentName, decision }) => ({
          itemId: experimentName,
          title: experimentName,
          subtitle: String(decision),
        }))}
        titleType="body2Medium"
        subtitleType="body2"
        onItemPress={(itemId) => navigate(ScreenNames.DEBUG_EXPERIMENTS_MANAGE, { itemId })}
      />
    ),
  }));

  return (
    <ExperimentPage title="Experiments">
      <SegmentedControl segments={segments} />
    </ExperimentPage>
  );
}
