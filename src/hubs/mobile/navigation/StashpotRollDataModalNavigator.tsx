import { type Route, RouteStack } from 'design/navigation';
import { ownAnimation } from 'design/navigation/ownAnimation';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';
import { StashpotActivityModal } from '../stashpot/activity/StashpotActivityModal';
import { StashpotRollDataModal } from '../stashpot/roll/StashpotRollDataModal';

const sheets: Route[] = [
  {
    name: ScreenNames.STASHPOT_ROLL_DATA_MODAL,
    component: StashpotRollDataModal,
    initialParams: { hasEnoughDataToRoll: false },
  },
  { name: ScreenNames.STASHPOT_ACTIVITY_MODAL, component: StashpotActivityModal },
];

/** The Stashpot's sheets. They animate themselves, so the navigator does not. */
export const StashpotRollDataModalNavigator = () => (
  <LoadProfiler>
    <RouteStack routes={sheets} screenOptions={{ ...ownAnimation, presentation: 'modal' }} />
  </LoadProfiler>
);
