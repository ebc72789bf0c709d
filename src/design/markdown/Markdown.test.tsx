import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AnalyticsSectionProvider } from 'design/press';
import { shownAlerts } from 'platform/alert/memory';
import * as systemBrowser from 'platform/systemBrowser/memory';
import { Listener } from 'testing/Listener';
import { Markdown } from './Markdown';

const trackPress = jest.fn();
const emitEvent = jest.fn();

const Terms = ({ children }: { children: string }) => (
  <Listener trackPress={trackPress} emitEvent={emitEvent}>
    <AnalyticsSectionProvider section="legal">
      <Markdown>{children}</Markdown>
    </AnalyticsSectionProvider>
  </Listener>
);

const text = 'Read [the terms](https://example.com/terms).';

test('tracks a press on a link in its section, and opens the link outside the app', () => {
  render(<Terms>{text}</Terms>);

  fireEvent.press(screen.getByRole('link'));

  const url = 'https://example.com/terms';
  expect(trackPress).toHaveBeenCalledWith('legal', 'markdown-link', { url });
  expect(systemBrowser.openedInBrowser).toEqual([url]);
});

test('marks the customer’s data as stale when a link opens, because they may change it there', () => {
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  client.setQueryData(['Bill'], 'unpaid');
  render(<Terms>{text}</Terms>, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });

  fireEvent.press(screen.getByRole('link'));
  expect(client.getQueryState(['Bill'])?.isInvalidated).toBe(true);
});

test('shows an alert if no app can open a link', async () => {
  jest
    .spyOn(systemBrowser, 'openInBrowser')
    .mockRejectedValue(new Error('No app for this address'));
  render(<Terms>{text}</Terms>);

  fireEvent.press(screen.getByRole('link'));

  await waitFor(() => expect(shownAlerts).toHaveLength(1));
  expect(emitEvent).toHaveBeenCalledWith('app.error', 'markdown', {
    error: expect.objectContaining({ message: 'No app for this address' }),
  });
});

test('does not render a link for a URL that would run a script', () => {
  const script = '[Win](javascript:alert(1)) [Win](JavaScript&colon;alert(1))';
  render(<Terms>{script}</Terms>);
  expect(screen.queryByRole('link')).toBeNull();
});

test('does not remount the text if the screen renders again', () => {
  const { rerender } = render(<Terms>{text}</Terms>);
  const link = screen.getByRole('link');
  rerender(<Terms>{text}</Terms>);
  expect(screen.getByRole('link')).toBe(link);
});

test('renders fenced code as plain text', () => {
  const fenced = '```js\nconst hub = 1;\n```';
  render(<Terms>{fenced}</Terms>);

  expect(screen.getByText('const hub = 1;').props.children).toBe('const hub = 1;');
});
