import { useNavigation } from '@react-navigation/native';
import { vip } from 'config/copy/vip';
import { vipRegisteredStatusSelector } from 'core/loyalty';
import { useVipStatusQuery } from 'core/operations/vipStatus.generated';
import { ScreenWithHeader } from 'design/frames';
import { useRedirect } from 'design/navigation/useRedirect';
import { ScreenNames } from 'helpers/screens';
import { type PropsWithChildren, useState } from 'react';

/**
 * Shows a reward to members, and also if the status is not available. Sends everyone else to the
 * VIP tab, which explains how to join.
 */
export function MembersOnly({ children }: PropsWithChildren) {
  const { getParent, goBack, navigate } = useNavigation();
  const { data, isFetching, isSuccess } = useVipStatusQuery(
    {},
    { select: vipRegisteredStatusSelector },
  );
  const isMember = data?.status === true;
  const mustJoin = !isMember && !isFetching && isSuccess;

  // Stored, so that a later refetch does not close the reward.
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen && !mustJoin && (isMember || !isFetching)) setIsOpen(true);

  useRedirect(() => {
    // Opening the VIP tab closes all screens above the tabs, but none inside another tab. Above the
    // tabs, going back as well would remove the previous screen from a browser's history.
    if (getParent()?.getState()?.type === 'tab') goBack();
    navigate(ScreenNames.VIP_SCREEN);
  }, mustJoin && !isOpen);

  return isOpen ? children : <ScreenWithHeader title={vip.title} goBack isLoading />;
}
