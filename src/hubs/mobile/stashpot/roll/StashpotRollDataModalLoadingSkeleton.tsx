import { Shimmer } from 'design/spinners/Shimmer';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { Skeleton } from '../../shared/Skeleton';

export function StashpotRollDataModalLoadingSkeleton() {
  const styles = useThemedStyles(createStyles);
  const disc = (size: number) => (
    <Shimmer isLoading width={size} height={size} style={{ borderRadius: size / 2 }} />
  );
  const bar = (width: number, height: number) => (
    <Shimmer isLoading width={width} height={height} style={styles.bar} />
  );

  return (
    <Skeleton style={styles.column} testID="shimmer-loading">
      {disc(120)}
      {bar(300, 24)}
      <View style={styles.sims}>
        {disc(70)}
        {disc(100)}
        {disc(70)}
      </View>
      {bar(300, 24)}
      {bar(200, 60)}
      {bar(330, 40)}
    </Skeleton>
  );
}

const createStyles = themed(({ spacing }) => ({
  column: { alignItems: 'center', gap: spacing.xl, paddingTop: spacing.sm },
  sims: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  bar: { maxWidth: '85%' },
}));
