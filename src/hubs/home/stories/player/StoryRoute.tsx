import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { loadScreen } from 'design/navigation';
import { useEffect, useState } from 'react';

const StoryScreen = loadScreen(() => import('./StoryScreen'), 'StoryScreen');

export type StoryParams = {
  /** The story's place in Home's list. */
  index?: number;
  previousStoryIsPaused?: boolean;
};

type Props = { navigation: StackNavigationProp<ParamListBase>; route: { params?: StoryParams } };

/** Hears the opening transition end, which it may do before the player's scripts have arrived. */
export function StoryRoute({ navigation, route }: Props) {
  const [hasOpened, setHasOpened] = useState(false);
  useEffect(() => navigation.addListener('transitionEnd', () => setHasOpened(true)), [navigation]);
  return <StoryScreen {...route.params} hasOpened={hasOpened} />;
}
