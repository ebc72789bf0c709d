import { PodButton } from 'content/buttons';
import type { FormErrors } from 'design/forms/findErrors';
import { themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { Fragment } from 'react';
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

/** An editor for each rule of a device, the ways to add one, and what they come to. */
export function RuleList({ rules, errors, onChange }: Props) {
  const styles = useThemedStyles(createStyles);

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
            onDelete={() => onChange(rules.filter((each) => each !== rule))}
          />
          <Divider viewStyle={styles.divider} />
        </Fragment>
      ))}
      <View style={styles.additions}>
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
  // Buttons bring margins of their own.
  additions: { marginHorizontal: -spacing.s },
}));
