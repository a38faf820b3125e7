export interface PushState {
  /** What the push service calls this device, once it does. */
  id: string | null;
  /** The user lets the app show notifications. */
  isEnabled: boolean;
}

export interface Push {
  start(appId: string): void;
  /** Called with the state, now and after each change. Only once started. */
  subscribe(listener: (state: PushState) => void): void;
  /** Called with what the sender has put into the opened notification. Only once started. */
  onOpened(listener: (data: object) => void): void;
  /** Lets the service show the message that waits for it. Only once started. */
  addTrigger(key: string, value: string): void;
  /** Asks the user, also before the start. */
  requestPermission(): Promise<'granted' | 'denied' | 'undetermined'>;
}
