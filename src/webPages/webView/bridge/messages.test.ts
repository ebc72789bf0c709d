import { readMessageTag } from './messages';

test('writes to the console that a message is not JSON, but not the message', () => {
  const complain = jest.spyOn(console, 'error').mockImplementation();
  expect(readMessageTag({ data: 'hunter2' })).toBeUndefined();
  expect(complain.mock.calls).toMatchObject([[expect.any(String), { name: 'SyntaxError' }]]);
  expect(JSON.stringify(complain.mock.calls)).not.toContain('hunter2');
});
