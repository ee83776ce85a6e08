import { addNetworkStateListener, getNetworkStateAsync, type NetworkState, NetworkStateType } from 'expo-network';
import type { Connection, Connectivity } from '../abilities';
import { timeLimit } from '../timeLimit';

const REPORT_TIME = 3000;

// A phone that cannot tell counts as connected: requests then find out. Android says then that it isn't.
const toConnection = ({ isConnected, type = NetworkStateType.UNKNOWN }: NetworkState): Connection => ({
  connected: isConnected !== false || type === NetworkStateType.UNKNOWN,
  type: type.toLowerCase(),
});

const now = () =>
  timeLimit(getNetworkStateAsync(), REPORT_TIME, 'connection')
    .catch((): NetworkState => ({}))
    .then(toConnection);

export const connectivity: Connectivity = {
  listen(listener) {
    let changed = false;
    let stopped = false;
    const subscription = addNetworkStateListener(state => {
      changed = true;
      listener(toConnection(state));
    });
    // A change that comes while the first state is being read is newer.
    void now().then(connection => !changed && !stopped && listener(connection));
    return () => {
      stopped = true;
      subscription.remove();
    };
  },
  now,
};
