/// <reference types="expo/types/metro-require" />
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { type ComponentType, lazy } from 'react';
import { ScrollView, View } from 'react-native';

type Stories = Record<string, ComponentType>;

// Each group is a bundle of its own, so that an error in one group does not break the others.
const files = require.context('./stories', false, /\.tsx$/, 'lazy');

const address = new URLSearchParams(window.location.search);
const group = address.get('group');
const story = address.get('story');

/** Shows one story on the whole page, a list of a group's stories, or the names of all groups. */
export const Page = group
  ? lazy(async () => {
      const stories: Stories = await files(`./${group}.tsx`);
      return { default: (story && stories[story]) || (() => <Group stories={stories} />) };
    })
  : Groups;

function Group({ stories }: { stories: Stories }) {
  const styles = useThemedStyles(createStyles);
  return (
    <ScrollView contentContainerStyle={styles.page} tabIndex={0}>
      {Object.entries(stories).map(([name, Story]) => (
        <View key={name} testID={name}>
          <Text type="caption" style={styles.name}>
            {name}
          </Text>
          <Story />
        </View>
      ))}
    </ScrollView>
  );
}

function Groups() {
  const styles = useThemedStyles(createStyles);
  return (
    <ScrollView contentContainerStyle={styles.page} tabIndex={0}>
      {files.keys().map((file) => {
        const name = file.slice('./'.length, -'.tsx'.length);
        const open = () => {
          window.location.search = `group=${name}`;
        };
        return (
          <Text key={name} type="link" onPress={open}>
            {name}
          </Text>
        );
      })}
    </ScrollView>
  );
}

const createStyles = themed(({ colors, screens, spacing }) => ({
  page: {
    gap: spacing.xl,
    padding: screens.marginHorizontal,
    backgroundColor: colors.mainBackground,
    flexGrow: 1,
  },
  name: { marginBottom: spacing.s },
}));
