import { addNetworkStateListener, getNetworkStateAsync, type NetworkState, NetworkStateType } from 'expo-network';
import type { Connection, Connectivity } from '../abilities';

// A phone that cannot tell counts as connected: requests then find out. Android says then that it isn't.
const toConnection = ({ isConnected, type = NetworkStateType.UNKNOWN }: NetworkState): Connection => ({
  connected: isConnected !== false || type === NetworkStateType.UNKNOWN,
  type: type.toLowerCase(),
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
