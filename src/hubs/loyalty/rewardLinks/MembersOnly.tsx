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
  const { getState, goBack, navigate } = useNavigation();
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
    // Above the tabs, opening the VIP tab also closes this screen. In browsers, two changes at once
    // would remove the previous screen from the history.
    if (!getState()?.routeNames.includes(ScreenNames.TAB_NAVIGATOR)) goBack();
    navigate(ScreenNames.VIP_SCREEN);
  }, mustJoin && !isOpen);

  return isOpen ? children : <ScreenWithHeader title={vip.title} goBack isLoading />;
}
