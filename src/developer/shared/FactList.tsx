import { SimpleList } from 'design/lists';
import { CSMaskWrapper } from 'design/text';
import type { ComponentProps } from 'react';

export type Fact = readonly [title: string, value?: string | null];

type Props = Pick<ComponentProps<typeof SimpleList>, 'onLongPress'> & { facts: readonly Fact[] };

/** A list of names and values. It contains ids, keys and tokens, so session recordings mask it. */
export const FactList = ({ facts, onLongPress }: Props) => (
  <CSMaskWrapper isPII>
    <SimpleList
      data={facts.map(([title, value]) => ({ itemId: title, title, subtitle: value ?? undefined }))}
      titleType="body2Medium"
      subtitleType="body2"
      onLongPress={onLongPress}
    />
  </CSMaskWrapper>
);
