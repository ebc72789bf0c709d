import type { SimPosition } from '../../ground/simPosition';

/** The route params of every screen that shows one plan. */
export type PlanScreenProps = { route: { params?: { sid?: string; simPosition?: SimPosition } } };
