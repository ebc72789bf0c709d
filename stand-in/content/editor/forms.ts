/** The button that saves a form. */
export const save = { text: 'Save', active: 'Saving' };

/** Asks before a form with changes is left. The body says what stays as it was. */
export const leaveAlert = (body: string) => ({
  heading: 'Leave without saving?',
  body,
  buttons: { '.cancel': 'Keep editing', '.confirm': 'Leave' },
});
