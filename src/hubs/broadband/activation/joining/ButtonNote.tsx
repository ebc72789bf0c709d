import { usePodContext } from 'content/pod';
import { Text } from 'design/text';
import type { StyleProp, TextStyle } from 'react-native';

/** Renders the description of one of the content pod's buttons. */
export function ButtonNote({ ctaKey, style }: { ctaKey: string; style?: StyleProp<TextStyle> }) {
  const { helpers } = usePodContext();
  return (
    <Text type="body2" center style={style}>
      {helpers.getCta(ctaKey)?.description}
    </Text>
  );
}
