export interface AppleSignIn {
  /** Gives the authorization code, or null when the user doesn't authorise the app. */
  signIn(): Promise<string | null>;
}
