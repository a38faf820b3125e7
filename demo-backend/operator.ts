import { readOperator } from '../operators/readOperator';

// Anew each time: developers change the settings while this runs.
const readBackend = () => readOperator('browser').backend;

/** Where the links of mails lead. */
export const getPublicUrl = () => `https://${readBackend().host.public}`;

/** Only the operator's own app may sign people in. */
export function isKnownClient(id: unknown, secret: unknown) {
  const { oauth } = readBackend();
  return id === oauth.id && secret === oauth.secret;
}
