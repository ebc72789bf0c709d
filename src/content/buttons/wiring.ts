import type { NavigationRecord } from 'config/urls';
import type { ContentCta } from 'core/content';

/** A button's link, with a function that follows it. The function also accepts a changed link. */
export type WiredLink = NavigationRecord & { onPressNavigate(link?: NavigationRecord): void };

/**
 * A screen's own press handlers, by the full keys of the buttons. They are only called for app
 * links.
 */
export type Wiring = Readonly<Record<string, (cta: ContentCta, link: WiredLink) => void>>;
