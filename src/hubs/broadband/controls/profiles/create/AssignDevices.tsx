import type { ContentSection } from 'core/content';
import { SimpleList } from 'design/lists';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { fillTemplate } from 'helpers/templates';
import type { Device } from 'hubs/broadband/network/model';
import { View } from 'react-native';
import { mapDevicesToListItem } from './mapDevicesToListItem';

type Props = {
  content?: Pick<ContentSection, 'heading' | 'sub_heading' | 'body_text'>;
  groupName: string;
  devices: readonly Device[];
  collapsedDeviceListLength: number;
  /** The references of the ticked devices. */
  selection: readonly string[];
  analyticsElement: string;
  onSelect(isSelected: boolean, reference: string): void;
};

/** Renders a list of devices that can be ticked for a new profile, with headings from the CMS. */
export function AssignDevices({
  content = {},
  groupName,
  devices,
  collapsedDeviceListLength,
  selection,
  ...list
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { heading, sub_heading, body_text } = content;
  const named = (text: string) => fillTemplate(text, { profile: groupName });

  return (
    <View style={styles.list}>
      {!!heading && (
        <Text type="body1" bold isPII accessibilityRole="header" aria-level={2}>
          {named(heading)}
        </Text>
      )}
      {!!sub_heading && (
        <Text type="body2" isPII>
          {named(sub_heading)}
        </Text>
      )}
      {!!body_text && <Text type="body2">{body_text}</Text>}
      <SimpleList
        {...list}
        data={mapDevicesToListItem(devices)}
        selectable
        selectedIds={selection}
        collapsible
        collapsedThreshold={collapsedDeviceListLength}
        showDivider={false}
        isListItemPII
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({ list: { gap: spacing.s } }));
