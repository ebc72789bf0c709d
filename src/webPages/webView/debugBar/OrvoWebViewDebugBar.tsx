import { Cross, ThemedIcon } from 'design/icons';
import { Pressable } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { showAlert } from 'platform/alert';
import { copyToClipboard } from 'platform/clipboard';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { decodeLeniently } from 'webPages/links/decodeLeniently';

const indent = (json: string) => JSON.stringify(JSON.parse(json), null, 2);

/** Shows developers the first address of a web view, and its cookies. */
export function OrvoWebViewDebugBar({ url, cookies }: { url: string; cookies: string }) {
  const styles = useThemedStyles(createStyles);
  const [expanded, setExpanded] = useState(false);

  return (
    <View style={styles.bar}>
      <Pressable role="button" aria-expanded={expanded} onPress={() => setExpanded(!expanded)}>
        <Text type="body2" bold>
          WebView Debug Details
        </Text>
      </Pressable>
      {expanded && (
        <>
          <Text type="body2" style={styles.label}>
            Url:
          </Text>
          <Copyable text={decodeLeniently(url)} />
          <Text type="body2" style={styles.label}>
            Cookies:
          </Text>
          <ScrollView style={styles.box}>
            <Copyable text={decodeLeniently(cookies, indent)} />
          </ScrollView>
          <Pressable
            role="button"
            aria-label="Close debug details"
            onPress={() => setExpanded(false)}
            style={styles.close}
            testID="close-debug-bar"
          >
            <ThemedIcon Icon={Cross} size={24} />
          </Pressable>
        </>
      )}
    </View>
  );
}

function Copyable({ text }: { text: string }) {
  const styles = useThemedStyles(createStyles);
  const copy = () =>
    copyToClipboard(text).then(() => showAlert('Copied', 'Copied to clipboard'), console.warn);
  return (
    <Pressable role="button" onPress={copy} style={styles.copyable}>
      <Text type="caption">{text}</Text>
    </Pressable>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  bar: {
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.s,
    backgroundColor: colors.grey10,
  },
  label: { fontStyle: 'italic' },
  copyable: { maxWidth: '100%', padding: spacing.xs },
  box: { width: '100%', maxHeight: 200, borderWidth: 1, borderColor: colors.grey70 },
  close: { position: 'absolute', top: spacing.s, right: spacing.s },
}));
