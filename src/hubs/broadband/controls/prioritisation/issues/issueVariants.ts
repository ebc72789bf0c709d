import { sections } from 'helpers/analyticsKeys';
import { type ScreenEntry, ScreenRegistry } from 'helpers/screens';
import { IssueEntries } from './IssueEntries';

type Variant = { entry: ScreenEntry; section: string };

const issues: Partial<Record<string, { starting: Variant; extending: Variant }>> = {
  [IssueEntries.WEAK_SIGNAL]: {
    starting: {
      entry: ScreenRegistry.CORV_PRIORITISATION_ISSUE_WEAK_SIGNAL,
      section: sections.devicePriorityManagePoorWifiConnection,
    },
    extending: {
      entry: ScreenRegistry.CORV_EXTEND_ISSUE_WEAK_SIGNAL,
      section: sections.manageExtendDevicePriorityPoorWifiConnection,
    },
  },
  [IssueEntries.CONNECTED_TO_POD]: {
    starting: {
      entry: ScreenRegistry.CORV_PRIORITISATION_ISSUE_CONNECTED_TO_POD,
      section: sections.connectedToPodDeviceManagement,
    },
    extending: {
      entry: ScreenRegistry.CORV_EXTEND_ISSUE_CONNECTED_TO_POD,
      section: sections.manageDevicePrioritisationConnectedToPod,
    },
  },
  [IssueEntries.IN_DOWNTIME_SCHEDULE]: {
    starting: {
      entry: ScreenRegistry.CORV_PRIORITISATION_ISSUE_IN_DOWNTIME_SCHEDULE,
      section: sections.devicePrioritisationManageDowntime,
    },
    extending: {
      entry: ScreenRegistry.CORV_EXTEND_ISSUE_IN_DOWNTIME_SCHEDULE,
      section: sections.managePrioritisationEndDowntimeSchedule,
    },
  },
};

/** Returns the content keys and analytics names for an issue, or undefined for an unknown one. */
export function getIssueVariant(issueType: string, isExtending: boolean) {
  const issue = issues[issueType];
  if (!issue) return undefined;
  return isExtending
    ? { ...issue.extending, podKey: `.${issueType}.extend` }
    : { ...issue.starting, podKey: `.${issueType}` };
}
