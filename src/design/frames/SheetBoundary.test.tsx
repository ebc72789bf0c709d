import { act, screen } from '@testing-library/react-native';
import { setIsReduceMotionsEnabled } from 'core/store/appStatusSlice';
import { type Route, RouteStack, type ScreenName, toDestination } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { KeyboardAvoidingView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { renderInApp } from 'testing/renderInApp';
import { AboveKeyboard } from './AboveKeyboard';

const { HOME_SCREEN, MODAL_NAVIGATOR, WEB_VIEW_MODAL, DYNAMIC_ARTICLE, CHAT_WINDOW } = ScreenNames;

let insetTop = NaN;

function Form() {
  insetTop = useSafeAreaInsets().top;
  return <AboveKeyboard />;
}

const asModal = { presentation: 'modal' } as const;
const inside: Route[] = [
  { name: HOME_SCREEN, component: Form },
  { name: WEB_VIEW_MODAL, component: Form, options: asModal },
];
const Flow = () => <RouteStack routes={inside} />;

const stack: Route[] = [
  { name: HOME_SCREEN, component: Form },
  { name: WEB_VIEW_MODAL, component: Form, options: asModal },
  { name: MODAL_NAVIGATOR, component: Flow, options: asModal },
  { name: DYNAMIC_ARTICLE, component: Form },
  { name: CHAT_WINDOW, component: Form, options: { ...asModal, animation: 'none' } },
];

test.each<[string, ScreenName[], boolean, number, number]>([
  ['a screen', [DYNAMIC_ARTICLE], false, 47, 0],
  ['a modal', [WEB_VIEW_MODAL], false, 0, 57],
  ['a modal without an animation', [CHAT_WINDOW], false, 47, 0],
  ['a modal with reduced motion', [WEB_VIEW_MODAL], true, 47, 0],
  ['a screen above a modal', [WEB_VIEW_MODAL, DYNAMIC_ARTICLE], false, 0, 57],
  ['the first screen of a flow', [MODAL_NAVIGATOR], false, 0, 57],
  ['a modal within a flow', [MODAL_NAVIGATOR, WEB_VIEW_MODAL], false, 0, 67],
])(
  'on an iPhone, %s avoids the status bar and the keyboard',
  async (_, path, isMotionReduced, inset, top) => {
    const { navigation, store } = renderInApp(<RouteStack routes={stack} />);
    act(() => void store.dispatch(setIsReduceMotionsEnabled(isMotionReduced)));
    for (const name of path) await act(async () => navigation.navigate(...toDestination(name)));

    expect(insetTop).toBe(inset);
    const form = screen.UNSAFE_getAllByType(KeyboardAvoidingView).at(-1);
    expect(form?.props.keyboardVerticalOffset).toBe(top);
  },
);
