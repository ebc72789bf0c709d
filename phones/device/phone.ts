import local from '../../environments/local.json';

/** Sends an event from the system to the app. */
export type Emit = (event: string, details?: unknown) => void;

type Alert = { title?: string; buttons?: { text?: string; onPress?: () => void }[] };

/** All that outlasts a run of the app, and what the app has asked of the system. */
export const createPhone = () => ({
  /** Of the build that is installed, as are the native modules besides those of every build. */
  settings: { ...local } as Record<string, string>,
  modules: {} as Record<string, object>,
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
  storage: new Map<string, string>(),
  keychain: new Map<string, string>(),
  cookies: new Map<string, string>(),
  /** Who types their name into the provider's page. */
  owner: 'amara',
  alerts: [] as Alert[],
  statusBarStyle: 'default',
  wasLeft: false,
});

export type Phone = ReturnType<typeof createPhone>;
