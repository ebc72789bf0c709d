/// <reference types="expo/types/metro-require" />
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { type ComponentType, use } from 'react';
import { ScrollView, View } from 'react-native';

type Stories = Record<string, ComponentType>;

// Each group is a bundle of its own, so that one that does not build leaves the others alone.
const files = require.context('./stories', false, /\.tsx$/, 'lazy');

const address = new URLSearchParams(window.location.search);
const group = address.get('group');
const story = address.get('story');
const loading: Promise<Stories> | undefined = group ? files(`./${group}.tsx`) : undefined;

/** One story fills the page, a group lists its stories, and without either all groups are named. */
export function Page() {
  const styles = useThemedStyles(createStyles);
  const stories = loading && use(loading);
  const Story = story && stories?.[story];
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
        : files.keys().map((file) => <GroupLink key={file} name={file.slice(2, -'.tsx'.length)} />)}
    </ScrollView>
  );
}

function GroupLink({ name }: { name: string }) {
  const open = () => {
    window.location.search = `group=${name}`;
  };
  return (
    <Text type="link" onPress={open}>
      {name}
    </Text>
  );
}

const createStyles = themed(({ colors, screens, spacing }) => ({
  page: { padding: screens.marginHorizontal, backgroundColor: colors.mainBackground, flexGrow: 1 },
  story: { marginBottom: spacing.xl },
  name: { marginBottom: spacing.s },
}));
