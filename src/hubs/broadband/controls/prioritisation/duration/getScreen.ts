import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';

const starting = {
  podKey: '.prioritiseDuration.pod',
  dropdownElement: elements.selectHourDropDown,
  awake: {
    entry: ScreenRegistry.CORV_SELECT_PRIORITY_DURATION,
    durationSection: sections.durationSelection,
    confirmationSection: sections.durationSelectionConfirmation,
  },
  paused: {
    entry: ScreenRegistry.CORV_SELECT_PRIORITY_DURATION_PAUSED_DEVICE,
    durationSection: sections.durationSelection,
    confirmationSection: sections.managePausedDevice,
  },
};

const extending = {
  podKey: '.extendDuration.pod',
  dropdownElement: elements.selectExtendByDropDown,
  awake: {
    entry: ScreenRegistry.CORV_SELECT_EXTEND_DURATION,
    durationSection: sections.extendBySelectDuration,
    confirmationSection: sections.extendBySelectDurationConfirmation,
  },
  paused: {
    entry: ScreenRegistry.CORV_SELECT_EXTEND_DURATION_PAUSED_DEVICE,
    durationSection: sections.managePausedDeviceDuration,
    confirmationSection: sections.managePrioritisationPausedDevice,
  },
};

/** Returns the content keys and analytics names for one of the screen's four variants. */
export function getScreen(isExtendingPrioritisation: boolean, isPaused: boolean) {
  const { awake, paused, ...shared } = isExtendingPrioritisation ? extending : starting;
  return { ...shared, ...(isPaused ? paused : awake) };
}
