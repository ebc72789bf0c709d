/**
 * The folders ("rooms") of `src/`, in order. A room may use itself and the rooms listed before it.
 */
const order = [
  'helpers',
  'platform',
  'config',
  'core',
  'telemetry',
  'design',
  'webPages',
  'content',
  'shop',
  'engagement',
  'account',
  'hubs',
  'developer',
  'app',
];

const tests = '\\.test\\.tsx?$';
const generatedTypes = '^src/core/gateway/schema\\.ts$';

const roomRules = order.map((room, level) => {
  const allowed = order.slice(0, level);
  return {
    name: `${room}-looks-up`,
    severity: 'error',
    comment:
      `src/${room} may use ${allowed.join(', ') || 'no other room'}. ` +
      'Move the shared piece up to the room that both may use, hand it in as an argument or ' +
      'property, or open the screen by its route name.',
    from: { path: `^src/${room}/` },
    to: { path: '^src/', pathNot: [`^src/(${[room, ...allowed].join('|')})/`, generatedTypes] },
  };
});

/**
 * The folders of `core/` that its subjects share, from the bottom up. Each may use itself and the
 * folders listed before it. All other folders of `core/` are subjects, which may use all of these.
 */
const coreLevels = ['session|dataLayer|logger', 'store', 'gateway', 'operations'];

const coreRules = coreLevels.map((folders, level) => {
  const allowed = coreLevels.slice(0, level + 1).join('|');
  return {
    name: `core-${folders.replaceAll('|', '-')}-imports-only-lower-folders`,
    severity: 'error',
    comment:
      `These folders of src/core may use only ${allowed.replaceAll('|', ', ')}. ` +
      'Move the shared piece down, or hand it in as an argument.',
    from: { path: `^src/core/(${folders})/`, pathNot: tests },
    to: { path: '^src/core/', pathNot: [`^src/core/(${allowed})/`, generatedTypes] },
  };
});

// Home shows something of every hub, so only Home may use the components of other hubs.
const hubs = ['broadband', 'mobile', 'tv', 'smart-home', 'loyalty'].map((hub) => ({
  name: `hub-${hub}-stands-alone`,
  severity: 'error',
  comment: 'Hubs open each other by route name: navigate(ScreenNames.…).',
  from: { path: `^src/hubs/${hub}/` },
  to: { path: '^src/hubs/', pathNot: `^src/hubs/${hub}/` },
}));

/**
 * The folders of a hub also have an order: `navigation/` at the top, then `hubScreen/`, then one
 * folder for each subject, and at the bottom the code that they share.
 */
const sharedFolders = 'network|shared';
const inAHub = (folders) => `^src/hubs/([^/]+)/(${folders})/`;
const hubRules = [
  {
    name: 'shared-code-of-a-hub-imports-only-shared-code',
    comment: "Move the code into the hub's shared folder, or open the screen by its route name.",
    from: { path: inAHub(sharedFolders) },
    to: { path: '^src/hubs/$1/', pathNot: inAHub(sharedFolders) },
  },
  {
    name: 'subjects-do-not-import-from-the-hub-screen',
    comment: "The tab's screen imports the subjects. Move code that both use into a subject.",
    from: { path: inAHub('[^/]+'), pathNot: [inAHub('navigation|hubScreen'), tests] },
    to: { path: '^src/hubs/$1/hubScreen/' },
  },
  {
    name: 'only-navigators-import-navigators',
    comment:
      'Navigators import every screen, so no screen may import them. Open it by its route name.',
    from: { path: inAHub('[^/]+'), pathNot: [inAHub('navigation'), tests] },
    to: { path: '^src/hubs/$1/navigation/' },
  },
].map((rule) => ({ ...rule, severity: 'error' }));

module.exports = {
  forbidden: [
    ...roomRules,
    ...coreRules,
    ...hubs,
    ...hubRules,
    {
      name: 'only-the-bundler-picks-a-kit',
      severity: 'error',
      comment: 'Import `platform/<port>`. A kit in any other build would throw as it loads.',
      from: { pathNot: '^src/platform/[^/]+/kit\\.ts$' },
      to: { path: '^src/platform/[^/]+/(kit|startCore)\\.ts$' },
    },
    {
      name: 'no-circles',
      severity: 'error',
      comment: 'Two modules that need each other are one module, or lack a third that both use.',
      from: {},
      to: { circular: true },
    },
    {
      name: 'the-app-does-not-know-its-stand-in',
      severity: 'error',
      comment:
        'The app reaches the stand-in as it reaches the operator: over HTTP. Only tests call it.',
      from: { path: '^src/', pathNot: tests },
      to: { path: '^(stand-in|testing|e2e|bench|scripts)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^(node_modules|dist)' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js', '.json'] },
  },
};
