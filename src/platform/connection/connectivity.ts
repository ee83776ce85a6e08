import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import type { Connection, Connectivity } from '../abilities';

// A phone that cannot tell counts as connected: requests then find out.
const toConnection = ({ isConnected, type }: NetworkState): Connection => ({
  connected: isConnected !== false,
  type: (type ?? 'unknown').toLowerCase(),
});

export const connectivity: Connectivity = {
  listen(listener) {
    let changed = false;
    let stopped = false;
    const subscription = addNetworkStateListener(state => {
      changed = true;
      listener(toConnection(state));
    });
    // A change that comes while the first state is being read is newer.
    getNetworkStateAsync().then(
      state => !changed && !stopped && listener(toConnection(state)),
      () => {},
    );
    return () => {
      stopped = true;
      subscription.remove();
    };
  },
};
