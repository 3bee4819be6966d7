import type { FastifyInstance } from 'fastify';
import type { Plugin } from 'vite';

/** Runs the practice backend inside Vite's server. A change of its sources starts it anew, from the seed. */
export const practiceBackend = (): Plugin => ({
  name: 'practice-backend',
  configureServer(vite) {
    let backend: Promise<FastifyInstance> | undefined;
    const start = async () => {
      const { createServer } = await vite.ssrLoadModule('/backend/server.ts');
      return createServer().server.ready();
    };
    vite.watcher.on('change', (file) => {
      if (file.startsWith(`${vite.config.root}/backend/`)) backend = undefined;
    });
    vite.middlewares.use((request, response, next) => {
      if (!/^\/(api|_practice|pictures)\//.test(request.url ?? '')) return next();
      backend ??= start();
      backend.then((server) => server.routing(request, response), next);
    });
  },
});
