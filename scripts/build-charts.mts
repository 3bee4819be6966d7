import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { build, type Plugin, type Rolldown } from 'vite';

const root = process.cwd();
const folder = `${root}/app/components/charts/page`;
/** Where the page stands in the site, and in the assets of a host shell. */
const path = 'web/WebChart/index.html';

/** The chart page with its script inside: one file that needs no other. */
async function chartPage(): Promise<string> {
  const result = (await build({
    root,
    configFile: false,
    logLevel: 'error',
    build: {
      write: false,
      target: 'es2020',
      rolldownOptions: { input: `${folder}/page.ts`, output: { format: 'iife' } },
    },
  })) as Rolldown.RolldownOutput;
  const script = result.output[0].code.replaceAll('</script', '<\\/script');
  return readFileSync(`${folder}/index.html`, 'utf8').replace(
    /<script.*<\/script>/,
    () => `<script>${script}</script>`,
  );
}

/** Puts the chart page beside the app, which loads it when a chart shows. */
export const chartPagePlugin = (): Plugin => ({
  name: 'chart-page',
  configureServer(server) {
    server.middlewares.use(`/${path}`, async (_request, response) => {
      response.setHeader('content-type', 'text/html; charset=utf-8').end(await chartPage());
    });
  },
  async generateBundle() {
    this.emitFile({ type: 'asset', fileName: path, source: await chartPage() });
  },
});

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  mkdirSync(`${root}/build/web/WebChart`, { recursive: true });
  writeFileSync(`${root}/build/${path}`, await chartPage());
}
