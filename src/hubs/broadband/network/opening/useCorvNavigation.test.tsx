import { act } from '@testing-library/react-native';
import { RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { type CorvNavigation, useCorvNavigation } from '.';

const { CORV_MODAL_NAVIGATOR: modals, CORV_ONBOARDING_NAVIGATOR: onboarding } = ScreenNames;
const { CORV_PERSONALISE_PROFILE: first, CORV_CREATE_PROFILE_SCREEN: second } = ScreenNames;

let corv: CorvNavigation;

function FirstScreen() {
  corv = useCorvNavigation();
  return null;
}

const SecondScreen = () => null;

const Flow = () => (
  <RouteStack
    routes={[
      { name: first, component: FirstScreen },
      { name: second, component: SecondScreen },
    ]}
  />
);

function open(flow: string) {
  const routes = [modals, onboarding].map((name) => ({ name, component: Flow }));
  const { navigation } = renderInApp(null, { routes, opens: { name: flow } });
  /** Returns the open flows, each with its screens. */
  return () =>
    navigation
      .getRootState()
      ?.routes.slice(1)
      .map(({ name, state }) => [name, state?.routes.map((route) => route.name)]);
}

test.each([modals, onboarding])(
  'opens further screens in the flow %s, and closes the whole flow',
  (flow) => {
    const openFlows = open(flow);
    act(() => corv.nav({ screen: second }));
    expect(openFlows()).toEqual([[flow, [first, second]]]);

    act(() => corv.close());
    expect(openFlows()).toEqual([]);
  },
);

test('a reset replaces all screens of the flow', () => {
  const openFlows = open(modals);
  act(() => corv.reset(second));
  expect(openFlows()).toEqual([[modals, [second]]]);
});
