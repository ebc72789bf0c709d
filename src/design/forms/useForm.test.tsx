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

test('says nothing before the first change, and then what is wrong with every field', () => {
  const { result } = open();
  expect(result.current).toMatchObject({ isValid: false, isDirty: false });
  expect(result.current.errors).toEqual({});

  act(() => result.current.setValue('name', ' Ada '));
  expect(result.current.errors).toEqual({ days: 'No day' });
  act(() => result.current.setValue('days', ['MONDAY']));
  expect(result.current).toMatchObject({ values: { name: ' Ada ' }, isValid: true, isDirty: true });
});

test.each([
  ['  ', 'Missing'],
  ['Guest/1', 'Taken'],
  ['Guest/2', 'Odd'],
  ['Guests', 'Long'],
])('"%s" gets the message of the first rule that it breaks', (name, message) => {
  const { result } = open();
  act(() => result.current.setValue('name', name));
  expect(result.current.errors.name).toBe(message);
});

test('starts again only when the initial values differ in value', () => {
  const { result, rerender } = open();
  act(() => result.current.setValue('days', ['MONDAY']));

  rerender({ name: '', days: [] });
  expect(result.current.values.days).toEqual(['MONDAY']);

  rerender({ name: 'Ada', days: [] });
  expect(result.current).toMatchObject({ values: { name: 'Ada', days: [] }, isDirty: false });
  expect(result.current.errors).toEqual({});
});
