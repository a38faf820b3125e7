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
