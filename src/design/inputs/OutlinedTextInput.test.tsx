import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { isMasked } from 'testing/isMasked';
import { renderInSection } from 'testing/renderInSection';
import { takeAnnouncements } from 'testing/takeAnnouncements';
import { OutlinedTextInput, ValidationText } from '.';

function Port() {
  const [value, setValue] = useState('80');
  return (
    <OutlinedTextInput
      title="Port"
      value={value}
      onChangeText={setValue}
      analyticsElement="port"
      secureTextEntry
    />
  );
}

test('tracks when a field gets the focus, and when it loses the focus after a change', () => {
  const { reported } = renderInSection(<Port />);
  const field = screen.getByTestId('outlined-text-input-entry-field');
  const visit = (text?: string) => {
    fireEvent(field, 'focus');
    if (text) fireEvent.changeText(field, text);
    fireEvent(field, 'blur');
    return reported.splice(0);
  };

  expect(visit()).toEqual(['port-focus']);
  expect(visit('8080')).toEqual(['port-focus', 'port-blur']);
  expect(visit()).toEqual(['port-focus']);
});

test('a button shows and hides a secret text', () => {
  render(<Port />);
  const field = screen.getByTestId('outlined-text-input-entry-field');
  expect(field.props.secureTextEntry).toBe(true);

  fireEvent.press(screen.getByRole('button', { name: 'Show Port' }));

  expect(field.props.secureTextEntry).toBe(false);
  expect(screen.getByRole('button', { name: 'Hide Port' })).toBeOnTheScreen();
});

test('hides the value and the error text in session recordings', () => {
  render(<OutlinedTextInput value="Guest" helpText="Guest is unavailable" />);
  const hidden = [screen.getByDisplayValue('Guest'), screen.getByText('Guest is unavailable')];
  expect(hidden.map(isMasked)).toEqual([true, true]);
});

test('hides the text while the field is secret, even if that changes later', () => {
  const { rerender } = render(<OutlinedTextInput value="hunter2" />);
  const isHidden = () =>
    !!screen.getByTestId('outlined-text-input-entry-field').props.secureTextEntry;
  expect(isHidden()).toBe(false);
  rerender(<OutlinedTextInput value="hunter2" secureTextEntry />);
  expect(isHidden()).toBe(true);
  rerender(<OutlinedTextInput value="hunter2" />);
  expect(isHidden()).toBe(false);
});

test('screen readers announce each new text once', () => {
  takeAnnouncements();
  const { rerender } = render(<ValidationText text="Too short" />);
  rerender(<ValidationText text="Too short" />);
  rerender(<ValidationText text="Too long" />);

  expect(takeAnnouncements()).toEqual(['Too short', 'Too long']);
});
