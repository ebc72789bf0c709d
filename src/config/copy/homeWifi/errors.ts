export const errors = {
  mutationAlert: {
    heading: 'Something went wrong',
    body: 'Your request couldn’t be processed. Please close this message and try again.',
    cta: 'Close',
  },
} as const;
