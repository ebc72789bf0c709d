import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useDeviceRenameMutation } from 'core/operations/homeWifi/deviceRename.generated';
import { incrementSignInNumber } from 'core/session/signInNumber';
import { Button } from 'react-native';
import { findDevice } from 'testing/findDevice';
import { renderHomeWifi } from 'testing/renderHomeWifi';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { useCorvContext } from '../provider';
import { steps, useFetchHub, useFreshChange } from '.';

function NumberPrinter() {
  const reference = useCorvContext().hub?.devices.findBy('name', 'Printer')?.reference;
  const rename = useFreshChange(useDeviceRenameMutation, {
    fetch: useFetchHub(),
    apply(hub, suffix: string) {
      const name = hub?.findDeviceBy(reference)?.name ?? '';
      return name.endsWith(suffix)
        ? undefined
        : { reference: reference ?? '', name: name + suffix };
    },
    isMade: (hub, sent) => hub?.findDeviceBy(reference)?.name === sent.name,
    onSuccess: [steps.toast('Renamed')],
  });
  if (!reference) return null;
  return (
    <>
      <Button title="Save" onPress={() => rename.mutate(' 2')} />
      <Button title="Save again" onPress={() => rename.mutate(' again')} />
    </>
  );
}

async function open() {
  const standIn = createStandIn();
  const app = renderHomeWifi(<NumberPrinter />, { standIn });
  await screen.findByText('Save');
  return { ...app, printer: findDevice(standIn, 'Printer') };
}

test.each([
  ['the current data instead of the cached data', 'Inky', 'Inky 2'],
  ['nothing if another phone has already made it', 'Inky 2', 'Inky 2'],
])('a change edits %s', async (_, current, changed) => {
  const { printer } = await open();
  printer.name = current;
  fireEvent.press(screen.getByText('Save'));

  await screen.findByText('Renamed');
  expect(printer.name).toBe(changed);
});

test('a change waits for the one before it, and builds on its result', async () => {
  const { standIn, queryClient, printer } = await open();
  standIn.faults.set('gateway', { when: 'mutation', delay: 100, times: 1 });
  fireEvent.press(screen.getByText('Save'));
  fireEvent.press(screen.getByText('Save again'));

  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(printer.name).toBe('Printer 2 again');
});

test('sends nothing and shows one alert if the current data fails to load', async () => {
  const { standIn, alerts, printer } = await open();
  standIn.faults.set('gateway', { when: 'query BroadbandHub', status: 500 });
  fireEvent.press(screen.getByText('Save'));

  await waitFor(() => expect(alerts).toMatchObject([{ title: 'Something went wrong' }]));
  expect(printer.name).toBe('Printer');
});

test('sends nothing after the customer has signed out', async () => {
  const { standIn, queryClient, alerts, printer } = await open();
  standIn.faults.set('gateway', { when: 'query BroadbandHub', delay: 100 });
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(queryClient.isMutating()).toBe(1));
  incrementSignInNumber();

  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect([printer.name, alerts]).toEqual(['Printer', []]);
});
