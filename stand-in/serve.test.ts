import { once } from 'node:events';
import { connect } from 'node:net';
import { serve } from './serve';

const body = '["entry"]';

test.each([
  ['carries out a cancelled request that has arrived', body, ['entry']],
  ['ignores a request that is cancelled before all of it has arrived', body.slice(0, 4), []],
])('%s', async (_, sent, stored) => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation();
  const { standIn, origin, close } = await serve({ app: { respond() {} } });
  standIn.faults.set('logs', { delay: 100 });
  const client = connect(Number(new URL(origin).port), 'localhost');
  const head = `POST /stand-in/logs HTTP/1.1\r\nhost: x\r\ncontent-length: ${body.length}\r\n\r\n`;
  client.end(head + sent);
  await once(client, 'finish');
  client.destroy();
  // This request arrives later and is delayed as long, so it ends after the cancelled one.
  await fetch(`${origin}/stand-in/logs`, { method: 'POST', body: '[]' });
  close();

  expect(standIn.logs.list()).toEqual(stored);
  expect(consoleError).not.toHaveBeenCalled();
});
