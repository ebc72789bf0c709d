import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { noFocusRing } from 'design/focus/noFocusRing';
import { useKeepFocus } from 'design/focus/useKeepFocus';
import { loadScreen } from 'design/navigation';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { StoryParams } from './StoryScreen';

const StoryScreen = loadScreen(() => import('./StoryScreen'), 'StoryScreen');

type Props = { navigation: StackNavigationProp<ParamListBase>; route: { params?: StoryParams } };

const containerStyle = { flex: 1, ...noFocusRing } as const;

/**
 * Listens for the end of the opening transition. The player cannot do so itself, because its code
 * might not have loaded by then.
 */
export function StoryRoute({ navigation, route }: Props) {
  const [hasOpened, setHasOpened] = useState(false);
  useEffect(() => navigation.addListener('transitionEnd', () => setHasOpened(true)), [navigation]);
  const container = useRef<View>(null);
  useKeepFocus(container);

  return (
    <View ref={container} tabIndex={-1} style={containerStyle}>
      {/* On a slow phone, customers can press a second story before the first one appears. */}
      <StoryScreen key={route.params?.index} {...route.params} hasOpened={hasOpened} />
    </View>
  );
}
