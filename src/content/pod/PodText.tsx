import { MissingContent } from 'content/page/MissingContent';
import { type ChildrenOf, renderChildren } from 'content/page/renderChildren';
import { toAria } from 'design/press';
import { Text } from 'design/text';
import { View } from 'react-native';
import { usePodContext } from './contexts';
import type { PodField } from './processText';
import { isRich, RichText, type TextOptions } from './RichText';
import { usePodText } from './usePodText';

type Props = TextOptions & {
  component: PodField;
  /** If true, missing text is not logged as an error. */
  optional?: boolean;
  /** Rendered instead of the text, but only if the pod contains the text. */
  children?: ChildrenOf<string>;
};

/** Renders the heading, body or another text field of the surrounding pod. */
export function PodText({ component, optional = false, children, ...options }: Props) {
  const { key } = usePodContext();
  const text = usePodText(component, { optional });

  if (!text) return <MissingContent testID={`${key}.${optional ? 'not-present' : 'error'}`} />;
  if (children) return renderChildren(children, text);
  if (isRich(options)) {
    return (
      <RichText text={text} options={options} parentKey={key} name={`${key} // ${component}`} />
    );
  }

  const {
    accessible = true,
    accessibilityLabel = text,
    accessibilityHint,
    accessibilityRole,
    accessibilityState,
    accessibilityValue,
    'aria-level': level,
    testID = `${key}.${component}.podText`,
    ...textProps
  } = options;

  return (
    <View
      {...{
        accessible,
        accessibilityLabel,
        accessibilityHint,
        accessibilityRole,
        accessibilityValue,
      }}
      {...toAria({ accessibilityState })}
      aria-level={level}
      testID="pod-text-container"
    >
      <Text {...textProps} accessible={false} testID={testID}>
        {text}
      </Text>
    </View>
  );
}
