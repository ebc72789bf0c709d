/** The alert before an unfinished hub set-up is closed. */
export const finishLater = {
  heading: 'Finish setting up later?',
  body: 'Your WiFi is working. You can do the rest from the Broadband tab.',
  buttons: { '.cancel': 'Keep going', '.confirm': 'Finish later' },
};
