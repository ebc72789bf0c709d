import type { ContentSection } from 'core/content';
import { InfoTile } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { useConnectDevice } from '../../network/opening';

type Props = { content?: Pick<ContentSection, 'heading'>; isVisible?: boolean };

/** Offers help with connecting a device that is missing from the device lists. */
export function MissingDevice({ content, isVisible = true }: Props) {
  const connectDevice = useConnectDevice();
  if (!isVisible) return null;

  return (
    <InfoTile
      text={content?.heading ?? ''}
      analyticsElement={elements.missingDevice}
      onPress={connectDevice}
      testID="missing-device"
    />
  );
}
