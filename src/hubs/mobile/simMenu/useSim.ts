import { useOnFocus } from 'core/loading/useOnFocus';
import { readSim, type SimRecord, toSimRecord } from '../shared/params';
import { selectMobile } from '../shared/selectMobile';
import { useMobile } from '../shared/useMobile';

/**
 * Returns the SIM that a sheet was opened for. Refetches it at each visit, because the customer can
 * rename it on the website.
 */
export function useSim(fromRoute?: SimRecord | string) {
  const opened = readSim(fromRoute);
  const { data, refetch } = useMobile(selectMobile, !!opened);
  useOnFocus(() => {
    if (opened) refetch({ cancelRefetch: false });
  });
  const current = data?.plans?.all.find(({ id }) => id === opened?.id);
  return current ? toSimRecord(current) : opened;
}
