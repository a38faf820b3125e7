/*
 * Serves the app's requests and sockets from the backend, whatever host they name. Both request
 * kits go through `ask`, which notes in `underWay` when each request began, so that `isStill` can
 * tell whether answers are still due. Networking and the sockets report back through `emit` with
 * an id, while the Expo kit fills in its response object.
 */
import { Native } from './nativeKits';

type Emit = (event: string, details: unknown) => void;

/** The kits that ask others and hear from them. Every address leads to the backend. */
export function createNetwork(backendUrl: string, emit: Emit) {
  // Keeps path and query and drops the host: `/v1/stops?near=1` is put straight behind
  // `backendUrl`. The path begins with a slash, so `backendUrl` has to end without one.
  function leadHome(url: string) {
    const { pathname, search } = new URL(url);
    return backendUrl + pathname + search;
  }

  // Keyed by the request object, so two requests to one address count separately.
  const underWay = new Map<object, number>();
  async function ask(url: string, request: RequestInit) {
    underWay.set(request, Date.now());
    try {
      const answer = await fetch(leadHome(url), request);
      return { answer, text: await answer.text() };
    } finally {
      // Also after a failure, or `isStill` would stay false until the patience had passed.
      underWay.delete(request);
    }
  }

  async function answer(id: number, method: string, url: string, headers: any, data: any) {
    const asked = await ask(url, { method, headers, body: data.string }).catch(() => undefined);
    if (!asked) return emit('didCompleteNetworkResponse', [id, 'No connection', false]);
    const { answer, text } = asked;
    const received = Object.fromEntries(answer.headers);
    // Completion comes last, after status and text. Its second entry is the error, null here.
    emit('didReceiveNetworkResponse', [id, answer.status, received, url]);
    emit('didReceiveNetworkData', [id, text]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  }
  let lastId = 0;
  const Networking = {
    sendRequest(request: any, second: any, id: number, headers: any, data: any) {
      // With the method first, the caller brings the id. Otherwise `second` is a callback, which
      // must get the new id before any event bears it.
      if (typeof request === 'string') return void answer(id, request, second, headers, data);
      // An iPhone numbers its requests itself.
      second((lastId += 1));
      void answer(lastId, request.method, request.url, request.headers, request.data);
    },
  };

  const sockets: Record<number, WebSocket> = {};
  const WebSocketModule = {
    connect(url: string, _: object, __: object, id: number) {
      const socket = new WebSocket(leadHome(url));
      sockets[id] = socket;
      socket.onopen = () => emit('websocketOpen', { id, protocol: '' });
      socket.onmessage = ({ data }) => emit('websocketMessage', { id, type: 'text', data });
      socket.onclose = ({ code, reason }) => emit('websocketClosed', { id, code, reason });
    },
    send: (text: string, id: number) => sockets[id]?.send(text),
    close: (_: number, __: string, id: number) => sockets[id]?.close(),
  };

  /** Expo's own, for what doesn't go through the backend's client. */
  class NativeResponse extends Native {
    _rawHeaders: string[][] = [];
    status = 0;
    startStreaming = async (): Promise<Uint8Array | null> => null;
  }
  class NativeRequest extends Native {
    constructor(private response: NativeResponse) {
      super();
    }
    async start(url: string, request: RequestInit) {
      const { answer, text } = await ask(url, request);
      // Filled in before `start` resolves. The body, already read in full, comes as one chunk.
      Object.assign(this.response, {
        _rawHeaders: [...answer.headers],
        status: answer.status,
        startStreaming: async () => new TextEncoder().encode(text),
      });
    }
  }
  return {
    /** Whether all answers are there that come within that time. */
    isStill: (patience: number) =>
      [...underWay.values()].every((since) => Date.now() > since + patience),
    kits: { Networking, WebSocketModule, ExpoFetchModule: { NativeRequest, NativeResponse } },
    cut: () => Object.values(sockets).forEach((socket) => socket.close()),
  };
}
