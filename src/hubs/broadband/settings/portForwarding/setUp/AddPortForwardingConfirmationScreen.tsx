import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import type { BroadbandPortForwardingRuleInput } from 'core/gateway/schema';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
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

  return (
    <CmsModal cmsKey={ScreenRegistry.CORV_ADD_PORT_FORWARDING_CONFIRMATION_SCREEN}>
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
