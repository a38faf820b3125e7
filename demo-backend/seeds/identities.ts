/** Whom a token of an identity provider stands for: the tokens that the browser's stand-ins give. */
export const identities = [
  { provider: 'google', token: 'google-token', email: 'full@demo.test' },
  { provider: 'apple', token: 'apple-code', email: 'full@demo.test' },
  { provider: 'auth0', token: 'single-sign-on-token', email: 'full@demo.test' },
];
