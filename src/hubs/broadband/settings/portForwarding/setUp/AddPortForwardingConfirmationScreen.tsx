import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import type { BroadbandPortForwardingRuleInput } from 'core/gateway/schema';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvNavigation } from '../../../network/opening';
import { FirewallWarning } from '../../FirewallWarning';
import { useSetFirstRules } from './ruleChanges';

type Props = {
  route: {
    params?: { deviceReference?: string; portForwardingRules?: BroadbandPortForwardingRuleInput[] };
  };
};

export function AddPortForwardingConfirmationScreen({ route }: Props) {
  const { deviceReference: reference = '', portForwardingRules: rules = [] } = route.params ?? {};
  const set = useSetFirstRules(rules.length);
  const { popTo } = useCorvNavigation();
  const returnToOverview = () => popTo(ScreenNames.CORV_PORT_FORWARDING_INTRO_SCREEN);

  return (
    <CmsModal
      cmsKey={ScreenRegistry.CORV_ADD_PORT_FORWARDING_CONFIRMATION_SCREEN}
      // The rules cannot be edited while they are saved, so there is no form to return to.
      onGoBackHandle={set.isPending ? returnToOverview : undefined}
    >
      <Pod podKey=".pod" analyticsName={sections.addPortForwardingConfirmation}>
        <FirewallWarning
          confirmKey=".continue"
          cancelKey=".cancel"
          isActive={set.isPending}
          analyticsElement={elements.continue}
          onConfirm={() => set.mutate({ reference, rules })}
          testID="confirm-add-port-forwarding-button"
        />
      </Pod>
    </CmsModal>
  );
}
