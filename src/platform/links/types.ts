export interface Links {
  /** The link that started the app, or null. */
  initial(): Promise<string | null>;
  /** Called with each link that reaches the running app; gives the function that ends it. */
  subscribe(listener: (url: string) => void): () => void;
  /** Hands an address to whatever the phone has for it: browser, telephone, mail. Fails where nothing takes it. */
  open(url: string): Promise<void>;
  /** The app's own page in the phone's settings. */
  openSettings(): Promise<void>;
}
