import { act, fireEvent, screen } from '@testing-library/react-native';
import { ModalWithHeader, ScreenWithHeader } from 'design/frames';
import { DynamicHeightModal } from 'design/sheets';
import { noop } from 'helpers/values';
import { type ComponentType, type PropsWithChildren, useState } from 'react';
import { Keyboard, Text, View } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { SpinnerOverlayButton } from './SpinnerOverlayButton';

const choose = jest.fn();
let endSaving = noop;

function Form() {
  const [isSaving, setIsSaving] = useState(false);
  endSaving = () => setIsSaving(false);
  return (
    <>
      <Text onPress={choose}>Monday</Text>
      <SpinnerOverlayButton
        text="Save"
        activeText="Saving"
        isActive={isSaving}
        onPress={() => setIsSaving(true)}
        testID="save"
      />
    </>
  );
}

test.each<[string, ComponentType<PropsWithChildren>, object, string]>([
  ['screen', ScreenWithHeader, { goBack: true }, 'back-arrow-button'],
  ['modal', ModalWithHeader, {}, 'back-arrow-button'],
  [
    'modal that only its own buttons close',
    ModalWithHeader,
    { isFirstScreen: true, hideClose: true },
    'close-modal-button',
  ],
  ['sheet', DynamicHeightModal, {}, 'close-modal-button'],
])('until a form in a %s has been saved, it can only be left', (_, Frame, props, wayOut) => {
  jest.useFakeTimers();
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  renderInApp(
    <Frame {...props}>
      <Form />
    </Frame>,
  );
  const day = () => screen.getByText('Monday', { includeHiddenElements: true });

  fireEvent.press(screen.getByText('Save'));
  expect(closeKeyboard).toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(20_000));
  expect(screen.getByLabelText('Saving')).toBeOnTheScreen();
  fireEvent.press(day());
  expect(choose).not.toHaveBeenCalled();
  expect(screen.queryByText('Monday')).toBeNull();
  expect(screen.getByTestId(wayOut)).toBeOnTheScreen();

  act(endSaving);
  fireEvent.press(day());
  expect(choose).toHaveBeenCalledTimes(1);
  jest.clearAllMocks();
});

test.each([
  ['in view', 400, false],
  // Such as in a long form that the customer opens again while it is still being saved.
  ['further down', 900, true],
])('a covered form whose button is %s shows one spinner', (_, top, hasOwnSpinner) => {
  const measure = jest.mocked(View.prototype.measureInWindow);
  measure.mockImplementationOnce((callback) => callback(0, 60, 390, 600));
  measure.mockImplementationOnce((callback) => callback(24, top, 342, 44));
  renderInApp(
    <ModalWithHeader>
      <Form />
    </ModalWithHeader>,
  );

  fireEvent.press(screen.getByText('Save'));
  fireEvent(screen.getByLabelText('Saving'), 'layout');
  expect(screen.queryAllByTestId('spinner-overlay')).toHaveLength(hasOwnSpinner ? 1 : 0);
});
