import type { Page } from '@playwright/test';
import type { Recorder } from '../src/platform/simulation/recorder';

declare const recorder: Recorder;

/** Returns the calls to an outside service since the page was loaded. */
export const recorded = (page: Page, service: string, what?: string) =>
  page.evaluate(({ service, what }) => recorder.read(service, what), { service, what });
