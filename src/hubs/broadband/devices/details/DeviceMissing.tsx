import { Pod } from 'content/pod';
import { ErrorLayout } from 'design/status';
import { spacingScale } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';

/** Shown if the hub has loaded but does not list the device. */
export function DeviceMissing() {
  const { popTo } = useCorvNavigation();
  return (
    <Pod podKey=".pod">
      {({ getText, getCtaText }) => (
        <ErrorLayout
          title={getText().heading}
          bodyText={getText().body}
          buttonText={getCtaText('.returnCta')}
          onPress={() => popTo(ScreenNames.CORV_DEVICES_HOME_SCREEN)}
          hideLogout
          containerStyle={{ paddingHorizontal: 0, paddingBottom: spacingScale.l }}
          testID="device-missing"
        />
      )}
    </Pod>
  );
}
