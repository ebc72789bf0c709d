import { getLoadState } from 'core/getLoadState';
import { type ActionsQuery, useActionsQuery } from 'core/operations/actions.generated';

const DISPLAY_PROTECT_MANAGE_TILE = 'display-protect-manage-tile';
const DISPLAY_PROTECT_PROSPECT_TILE = 'display-protect-prospect-tile';

/** Only the first action counts. An answer that names none leaves room for the offer. */
export function decideInsurance(answer: ActionsQuery | undefined) {
  const name = answer?.actions?.[0]?.name;
  const namesNone = !!answer && !answer.actions?.length;
  return {
    isProtectTileEnabled: name === DISPLAY_PROTECT_MANAGE_TILE,
    isPromoCardEnabled: name === DISPLAY_PROTECT_PROSPECT_TILE || namesNone,
  };
}

/** What the gateway wants this customer to see of the home insurance. */
export function useInsuranceAction() {
  const actions = useActionsQuery({ context: 'smartHome' });
  return { ...decideInsurance(actions.data), isLoading: getLoadState(actions).isFirstLoad };
}
