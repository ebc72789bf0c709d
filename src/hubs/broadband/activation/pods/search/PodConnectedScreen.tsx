import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, PodText } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { ExtenderList } from '../../../network/cards';
import { useConfirmBeforeClosing } from '../../../network/opening';
import { useHubPage } from '../../../network/provider';
import { ModalForm } from '../../../network/views';
import { Headline } from '../../views/Headline';

type Props = { route: { params?: { referenceIds?: readonly string[] } } };

const entry = ScreenRegistry.CORV_POD_CONNECTED_MODAL;

/** Lists the Wi-Fi pods that have come online. The customer can name each one. */
export function PodConnectedScreen({ route }: Props) {
  const { referenceIds = [] } = route.params ?? {};
  const { hub, frame, refresh } = useHubPage();
  const exit = useConfirmBeforeClosing();
  const pods = hub?.filterConnectedExtenders(referenceIds) ?? [];

  const catchUp = useEffectEvent(refresh);
  useEffect(() => void catchUp(), []);

  return (
    <CmsModal {...frame} cmsKey={entry} {...exit}>
      <Pod podKey=".pod" analyticsName={sections.renamePod}>
        <ModalForm
          buttons={
            <PodButton
              ctaKey={pods.length > 1 ? 'success-multiple' : 'success'}
              analyticsElement={elements.finish}
            />
          }
        >
          <Headline testID="pod-connected-heading" />
          <PodText component="body" type="body2" center testID="pod-connected-body" />
          <PodSection sectionKey={`${entry.name}.section`} analyticsName={sections.networkHubs}>
            <View>
              <ExtenderList extenders={pods} nextScreen={ScreenNames.CORV_POD_RENAME_MODAL} />
            </View>
          </PodSection>
          <PodButton ctaKey="failure" type="plain" analyticsElement={elements.podNotAppearing} />
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}
