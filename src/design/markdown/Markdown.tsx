import MarkdownRenderer, {
  type MarkdownStyleMap,
  type RenderRules,
  renderRules,
} from '@ronradtke/react-native-markdown-display';
import { toAria } from 'design/press';
import { CSMaskWrapper, PlatformText, Text } from 'design/text';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { useMemo } from 'react';
import {
  Platform,
  type StyleProp,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { markdownIt, readMarkdown } from './readMarkdown';
import { useOpenLink } from './useOpenLink';

export type MarkdownProps = Pick<
  ViewProps,
  'accessibilityLabel' | 'accessibilityElementsHidden' | 'importantForAccessibility' | 'testID'
> & {
  children?: string | null;
  /** Merged into the look of every text. */
  additionalStyles?: StyleProp<TextStyle>;
  additionalContainerStyles?: StyleProp<ViewStyle>;
  linkStyle?: StyleProp<TextStyle>;
  /** Draw some kinds of part in another way. */
  rules?: RenderRules;
  analyticsSection?: string;
  analyticsElement?: string;
  isPII?: boolean;
};

// The renderer's code highlighter is left out of the app: see metro.config.js.
const plainCode = renderRules(PlatformText).code_block;

export function Markdown({
  children,
  additionalStyles,
  additionalContainerStyles,
  linkStyle,
  rules,
  analyticsSection,
  analyticsElement,
  isPII = false,
  testID = 'markdown-component',
  ...accessibility
}: MarkdownProps) {
  const { textVariants } = useTheme();
  const styles = useThemedStyles(createStyles);
  const openLink = useOpenLink({ analyticsSection, analyticsElement });
  const parts = useMemo(() => readMarkdown(children ?? ''), [children]);

  // The renderer's type asks each of them to suit a picture as well.
  const partStyles: Record<string, StyleProp<TextStyle>> = {
    heading1: [textVariants.heading1, additionalStyles],
    heading2: [textVariants.heading2, additionalStyles],
    body: [textVariants.body1, additionalStyles],
    paragraph: additionalStyles,
    textgroup: [styles.textgroup, additionalStyles],
    strong: [additionalStyles, styles.strong],
    em: styles.em,
    link: [additionalStyles, linkStyle, styles.link],
    image: styles.picture,
    blocklink: styles.picture,
  };

  return (
    <CSMaskWrapper isPII={isPII}>
      <View
        {...accessibility}
        {...toAria(accessibility)}
        style={[styles.container, additionalContainerStyles]}
        testID={testID}
      >
        <MarkdownRenderer
          textcomponent={PlatformText}
          // Left out, it would be made anew at each drawing.
          markdownit={markdownIt}
          onLinkPress={(url) => {
            openLink(url);
            return false;
          }}
          rules={{
            // The renderer's own has a new key each time and would build the whole text afresh.
            body: (_node, texts, _parents, look) => (
              <View style={look._VIEW_SAFE_body}>{texts}</View>
            ),
            fence: plainCode,
            link: (node, texts, _parents, { link }) => (
              <Text key={node.key} style={link} onPress={() => openLink(node.attributes.href)}>
                {texts}
              </Text>
            ),
            ...rules,
          }}
          style={partStyles as MarkdownStyleMap}
        >
          {parts}
        </MarkdownRenderer>
      </View>
    </CSMaskWrapper>
  );
}

const createStyles = themed(({ colors, fontFamilies, spacing }) => ({
  container: { margin: spacing.s },
  // In browsers a long address would run out of the page.
  textgroup: { maxWidth: '100%' },
  // The fonts alone carry the emphasis.
  strong: { fontFamily: fontFamilies.orvoMedium, fontWeight: undefined },
  em: { fontFamily: fontFamilies.orvoItalic, fontStyle: 'normal' },
  // Pictures, also those that are links, are as high as they need.
  picture: { flexBasis: 'auto', borderBottomWidth: 0 },
  link: { color: colors.action, ...(Platform.OS === 'ios' && { marginBottom: -2.5 }) },
}));
