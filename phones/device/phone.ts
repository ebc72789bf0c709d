import local from '../../environments/local.json';

/** Sends an event from the operating system to the app. */
export type Emit = (event: string, details?: unknown) => void;

type Alert = { title?: string; buttons?: { text?: string; onPress?: () => void }[] };

/**
 * A simulated phone. It contains everything that survives a restart of the app, and what the app
 * has requested from the operating system.
 */
export const createPhone = () => ({
  /** The settings of the installed build, and the native modules that only some builds have. */
  settings: { ...local } as Record<string, string>,
  modules: {} as Record<string, object>,
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
  storage: new Map<string, string>(),
  keychain: new Map<string, string>(),
  cookies: new Map<string, string>(),
  /** The customer who signs in on the provider's page. */
  owner: 'amara',
  /** True while the owner looks up a code in another app, and leaves each sign-in page open. */
  isOwnerBusy: false,
  /** The address of the open sign-in page. */
  signInPage: '',
  receiveRedirect: (_: string) => {},
  alerts: [] as Alert[],
  statusBarStyle: 'default',
  wasLeft: false,
  /** The link that launched the app. The operating system returns it again after each restart. */
  launchLink: null as string | null,
  restarts: 0,
});

export type Phone = ReturnType<typeof createPhone>;
