import { type PropsWithChildren, useState } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import type { LocationKey } from 'telemetry/personalisation/locationNames';
import { type Target, TargetContext, useTarget } from 'telemetry/personalisation/useTarget';

type Props = PropsWithChildren<{ answers: Partial<Record<LocationKey, string>> }>;

/** Makes personalisation return these answers for the components inside. */
export function Personalised({ answers, children }: Props) {
  const target = useTarget();
  const [answered] = useState((): Target => {
    const held = Object.entries(answers).map(([key, content]) => ({
      mbox: adobeTargetLocations[key as LocationKey],
      content,
    }));
    const find = (name: string) => held.find(({ mbox }) => mbox === name);
    return {
      ...target,
      isLoading: false,
      getTargetData: (names) => held.filter(({ mbox }) => names.includes(mbox)),
      getIndividualTargetData: find,
      getIndividualTargetContent: (name) => find(name)?.content,
    };
  });
  return <TargetContext value={answered}>{children}</TargetContext>;
}
