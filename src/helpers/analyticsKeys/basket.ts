export const BASKET_CONTEXT_KEY = '&&products';
export const EVENTS_CONTEXT_KEY = '&&events';

/** Changes of the basket, reported under `EVENTS_CONTEXT_KEY`. */
export const events = { add: 'scAdd', remove: 'scRemove', open: 'scOpen' } as const;
