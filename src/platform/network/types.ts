/** Null means: not known yet. */
export interface NetworkState {
  connected: boolean | null;
  reachable: boolean | null;
}

export interface Network {
  /** Called at once with the present state and with each change; gives the function that ends it. */
  subscribe(listener: (state: NetworkState) => void): () => void;
}
