/*
 * Reads, changes, verifies and deletes the caller's profile, and keeps his favourites. Changes
 * happen directly on the account in the world, so later calls see them at once. Verification takes
 * two calls: createProfileResendCode sends a code, and createProfileVerify redeems it and marks
 * the address or number.
 */
import { isKnownClient } from '../operator';
import { Failure } from '../world/Failure';
import { findAccount } from '../world/accounts';
import { issueCode, redeemCode } from '../world/codes';
import { endLoginsOf } from '../world/logins';
import type { Handlers } from './Handlers';
import { changeDetails } from './changeDetails';
import { changePassword } from './changePassword';
import { markVerified } from './markVerified';
import { sendVerificationCode } from './verificationCodes';

export const profile: Handlers<'profile'> = {
  getProfile: ({ account }) => account.profile,

  updateProfile: (caller, changes) => {
    const { account } = caller;
    // The first key that matches decides, and the rest is ignored: changes with both password and
    // locale alter just the password. Details of the profile are what remains.
    if ('password' in changes) changePassword(caller, changes);
    else if ('receiveNewsAndPromotions' in changes) {
      account.profile.receiveNewsAndPromotions = changes.receiveNewsAndPromotions;
    } else if ('locale' in changes) account.profile.locale = changes.locale;
    else changeDetails(caller, changes);
    return account.profile;
  },

  updateProfileEmail: ({ account }, request) => {
    if (request.sendEmail) account.profile.email = request.email;
  },

  createProfileVerify: ({ world, live, accountKey }, { code, type }) => {
    // Has to come first and throw on a wrong code, since the next line marks the profile without a
    // check of its own.
    redeemCode(world, { purpose: type, account: accountKey, digits: code });
    markVerified(world, live, accountKey, type);
  },

  createProfileResendCode: (caller, { type }) => sendVerificationCode(caller, type),

  deleteProfile: ({ world, accountKey }) => {
    // The account and its logins are stored apart, so both have to go, or a login would outlive
    // its account.
    delete world.data.accounts[accountKey];
    endLoginsOf(world, accountKey);
  },

  getExportCreate: ({ world, accountKey }) => {
    // The address carries the word of a code issued for export, which ties the document to this
    // account without a login in the link.
    const { word } = issueCode(world, { purpose: 'export', account: accountKey, length: 4 });
    return { url: `${world.url}/documents/exports/${word}/profile.yaml` };
  },

  createProfileExists: ({ world }, { email, clientId, clientSecret }) => {
    if (!isKnownClient(clientId, clientSecret)) {
      throw new Failure(400, { message: 'This app is unknown.' });
    }
    // Tells just whether there is an account, not which one.
    return { exists: !!findAccount(world, email) };
  },

  // Favourites are stored as text but answered as numbers.
  getProfileFavorite: ({ account }) => ({ favoritesIds: account.favorites.map(Number) }),
  createProfileFavoriteWithLocationId: ({ account }, id) => {
    // As text, 41 and '41' are the same, and the Set keeps a repeated favourite from being listed
    // twice.
    account.favorites = [...new Set([...account.favorites, String(id)])];
  },
  deleteProfileFavorite: ({ account }, id) => {
    // Removing a location that isn't a favourite changes nothing.
    account.favorites = account.favorites.filter((favorite) => favorite !== String(id));
  },
};
