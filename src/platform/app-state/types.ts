export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppState {
  current(): AppStateName;
  /** Called with each change; gives the function that ends it. */
  subscribe(listener: (state: AppStateName) => void): () => void;
}
