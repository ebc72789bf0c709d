import { useFocusEffect } from '@react-navigation/native';
import { KovaRemoteConfig, readHomeScreenAlert } from 'config/remote';
import { ActionTile } from 'content/actionCard/ActionTile';
import { Section } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { ValidAppActions } from 'webPages/actions/urlAction';

const name = sections.serviceAlertTile;

/**
 * Shows a message to all customers, for example about an outage. Reads the message only when the
 * screen gains focus, so that it never changes while somebody is reading it.
 */
export function ServiceAlertTile() {
  const styles = useThemedStyles(createStyles);
  const [text, setText] = useState(KovaRemoteConfig.HOME_SCREEN_ALERT);
  useFocusEffect(useCallback(() => setText(KovaRemoteConfig.HOME_SCREEN_ALERT), []));
  const alert = readHomeScreenAlert(text);

  return (
    <View style={[styles.container, alert && styles.filled]} testID="service-alert-tile-container">
      {alert && (
        <Section name={name}>
          <ActionTile
            isCritical
            heading={alert.heading}
            description={alert.description}
            ctaContent={
              alert.url
                ? { id: name, type: ValidAppActions.OPEN_IN_APP, url: alert.url }
                : undefined
            }
            analyticsElement={name}
          />
        </Section>
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  container: { marginHorizontal: spacing.l },
  filled: { paddingTop: spacing.m },
}));
