import { useAppDispatch, useAppSelector } from 'core/store';
import { selectExperiments, setExperimentDecision } from 'core/store/experimentationSlice';
import { Button } from 'design/buttons';
import { Card } from 'design/cards';
import { OutlinedTextInput } from 'design/inputs';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { ExperimentPage } from './ExperimentPage';

type Props = { route: { params?: { itemId?: string } } };

/** Overrides one decision on this device until the experiments are fetched again. */
export function ManageExperiment({ route }: Props) {
  const styles = useThemedStyles(createStyles);
  const dispatch = useAppDispatch();
  const held = useAppSelector(selectExperiments).find(
    ({ experimentName }) => experimentName === route.params?.itemId,
  );
  const experimentName = held?.experimentName ?? '';
  const [decision, setDecision] = useState(held?.decision ?? '');

  const save = () => {
    if (decision.trim()) dispatch(setExperimentDecision({ experimentName, decision }));
  };

  return (
    <ExperimentPage title="Manage Experiment">
      <Card
        accessible={false}
        gradientStyle={held?.decision === 'off' ? 'broadbandPaused' : 'bbPrimaryGradient'}
      >
        <View style={styles.form}>
          <Text type="body2Medium">Experiment Name:</Text>
          <Text type="body2">{experimentName}</Text>
          <Text type="body2Medium">Decision:</Text>
          <OutlinedTextInput
            accessibilityLabel="Decision"
            value={decision}
            onChangeText={setDecision}
            autoCapitalize="none"
            autoCorrect={false}
          />
          <Text type="body2Medium">Variables:</Text>
          <View style={styles.variables}>
            <Text type="body3">{JSON.stringify(held?.variables, null, 1)}</Text>
          </View>
          <Button text="Save Changes" disabled={decision === held?.decision} onPress={save} />
        </View>
      </Card>
    </ExperimentPage>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  form: { gap: spacing.s },
  variables: {
    padding: spacing.sm,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey5,
  },
}));
