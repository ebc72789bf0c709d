import { fromIntent } from './fromIntent';

test.each([
  ['intent://pay?id=1#Intent;package=com.bank;scheme=bank;end', 'bank://pay?id=1'],
  ['intent://bank.com/pay#Intent;scheme=https;package=com.bank;end', 'https://bank.com/pay'],
  [
    'intent:pay#Intent;scheme=bank;S.browser_fallback_url=https%3A%2F%2Fbank.com%3Fscheme%3Dx;end',
    'bank:pay',
  ],
  ['intent://pay#Intent;package=com.bank;end', 'intent://pay#Intent;package=com.bank;end'],
  ['https://bank.com/pay#Intent;scheme=bank;end', 'https://bank.com/pay#Intent;scheme=bank;end'],
])('%s leads to %s', (address, result) => expect(fromIntent(address)).toBe(result));
