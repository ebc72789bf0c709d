import { fromIntent } from './fromIntent';

test.each([
  ['intent://pay?id=1#Intent;package=com.bank;scheme=bank;end', 'bank://pay?id=1'],
  ['intent://bank.com/pay#Intent;scheme=https;package=com.bank;end', 'https://bank.com/pay'],
  ['https://bank.com/pay#Intent;scheme=bank;end', 'https://bank.com/pay#Intent;scheme=bank;end'],
])('%s leads to %s', (address, result) => expect(fromIntent(address)).toBe(result));
