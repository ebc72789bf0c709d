import { ThemedIcon } from 'design/icons';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

/** The icon at the head of a page. */
export const HeaderIcon = (icon: ComponentProps<typeof ThemedIcon>) => (
  <View style={styles.centre}>
    <ThemedIcon {...icon} />
  </View>
);

const styles = StyleSheet.create({ centre: { alignItems: 'center' } });
