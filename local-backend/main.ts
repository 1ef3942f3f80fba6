import { startBackend } from './startBackend';

const port = Number(process.env.PORT ?? 8080);
const host = process.env.HOST || undefined;
const channel = process.env.TOLVEK_RELEASE_CHANNEL;
const application = process.env.DEVELOPMENT_SERVER;

startBackend({ port, host, channel, application }).then(
  ({ origin, world, settings }) => {
    // Whoever started a development server hands them on to it.
    if (application) console.log(`settings ${JSON.stringify(settings)}`);
    console.log(`\nTolvek is ready: ${origin}\n\nPhone numbers to sign in with, and the code that each is sent:`);
    for (const { phoneNumber, accessCode, note } of world.accounts) {
      console.log(`  ${phoneNumber}  ${accessCode}  ${note}`);
    }
    console.log('  any other   1234  registers a new shop\n');
  },
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use: end what uses it, or choose another with PORT=8090 npm start.`
        : String(error),
    );
    process.exit(1);
  },
);
