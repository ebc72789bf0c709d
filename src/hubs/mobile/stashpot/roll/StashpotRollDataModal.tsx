import type { StackScreenProps } from '@react-navigation/stack';
import { mobile } from 'config/copy/mobile';
import { CmsPageVariant, type PageState } from 'content/page';
import { useFrameState } from 'design/frames/useFrameState';
import { DynamicHeightModal } from 'design/sheets';
import { themed, useThemedStyles } from 'design/theme';
import { getScreenConfig, ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { useProfiler } from 'telemetry/metrics/useProfiler';
import type { RollParams } from '../../shared/params';
import { SheetError, useTallSheetHeight } from '../../shared/SheetError';
import { CheckingText } from './CheckingText';
import { RollContent } from './RollContent';
import { rollLooks } from './rollStatus';
import { StashpotRollDataModalLoadingSkeleton } from './StashpotRollDataModalLoadingSkeleton';
import { type Roll, useRoll } from './useRoll';

const { name, cmsKey } = getScreenConfig(ScreenRegistry.STASHPOT_ROLL_DATA_MODAL);

type Props = StackScreenProps<{ sheet: RollParams | undefined }>;

/** The sheet where customers roll saved data into one of their SIMs. */
export function StashpotRollDataModal({ route }: Props) {
  const roll = useRoll(route.params ?? {});
  return (
    <CmsPageVariant cmsPageKey={cmsKey} alwaysRender>
      {(page) => <RollSheet page={page} roll={roll} />}
    </CmsPageVariant>
  );
}

function RollSheet({ page, roll }: { page: PageState; roll: Roll }) {
  const styles = useThemedStyles(createStyles);
  const minHeight = useTallSheetHeight();
  const isLoading = roll.isLoading || page.isPending;
  const state = useFrameState({ isLoading, isError: roll.hasFailed || page.isError });
  useProfiler({ id: name, isLoading });

  return (
    <DynamicHeightModal
      title={page.getPage()?.page_title}
      accessibilityLabel={mobile.title}
      isFirstScreen
      trackedScreen={roll.isLoading ? undefined : rollLooks[roll.status].trackedScreen}
      contentStyle={styles.sheet}
      testID="stashpot-roll-data-modal"
    >
      <View style={{ minHeight }}>
        {state === 'loading' && (
          <>
            {roll.isChecking && <CheckingText />}
            <StashpotRollDataModalLoadingSkeleton />
          </>
        )}
        {(state === 'error' || state === 'offline') && (
          <SheetError state={state} error={page.error} />
        )}
        {state === 'content' && <RollContent roll={roll} />}
      </View>
    </DynamicHeightModal>
  );
}

const createStyles = themed(({ colors }) => ({ sheet: { backgroundColor: colors.white } }));
