import type { SimPosition } from '../../ground/simPosition';

/** What the screens of one plan are opened with. */
export type PlanScreenProps = { route: { params?: { sid?: string; simPosition?: SimPosition } } };
