import type { SimPosition } from '../../shared/simPosition';

/** The route params of every screen that shows one plan. */
export type PlanScreenProps = { route: { params?: { sid?: string; simPosition?: SimPosition } } };
