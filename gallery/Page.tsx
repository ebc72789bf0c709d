/// <reference types="expo/types/metro-require" />
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { ComponentType } from 'react';
import { ScrollView, View } from 'react-native';

type Stories = Record<string, ComponentType>;

const files = require.context('./stories', false, /\.tsx$/);
const groups: Record<string, Stories> = Object.fromEntries(
  files.keys().map((file) => [file.slice('./'.length, -'.tsx'.length), files(file)]),
);

const open = (group: string) => () => {
  window.location.search = `group=${group}`;
};

type Props = { group: string | null; story: string | null };

/** One story fills the page, a group lists its stories, and without either all groups are named. */
export function Page({ group, story }: Props) {
  const styles = useThemedStyles(createStyles);
  const stories = group ? groups[group] : undefined;
  const Story = story ? stories?.[story] : undefined;
  if (Story) return <Story />;

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {stories
        ? Object.entries(stories).map(([name, Example]) => (
            <View key={name} style={styles.story} testID={name}>
              <Text type="caption" style={styles.name}>
                {name}
              </Text>
              <Example />
            </View>
          ))
        : Object.keys(groups).map((name) => (
            <Text key={name} type="link" style={styles.story} onPress={open(name)}>
              {name}
            </Text>
          ))}
    </ScrollView>
  );
}

const createStyles = themed(({ colors, screens, spacing }) => ({
  page: { padding: screens.marginHorizontal, backgroundColor: colors.mainBackground, flexGrow: 1 },
  story: { marginBottom: spacing.xl },
  name: { marginBottom: spacing.s },
}));
