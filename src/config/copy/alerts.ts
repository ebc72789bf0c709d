export const alerts = {
  /** Replaces the question of an alert that editors have not written. */
  question: 'Are you sure?',
  pushUserToBrowser: {
    title: 'Leave the My Orvo app and go to browser?',
    subText: undefined,
    cancelModalText: 'Cancel',
    continueModalText: 'Continue',
    errorMessage:
      'Unfortunately we have not been able to proceed with this action. Please try again later.',
  },
  dismissCustomerGuidanceTiles: {
    title: 'Delete this update?',
    subText: "Don't worry, you can always access this information in the Help Hub.",
    cancelButtonText: 'Cancel',
    confirmButtonText: 'OK',
  },
  scriptBundle: {
    failed: (reason: string) => `Failed to load bundle: ${reason}`,
    noPrNumber: 'No pr found in launch arguments',
  },
} as const;
