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
const details = yup.object({ code: yup.string(), number: yup.string(), city: yup.string() });
const groups = [['code', 'number']];

const Details = ({ stored }: { stored: typeof numbers }) => {
  const { control } = useSchemaForm({ schema: details, defaultValues: stored, groups, onSubmit });
  return Object.keys(stored).map((name) => (
    <FormInput key={name} control={control} name={name as 'code'} aria-label={name} />
  ));
};

test.each<[string, object, object, object]>([
  ['come into an untouched form', {}, { city: 'Veldhaven' }, { city: 'Veldhaven' }],
  [
    'leave alone what the driver has typed',
    { city: 'Ham' },
    { city: 'Veldhaven' },
    { city: 'Ham' },
  ],
  ['come in beside it', { city: 'Ham' }, { code: '+49' }, { city: 'Ham', code: '+49' }],
  ['tear nothing apart', { number: '698123456' }, { code: '+49' }, { number: '698123456' }],
  ['come in where he took his change back', { city: numbers.city }, { city: '' }, { city: '' }],
])('new answers %s', (_, typed, news, expected) => {
  const show = (stored: typeof numbers) => (
    <Provider store={store}>
      <Details stored={stored} />
    </Provider>
  );
  const { rerender } = render(show(numbers));
  fireEvent.changeText(screen.getByLabelText('city'), 'H');
  fireEvent.changeText(screen.getByLabelText('city'), numbers.city);
  Object.entries(typed).forEach(([name, text]) =>
    fireEvent.changeText(screen.getByLabelText(name), text),
  );
  rerender(show({ ...numbers, ...news }));
  const shown = Object.keys(numbers).map((name) => [name, screen.getByLabelText(name).props.value]);
  expect(Object.fromEntries(shown)).toEqual({ ...numbers, ...expected });
});

test('a choice stays that happens to equal what somebody else has stored', () => {
  const show = (city: string) => (
    <Provider store={store}>
      <Details stored={{ ...numbers, city }} />
    </Provider>
  );
  const { rerender } = render(show('Havendorp'));
  fireEvent.changeText(screen.getByLabelText('city'), 'Ham');
  rerender(show('Ham'));
  rerender(show('Veldhaven'));
  expect(screen.getByLabelText('city').props.value).toBe('Ham');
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
