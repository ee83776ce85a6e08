// The browser build that the browser tests open: minified, talking to the address it was loaded from, without waits.
import { exportBrowser } from './exportBrowser';

exportBrowser('dist-tests', { EXPO_PUBLIC_SERVER_ORIGIN: 'page', EXPO_PUBLIC_FIRST_SINGLE_LOGIN_WAIT: '0' });
