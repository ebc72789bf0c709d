import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { PodButton } from 'content/buttons';
import { Text } from 'design/text';
import { elements } from 'helpers/analyticsKeys';
import { noop } from 'helpers/values';
import { shareSheet } from 'platform/shareSheet';
import { useState } from 'react';
import type { Credentials } from '../useWifiCredentials';

const texts = wifiSettings.shareWifi;

export function ShareButton({ ssid, password }: Credentials) {
  const [isCopied, setIsCopied] = useState(false);

  const onShare = () =>
    shareSheet
      .shareText(texts.shareWifiMessage(ssid, password))
      .then((outcome) => setIsCopied(outcome === 'copied'), noop);

  return (
    <>
      <PodButton
        ctaKey=".more"
        type="secondary"
        disabled={!ssid}
        analyticsElement={elements.moreSharingOptions}
        onPress={onShare}
      />
      {/* A toast would be hidden behind the sheet. */}
      {isCopied && (
        <Text type="body2" accessibilityRole="alert" center>
          {texts.copiedInstead}
        </Text>
      )}
    </>
  );
}
