import { PodButton } from 'content/buttons';
import { setAccessibilityFocus } from 'design/focus';
import type { FormErrors } from 'design/forms/findErrors';
import { themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { Fragment, useRef } from 'react';
import { View } from 'react-native';
import type { PortForwardingRule } from '../../../network/model';
import { PortDetail } from './PortDetail';
import { generateNewRule } from './portRules';
import { SummaryOfPorts } from './SummaryOfPorts';
import { getRuleError } from './setUpPortForwardScreenSchema';

type Props = {
  rules: readonly PortForwardingRule[];
  errors: FormErrors;
  onChange(rules: PortForwardingRule[]): void;
};

const additions = [
  { ctaKey: '.addPortNumber', analyticsElement: elements.addPortNumber, isPortRange: false },
  { ctaKey: '.addPortRange', analyticsElement: elements.addPortRange, isPortRange: true },
];

/** Renders an editor for each rule of a device, buttons that add a rule, and a summary. */
export function RuleList({ rules, errors, onChange }: Props) {
  const styles = useThemedStyles(createStyles);
  const additionsView = useRef<View>(null);

  function remove(rule: PortForwardingRule) {
    onChange(rules.filter((each) => each !== rule));
    // Moves the focus, because the pressed button disappears with its rule.
    setAccessibilityFocus(additionsView);
  }

  return (
    <>
      <Divider />
      {rules.map((rule, index) => (
        <Fragment key={rule.reference}>
          <PortDetail
            portDetails={rule}
            portIndex={index}
            errorText={getRuleError(errors, index)}
            onChange={(edited) => onChange(rules.map((each) => (each === rule ? edited : each)))}
            onDelete={() => remove(rule)}
          />
          <Divider viewStyle={styles.divider} />
        </Fragment>
      ))}
      <View ref={additionsView} collapsable={false} style={styles.additions}>
        {additions.map(({ isPortRange, ...button }) => (
          <PodButton
            key={button.ctaKey}
            {...button}
            type="secondary"
            onPress={() => onChange([...rules, generateNewRule(isPortRange)])}
          />
        ))}
      </View>
      {rules.some((rule) => rule.hasStartAndEndPortNumbers) && (
        <SummaryOfPorts rules={rules} errors={errors} />
      )}
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  divider: { marginTop: spacing.s },
  // Offsets the buttons' own margins.
  additions: { marginHorizontal: -spacing.s },
}));
