import { Section } from 'design/press';
import { isEmpty } from 'helpers/values';
import { View, type ViewProps } from 'react-native';

type Props = Pick<ViewProps, 'testID' | 'children'> & { analyticsName?: string; view: ViewProps };

/** A pod or section has a view only if the screen shapes it, and a name only if it is given one. */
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
