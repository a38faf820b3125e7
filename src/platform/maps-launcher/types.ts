export interface MapsLauncher {
  /**
   * Directions by car; the user chooses among the installed maps apps, in a dialog with these words.
   * Fails when he chooses none.
   */
  directions(
    position: { latitude: number; longitude: number },
    words: { title: string; cancel: string },
  ): Promise<void>;
}
