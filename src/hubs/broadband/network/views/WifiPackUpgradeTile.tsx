import { PodButton } from 'content/buttons';
import { Pod } from 'content/pod';
import { labelOnPhones, Text } from 'design/text';
import { UtilityTile } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import type { StyleProp, ViewStyle } from 'react-native';
import { useCorvNavigation } from '../opening';
import { useCorvContext } from '../provider';

type Props = { podKey?: string; outerStyles?: StyleProp<ViewStyle> };

/** Offers the Wi-Fi pack, with the text from the current page's content. */
export function WifiPackUpgradeTile({ podKey = '.upsellPod', outerStyles }: Props) {
  const { navigate } = useCorvNavigation();
  const { awaitsWifiPack } = useCorvContext();
  if (awaitsWifiPack) return null;
  return (
    <Pod podKey={podKey} style={outerStyles}>
      {({ getText }) => (
        <PodButton ctaKey=".cta">
          {({ text, description, url, media }) => (
            <UtilityTile
              title={text ?? ''}
              iconUrl={media?.[0]?.asset?.url}
              gradientStyle="bbPrimaryGradient"
              applyImageGradient={false}
              accessibilityLabel={labelOnPhones(`${text ?? ''}. ${description ?? ''}`)}
              analyticsElement={elements.wifiPackUpsell}
              onPress={() =>
                navigate(ScreenNames.WEB_VIEW_MODAL, { title: getText().heading, url })
              }
              testID="wifi-pack-upgrade-tile"
            >
              <Text type="body2">{description}</Text>
            </UtilityTile>
          )}
        </PodButton>
      )}
    </Pod>
  );
}
