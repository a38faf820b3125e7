/*
 * Answers on one port for two servers. A plain request is read whole and sent to the backend
 * first; on a 404 or a failed connection it goes on to the bundler, unless its path is one that
 * only the backend may answer. An upgraded connection isn't tried twice: its path alone picks the
 * server, and bytes are then piped both ways.
 */
import {
  createServer,
  request as ask,
  type IncomingMessage,
  type Server,
  type ServerResponse,
} from 'node:http';
import { connect } from 'node:net';
import { buffer } from 'node:stream/consumers';

import { Paths } from '../src/platform/backend-client/protocol';

const isCall = (url = '') =>
  ['/__control', Paths.operations, Paths.token].some((path) => url.startsWith(path));

const forward = ({ method, url, headers }: IncomingMessage, body: Buffer, port: number) =>
  new Promise<IncomingMessage>((resolve, reject) => {
    ask({ port, method, path: url, headers }, resolve).on('error', reject).end(body);
  });

/** One address for demo backend and bundler. What the first doesn't know is asked of the second. */
export function joinServers(backendPort: number, bundlerPort: number): Server {
  async function answer(request: IncomingMessage, response: ServerResponse) {
    // A stream can be read only once, and this body may have to be sent twice.
    const body = await buffer(request);
    let found = await forward(request, body, backendPort).catch(() => undefined);
    if (!isCall(request.url) && (!found || found.statusCode === 404)) {
      // Drains the 404 that nobody will read, so that its connection is freed.
      found?.resume();
      found = await forward(request, body, bundlerPort);
    }
    if (!found) throw new Error('The demo backend cut the connection');
    response.writeHead(found.statusCode ?? 502, found.headers);
    found.pipe(response);
  }

  return createServer((request, response) => {
    answer(request, response).catch(() => response.destroy());
  }).on('upgrade', (request: IncomingMessage, socket, head) => {
    const port = request.url?.startsWith(Paths.live) ? backendPort : bundlerPort;
    const { method, url, rawHeaders } = request;
    // Names and values alternate here: ['Host', 'a', 'Upgrade', 'b'] becomes 'Host: a' and
    // 'Upgrade: b'.
    const lines = rawHeaders.flatMap((name, index) =>
      index % 2 ? [] : [`${name}: ${rawHeaders[index + 1]}`],
    );
    const target = connect(port, 'localhost', () => {
      // The two empty strings give the blank line that ends a request's head.
      target.write([`${method} ${url} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
      target.write(head);
      target.pipe(socket).pipe(target);
    });
    target.on('error', () => socket.destroy());
    socket.on('error', () => target.destroy());
  });
}
