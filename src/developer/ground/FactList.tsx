import { SimpleList } from 'design/lists';
import { CSMaskWrapper } from 'design/text';
import type { ComponentProps } from 'react';

export type Fact = readonly [title: string, value?: string | null];

type Props = Pick<ComponentProps<typeof SimpleList>, 'onLongPress'> & { facts: readonly Fact[] };

/** Names and values. Ids, keys and tokens are among them, so no session recording sees any. */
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
