export const smartHome = {
  title: 'Smart Home',
  signPostingAlert: {
    title: '"MyOrvo" would like to open "Smart Home"',
    body: 'Install and Manage Smart Tech devices and view Smart Home Insurance policy.',
    cancel: 'Cancel',
    ok: 'OK',
  },
} as const;

export const smartHomeManagement = { title: 'Smart Home' } as const;

export const protect = { title: 'Protect' } as const;
