import { stashpotActivity } from 'config/copy/mobile';
import { Button } from 'design/buttons';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { useState } from 'react';
import { Table } from './Table';
import { createTableRow, type Transaction } from './transactionCells';

const optimalInitialTransactions = 7;
const optimalIncrease = 5;

export function StashpotTable({
  billingTransactions: list,
}: {
  billingTransactions: Transaction[];
}) {
  const styles = useThemedStyles(createStyles);
  // How many rows of which list are visible. If the list changes, the count no longer applies, and
  // only the first few rows are visible again.
  const [unfolded, setUnfolded] = useState<{ list: Transaction[]; count: number }>();
  const count = unfolded?.list === list ? unfolded.count : optimalInitialTransactions;

  if (list.length === 0) {
    return (
      <Text type="display7" center style={styles.nothing}>
        {stashpotActivity.noActivityLabel}
      </Text>
    );
  }

  return (
    <>
      <Table rows={list.slice(0, count).map(createTableRow)} />
      {count < list.length && (
        <StylableSection name={sections.rollDataDetails} marginTopSize="l">
          <Button
            type="secondary"
            text={stashpotActivity.button}
            analyticsElement={elements.viewMore}
            onPress={() => setUnfolded({ list, count: count + optimalIncrease })}
            testID="transaction-history-button"
          />
        </StylableSection>
      )}
    </>
  );
}

const createStyles = themed(({ spacing }) => ({ nothing: { marginTop: spacing['3xl'] } }));
