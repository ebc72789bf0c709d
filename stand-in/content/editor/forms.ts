/** The button that saves a form. */
export const save = { text: 'Save', active: 'Saving' };

/**
 * Asks before a form is closed with unsaved changes. `body` tells the customer what they keep if they
 * leave, such as the old name of a device.
 */
export const leaveAlert = (body: string) => ({
  heading: 'Leave without saving?',
  body,
  buttons: { '.cancel': 'Keep editing', '.confirm': 'Leave' },
});

/** Asks for confirmation before an unfinished set-up is closed. */
export const leaveSetUpAlert = {
  heading: 'Leave the set-up?',
  body: 'You can come back to it whenever you’re ready.',
  buttons: { '.cancel': 'Stay', '.confirm': 'Leave' },
};
