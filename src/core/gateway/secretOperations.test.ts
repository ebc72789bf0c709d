import { readOperations } from 'testing/readOperations';
import { containsSecrets } from './secretOperations';

test('every operation with a password or an activation code is secret', () => {
  const withSecrets = readOperations().filter((text) =>
    /\b(password|qrCode|matchingId)\b/.test(text),
  );
  expect(withSecrets.length).toBeGreaterThan(0);
  expect(withSecrets.filter((text) => !containsSecrets(text))).toEqual([]);
});
