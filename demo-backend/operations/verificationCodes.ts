import { createHash } from 'node:crypto';

import type { ResendVerifyTypeEnum } from '@/platform/backend-client';

import { getPublicUrl } from '../operator';
import { Failure } from '../world/Failure';
import { issueCode } from '../world/codes';
import { sendMessage } from '../world/sendMessage';
import type { Caller } from './Handlers';
import { userSettingsOf } from './userSettingsOf';

/** A link whose query isn't this one, byte for byte, was changed on its way. */
export const sign = (word: string) =>
  `signature=${encodeURIComponent(createHash('sha256').update(word).digest('base64'))}`;

/** The driver proves with it that the address or number is his. */
export const sendVerificationCode = (
  { world, account, accountKey }: Caller,
  type: ResendVerifyTypeEnum,
) => {
  const to = account.profile[type];
  if (!to) throw new Failure(422, { message: 'There is nowhere to send a code to.' });
  const code = issueCode(world, { purpose: type, account: accountKey, length: 4 });
  const link = `${getPublicUrl()}/public/profile/verify/email/${code.word}?${sign(code.word)}`;
  sendMessage(world, {
    to,
    subject: 'Your verification code',
    text: `Type the code ${code.digits} in the app.`,
    code: code.digits,
    ...(type === 'email' && { link }),
  });
};

/** Whoever signs in or has a new address finds the code before the app asks for it. */
export const sendCodeIfDue = (caller: Caller, type: ResendVerifyTypeEnum) => {
  const { profile } = caller.account;
  const { fields, flags } = userSettingsOf(caller);
  const mustVerify = fields?.[type] === 'verified' || flags?.[`no_service_if_${type}_not_verified`];
  if (mustVerify && profile[type] && !profile[`${type}_verified_at`]) {
    sendVerificationCode(caller, type);
  }
};
