import type { Backend } from './story';

/** The back end that listens at this address, with its control calls. */
export function backendAt(url: string): Backend {
  return {
    url,
    control: async (name, body) => {
      const answer = await fetch(`${url}/_control/${name}`, {
        method: body ? 'POST' : 'GET',
        headers: { 'Content-Type': 'application/json' },
        body: body && JSON.stringify(body),
      });
      const text = await answer.text();
      if (!answer.ok) throw new Error(`/_control/${name}: ${answer.status} ${text}`);
      return text ? JSON.parse(text) : undefined;
    },
  };
}
