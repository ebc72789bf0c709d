import { usePodSection } from 'content/pod';
import { setAccessibilityFocus } from 'design/focus';
import { noFocusRing } from 'design/focus/noFocusRing';
import { Markdown } from 'design/markdown';
import { labelOnPhones } from 'design/text';
import { palette, themed, useThemedStyles } from 'design/theme';
import { fillTemplate } from 'helpers/templates';
import { escapeMarkdown } from 'helpers/text';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { SlideDownAnimationWrapper } from './animations';

/** Long enough for the message to stop moving. */
const ACCESSIBILITY_FOCUS_DELAY_TIME = 500;

type Props = { names?: Record<string, string>; isFailure?: boolean; testID: string };

/** Renders the body of the surrounding section, and moves the focus of screen readers to it. */
export function RollMessage({ names = {}, isFailure = false, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  const { body } = usePodSection().helpers.getText();
  const message = useRef<View>(null);

  useEffect(() => {
    const timer = setTimeout(() => setAccessibilityFocus(message), ACCESSIBILITY_FOCUS_DELAY_TIME);
    return () => clearTimeout(timer);
  }, []);

  const escaped = Object.entries(names).map(([name, text]) => [name, escapeMarkdown(text)]);
  const spoken = fillTemplate(body.replaceAll('*', ''), names);

  return (
    <SlideDownAnimationWrapper style={styles.place}>
      <View ref={message} accessible accessibilityLabel={labelOnPhones(spoken)} style={noFocusRing}>
        <Markdown
          additionalStyles={[styles.text, isFailure && styles.failure]}
          isPII
          testID={testID}
        >
          {fillTemplate(body, Object.fromEntries(escaped))}
        </Markdown>
      </View>
    </SlideDownAnimationWrapper>
  );
}

const createStyles = themed(({ spacing }) => ({
  place: { flexGrow: 1, justifyContent: 'center', marginBottom: spacing.s },
  text: {
    fontSize: 18,
    lineHeight: 28,
    textAlign: 'center',
    justifyContent: 'center',
    color: palette.textPrimary,
  },
  failure: { color: palette.negative },
}));
