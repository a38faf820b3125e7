export interface GoogleSignIn {
  /** Each run of the app has to do it before anything else. */
  configure(clientId: string): void;
  /** Gives the access token, or null when the user closes the dialog. */
  signIn(): Promise<string | null>;
  signOut(): Promise<void>;
}
