import { ThemedIcon } from 'design/icons';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

/** Renders the icon at the top of a page. */
export const HeaderIcon = (icon: ComponentProps<typeof ThemedIcon>) => (
  <View style={styles.centre}>
    <ThemedIcon {...icon} />
  </View>
);

const styles = StyleSheet.create({ centre: { alignItems: 'center' } });
