import { components } from 'config/copy/components';
import { BroadbandPortForwardingProtocol as Protocol } from 'core/gateway/schema';
import { ButtonWithIcon } from 'design/buttons';
import { Dropdown } from 'design/dropdown';
import { Trash } from 'design/icons';
import { OutlinedTextInput, ValidationText } from 'design/inputs';
import { CSMaskWrapper, Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { removeNonNumerical } from 'helpers/text';
import { useState } from 'react';
import { View } from 'react-native';
import { PortForwardingRule } from '../../../network/model';
import { convertNumberToString, validatePortNumber } from './portRules';

type Props = {
  portDetails: PortForwardingRule;
  portIndex?: number;
  errorText?: string;
  onChange(rule: PortForwardingRule): void;
  onDelete(reference: string): void;
};

const { labels, protocols } = components.portDetails;

const protocolOptions = [Protocol.TcpAndUdp, Protocol.Tcp, Protocol.Udp].map((protocol) => ({
  protocol,
  text: protocols[protocol],
}));

const toEntry = ({ startPort, endPort, protocol = Protocol.TcpAndUdp }: PortForwardingRule) => ({
  start: convertNumberToString(startPort) ?? '',
  end: convertNumberToString(endPort) ?? '',
  protocol: protocol in protocols ? protocol : Protocol.TcpAndUdp,
});

/** Edits one rule. Keeps the digits as typed, until the component gets a new `key`. */
export function PortDetail({ portDetails, portIndex = 0, errorText, onChange, onDelete }: Props) {
  const styles = useThemedStyles(createStyles);
  // With large text, five digits do not fit into half a row.
  const isStacked = useIsFontScaled();
  const { reference, isPortRange } = portDetails;
  const [entry, setEntry] = useState(() => toEntry(portDetails));

  function edit(change: Partial<typeof entry>) {
    const { start, end, protocol } = { ...entry, ...change };
    const startPort = validatePortNumber(start);
    const endPort = isPortRange ? validatePortNumber(end) : startPort;
    onChange(new PortForwardingRule({ reference, isPortRange, startPort, endPort, protocol }));
    setEntry({ start, end, protocol });
  }

  const getAccessibilityLabel = (label: string, value = '') =>
    `${value} ${label} ${portIndex + 1}`.trim();

  const renderInput = (port: 'start' | 'end', title: string, analyticsElement: string) => (
    <OutlinedTextInput
      title={title}
      value={entry[port]}
      onChangeText={(text) => edit({ [port]: removeNonNumerical(text) })}
      keyboardType="numeric"
      returnKeyType="done"
      state={errorText ? 'error' : 'regular'}
      accessibilityRole="text"
      accessibilityLabel={getAccessibilityLabel(title, entry[port])}
      analyticsElement={analyticsElement}
      style={!isStacked && styles.input}
    />
  );

  return (
    <View>
      <ButtonWithIcon
        text={labels.removeRule}
        textType="screenSubHeading"
        trailingIcon={Trash}
        accessibilityLabel={getAccessibilityLabel(labels.removeRule)}
        analyticsElement={elements.removePort}
        onPress={() => onDelete(reference)}
        containerStyle={styles.remove}
        testID={`remove-port-${reference}`}
      />
      <View style={isStacked ? styles.stack : styles.row}>
        {isPortRange ? (
          <>
            {renderInput('start', labels.startPort, elements.portStart)}
            <Text type="body2" style={!isStacked && styles.to}>
              {labels.portRange}
            </Text>
            {renderInput('end', labels.endPort, elements.portEnd)}
          </>
        ) : (
          renderInput('start', labels.singlePort, elements.portRange)
        )}
      </View>
      {errorText ? (
        // The text may name the device that uses the port.
        <CSMaskWrapper isPII>
          <ValidationText text={errorText} />
        </CSMaskWrapper>
      ) : (
        <View style={styles.gap} />
      )}
      <Dropdown
        items={protocolOptions}
        initialValue={protocolOptions.findIndex(({ protocol }) => protocol === entry.protocol)}
        onPress={({ item }) => edit({ protocol: item.protocol })}
        label={labels.dropdown}
        alwaysShowLabel
        accessibilityLabel={getAccessibilityLabel(labels.dropdown)}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  remove: { alignSelf: 'flex-end', gap: spacing.s, marginBottom: spacing.xs },
  stack: { gap: spacing.s },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.sm },
  input: { flex: 1 },
  to: { marginBottom: spacing.m },
  gap: { height: spacing.m },
}));
