import type { ServerResponse } from 'node:http';

/** One message of the push service. Without topic and token it goes to everyone. */
export interface PushDelivery {
  topic?: string;
  token?: string;
  data: Record<string, unknown>;
}

/** The running browser apps, which take their push messages as server-sent events. */
export class Pushes {
  /** Each with its push token, which the windows of one browser share. */
  private readonly apps = new Map<ServerResponse, string | null>();

  listen(app: ServerResponse, token: string | null) {
    app.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
    app.write(': listening\n\n');
    this.apps.set(app, token);
    app.on('close', () => this.apps.delete(app));
  }

  /** Gives the number of apps that hear it; each picks out the topics that it wants. */
  send({ token: to, ...message }: PushDelivery): number {
    const hearing = [...this.apps].filter(([, token]) => to === undefined || token === to);
    for (const [app] of hearing) app.write(`data: ${JSON.stringify(message)}\n\n`);
    return hearing.length;
  }

  close() {
    for (const app of this.apps.keys()) app.end();
  }
}

/** The data of a message that the app shows as a notification. */
export const notification = (payload: Record<string, unknown>) => ({ custom_notification: JSON.stringify(payload) });
