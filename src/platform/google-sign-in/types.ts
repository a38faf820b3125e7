/** Google gives each kind of app an id of its own. */
export interface GoogleClient {
  /** The backend's, which Android's kit and the iPhone's name beside their own. */
  clientId: string;
  /** Android's kit finds its own by the certificate that signs the app; the iPhone's has to be told. */
  iosClientId: string;
}

export interface GoogleSignIn {
  /** Each run of the app has to do it before anything else. */
  configure(client: GoogleClient): void;
  /** Gives the access token, or null when the user closes the dialog. */
  signIn(): Promise<string | null>;
  signOut(): Promise<void>;
}
