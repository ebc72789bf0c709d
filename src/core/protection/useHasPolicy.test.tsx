import { screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../stand-in/createStandIn';
import type { Fault } from '../../../stand-in/faults';
import { useHasPolicy } from './useHasPolicy';

const Policy = () => <Text>{useHasPolicy() ? 'insured' : 'not insured'}</Text>;

test.each<[string, Fault, string, string]>([
  ['amara', {}, 'success', 'insured'],
  ['isla', {}, 'success', 'not insured'],
  ['amara', { status: 200, body: { errors: [{ message: 'No' }] } }, 'success', 'not insured'],
  ['amara', { status: 401 }, 'error', 'not insured'],
])(
  '%s with the fault %j: the query ends with %s, and the screen shows %s',
  async (as, fault, status, text) => {
    const standIn = createStandIn();
    standIn.faults.set('protection', fault);
    const { queryClient, asked } = renderInApp(<Policy />, { as, standIn });

    await waitFor(() => expect(queryClient.getQueryState(['OrvoProtect'])?.status).toBe(status));
    await screen.findByText(text);
    expect(asked.filter((path) => /protection|gateway/.test(path))).toEqual([
      '/stand-in/protection/graphql',
    ]);
  },
);
