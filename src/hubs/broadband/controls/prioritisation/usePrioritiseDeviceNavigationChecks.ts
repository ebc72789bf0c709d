import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/opening';
import { IssueEntries } from './issues/IssueEntries';
import type { IssueParams, PriorityParams } from './params';
import { useSignalCheck } from './useSignalCheck';

type Candidate = Omit<PriorityParams, 'deviceMacAddress'> & {
  macAddress?: string;
  groupReference?: string;
  criteria?: { isConnectedToExtender?: boolean; isDowntimeActive?: boolean };
};

/**
 * Checks the device, then opens either the choice of a duration or a screen that explains an issue.
 */
export function usePrioritiseDeviceNavigationChecks({
  macAddress = '',
  groupReference,
  criteria,
  isExtendingPrioritisation = false,
  prioritisationEndTime,
}: Candidate) {
  const navigation = useCorvNavigation();
  const { refetch: checkSignal, isFetching } = useSignalCheck(macAddress);

  async function findIssue(): Promise<IssueParams | undefined> {
    if (criteria?.isDowntimeActive) {
      return { issueType: IssueEntries.IN_DOWNTIME_SCHEDULE, groupReference };
    }
    if (criteria?.isConnectedToExtender) return { issueType: IssueEntries.CONNECTED_TO_POD };

    // After a failed request, `data` still holds the previous result. Ignore that result, because a
    // weak signal in the past must not stop the customer now.
    const { isSuccess, data } = await checkSignal();
    return isSuccess && data.isSignalWeak ? { issueType: IssueEntries.WEAK_SIGNAL } : undefined;
  }

  async function getNavigationScreenAndParams() {
    const params = {
      deviceMacAddress: macAddress,
      isExtendingPrioritisation,
      prioritisationEndTime,
    };
    const issue = await findIssue();
    return issue
      ? { screen: ScreenNames.CORV_DEVICE_PRIORITISATION_ISSUES, params: { ...params, ...issue } }
      : { screen: ScreenNames.CORV_SELECT_PRIORITY_DURATION, params };
  }

  async function checkAndContinue() {
    const { screen, params } = await getNavigationScreenAndParams();
    if (navigation.isFocused()) navigation.navigate(screen, params);
  }

  return { checkAndContinue, isFetching };
}
