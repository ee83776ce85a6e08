/*
 * Builds both services around one `record`, which keeps a call in a shared list and, once a server
 * address was given, posts it there too. The list itself is handed out, not a copy, so its holder
 * sees later calls as they come.
 */
import type { Attribution, Marketing } from '../abilities';

interface AnalyticsCall {
  service: 'attribution' | 'marketing';
  call: string;
  name?: string;
  values?: Record<string, unknown>;
}

/**
 * Call 501 pushes out the oldest, so the list holds the latest 500 in their order.
 */
const LONGEST_LIST = 500;

/** Both services for places without them: calls are listed, and sent to no service. */
export function recordedAnalytics() {
  const calls: AnalyticsCall[] = [];
  let server: string | undefined;
  const record = (call: AnalyticsCall): true => {
    calls.push(call);
    if (calls.length > LONGEST_LIST) calls.shift();
    // Calls made before the address was given aren't sent later. Without a name the call stands in
    // for it, so `login` is posted with the name "login". Nobody waits for the request, and its
    // failure is swallowed so that it can't become an unhandled rejection.
    if (server)
      fetch(server, { method: 'POST', body: JSON.stringify({ ...call, name: call.name ?? call.call }) }).catch(
        () => {},
      );
    return true;
  };
  const attribution: Attribution = {
    start: async () => record({ service: 'attribution', call: 'start' }),
    event: async (name, values) => record({ service: 'attribution', call: 'event', name, values }),
    setCustomerId: async id => record({ service: 'attribution', call: 'setCustomerId', values: { id } }),
    // The token is a key: only that there was one is kept.
    setUninstallToken: async () => record({ service: 'attribution', call: 'setUninstallToken' }),
    deviceId: async () => '',
    connectDevelopmentServer: url => {
      server = url;
    },
  };
  const marketing: Marketing = {
    installedOrUpdated: () => record({ service: 'marketing', call: 'installedOrUpdated' }),
    event: (name, values) => record({ service: 'marketing', call: 'event', name, values }),
    login: id => record({ service: 'marketing', call: 'login', values: { id } }),
    updateProfile: values => record({ service: 'marketing', call: 'updateProfile', values }),
    clearIdentity: () => record({ service: 'marketing', call: 'clearIdentity' }),
  };
  return { calls, attribution, marketing };
}
