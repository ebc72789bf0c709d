import { Pod } from 'content/pod';
import { ErrorLayout } from 'design/status';
import { spacingScale } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';

/** The hub has answered, and knows no such device. */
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
