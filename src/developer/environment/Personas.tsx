import { Button } from 'design/buttons';
import { Spacer } from 'design/frames';
import { Cross, ThemedIcon, Tick } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { LoadingSpinner } from 'design/spinners';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { framed } from './framed';
import { findMatches, SearchField } from './SearchField';
import { usePersonas } from './usePersonas';

const clear = { accessibilityLabel: 'Clear search', analyticsElement: 'personas-search-clear' };

/** Selects the customer whose data the stub gateway returns, from its next response on. */
export function Personas() {
  const styles = useThemedStyles(createStyles);
  const [search, setSearch] = useState('');
  const { personas, loadingPersonas, personasError, selectedPersona, ...choice } = usePersonas();
  const matches = findMatches(personas, search);

  const drawButton = (name: string) => (
    <Button
      key={name}
      text={name}
      type={name === selectedPersona ? 'secondary' : 'basic'}
      postTextComponent={name === selectedPersona && <ThemedIcon Icon={Tick} size={16} />}
      onPress={() => choice.handlePersonaPress(name)}
      testID={`persona-button-${name}`}
    />
  );

  return (
    <View style={styles.section}>
      <Text type="caption" style={styles.caption}>
        Personas
      </Text>
      <SearchField
        placeholder="Search personas"
        value={search}
        onChangeText={setSearch}
        clear={clear}
      />
      <View style={styles.results}>
        <Text type="body3">Results ({matches.length})</Text>
        {selectedPersona !== null && (
          <View style={styles.chip}>
            <Text type="body3" bold>
              {selectedPersona}
            </Text>
            <PressableWithAnalytics
              accessibilityLabel="Clear selected persona"
              analyticsElement="persona-clear-selection"
              hitSlop={10}
              onPress={choice.handleClearSelectedPersona}
              style={styles.clearButton}
            >
              <ThemedIcon Icon={Cross} size={16} />
            </PressableWithAnalytics>
          </View>
        )}
      </View>
      <View style={styles.box}>
        {matches.length > 0 ? (
          <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled">
            {matches.map(drawButton)}
            <Spacer spacing="xs" />
          </ScrollView>
        ) : (
          <View style={styles.notice}>
            {loadingPersonas && <LoadingSpinner animating />}
            <Text type="caption">
              {loadingPersonas ? 'Loading personas...' : (personasError ?? 'No personas found')}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const createStyles = themed((theme) => {
  const { colors, layout, spacing } = theme;
  return {
    section: { gap: spacing.s },
    caption: { textTransform: 'uppercase', letterSpacing: 0.4, color: colors.grey70 },
    results: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: spacing.xl,
    },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.xs,
      paddingLeft: spacing.sm,
      borderRadius: spacing.l,
      backgroundColor: colors.grey10,
    },
    clearButton: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 24,
      height: 24,
      borderRadius: 12,
      backgroundColor: colors.white,
    },
    box: { ...framed(theme), paddingHorizontal: 0, height: 0.28 * layout.screenHeight75Percent },
    notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s },
  };
});
