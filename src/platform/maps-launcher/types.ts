export interface MapsLauncher {
  /** Directions by car; the user chooses among the installed maps apps. Fails when he chooses none. */
  directions(position: { latitude: number; longitude: number }): Promise<void>;
}
