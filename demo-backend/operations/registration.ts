/*
 * Lets a driver into his account and out of it: by a login code, by a new password, and by ending
 * his login. Both kinds of code come from issueCode and go out through sendMessage. The purpose
 * given at issue is named again when the password code is redeemed.
 */
import { getPublicUrl } from '../operator';
import { Failure } from '../world/Failure';
import { findAccount } from '../world/accounts';
import { issueCode, redeemCode } from '../world/codes';
import { endLogin, endLoginsOf } from '../world/logins';
import { passwordFaults } from '../world/passwordFaults';
import { sendMessage } from '../world/sendMessage';
import { settingsOf } from '../world/settingsOf';
import type { Handlers } from './Handlers';

export const registration: Handlers<'registration'> = {
  createLoginLink: ({ world, deviceId }, { email }) => {
    const account = findAccount(world, email);
    if (!account) throw new Failure(404, { message: 'There is no account with this e-mail.' });
    // The code remembers the device that asked, and activeLoginLink finds it by that device.
    const code = issueCode(world, { purpose: 'login', account, deviceId, length: 6 });
    sendMessage(world, {
      to: email,
      subject: 'Your login link',
      text: `Open the link on your phone, or type the code ${code.digits} in the app.`,
      code: code.digits,
      link: `${getPublicUrl()}/page/login-link/${code.word}`,
    });
    return {
      email,
      createdAt: code.createdAt.toISOString(),
      lifetimeInMinutes: code.lifetimeInMinutes,
    };
  },

  // The answer doesn't tell whether there is such an account.
  createProfileForgottenPassword: ({ world }, { email }) => {
    const account = findAccount(world, email);
    if (!account) return;
    const { word } = issueCode(world, { purpose: 'password', account, length: 6 });
    sendMessage(world, {
      to: email,
      subject: 'Choose a new password',
      text: 'Open the link on your phone to choose a new password.',
      link: `${getPublicUrl()}/public/password/reset/${word}`,
    });
  },

  createPasswordReset: ({ world, country }, body) => {
    const { email, password, password_confirmation, token } = body;
    // All password checks come before redeemCode, so a password refused here leaves the code
    // unredeemed for another try.
    const faults = passwordFaults(password, settingsOf(world, country).global.auth?.passwordPolicy);
    if (password !== password_confirmation) faults.push('The passwords differ.');
    if (faults.length) {
      // The app gets the first fault as the message and the full list under the field.
      throw new Failure(422, { message: faults[0]!, errors: { password: faults } });
    }
    const account = redeemCode(world, {
      purpose: 'password',
      account: findAccount(world, email),
      word: token,
    });
    // The account that redeemCode returned decides whose password changes, not the e-mail in the
    // body.
    world.data.accounts[account]!.password = password;
    endLoginsOf(world, account);
  },

  createLogout: ({ world, login }) => {
    // Without a login there is nothing to end, and logging out still succeeds.
    if (login) endLogin(world, login);
  },
};
