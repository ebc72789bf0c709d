import { PodImage } from 'content/media';
import { RadioList as List } from 'design/choices';
import type { ComponentProps } from 'react';

/** The radio list, whose options may name a picture of the pod around it by `mediaKey`. */
export const RadioList = <Value,>(list: Omit<ComponentProps<typeof List<Value>>, 'MediaImage'>) => (
  <List {...list} MediaImage={PodImage} />
);
