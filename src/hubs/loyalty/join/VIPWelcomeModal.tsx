import { vip, vipWelcome } from 'config/copy/vip';
import { Button } from 'design/buttons';
import { ModalWithHeader } from 'design/frames';
import { Text } from 'design/text';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { Greeting } from './Greeting';
import { useLaunchNavigation } from './useLaunchNavigation';

type Params = {
  tier?: string;
  image?: { imageURL?: string };
  title?: string;
  subHeading?: string;
  /** Only the first two paragraphs are shown. A deep link can pass one paragraph as a string. */
  body?: readonly string[] | string;
};

export function VIPWelcomeModal({ route }: { route: { params?: Params } }) {
  const { tier, image, title, subHeading, body = [] } = route.params ?? {};
  const { giveWayTo } = useLaunchNavigation();
  useTrackedScreen(ScreenRegistry.VIP_WELCOME_MODAL.analyticsKey);

  const button = (
    <Button
      text={vipWelcome.button}
      accessibilityHint={vipWelcome.buttonHint}
      onPress={() => giveWayTo(ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR)}
      testID="vip-registered-welcome-modal-button"
    />
  );

  return (
    <ModalWithHeader title={tier ? `${vip.title} ${tier}` : vip.title} isFirstScreen>
      <Greeting
        image={{ url: image?.imageURL, testID: 'vip-modal-hero-content-image' }}
        heading={title}
        buttons={button}
      >
        {!!subHeading && <Text type="body1">{subHeading}</Text>}
        {[body]
          .flat()
          .slice(0, 2)
          .map((paragraph) => (
            <Text key={paragraph} type="body2">
              {paragraph}
            </Text>
          ))}
      </Greeting>
    </ModalWithHeader>
  );
}
