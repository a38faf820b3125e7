import { readOperator } from '../operators/readOperator';

const { host, oauth } = readOperator().backend;

/** Where the links of mails lead. */
export const publicUrl = `https://${host.public}`;

/** Only the operator's own app may sign people in. */
export const isKnownClient = (id: unknown, secret: unknown) =>
  id === oauth.id && secret === oauth.secret;
