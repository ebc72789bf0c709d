import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { PodSection, SectionText } from 'content/pod';
import type { FormErrors } from 'design/forms/findErrors';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { View } from 'react-native';
import type { PortForwardingRule } from '../../../network/model';
import { getRuleError } from './setUpPortForwardScreenSchema';

type Props = { rules: readonly PortForwardingRule[]; errors: FormErrors };

const texts = wifiSettings.portForwarding.summaryOfPorts;

/** Lists the valid rules as they will be saved. */
export function SummaryOfPorts({ rules, errors }: Props) {
  const styles = useThemedStyles(createStyles);
  const soundRules = rules.filter((_, index) => getRuleError(errors, index) === undefined);

  return (
    <PodSection sectionKey="summaryOfPorts" style={styles.summary} testID="summary-of-ports">
      <SectionText component="heading" type="screenHeading" />
      <Divider />
      {soundRules.map(({ reference, startPort, endPort, isPortRange, protocol }) => (
        <View key={reference} accessible style={styles.row} testID={reference}>
          <View style={styles.bullet} />
          <Text type="body2" bold>
            {texts.portNumbers(startPort, endPort, isPortRange)}
          </Text>
          <Text type="body2">{protocol && texts.protocol(protocol)}</Text>
        </View>
      ))}
    </PodSection>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  summary: { gap: spacing.s },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  bullet: {
    width: 6,
    height: 6,
    marginRight: spacing.sm,
    borderRadius: 3,
    backgroundColor: colors.grey70,
  },
}));
