import { stashpotActivity } from 'config/copy/mobile';
import { getLoadState } from 'core/loading/getLoadState';
import { useGetStashpotActivityQuery } from 'core/operations/mobile/getStashpotActivity.generated';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { useFrameState } from 'design/frames/useFrameState';
import { DynamicHeightModal } from 'design/sheets';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenRegistry } from 'helpers/screens';
import { ScrollView } from 'react-native';
import { SheetError, useTallSheetHeight } from '../../shared/SheetError';
import { StashpotActivityLoadingSkeleton } from './StashpotActivityLoadingSkeleton';
import { StashpotTable } from './StashpotTable';
import { selectStashpotTransactions } from './transactionCells';

/** Lists what was added to the Stashpot and what was taken out. */
export function StashpotActivityModal() {
  const styles = useThemedStyles(createStyles);
  const height = useTallSheetHeight();
  const activity = useGetStashpotActivityQuery(
    {},
    { select: selectStashpotTransactions, staleTime: 0 },
  );
  const state = useFrameState(getLoadState(activity));

  return (
    <DynamicHeightModal
      title={stashpotActivity.title}
      trackedScreen={ScreenRegistry.STASHPOT_ACTIVITY_MODAL.analyticsKey}
      contentStyle={styles.sheet}
      testID="stashpot-activity-modal"
    >
      {state === 'error' || state === 'offline' ? (
        <SheetError state={state} error={activity.error} />
      ) : (
        <ScrollView
          {...scrollByKeys}
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          style={{ height }}
          contentContainerStyle={styles.content}
        >
          {activity.data ? (
            <StashpotTable billingTransactions={activity.data} />
          ) : (
            <StashpotActivityLoadingSkeleton />
          )}
        </ScrollView>
      )}
    </DynamicHeightModal>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  sheet: { backgroundColor: colors.mainBackground },
  content: { paddingHorizontal: spacing.m, paddingBottom: spacing.l },
}));
