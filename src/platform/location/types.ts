export interface Position {
  latitude: number;
  longitude: number;
}

export interface DevicePosition {
  /** Where the phone is. Fails when the user keeps it to himself and when the phone can't tell. */
  read(): Promise<Position>;
  /** Whether the user lets the app know. Asks nobody. */
  hasPermission(): Promise<boolean>;
  /** Tells where the phone is and where it goes; gives the function that ends it. */
  watch(listener: (position: Position) => void): () => void;
}
