import { PodButton } from 'content/buttons';
import { Pod, PodText } from 'content/pod';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { spacingScale } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { useCorvNavigation } from '../../network/opening';

const FADE_DURATION = 2000;

/** Fades in when the activation takes longer than usual. */
export function LongWaitHelp() {
  const { nav } = useCorvNavigation();
  const { isCorvaneAccountActivated, isHubFirmwareSupported } = useCorvane();
  const isMotionReduced = useIsMotionReduced();
  const [opacity] = useState(() => new Animated.Value(isMotionReduced ? 1 : 0));

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: FADE_DURATION,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);

  const screen =
    isCorvaneAccountActivated && !isHubFirmwareSupported
      ? ScreenNames.CORV_FIRMWARE_UPDATE_HELP_MODAL
      : ScreenNames.CORV_ACTIVATION_HELP_MODAL;

  return (
    <Animated.View style={{ opacity, marginTop: spacingScale.s }}>
      <Pod
        podKey={ScreenNames.CORV_HUB_ACTIVATING_MODAL}
        analyticsName={sections.hubOnboardingHelp}
      >
        <PodText component="disclaimer" type="body2" center testID="subtext-text" />
        <PodButton
          ctaKey="get-help"
          type="plain"
          analyticsElement={elements.getHelp}
          onPress={() => nav({ screen })}
        />
      </Pod>
    </Animated.View>
  );
}
