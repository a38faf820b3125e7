import type { Region } from './map/types';

/** The phone around the app, as a person or a journey plays it in the browser: `window.device`. */
interface BrowserDevice {
  /** What the app asked of kits that a browser has nothing for, in order. */
  calls(): readonly Call[];
  permission(name: PermissionName, state: PermissionState): void;
  /** Where the phone is; null where it can't tell. */
  position(latitude: number | null, longitude?: number): void;
  /** What the map on the screen shows; `calls()` has what was asked of it. */
  map(): Region;
  background(): void;
  foreground(): void;
  online(isOnline: boolean): void;
  /** A link of the operator that reaches the running app. */
  openLink(url: string): void;
  /** A code in front of the camera, while the app looks through it. */
  scan(code: string): void;
  /** What becomes of cards and payments that the payment kit confirms. */
  card(outcome: CardOutcome): void;
  /** What becomes of sign-ins with Google, Apple and the operator's single sign-on. */
  signIn(outcome: SignInOutcome): void;
  /** The user opens a notification that holds this data. */
  openNotification(data: object): void;
  /** The push service calls this device something else. */
  renamePushDevice(id: string): void;
}

export interface Call {
  name: string;
  args: unknown[];
}

type CardOutcome = 'succeed' | 'decline' | 'cancel';
type SignInOutcome = 'succeed' | 'fail' | 'cancel';
type PermissionName = 'camera' | 'location' | 'notifications';
type PermissionState = 'granted' | 'denied' | 'undetermined';

declare global {
  interface Window {
    device: BrowserDevice;
  }
}

const calls: Call[] = [];
const permissions = new Map<PermissionName, PermissionState>();
let nextCard: CardOutcome = 'succeed';
let nextSignIn: SignInOutcome = 'succeed';

const device: Partial<BrowserDevice> = {
  calls: () => calls,
  permission: (name, state) => void permissions.set(name, state),
  card: (outcome) => {
    nextCard = outcome;
  },
  signIn: (outcome) => {
    nextSignIn = outcome;
  },
};
Object.assign(globalThis, { device });

/** A twin brings the commands that it understands. */
export const addCommands = (commands: Partial<BrowserDevice>) => Object.assign(device, commands);

export const logCall = (name: string, ...args: unknown[]) => void calls.push({ name, args });

export const permissionOf = (name: PermissionName) => permissions.get(name) ?? 'undetermined';

export const cardOutcome = () => nextCard;

/** Plays a call of a sign-in kit. Gives null when the user closes its page. */
export async function playSignIn<Answer>(call: string, answer: Answer) {
  logCall(call);
  if (nextSignIn === 'fail') throw new Error(`${call} failed`);
  return nextSignIn === 'cancel' ? null : answer;
}
