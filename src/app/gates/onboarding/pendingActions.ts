import { ActionsEnum } from 'core/gateway/schema';

type Actions = readonly ({ name?: string | null } | null)[] | null | undefined;

const includesOneOf = (names: readonly string[]) => (actions: Actions) =>
  actions?.some((action) => names.includes(action?.name ?? '')) ?? false;

/**
 * True if the customer still has to verify their email address or prove that the account is theirs.
 */
export const hasKexActions = includesOneOf([
  ActionsEnum.VerifyEmail,
  ActionsEnum.ValidateAccountOwnership,
]);

/** True if the customer still has to complete the older of the two onboarding journeys. */
export const hasLegacyActions = includesOneOf([
  ActionsEnum.AddEmailAddress,
  ActionsEnum.LegacyVerifyEmail,
]);
