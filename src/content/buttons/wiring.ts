import type { NavigationRecord } from 'config/urls';
import type { ContentCta } from 'core/content';

/**
 * A button's link, and a function that follows it. Pass a different link to the function to follow
 * that one instead.
 */
type WiredLink = NavigationRecord & { onPressNavigate(link?: NavigationRecord): void };

/**
 * Maps the full keys of buttons to the screen's own press handlers. The handlers are only called
 * for buttons with an app link.
 */
export type Wiring = Readonly<Record<string, (cta: ContentCta, link: WiredLink) => void>>;
