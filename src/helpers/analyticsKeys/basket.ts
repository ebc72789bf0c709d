export const BASKET_CONTEXT_KEY = '&&products';
export const EVENTS_CONTEXT_KEY = '&&events';

/** What happened to the basket, under `EVENTS_CONTEXT_KEY`. */
export const events = { add: 'scAdd', remove: 'scRemove', open: 'scOpen' } as const;
