import { ProgressBar, useDefaultProgressBarAnimation } from 'design/progress';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { CircularProgressDial } from '../shared/CircularProgressDial';
import { type DataStatus, DataStatusText } from './DataStatusText';

type Props = DataStatus & { percentageRemaining: number };

/**
 * Shows how much data is left: inside a ring, or below a bar if the text is too large for a ring.
 */
export function SimDataDial({ percentageRemaining, ...status }: Props) {
  const styles = useThemedStyles(createStyles);
  const isLinear = useIsFontScaled();
  const width = useDefaultProgressBarAnimation({
    currentProgress: percentageRemaining,
    total: 100,
  });

  return (
    <View importantForAccessibility="no" style={styles.box} testID="sim-data-dial">
      {isLinear ? (
        <View testID="sim-data-dial-column-progress-bar">
          <ProgressBar width={width} gradient="mobilePrimaryInverted" />
          <DataStatusText {...status} />
        </View>
      ) : (
        <CircularProgressDial
          value={percentageRemaining}
          maxValue={100}
          gradientStyle="mobilePrimaryInverted"
          shadowActive
        >
          <DataStatusText {...status} />
        </CircularProgressDial>
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({ box: { paddingVertical: spacing.s } }));
