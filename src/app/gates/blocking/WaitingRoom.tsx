import { waitingRoom as texts } from 'config/copy/gates';
import { readWaitingRoom, useRemoteSetting } from 'config/remote';
import { Section } from 'design/press';
import { Text } from 'design/text';
import { sections } from 'helpers/analyticsKeys';
import { useEffect } from 'react';
import { BlockingLayout } from './BlockingLayout';
import { useWaitingRoom, WaitingRoomStatus } from './useWaitingRoom';

function describeWait(minutes = -1) {
  if (minutes > 1) return texts.remainingTimeMinutes(minutes);
  if (minutes === 1) return texts.remainingTimeMinute;
  return minutes === 0 ? texts.remainingTimeDirected : texts.remainingTimeDefault;
}

export function WaitingRoom({ navigateToApp }: { navigateToApp: () => void }) {
  const settings = readWaitingRoom(useRemoteSetting('WAITING_ROOM'));
  const { queueCountDown, waitingRoomStatus } = useWaitingRoom(settings);

  useEffect(() => {
    if (waitingRoomStatus === WaitingRoomStatus.EXEMPT) navigateToApp();
  }, [waitingRoomStatus, navigateToApp]);

  return (
    <Section name={sections.waitingRoom}>
      <BlockingLayout testID="waiting-room-screen">
        <Text
          type="body1"
          center
          role="heading"
          aria-level={1}
          testID="waiting-room-screen-heading"
        >
          {settings.message}
        </Text>
        <Text
          type="body2"
          center
          accessibilityLiveRegion="polite"
          testID="waiting-room-screen-message"
        >
          {describeWait(queueCountDown)}
        </Text>
      </BlockingLayout>
    </Section>
  );
}
