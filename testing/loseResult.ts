import { waitFor } from '@testing-library/react-native';
import { shownAlerts } from 'platform/alert/memory';
import type { StandIn } from '../stand-in/createStandIn';

/**
 * Lets the stand-in carry out a mutation, but loses its response and then the connection, until the
 * app reports that the result is unknown. Mock `LONGEST_AFTERMATH`, so that this takes no time.
 */
export async function loseResult(standIn: StandIn, mutation: string, press: () => unknown) {
  const next = { drop: true };
  standIn.faults.set('gateway', { when: mutation, dropAnswer: true, times: 1, next });
  await press();
  await waitFor(() => expect(shownAlerts.at(-1)?.message).toMatch(/not sure if your change was/));
  standIn.faults.clear();
}
