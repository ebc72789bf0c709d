import { useFocusEffect } from '@react-navigation/native';
import { KovaRemoteConfig, readJson } from 'config/remote';
import { ActionTile } from 'content/actionCard/ActionTile';
import { Section } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { isRecord, noop } from 'helpers/values';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { ValidAppActions } from 'web/actions/urlAction';

const name = sections.serviceAlertTile;

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

function readAlert(text: string) {
  const alert = readJson(text, isRecord, undefined, noop);
  return {
    heading: asText(alert?.heading),
    description: asText(alert?.description),
    url: asText(alert?.url),
  };
}

/**
 * Shows a message to all customers, for example about an outage. Reads the message only when the
 * screen gains focus, so that it never changes while somebody is reading it.
 */
export function ServiceAlertTile() {
  const styles = useThemedStyles(createStyles);
  const [text, setText] = useState(KovaRemoteConfig.HOME_SCREEN_ALERT);
  useFocusEffect(useCallback(() => setText(KovaRemoteConfig.HOME_SCREEN_ALERT), []));
  const { heading, description, url } = readAlert(text);

  return (
    <View
      style={[styles.container, !!heading && styles.filled]}
      testID="service-alert-tile-container"
    >
      {!!heading && (
        <Section name={name}>
          <ActionTile
            isCritical
            heading={heading}
            description={description}
            ctaContent={url ? { id: name, type: ValidAppActions.OPEN_IN_APP, url } : undefined}
            analyticsElement={name}
          />
        </Section>
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  container: { marginHorizontal: spacing.l },
  filled: { marginTop: spacing.m },
}));
