import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { ringless } from 'design/focus/ringless';
import { useFocusTrap } from 'design/focus/useFocusTrap';
import { loadScreen } from 'design/navigation';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

const StoryScreen = loadScreen(() => import('./StoryScreen'), 'StoryScreen');

export type StoryParams = {
  /** The story's place in Home's list. */
  index?: number;
  previousStoryIsPaused?: boolean;
};

type Props = { navigation: StackNavigationProp<ParamListBase>; route: { params?: StoryParams } };

const filmStyle = { flex: 1, ...ringless } as const;

/** Hears the opening transition end, which it may do before the player's scripts have arrived. */
export function StoryRoute({ navigation, route }: Props) {
  const [hasOpened, setHasOpened] = useState(false);
  useEffect(() => navigation.addListener('transitionEnd', () => setHasOpened(true)), [navigation]);
  const film = useRef<View>(null);
  useFocusTrap(film);

  return (
    <View ref={film} tabIndex={-1} style={filmStyle}>
      <StoryScreen {...route.params} hasOpened={hasOpened} />
    </View>
  );
}
