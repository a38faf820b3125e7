import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setUserLanguage } from '@/core/settings/settingsSlice';
import { createStore } from '@/core/start/store';
import { yup } from '@/core/validation';
import { Button, Typography } from '@/design_system/components';

import { FormInput } from './FormInput';
import { useSchemaForm, type FormError } from './useSchemaForm';

const store = createStore();
const schema = yup.object({ 'mail.1': yup.string().required().email() });
const onSubmit = jest.fn();

const Form = ({ error }: { error?: FormError }) => {
  const { control, submit, alertText } = useSchemaForm({
    schema,
    defaultValues: { 'mail.1': '' },
    onSubmit,
    error,
  });
  return (
    <>
      <Typography testID="alert">{alertText}</Typography>
      <FormInput control={control} name="mail.1" aria-label="E-mail" />
      <Button onPress={submit}>Save</Button>
    </>
  );
};
const show = (error?: FormError) =>
  render(
    <Provider store={store}>
      <Form error={error} />
    </Provider>,
  );

const INVALID = 'Please enter a valid e-mail address';

test('what is wrong is said in the language in force, and the typed values stay', async () => {
  show();
  fireEvent.changeText(screen.getByLabelText('E-mail'), 'robin');
  fireEvent.press(screen.getByText('Save'));
  await screen.findByText(INVALID);
  expect(onSubmit).not.toHaveBeenCalled();

  act(() => void store.dispatch(setUserLanguage('de')));
  expect(screen.queryByText(INVALID)).toBeNull();
  expect(screen.getByLabelText('E-mail').props.value).toBe('robin');

  fireEvent.changeText(screen.getByLabelText('E-mail'), 'robin@demo.test');
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(onSubmit.mock.calls[0]?.[0]).toEqual({ 'mail.1': 'robin@demo.test' }));
});

const numbers = { code: '+31', number: '612345678', city: 'Havendorp' };
const details = yup.object({
  code: yup.string(),
  number: yup.string(),
  city: yup.string().required(),
});
const REQUIRED = 'The field is required';

const Details = ({ stored }: { stored: typeof numbers }) => {
  const { control, submit } = useSchemaForm({ schema: details, defaultValues: stored, onSubmit });
  return (
    <>
      {Object.keys(stored).map((name) => (
        <FormInput key={name} control={control} name={name as 'code'} aria-label={name} />
      ))}
      <Button onPress={submit}>Save</Button>
    </>
  );
};
const showDetails = (stored: typeof numbers) => (
  <Provider store={store}>
    <Details stored={stored} />
  </Provider>
);
const type = (name: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(name), text);
const read = (name: string) => screen.getByLabelText(name).props.value;

test.each<[string, object, object, object]>([
  ['come into an untouched form', {}, { city: 'Veldhaven' }, { city: 'Veldhaven' }],
  [
    'leave alone what the driver has typed',
    { city: 'Ham' },
    { city: 'Veldhaven' },
    { city: 'Ham' },
  ],
  ['come in beside it', { city: 'Ham' }, { code: '+49' }, { city: 'Ham', code: '+49' }],
  ['come in where he took his change back', { city: numbers.city }, { city: '' }, { city: '' }],
])('new answers %s', (_, typed, news, expected) => {
  const { rerender } = render(showDetails(numbers));
  type('city', 'H');
  type('city', numbers.city);
  Object.entries(typed).forEach(([name, text]) => type(name, text));
  rerender(showDetails({ ...numbers, ...news }));
  const shown = Object.keys(numbers).map((name) => [name, read(name)]);
  expect(Object.fromEntries(shown)).toEqual({ ...numbers, ...expected });
});

test('a choice stays that happens to equal what somebody else has stored', () => {
  const { rerender } = render(showDetails(numbers));
  type('city', 'Ham');
  rerender(showDetails({ ...numbers, city: 'Ham' }));
  rerender(showDetails({ ...numbers, city: 'Veldhaven' }));
  expect(read('city')).toBe('Ham');
});

test('once it is stored, a change is no longer his own', async () => {
  const { rerender } = render(showDetails(numbers));
  type('city', 'Ham');
  onSubmit.mockResolvedValueOnce(true);
  await act(async () => fireEvent.press(screen.getByText('Save')));
  rerender(showDetails({ ...numbers, city: 'Veldhaven' }));
  expect(read('city')).toBe('Veldhaven');
});

test('news leave him what is wrong until he has mended it', async () => {
  const { rerender } = render(showDetails(numbers));
  type('city', '');
  await act(async () => fireEvent.press(screen.getByText('Save')));
  rerender(showDetails({ ...numbers, code: '+49' }));
  expect(screen.getByText(REQUIRED)).toBeTruthy();
  type('city', 'Ham');
  await waitFor(() => expect(screen.queryByText(REQUIRED)).toBeNull());
});

test.each<[string, FormError, string | undefined, boolean]>([
  ['in all', { message: 'Try later' }, 'Try later', false],
  ['of a field', { message: 'Invalid', fieldErrors: { 'mail.1': ['Taken'] } }, 'Invalid', true],
  [
    'also of a field that is not here',
    { message: 'Invalid', fieldErrors: { 'mail.1': ['Taken'], vat: ['No VAT number'] } },
    'Invalid\nNo VAT number',
    true,
  ],
  ['of a field alone', { message: '', fieldErrors: { 'mail.1': ['Taken'] } }, undefined, true],
])('the backend is heard: %s', async (_, error, alertText, isTaken) => {
  show(error);
  expect(screen.getByTestId('alert').props.children).toBe(alertText);
  expect(!!screen.queryByText('Taken')).toBe(isTaken);
});
