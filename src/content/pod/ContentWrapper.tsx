import { Section } from 'design/press';
import { isEmpty } from 'helpers/values';
import type { PropsWithChildren } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = PropsWithChildren<{ analyticsName?: string; view: ViewProps; defaultTestID: string }>;

/**
 * Wraps the content of a pod or section. Adds a view only if there are props for it, such as a test
 * ID, and an analytics section only if there is a name.
 */
export function ContentWrapper({ analyticsName, view, defaultTestID, children }: Props) {
  const content = isEmpty(view) ? (
    children
  ) : (
    <View testID={defaultTestID} {...view}>
      {children}
    </View>
  );
  return analyticsName ? <Section name={analyticsName}>{content}</Section> : content;
}
