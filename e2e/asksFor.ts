import type { Request } from '@playwright/test';

/**
 * Matches requests to the gateway that contain this text. Logs and traces name the same operations,
 * and are sent at any time.
 */
export const asksFor = (text: string) => (request: Request) =>
  request.url().includes('/stand-in/gateway') && !!request.postData()?.includes(text);
