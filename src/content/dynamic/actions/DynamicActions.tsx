import { dynamicAction } from 'config/copy/contentScreens';
import { Section } from 'design/press';
import { BusyButton } from 'design/spinners';
import { sections } from 'helpers/analyticsKeys';
import { actionKinds } from './actionKinds';
import { isClaim } from './callbacks';
import type { DynamicAction } from './dynamicAction';
import { useActionTools } from './useActionTools';

type Props = { actions: readonly DynamicAction[]; modal?: boolean };

/**
 * Renders the buttons of an article's footer. The first action is the primary button. If that
 * action renders nothing, there is no primary button.
 */
export function DynamicActions({ actions, modal }: Props) {
  const tools = useActionTools(modal);

  const buttons = actions.map((action, position) => {
    if (!action.action) return null;
    const { name, hint, fallbackText, press } = actionKinds[action.action];
    const text = action.data.buttonText || fallbackText;
    if (text === undefined) return null;
    return (
      <BusyButton
        // biome-ignore lint/suspicious/noArrayIndexKey: a footer can contain the same tag twice
        key={`action_${position}`}
        type={position === 0 ? 'primary' : 'secondary'}
        text={text}
        isBusy={tools.isClaiming && isClaim(action)}
        onPress={() => press(action, tools)}
        accessibilityLabel={text}
        accessibilityHint={dynamicAction[hint].accessibilityHint}
        analyticsElement={action.taggedTask}
        testID={action.data.testId ?? name}
      />
    );
  });

  return <Section name={sections.customerActions}>{buttons}</Section>;
}
