import { io, type Socket } from 'socket.io-client';

import { findUsable } from './answers';
import {
  liveEvents,
  type ChannelName,
  type LiveEvent,
  type PrivateChannels,
  type PublicChannels,
} from './liveEvents';
import { Paths, type OAuth2Token, type Subscription } from './protocol';
import { isUnauthorised, RequestError } from './RequestError';

export interface BroadcastSettings {
  endpoint: string;
  /** The operator's name at that host. */
  channel: string;
}

type Listener<Event> = Event extends LiveEvent<infer Payload> ? (payload: Payload) => void : never;
export type Channel<Name extends ChannelName> = {
  [Event in keyof (typeof liveEvents)[Name]]: (
    listener: Listener<(typeof liveEvents)[Name][Event]>,
  ) => void;
};

const ANSWER_TIMEOUT_MS = 10_000;
const RETRY_MS = 5000;

const eventsOf = (channel: ChannelName) => Object.keys(liveEvents[channel]);

/** The live connection. Subscriptions and listeners outlive it; what happens meanwhile is missed. */
export class BroadcastUpdates {
  private socket: Socket | null = null;
  private readonly subscriptions = new Map<ChannelName, Subscription>();
  private readonly listeners = new Map<string, (payload: unknown) => void>();

  private readonly joined = new Set<ChannelName>();

  /** Called whenever events begin to arrive, also after the connection was lost: what happened before was missed. */
  onStand?: () => void;

  constructor(
    /** The next connection is made with these. */
    public settings: BroadcastSettings,
    private readonly authorise: <Answer>(
      send: (token?: OAuth2Token) => Promise<Answer>,
    ) => Promise<Answer>,
  ) {}

  /** Whether the events of all subscriptions arrive. */
  get isStanding() {
    return (
      !!this.joined.size && [...this.subscriptions.keys()].every((one) => this.joined.has(one))
    );
  }

  connect() {
    if (this.socket) return;
    const { endpoint, channel } = this.settings;
    const socket = io(endpoint, {
      path: Paths.live,
      transports: ['websocket'],
      auth: { channel },
      forceNew: true,
      // A try begun in a dead spot would hold up the next one for 20 seconds.
      timeout: ANSWER_TIMEOUT_MS,
    });
    this.socket = socket;

    // Turned away by the backend, the socket wouldn't try again by itself.
    const retry = () => {
      if (socket.active || this.socket !== socket) return;
      setTimeout(() => this.socket === socket && socket.connect(), RETRY_MS);
    };
    socket.on('disconnect', () => {
      if (this.socket === socket) this.joined.clear();
      retry();
    });
    socket.on('connect_error', retry);
    socket.on('connect', () => {
      this.subscriptions.forEach((one) => void this.join(socket, one));
    });
    socket.onAny((event, payload) => this.listeners.get(event)?.(payload));
  }

  disconnect() {
    const { socket } = this;
    this.socket = null;
    this.joined.clear();
    socket?.disconnect();
  }

  subscribeToPrivateChannel(channel: typeof PrivateChannels.User, userId: string | number) {
    return this.subscribe(channel, userId);
  }

  subscribeToChannel(channel: typeof PublicChannels.Locations) {
    return this.subscribe(channel);
  }

  /** Also forgets its listeners: a late event must not reach the next user. */
  leavePrivateChannel() {
    this.subscriptions.delete('user');
    this.joined.delete('user');
    eventsOf('user').forEach((event) => this.listeners.delete(event));
    if (this.socket?.connected) this.socket.emit('unsubscribe', { channel: 'user' });
  }

  private subscribe<Name extends ChannelName>(
    channel: Name,
    userId?: Subscription['userId'],
  ): Channel<Name> {
    const earlier = this.subscriptions.get(channel);
    if (!earlier || earlier.userId !== userId) {
      const subscription = { channel, userId };
      this.subscriptions.set(channel, subscription);
      this.joined.delete(channel);
      if (this.socket?.connected) void this.join(this.socket, subscription);
    }

    const registrations = Object.entries<LiveEvent>(liveEvents[channel]).map(
      ([event, { payload }]) => [
        event,
        (listener: (payload: unknown) => void) =>
          this.listeners.set(event, (told) => {
            findUsable(payload, told).forEach((found) => listener(found));
          }),
      ],
    );
    return Object.fromEntries(registrations);
  }

  private async join(socket: Socket, subscription: Subscription) {
    const isWanted = () => this.subscriptions.get(subscription.channel) === subscription;
    const send = async (token?: OAuth2Token) => {
      if (!socket.connected) return;
      const request = { ...subscription, accessToken: token?.accessToken };
      const status = await socket.timeout(ANSWER_TIMEOUT_MS).emitWithAck('subscribe', request);
      if (status === 200) return;
      const config = { method: 'SUBSCRIBE', url: subscription.channel };
      throw new RequestError(`Refused with ${status}`, config, undefined, { status, data: {} });
    };
    try {
      await this.authorise(send);
      if (!socket.connected || !isWanted()) return;
      this.joined.add(subscription.channel);
      if (this.isStanding) this.onStand?.();
    } catch (error) {
      // The next connection subscribes anew. Without live updates the app still shows what it reads.
      if (!socket.connected) return;
      // No event tells that a login is over, but whatever is read now does.
      if (isUnauthorised(error)) return this.onStand?.();
      setTimeout(() => isWanted() && void this.join(socket, subscription), RETRY_MS);
    }
  }
}
