import { ActionsEnum } from 'core/gateway/schema';

type Actions = readonly ({ name?: string | null } | null)[] | null | undefined;

const includesOneOf = (names: readonly string[]) => (actions: Actions) =>
  actions?.some((action) => names.includes(action?.name ?? '')) ?? false;

/** The customer has still to prove that the e-mail address, or the account, is theirs. */
export const hasKexActions = includesOneOf([
  ActionsEnum.VerifyEmail,
  ActionsEnum.ValidateAccountOwnership,
]);

/** What the older of the site's two onboarding journeys takes care of. */
export const hasLegacyActions = includesOneOf([
  ActionsEnum.AddEmailAddress,
  ActionsEnum.LegacyVerifyEmail,
]);
