import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { useAppActions } from './useAppActions';

function Actions({ ids }: { ids: string[] }) {
  const { data } = useAppActions(ids);
  return data?.map(({ id, type }) => <Text key={id}>{`${id}: ${type}`}</Text>);
}

test('fetches the same actions only once, and leaves out unknown ids', async () => {
  const ids = ['set-up-hub', 'unknown', 'refer-a-friend'];
  const { asked } = renderInApp(
    <>
      <Actions ids={ids} />
      <Actions ids={[...ids]} />
    </>,
  );

  expect(await screen.findAllByText('set-up-hub: redirect')).toHaveLength(2);
  expect(screen.getAllByText('refer-a-friend: NO_VALID_ACTION_FOUND')).toHaveLength(2);
  expect(screen.queryByText(/unknown|get-help/)).toBeNull();
  expect(asked.filter((path) => path.endsWith('/kova-v2/deeplink_actions'))).toHaveLength(1);
});
