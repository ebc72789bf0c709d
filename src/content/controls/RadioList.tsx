import { PodImage } from 'content/media';
import { RadioList as List } from 'design/choices';
import type { ComponentProps } from 'react';

/** Renders a radio list. Options can show images of the surrounding pod, by their `mediaKey`. */
export const RadioList = <Value,>(list: Omit<ComponentProps<typeof List<Value>>, 'MediaImage'>) => (
  <List {...list} MediaImage={PodImage} />
);
