export interface SingleSignOn {
  /** Gives the provider's record of the login, or null when the user closes its page. */
  signIn(client: { domain: string; clientId: string }): Promise<object | null>;
}
