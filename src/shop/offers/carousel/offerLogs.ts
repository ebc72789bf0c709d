import { logMessages } from 'config/copy/logMessages';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import type { PromoItem } from 'design/promo';
import { EventAction } from 'helpers/events';
import { type CardsByFilter, CustomerOffersCarouselState, offerFilters } from './offerFilters';

type Emit = DataLayer['emitEvent'];

const { chipRender, chipPress, tileRender, tilePress } = logMessages.customerOffersCarousel;

export function logCustomerOffersCarouselChipRenderToQELM(
  emitEvent: Emit,
  location: string,
  count: number,
  section: string,
) {
  emitEvent(EventAction.APP_EVENT, location, {
    message: chipRender.message(count),
    custom: { componentName: chipRender.componentName(section), event: 'rendered', count },
  });
}

export function logCustomerOffersCarouselChipPressToQELM(
  emitEvent: Emit,
  location: string,
  index: number,
  section: string,
) {
  const filter = String(offerFilters[index]);
  emitEvent(EventAction.APP_EVENT, location, {
    message: chipPress.message(filter),
    custom: { componentName: chipPress.componentName(section, filter), event: 'pressed' },
  });
}

export function logCustomerOffersCarouselTilesRenderingToQELM(
  emitEvent: Emit,
  location: string,
  cards: CardsByFilter,
  section: string,
) {
  for (const filter of offerFilters) {
    if (filter === CustomerOffersCarouselState.ALL) continue;
    const count = cards[filter].length;
    emitEvent(EventAction.APP_EVENT, location, {
      message: tileRender.message(count),
      custom: {
        componentName: tileRender.componentName(section, filter),
        event: 'rendered',
        count,
      },
    });
  }
}

export const addQELMLoggingToPromoCardOnPressEvent =
  (emitEvent: Emit, location: string) =>
  (card: PromoItem): PromoItem => ({
    ...card,
    onPress() {
      card.onPress?.();
      emitEvent(EventAction.APP_EVENT, location, {
        message: tilePress.message(card.analyticsElement || 'unknown'),
        custom: { componentName: card.analyticsElement, event: 'pressed' },
      });
    },
  });
