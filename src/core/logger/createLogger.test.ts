import { remoteValues } from 'platform/remoteConfig/memory';
import { createLogger } from './createLogger';

test('sends each entry immediately if remote logging was enabled when the logger was created', async () => {
  const post = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const silent = createLogger();
  remoteValues.qelm_logging_new_enabled = true;
  silent.info('Not sent');
  createLogger().error({ key: null, message: 'Sent' });

  expect(post).toHaveBeenCalledTimes(1);
  expect(post).toHaveBeenCalledWith(
    'http://stand-in.test/stand-in/logs',
    expect.objectContaining({
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'x-api-token': 'stand-in' },
      body: expect.stringMatching(/^\[\{"level":"error","key":null,"message":"Sent","custom":/),
    }),
  );
});
