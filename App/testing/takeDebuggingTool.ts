import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { WebSocket, WebSocketServer } from 'ws';

interface Message {
  name: string;
  sessionId?: string;
  data: { type?: string; [field: string]: unknown };
}

/** For the tests of one file: the desktop debugging tool, as far as the app can see it. Each test gets a fresh one. */
export const takeDebuggingTool = () => {
  let server: WebSocketServer;

  const tool = {
    hostname: '',
    /** The addresses of the connections so far. */
    connections: [] as (string | undefined)[],
    messages: [] as Message[],
    /** The events of this type that the tool was sent. */
    eventsOf: (type: string) => tool.messages.filter(({ data }) => data?.type === type).map(({ data }) => data),
    send(message: unknown) {
      const text = typeof message === 'string' ? message : JSON.stringify(message);
      for (const client of server.clients) client.send(text);
    },
    dropConnections() {
      for (const client of server.clients) client.close();
    },
  };

  beforeEach(async () => {
    Object.assign(globalThis, { WebSocket });
    server = new WebSocketServer({ port: 0 });
    await once(server, 'listening');
    Object.assign(tool, {
      hostname: `localhost:${(server.address() as AddressInfo).port}`,
      connections: [],
      messages: [],
    });
    server.on('connection', (socket, { url }) => {
      tool.connections.push(url);
      socket.on('message', (text) => tool.messages.push(JSON.parse(String(text))));
    });
  });
  afterEach(() => {
    for (const client of server.clients) client.terminate();
    server.close();
  });

  return tool;
};
