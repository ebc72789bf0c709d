import { readSim, type SimRecord, toSimRecord } from '../shared/params';
import { selectMobile } from '../shared/selectMobile';
import { useMobile } from '../shared/useMobile';

/** Returns the SIM that a sheet was opened for, with its current name. */
export function useSim(fromRoute?: SimRecord | string) {
  const opened = readSim(fromRoute);
  const { data } = useMobile(selectMobile, !!opened);
  const current = data?.plans?.all.find(({ id }) => id === opened?.id);
  return current ? toSimRecord(current) : opened;
}
