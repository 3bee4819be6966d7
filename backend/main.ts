/*
 * Starts the server on PORT, or 8080 if that is unset or no number, and passes it the dist folder
 * only if that exists.
 */
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { createServer } from './server';

const site = resolve('dist');
const port = Number(process.env.PORT) || 8080;
const { server } = createServer(existsSync(site) ? site : undefined);

server.listen({ port, host: process.env.HOST || '127.0.0.1' }).then(
  () => console.log(`掌上柯洛: http://localhost:${port}`),
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
