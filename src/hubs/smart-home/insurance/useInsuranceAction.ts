import { getLoadState } from 'core/loading/getLoadState';
import { type ActionsQuery, useActionsQuery } from 'core/operations/actions.generated';

const DISPLAY_PROTECT_MANAGE_TILE = 'display-protect-manage-tile';
const DISPLAY_PROTECT_PROSPECT_TILE = 'display-protect-prospect-tile';

/**
 * Decides which insurance tile to show, based on the first action in the gateway's response. If the
 * response contains no action, the offer is shown.
 */
export function decideInsurance(response: ActionsQuery | undefined) {
  const name = response?.actions?.[0]?.name;
  const hasNoActions = !!response && !response.actions?.length;
  return {
    isProtectTileEnabled: name === DISPLAY_PROTECT_MANAGE_TILE,
    isPromoCardEnabled: name === DISPLAY_PROTECT_PROSPECT_TILE || hasNoActions,
  };
}

/** Returns which insurance tile the gateway has chosen for this customer. */
export function useInsuranceAction() {
  const actions = useActionsQuery({ context: 'smartHome' });
  return { ...decideInsurance(actions.data), isLoading: getLoadState(actions).isFirstLoad };
}
