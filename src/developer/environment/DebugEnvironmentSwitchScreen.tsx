import { useEnvironmentContext } from 'config/useEnvironmentContext';
import { ModalWithHeader } from 'design/frames';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { buildSettings } from 'platform/buildSettings';
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { ApplyButton } from './ApplyButton';
import { GatewayToggles } from './GatewayToggles';
import { Personas } from './Personas';
import { findMatches, SearchField } from './SearchField';
import { SettingField } from './SettingField';

const clear = {
  accessibilityLabel: 'Clear environment search',
  analyticsElement: 'env-search-clear',
};

/** Changes the gateway, the sample customer or any build setting without a new build. */
export function DebugEnvironmentSwitchScreen() {
  const styles = useThemedStyles(createStyles);
  const { colors } = useTheme();
  const { Update } = useEnvironmentContext();
  const [edited, setEdited] = useState({ ...buildSettings });
  const [search, setSearch] = useState('');

  const names = Object.keys(edited).sort((one, other) => one.localeCompare(other));
  const isUpdated = (name: string) => edited[name] !== buildSettings[name];
  const apply = () => Update(names.map((key) => ({ key, value: edited[key] ?? '' })));

  return (
    <ModalWithHeader title="Environment switcher" isList>
      <FlatList
        data={findMatches(names, search)}
        keyExtractor={(name) => name}
        renderItem={({ item: name }) => (
          <SettingField
            name={name}
            value={edited[name] ?? ''}
            isUpdated={isUpdated(name)}
            onChange={(value) => setEdited({ ...edited, [name]: value })}
          />
        )}
        ListHeaderComponent={
          <View style={styles.header}>
            <GatewayToggles />
            <Divider color={colors.black} />
            <Personas />
            <Divider color={colors.black} />
            <SearchField
              placeholder="Search environment variable"
              value={search}
              onChangeText={setSearch}
              clear={clear}
            />
          </View>
        }
        ListFooterComponent={<ApplyButton disabled={!names.some(isUpdated)} onPress={apply} />}
        contentContainerStyle={styles.list}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
      />
    </ModalWithHeader>
  );
}

const createStyles = themed(({ spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m },
  header: { gap: spacing.m },
}));
