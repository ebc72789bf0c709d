import { downtimeSchedules } from 'config/copy/homeWifi/downtime';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';

const texts = downtimeSchedules.setScreenTime;

/** The content and analytics names for creating and for editing a schedule. */
export const modes = {
  create: {
    cmsKey: ScreenRegistry.CORV_SET_SCREEN_TIME_MODAL,
    podKey: '.createschedule',
    trackedScreen: screens.setDowntimeCreate,
    submitKey: '.createdowntimeschedule',
    submitElement: elements.createSetDowntime,
    successMessage: texts.createSuccessToastMessage,
    successSection: sections.createDowntimeSchedule,
  },
  edit: {
    cmsKey: ScreenRegistry.CORV_SET_SCREEN_TIME_MODAL_EDIT,
    podKey: '.SetScreenTime',
    trackedScreen: screens.setDowntimeEdit,
    submitKey: '.savechanges',
    submitElement: elements.editSetDowntime,
    successMessage: texts.editSuccessToastMessage,
    successSection: sections.updateDowntimeSchedule,
  },
} as const;
