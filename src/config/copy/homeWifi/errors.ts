export const errors = {
  mutationAlert: {
    heading: 'Something went wrong',
    body: 'Your request couldn’t be processed. Please close this message and try again.',
    cta: 'Close',
  },
  leavingWithUnknownResult: {
    title: 'Leave this page?',
    body: 'We’re not sure if your last change was saved. Please check it again in a minute.',
  },
} as const;
