import type { PlanFragment } from 'core/operations/mobile/mobile.generated';
import { BaseCollection } from 'helpers/BaseCollection';
import { partition } from 'helpers/partition';
import { Plan } from './Plan';

const MAX_SIMS = 7;

export class Plans extends BaseCollection<Partial<PlanFragment>, Plan> {
  constructor(records?: readonly (Partial<PlanFragment> | null)[] | null) {
    super(Plan, records);
  }

  get orderPreactiveFirst() {
    return partition(this.all, (plan) => plan.isPreactive).flat();
  }

  get hasMaxSims() {
    return this.size >= MAX_SIMS;
  }

  get hasOnlyUnlimitedPlans() {
    return this.all.every((plan) => plan.isUnlimited);
  }

  get hasActivePlan() {
    return this.all.some((plan) => plan.isActive);
  }

  get hasVisibleSims() {
    return this.size > 0;
  }

  /**
   * The active plans with a data limit. Not all of them can receive saved data: the gateway lists
   * those that can in `eligiblePlans`.
   */
  get activeLimitedPlans() {
    return this.all.filter((plan) => plan.canReceiveData);
  }

  /** Returns the plans in the order of the collection, not in the order of the ids. */
  getPlansById(ids: readonly string[]) {
    return this.all.filter((plan) => ids.includes(plan.id));
  }
}
