/*
 * Sends live events to the connected apps through socket.io. An app asks for a channel,
 * `subscribe` notes the outcome in the socket's own data, and a later event goes to the sockets
 * whose data fits. The world is fetched through `currentWorld` for each subscription and each
 * private event, so a reset needs no new socket server.
 */
import type { Server } from 'node:http';
import { Server as SocketServer, type Socket } from 'socket.io';

import { liveEvents, type LiveEvent } from '@/platform/backend-client/liveEvents';
import { Paths, type Subscription } from '@/platform/backend-client/protocol';

import type { World } from '../world/createWorld';
import { findLogin, isExpired, type Login } from '../world/logins';

/**
 * Takes the payload's type out of an event's definition, so that the payload is checked against
 * the event's name.
 */
type Payload<Event> = Event extends LiveEvent<infer Value> ? Value : never;
type UserEvents = typeof liveEvents.user;
type LocationEvents = typeof liveEvents.locations;

interface Subscriber {
  /** Whose private events the socket gets, as long as the login lasts. */
  login?: Login;
  hearsLocations?: boolean;
}

type SubscriberSocket = Socket<any, any, any, Subscriber>;

/** Each gives the number of apps that it reached. */
export interface LiveUpdates {
  tellUser: <Name extends keyof UserEvents>(
    account: string,
    event: Name,
    payload: Payload<UserEvents[Name]>,
  ) => number;
  tellAll: <Name extends keyof LocationEvents>(
    event: Name,
    payload: Payload<LocationEvents[Name]>,
  ) => number;
  /** Without connection the apps try to come back by themselves, as when the network goes. */
  setConnected: (flag: boolean) => void;
  /** After the server has got what answers all other requests. */
  attach: (server: Server) => void;
  /** Closes the server too. */
  close: () => Promise<void>;
}

const subscribe = (world: World, { data }: SubscriberSocket, wanted?: Subscription): number => {
  if (wanted?.channel === 'locations') {
    data.hearsLocations = true;
    return 200;
  }
  // Whatever is not the locations channel counts as a wish for the private one, so an empty
  // request ends in a 401 below.
  const login = findLogin(world, wanted?.accessToken);
  const account = login && !isExpired(world, login) && world.data.accounts[login.account];
  // Ids are compared as text, so `1` and `'1'` are the same user. A refusal changes nothing in the
  // socket's data.
  if (!account || String(account.profile.id) !== String(wanted?.userId)) return 401;
  data.login = login;
  return 200;
};

export const createLiveUpdates = (currentWorld: () => World): LiveUpdates => {
  let isConnected = true;
  const sockets = new SocketServer<any, any, any, Subscriber>({
    path: Paths.live,
    serveClient: false,
    // Asked at each handshake, so apps that try again are turned away for as long as the flag is
    // off.
    allowRequest: (_request, callback) => callback(null, isConnected),
  });

  sockets.on('connection', (socket) => {
    // Whatever a page of this machine sends must not stop the server.
    socket.on('subscribe', (wanted?: Subscription, acknowledge?: unknown) => {
      const status = subscribe(currentWorld(), socket, wanted);
      // A sender may leave the acknowledgement out or put something else in its place; calling
      // that would throw.
      if (typeof acknowledge === 'function') acknowledge(status);
    });
    socket.on('unsubscribe', (wanted?: Subscription) => {
      if (wanted?.channel === 'locations') socket.data.hearsLocations = false;
      else socket.data.login = undefined;
    });
  });

  // The number counts the sockets that were chosen, not those that confirmed the event.
  const tell = (hears: (data: Subscriber) => boolean, event: string, payload: unknown) => {
    const reached = [...sockets.sockets.sockets.values()].filter(({ data }) => hears(data));
    reached.forEach((socket) => socket.emit(event, payload));
    return reached.length;
  };

  return {
    // The login must still be in the current world's list, as the very same object. Once the list
    // drops it, the socket stays open but hears no more private events.
    tellUser: (account, event, payload) =>
      tell(
        ({ login }) =>
          !!login && login.account === account && currentWorld().logins.includes(login),
        event,
        payload,
      ),
    tellAll: (event, payload) => tell(({ hearsLocations }) => !!hearsLocations, event, payload),
    setConnected: (flag: boolean) => {
      // Set before the sockets are closed, so that an app that returns at once is refused already.
      isConnected = flag;
      // Closes the transport beneath each socket. A client takes that for a lost network and tries
      // again, whereas after a `disconnect()` by the server it would stay away.
      if (!flag) sockets.sockets.sockets.forEach((socket) => socket.conn.close());
    },
    attach: (server) => void sockets.attach(server),
    close: () => sockets.close(),
  };
};
