import { act, renderHook } from '@testing-library/react-native';
import { array, object, string } from 'yup';
import { useForm } from './useForm';

const schema = object({
  name: string()
    .trim()
    .required('Missing')
    .test('isFree', 'Taken', (name) => name !== 'Guest/1')
    .matches(/^\w+$/, 'Odd')
    .max(5, 'Long'),
  days: array().min(1, 'No day'),
});

type Values = { name: string; days: string[] };

const open = () =>
  renderHook((initial: Values) => useForm(schema, initial), {
    initialProps: { name: '', days: [] },
  });

test('shows no errors before the first change, and then those of all fields', () => {
  const { result } = open();
  expect(result.current).toMatchObject({ isValid: false, isDirty: false, errors: {} });

  act(() => result.current.setValue('name', ' Ada '));
  expect(result.current.errors).toEqual({ days: 'No day' });
  act(() => result.current.setValue('days', ['MONDAY']));
  expect(result.current).toMatchObject({ errors: {}, isValid: true, isDirty: true });
});

test('shows the errors of a form that is submitted without a change', () => {
  const { result } = open();
  act(() => result.current.check());
  expect(result.current.errors).toEqual({ days: 'No day', name: 'Missing' });
});

test.each([
  ['  ', 'Missing'],
  ['Guest/1', 'Taken'],
  ['Guest/2', 'Odd'],
  ['Guests', 'Long'],
])('"%s" shows only the message of the first broken rule', (name, message) => {
  const { result } = open();
  act(() => result.current.setValue('name', name));
  expect(result.current.errors.name).toBe(message);
});

test('new initial values replace unchanged fields, but not edited ones', () => {
  const { result, rerender } = open();
  act(() => result.current.setValue('days', ['MONDAY']));

  rerender({ name: 'Ada', days: ['FRIDAY'] });
  expect(result.current).toMatchObject({
    values: { name: 'Ada', days: ['MONDAY'] },
    isDirty: true,
  });

  // The typed value has been saved, so the field follows the server again.
  rerender({ name: 'Ada', days: ['MONDAY'] });
  expect(result.current.isDirty).toBe(false);
  rerender({ name: 'Ada', days: ['SUNDAY'] });
  expect(result.current.values.days).toEqual(['SUNDAY']);
});

test('another reset key resets the form', () => {
  const { result, rerender } = renderHook(
    (key: string) => useForm(schema, { name: key, days: [] }, key),
    { initialProps: 'Ada' },
  );
  act(() => result.current.setValue('name', 'Typed'));
  rerender('Ben');
  expect(result.current).toMatchObject({ values: { name: 'Ben' }, isDirty: false });
});
