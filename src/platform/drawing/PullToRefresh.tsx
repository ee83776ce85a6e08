/** Loads a list anew when it is drawn down from its top: for its `refreshControl`. */
export { RefreshControl as PullToRefresh } from 'react-native';
