import { startBackend } from './startBackend';

/** Hands the settings on in the form in which a build takes them. */
void startBackend({ port: Number(process.env.BACKEND_PORT ?? 8091) }).then(({ settings }) => {
  const environment = Object.fromEntries(Object.entries(settings).map(([name, value]) => [`TOLVEK_${name}`, value]));
  console.log(`settings ${JSON.stringify(environment)}`);
});
