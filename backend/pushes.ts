import type { ServerResponse } from 'node:http';

/** The running browser apps, which listen for push messages as server-sent events. */
export class Pushes {
  private readonly listeners = new Map<ServerResponse, string | undefined>();

  listen(response: ServerResponse, token?: string) {
    response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
    response.write(': listening\n\n');
    this.listeners.set(response, token);
    response.on('close', () => this.listeners.delete(response));
  }

  /** Sends to every app, or to the one with that push token. Gives the number of apps reached. */
  send(notification: Record<string, unknown>, token?: string): number {
    const message = { messageId: String(Date.now()), data: { custom_notification: JSON.stringify(notification) } };
    let reached = 0;
    for (const [response, listener] of this.listeners) {
      if (token !== undefined && listener !== token) continue;
      response.write(`data: ${JSON.stringify(message)}\n\n`);
      reached++;
    }
    return reached;
  }

  close() {
    for (const response of this.listeners.keys()) response.end();
  }
}
