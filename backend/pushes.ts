import type { ServerResponse } from 'node:http';

/** One message of the push service. Without topic and token it goes to everyone. */
export interface PushDelivery {
  topic?: string;
  token?: string;
  data: Record<string, unknown>;
}

/** The running browser apps, which take their push messages as server-sent events. */
export class Pushes {
  private readonly apps = new Set<ServerResponse>();

  listen(app: ServerResponse) {
    app.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
    app.write(': listening\n\n');
    this.apps.add(app);
    app.on('close', () => this.apps.delete(app));
  }

  /** Gives the number of apps that listen; each picks out what is meant for it. */
  send(delivery: PushDelivery): number {
    for (const app of this.apps) app.write(`data: ${JSON.stringify(delivery)}\n\n`);
    return this.apps.size;
  }

  close() {
    for (const app of this.apps) app.end();
  }
}

/** The data of a message that the app shows as a notification. */
export const notification = (payload: Record<string, unknown>) => ({ custom_notification: JSON.stringify(payload) });
