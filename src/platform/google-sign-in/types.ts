export interface GoogleSignIn {
  /** Each run of the app has to do it before anything else. */
  configure(clientId: string): void;
  signOut(): Promise<void>;
}
