export const isAndroid = process.env.EXPO_OS === 'android';

type Values = Record<string, { value: unknown; source: string }>;

/** Functions that record their calls and resolve with undefined. */
const calls = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, jest.fn().mockResolvedValue(undefined)])) as Record<
    Name,
    jest.Mock
  >;

const emitter = () => calls('addListener', 'removeListener', 'removeListeners');

/** Creates an event in the style of newer native modules: a function that subscribes a listener. */
function event<Payload = void>() {
  const listeners = new Set<(payload: Payload) => void>();
  const subscribe = (listener: (payload: Payload) => void) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  };
  function emit(payload: Payload) {
    for (const listener of listeners) listener(payload);
  }
  return Object.assign(subscribe, { emit });
}

function createRemoteSettings() {
  const published: Record<string, unknown> = {};
  const held = { default: {}, remote: {} };
  const from = (source: keyof typeof held): Values =>
    Object.fromEntries(
      Object.entries(held[source]).map(([key, value]) => [key, { value: `${value}`, source }]),
    );
  const answer = async (change = {}) => {
    Object.assign(held, change);
    return { constants: { values: { ...from('default'), ...from('remote') } } };
  };
  return {
    /** The values that the operator has published in the vendor's console. */
    published,
    setConfigSettings: jest.fn((_app: string, _settings: object) => answer()),
    setDefaults: (_app: string, defaults: object) => answer({ default: defaults }),
    fetchAndActivate: jest.fn(() => answer({ remote: { ...published } })),
  };
}

function createTarget() {
  type Request = { id: string; name: string; defaultContent: string };
  type Answer = (failure: Error | null, content?: string) => void;
  const answers = new Map<string, Answer>();
  const answer = ({ id }: Request, ...outcome: Parameters<Answer>) => answers.get(id)?.(...outcome);
  return {
    ...calls('setThirdPartyId', 'displayedLocations'),
    answer,
    registerTargetRequests: ({ id }: Request, callback: Answer) => answers.set(id, callback),
    retrieveLocationContent: jest.fn((requests: Request[]) => {
      for (const request of requests) answer(request, null, request.defaultContent);
    }),
  };
}

function createPush() {
  const pending: Record<string, object[]> = {};
  return {
    ...emitter(),
    ...calls('airshipListenerAdded', 'channelGetChannelId', 'channelEditTagGroups'),
    ...calls('contactIdentify', 'contactReset', 'pushSetUserNotificationsEnabled'),
    ...calls('pushEnableUserNotifications', 'pushIsUserNotificationsEnabled'),
    ...calls('pushIosSetAutobadgeEnabled', 'pushIosSetBadgeNumber'),
    ...calls('pushIosSetForegroundPresentationOptions', 'messageCenterGetMessages'),
    ...calls('messageCenterSetAutoLaunchDefaultMessageCenter', 'inAppResendPendingEmbeddedEvent'),
    ...calls('messageCenterRefresh'),
    takeOff: jest.fn().mockResolvedValue(true),
    pushGetNotificationStatus: async () => ({ areNotificationsAllowed: true }),
    /** The events by type. They stay here until the kit's JavaScript fetches them. */
    pending,
    // Android hands out received messages only to its background task.
    takePendingEvents: async (type: string, isInTask: boolean) =>
      isInTask === (isAndroid && type === 'com.airship.push_received')
        ? (pending[type]?.splice(0) ?? [])
        : [],
  };
}

/**
 * Returns the native modules of all kits that have a package. The keys are the names by which the
 * kits look them up.
 */
export const createNativeSides = () => ({
  NativeRNFBTurboApp: {
    ...emitter(),
    ...calls('eventsNotifyReady', 'eventsAddListener'),
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
      FIREBASE_RAW_JSON: '{}',
    }),
  },
  NativeRNFBTurboConfig: createRemoteSettings(),
  NativeRNFBTurboCrashlytics: {
    ...calls('log', 'setAttribute', 'setAttributes', 'setUserId', 'crashWithStackPromise'),
    isCrashlyticsCollectionEnabled: true,
    isErrorGenerationOnJSCrashEnabled: true,
  },

  AEPCore: calls('initialize', 'trackState', 'trackAction', 'setPrivacyStatus'),
  AEPEdge: calls('sendEvent'),
  AEPEdgeConsent: calls('update'),
  AEPEdgeIdentity: {
    getExperienceCloudId: jest.fn().mockResolvedValue('4711'),
    getUrlVariables: jest.fn().mockResolvedValue('adobe_mc=MCMID%3D4711'),
  },
  AEPAssurance: calls('startSession'),
  AEPTarget: createTarget(),
  AEPOptimize: {
    ...emitter(),
    ...calls('onPropositionsUpdate', 'updatePropositions', 'clearCachedPropositions'),
    ...calls('offerDisplayed'),
  },

  ReactNativeCmp: {
    ...calls('build', 'loadMessage', 'loadGDPRPrivacyManager', 'dismissMessage', 'getUserData'),
    onSPUIReady: event(),
    onSPUIFinished: event(),
    onFinished: event(),
    internalOnAction: event<string>(),
    internalOnError: event<string>(),
  },

  ContentsquareModule: {
    ...calls('start', 'initComponents', 'optIn', 'optOut', 'setDefaultMasking', 'handleUrl'),
    ...calls('send', 'sendDynamicStringVar', 'setOnSessionReplayLinkChange'),
    ...calls('injectWebView', 'removeWebViewInjection'),
  },
  CSEventEmitterModule: emitter(),
  HeapReactNativeBridgeModule: { ...emitter(), ...calls('handleInvocation') },

  RNBranch: {
    ...calls('redeemInitSessionResult', 'notifyNativeToInit', 'openURL', 'disableTracking'),
    ...calls('setIdentity', 'setRequestMetadataKey', 'clearPartnerParameters'),
    INIT_SESSION_SUCCESS: 'RNBranch.initSessionSuccess',
    INIT_SESSION_ERROR: 'RNBranch.initSessionError',
  },
  RNBranchEventEmitter: emitter(),

  RNAirship: createPush(),
  SimCardsManager: calls('isEsimSupported', 'setupEsim'),
});
