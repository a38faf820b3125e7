import { createContext } from 'react';

import { listeners } from '../../listeners';
import { MapEngine } from './MapEngine';
import { MarkerLayer } from './MarkerLayer';

/** What lives as long as a map is shown. Markers reach it through its context. */
export class MapModel {
  readonly engine = new MapEngine();
  readonly markers = new MarkerLayer(this.engine);
  /** The marker that was pressed last: its callout is open. */
  pressed: object | null = null;

  private readonly presses = listeners<null>();
  readonly subscribeToPresses = this.presses.subscribe;

  press(marker: object | null) {
    this.pressed = marker;
    this.presses.tell(null);
  }
}

export const MapModelContext = createContext(new MapModel());
