/** The button that saves a form. */
export const save = { text: 'Save', active: 'Saving' };

/** Asks before a form with changes is left. The body says what stays as it was. */
export const leaveAlert = (body: string) => ({
  heading: 'Leave without saving?',
  body,
  buttons: { '.cancel': 'Keep editing', '.confirm': 'Leave' },
});

/** Asks before a set-up is left half-way. */
export const leaveSetUpAlert = {
  heading: 'Leave the set-up?',
  body: 'You can come back to it whenever you’re ready.',
  buttons: { '.cancel': 'Stay', '.confirm': 'Leave' },
};
