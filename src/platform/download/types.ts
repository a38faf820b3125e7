export interface Downloads {
  /** Fetches a file into the app's own cache. */
  fetch(url: string, extension: string): Promise<FetchedFile>;
}

interface FetchedFile {
  status: number;
  /** The answer's, in the server's own spelling. */
  headers: Record<string, string | undefined>;
  /** Copies the file to the phone's downloads; gives what shows the copy in an app for its type. */
  keep(name: string, mimeType?: string): Promise<() => Promise<unknown>>;
  /** Removes the file from the cache. */
  discard(): void;
}
