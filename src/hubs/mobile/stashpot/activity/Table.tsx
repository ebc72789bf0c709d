import { Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import type { Cell } from './transactionCells';

const heading = ['Data', 'Date', 'Balance'];

/** Renders the activity in three columns, with striped rows. */
export function Table({ rows = [] }: { rows?: readonly (Cell | undefined)[][] }) {
  const styles = useThemedStyles(createStyles);
  const maxFontSizeMultiplier = useTheme().typography.threshold.mediumFontScale;
  const line = { center: true, maxFontSizeMultiplier };

  return (
    <View role="table" testID="stashpot-table">
      <View role="row" style={styles.row}>
        {heading.map((title, column) => (
          <View key={title} role="columnheader" style={styles.cell} testID={`${title}-${column}`}>
            <Text {...line} type="body2Medium">
              {title}
            </Text>
          </View>
        ))}
      </View>
      {rows.map((cells, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: transactions have no ids, and rows have no state
        <View key={index} role="row" style={[styles.row, index % 2 === 0 && styles.striped]}>
          {cells.map((cell, column) => (
            <View
              key={heading[column]}
              role="cell"
              accessible={!!cell}
              accessibilityLabel={cell?.spoken}
              style={styles.cell}
            >
              {cell && (
                <Text {...line} type="body2" testID={cell.testID}>
                  {cell.text}
                </Text>
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  row: { flexDirection: 'row', padding: 6, borderRadius: spacing.xs },
  striped: { backgroundColor: colors.grey5 },
  cell: { flex: 1, justifyContent: 'center', paddingVertical: spacing.s },
}));
