import { onPressWithAnalytics } from './onPressWithAnalytics';

function press(element: Partial<Parameters<typeof onPressWithAnalytics>[0]>) {
  const calls: unknown[][] = [];
  const record =
    (name: string) =>
    (...values: unknown[]) =>
      calls.push([name, ...values]);
  onPressWithAnalytics({
    onPressCallback: record('act'),
    trackSectionAction: record('track'),
    emitEvent: record('emit'),
    refetchData: record('mark'),
    navLocation: 'broadbandHub.screen',
    ...element,
  });
  return calls;
}

test('tracks a press, emits an event and marks the data as stale before the action runs', () => {
  const element = { analyticsElement: 'view-basket', testID: 'basket' };
  expect(
    press({ ...element, section: 'hero', analyticsPosition: 2, analyticsDescription: 'link' }),
  ).toEqual([
    ['track', 'view-basket', 2, 'link'],
    [
      'emit',
      'app.interaction.click',
      'broadbandHub.screen.hero.view-basket',
      { ...element, navLocation: 'broadbandHub.screen' },
    ],
    ['mark'],
    ['act'],
  ]);
});

test('reports a location even for a press outside a section', () => {
  expect(press({})[1]?.[2]).toBe('broadbandHub.screen.<no-section-defined>.unknown');
});

test('ignores a press without an action', () => {
  expect(press({ onPressCallback: undefined })).toEqual([]);
});
