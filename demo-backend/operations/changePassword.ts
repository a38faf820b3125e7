/*
 * Collects the faults of all three fields before refusing, so the driver sees them together. The
 * new password is stored last and relies on refuseFaults to throw when a list holds a fault; empty
 * lists have to count as none.
 */
import { passwordFaults } from '../world/passwordFaults';
import { refuseFaults } from '../world/refuseFaults';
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
  refuseFaults('The password was not changed.', {
    oldPassword: oldPassword === account.password ? [] : ['This is not your password.'],
    password: passwordFaults(password, passwordPolicy),
    confirmedPassword: password === confirmedPassword ? [] : ['The passwords differ.'],
  });
  account.password = password;
};
