import { Section } from 'design/press';
import { isEmpty } from 'helpers/values';
import { View, type ViewProps } from 'react-native';

type Props = Pick<ViewProps, 'testID' | 'children'> & { analyticsName?: string; view: ViewProps };

/**
 * Wraps the content of a pod or section. Adds a view only if there are props for it, and an
 * analytics section only if there is a name.
 */
export function ContentWrapper({ analyticsName, view, testID, children }: Props) {
  const content = isEmpty(view) ? (
    children
  ) : (
    <View {...view} testID={testID}>
      {children}
    </View>
  );
  return analyticsName ? <Section name={analyticsName}>{content}</Section> : content;
}
