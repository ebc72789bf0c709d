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
  /** Merged into the style of every element that contains text. */
  additionalStyles?: StyleProp<TextStyle>;
  additionalContainerStyles?: StyleProp<ViewStyle>;
  linkStyle?: StyleProp<TextStyle>;
  /** Override how some markdown elements are rendered. */
  rules?: RenderRules;
  analyticsSection?: string;
  analyticsElement?: string;
  isPII?: boolean;
};

// Renders fenced code as plain text, because the app leaves out the renderer's code highlighter.
// See metro.config.js.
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

  // The renderer's own type requires each style to be valid for images as well.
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
    bullet_list_content: styles.listItem,
    ordered_list_content: styles.listItem,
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
          // Pass a shared parser, because the renderer would otherwise create a new one on each
          // render.
          markdownit={markdownIt}
          onLinkPress={(url) => {
            openLink(url);
            return false;
          }}
          rules={{
            // The renderer's own rule uses a new key on each render, which would remount the whole
            // text.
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
  // In browsers, a long URL would overflow the page.
  textgroup: { maxWidth: '100%' },
  // The font files already contain the weight and the slant.
  strong: { fontFamily: fontFamilies.orvoMedium, fontWeight: undefined },
  em: { fontFamily: fontFamilies.orvoItalic, fontStyle: 'normal' },
  // Gives pictures, including linked ones, the height that they need.
  picture: { flexBasis: 'auto', borderBottomWidth: 0 },
  // With the renderer's `flex: 1`, phones give the text no width if the list is aligned to one side.
  listItem: { flex: undefined, flexGrow: 1, flexShrink: 1 },
  link: { color: colors.action, ...(Platform.OS === 'ios' && { marginBottom: -2.5 }) },
}));
