import { type Route, RouteStack, withOptions } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { DebugExperiments } from './DebugExperiments';
import { ExperimentList } from './ExperimentList';
import { ConsentSettings, RemoteConfiguration } from './experimentFacts';
import { ManageExperiment } from './ManageExperiment';

const screens: Route[] = [
  { name: ScreenNames.DEBUG_EXPERIMENTS_SCREEN, component: DebugExperiments },
  { name: ScreenNames.DEBUG_EXPERIMENTS_CONSENT_SETTINGS, component: ConsentSettings },
  { name: ScreenNames.DEBUG_EXPERIMENTS_LIST, component: ExperimentList },
  { name: ScreenNames.DEBUG_EXPERIMENTS_MANAGE, component: ManageExperiment },
  { name: ScreenNames.DEBUG_EXPERIMENTS_REMOTE_CONFIGURATION, component: RemoteConfiguration },
];

const routes = withOptions(slideFromRight, screens);

export const DebugExperimentsNavigator = () => <RouteStack routes={routes} />;
