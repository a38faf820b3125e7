import type { World } from '../world/createWorld';
import type { LiveUpdates } from './createLiveUpdates';

/** A reset puts a new world in the old one's place. */
export interface Demo {
  world: World;
  live: LiveUpdates;
}
