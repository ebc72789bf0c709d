export const smartHome = {
  title: 'Smart Home',
  signPostingAlert: {
    title: '"MyOrvo" would like to open "Smart Home"',
    body: 'Install and Manage Smart Tech devices and view Smart Home Insurance policy.',
    cancel: 'Cancel',
    ok: 'OK',
  },
} as const;

/** @reserved Agreed with the operator, but not used yet. */
export const smartHomeManagement = { title: 'Smart Home' } as const;

export const protect = { title: 'Protect' } as const;
