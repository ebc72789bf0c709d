import { usePodText } from 'content/pod';
import { useEffect } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { PodHeading } from './PodHeading';

/** The heading of a screen that may arrive by itself, so screen readers are told of it. */
export function GoodNews({ testID }: { testID: string }) {
  const heading = usePodText('heading');
  useEffect(() => {
    if (heading) AccessibilityInfo.announceForAccessibility(heading);
  }, [heading]);

  return (
    <View role="alert">
      <PodHeading testID={testID} />
    </View>
  );
}
