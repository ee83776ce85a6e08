/*
 * Starts the back end on the port from the environment, then prints the demo accounts as a table
 * to sign in with. A failed start prints one message and leaves exit code 1.
 */
import { demoAccounts, describeAccount } from './accounts';
import { startBackend } from './server';

const port = Number(process.env.BACKEND_PORT || 4000);
const at = process.argv.indexOf('--app');
/**
 * Without the flag indexOf gives -1, and the folder stays undefined.
 */
const appFolder = at > 0 ? process.argv[at + 1] : undefined;

startBackend({ port, appFolder, appOrigin: process.env.APP_ORIGIN || undefined })
  .then(backend => {
    console.log(`The local back end listens on http://127.0.0.1:${backend.port}\n`);
    console.log('Phone number    Password        PIN      State');
    for (const { telephone, password, pin, about } of demoAccounts().map(describeAccount)) {
      console.log([telephone.padEnd(15), password.padEnd(15), (pin || '–').padEnd(8), about].join(' '));
    }
  })
  .catch((error: NodeJS.ErrnoException) => {
    const busy = error.code === 'EADDRINUSE';
    console.error(busy ? `Port ${port} is in use: free it, or choose another with BACKEND_PORT.` : error.message);
    process.exitCode = 1;
  });
