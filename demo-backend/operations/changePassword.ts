import { Failure } from '../world/Failure';
import { passwordFaults } from '../world/passwordFaults';
import { settingsOf } from '../world/settingsOf';
import type { Caller } from './Handlers';

interface PasswordChange {
  oldPassword: string;
  password: string;
  confirmedPassword: string;
}

export const changePassword = (
  { world, account, country }: Caller,
  { oldPassword, password, confirmedPassword }: PasswordChange,
) => {
  const { passwordPolicy } = settingsOf(world, country).global.auth ?? {};
  const errors = {
    oldPassword: oldPassword === account.password ? [] : ['This is not your password.'],
    password: passwordFaults(password, passwordPolicy),
    confirmedPassword: password === confirmedPassword ? [] : ['The passwords differ.'],
  };
  const faulty = Object.entries(errors).filter(([, faults]) => faults.length);
  if (faulty.length) {
    throw new Failure(422, {
      message: 'The password was not changed.',
      errors: Object.fromEntries(faulty),
    });
  }
  account.password = password;
};
