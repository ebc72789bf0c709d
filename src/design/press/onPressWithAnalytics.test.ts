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

test('a press is tracked, announced and marked before it acts', () => {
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

test('a press outside a section still has a location', () => {
  expect(press({})[1]?.[2]).toBe('broadbandHub.screen.<no-section-defined>.unknown');
});

test('a press without an action is no press', () => {
  expect(press({ onPressCallback: undefined })).toEqual([]);
});
