import { Shimmer } from 'design/spinners/Shimmer';
import { themed, useThemedStyles } from 'design/theme';
import { fillArray } from 'helpers/values';
import { View } from 'react-native';
import { Skeleton } from '../../shared/Skeleton';
import { Table } from './Table';

export function StashpotActivityLoadingSkeleton() {
  const styles = useThemedStyles(createStyles);
  return (
    <View testID="stashpot-activity-shimmer-loading">
      <Table />
      <Skeleton>
        {fillArray(9, (_, index) => (
          <Shimmer
            key={index}
            isLoading
            height={45}
            style={[styles.row, index % 2 === 1 && styles.darker]}
          />
        ))}
      </Skeleton>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  row: { minHeight: 45, marginTop: spacing.xs, borderRadius: spacing.xs },
  darker: { backgroundColor: colors.grey20 },
}));
