import { podSuccess } from 'config/copy/homeWifi/installation';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { Button } from 'design/buttons';
import { TickInDisc } from 'design/icons';
import { Text } from 'design/text';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { setScreenBehindFlow, useCorvNavigation } from '../../../network/opening';
import { ModalForm } from '../../../network/views';
import { Figure } from '../../views/Figure';
import { HeaderIcon } from '../../views/HeaderIcon';
import { Headline } from '../../views/Headline';

type Props = { route: { params?: { podName?: string } } };

const entry = ScreenRegistry.CORV_POD_SUCCESS_MODAL;

/**
 * Returns new params each time, because the navigation library ignores those that it has already
 * followed.
 */
const toDevices = () => ({
  screen: ScreenNames.CORV_SCREEN_NAVIGATOR,
  params: { screen: ScreenNames.CORV_DEVICES_HOME_SCREEN, pop: true },
});

export function PodSuccessScreen({ route }: Props) {
  const { podName } = route.params ?? {};
  const navigation = useCorvNavigation();

  function finish() {
    setScreenBehindFlow(navigation, toDevices());
    navigation.close();
  }

  return (
    <CmsModal cmsKey={entry}>
      <Pod podKey=".pod" analyticsName={sections.podSuccess}>
        <ModalForm
          buttons={
            <Button
              text={podSuccess.finish}
              analyticsElement={elements.finish}
              onPress={finish}
              testID="finish"
            />
          }
        >
          <HeaderIcon Icon={TickInDisc} size={36} state="positive" testID="tick-badge" />
          <Headline testID="pod-success-heading" />
          <Figure mediaKey={`${entry.name}.media`} />
          {!!podName && (
            <Text type="heading2" bold center isPII>
              {podName}
            </Text>
          )}
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}
