import { expect, test } from './fixtures';
import { recorded } from './recorded';
import { enterAs, openSignInPage, signOut } from './signInAs';

const defaultHero = 'All your Orvo, in one place';

test('the operator receives spans, load times and network records', async ({
  page,
  operator: { standIn },
}) => {
  await enterAs('Amara', page);
  const request = page.waitForRequest(/page_variant.*labs/i);
  await page.goto('/app/labs/features');
  const [, traceId, spanId] = (await request).headers().traceparent?.split('-') ?? [];
  await page.getByRole('button', { name: /^Quick SIM settings/ }).waitFor();
  await page.getByRole('button', { name: 'Back to previous' }).click();

  const find = (id?: string) => standIn.traces.list().find((span) => span.spanId === id);
  await expect.poll(() => find(find(spanId)?.parentSpanId)?.name).toContain('labsfeatures');
  expect(find(spanId)).toMatchObject({ traceId, attributes: { action: 'Content' } });

  await expect
    .poll(() => standIn.performance.list().loadTimes)
    .toContainEqual(
      expect.objectContaining({ componentName: expect.stringContaining('labsfeatures') }),
    );
  await expect
    .poll(() => standIn.performance.list().requests)
    .toContainEqual(
      expect.objectContaining({ queryName: 'Experiments', testExecutionId: 'execution-local' }),
    );
});

test('personalisation and telemetry do not confuse a customer with the previous one', async ({
  page,
  operator: { standIn },
}) => {
  await enterAs('Amara', page);
  await expect(page.getByText(defaultHero)).toBeVisible();
  await signOut(page);
  await (await openSignInPage(page)).getByRole('button', { name: 'Carys' }).click();
  await expect(page.getByText('Your Lumira can do more')).toBeVisible();
  await page.getByRole('tab', { name: 'TV' }).click();

  const sinceCarys = (notes: unknown[]) => JSON.stringify(notes).replace(/^.*?tracking-carys/, '');
  for (const collector of [standIn.traces, standIn.logs]) {
    await expect.poll(() => JSON.stringify(collector.list())).toContain('tracking-carys');
  }
  for (const notes of [
    standIn.traces.list(),
    standIn.logs.list(),
    await recorded(page, 'personalisation'),
    await recorded(page, 'crashReports'),
  ]) {
    expect(sinceCarys(notes)).not.toContain('tracking-amara');
  }
});

const badDays = { fail: { status: 503 }, 'do not respond': { delay: 60_000 } };

for (const [day, fault] of Object.entries(badDays)) {
  test(`Home shows its defaults if personalisation, traces and metrics ${day}`, async ({
    page,
    operator: { standIn },
  }) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    for (const service of ['personalisation', 'traces', 'performance'])
      standIn.faults.set(service, fault);
    await enterAs('Carys', page);
    await expect(page.getByText(defaultHero)).toBeVisible({ timeout: 15_000 });
    expect(errors).toEqual([]);
  });
}
