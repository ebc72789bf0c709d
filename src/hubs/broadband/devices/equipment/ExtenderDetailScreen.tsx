import { CmsScreenWithHeader } from 'content/frames';
import { Pod } from 'content/pod';
import { ScreenRegistry } from 'helpers/screens';
import { useHubPage } from '../../network/provider';
import { RegisteredExtender } from './RegisteredExtender';
import { UnregisteredExtender } from './UnregisteredExtender';

/** For a Wi-Fi pod that is not registered with the hub yet, `reference` is its serial number. */
type Props = { route: { params?: { reference?: string } } };

export function ExtenderDetailScreen({ route }: Props) {
  const { reference = '' } = route.params ?? {};
  const { hub, frame, refresh } = useHubPage({ isInTab: true });
  const extender = hub?.findExtenderBy(reference);

  return (
    <CmsScreenWithHeader
      {...frame}
      cmsKey={ScreenRegistry.CORV_EXTENDER_DETAIL_SCREEN}
      title={hub && (extender?.displayName ?? reference)}
      isTitlePII
      goBack
      onRefreshPull={refresh}
      testID="extender-detail-screen"
    >
      <Pod podKey=".pod">
        {extender ? (
          <RegisteredExtender extender={extender} />
        ) : (
          <UnregisteredExtender serialNumber={reference} />
        )}
      </Pod>
    </CmsScreenWithHeader>
  );
}
