import type { NavigationRecord } from 'config/urls';
import type { ContentCta } from 'core/content';

/** Where a button leads, and the means to go there: now, later, or with other `data`. */
export type WiredLink = NavigationRecord & { onPressNavigate(link?: NavigationRecord): void };

/** A screen's own handlers for buttons, by their full keys. Only app links reach a handler. */
export type Wiring = Readonly<Record<string, (cta: ContentCta, link: WiredLink) => void>>;
