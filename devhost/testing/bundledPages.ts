import { build, type Plugin } from 'vite';
import { pages } from '../vite.ts';

const served: Record<string, string> = { ...pages, '/frame.html': 'devhost/testing/frame.html' };

const types: Record<string, string> = { html: 'text/html', js: 'text/javascript', css: 'text/css' };

/** Builds the pages and returns the output files by name. */
async function bundlePages(): Promise<Map<string, string | Uint8Array>> {
  const result = await build({
    logLevel: 'error',
    // React runs in production mode, as on phones. Its checks for development would take half of the time.
    define: { 'process.env.NODE_ENV': '"production"' },
    oxc: { jsx: { development: false } },
    build: {
      write: false,
      minify: false,
      modulePreload: false,
      assetsDir: 'bundle',
      rolldownOptions: {
        input: Object.values(served),
        output: {
          // All modules are in one file, but each still runs only when it is imported. The pages themselves are
          // separate files, or the styles of one would apply to all.
          strictExecutionOrder: true,
          codeSplitting: { groups: [{ name: 'modules', test: /\.[cm]?[jt]sx?$/ }] },
        },
      },
    },
  });
  const { output } = result as Extract<typeof result, { output: unknown }>;
  return new Map(output.map(file => [file.fileName, file.type === 'chunk' ? file.code : file.source]));
}

/**
 * Serves the pages from a bundle, which is built at the first request. Tests open hundreds of phones: each loads a few
 * files instead of a thousand modules.
 */
export function bundledPages(): Plugin {
  let bundle: ReturnType<typeof bundlePages> | undefined;
  return {
    name: 'bundled-pages',
    configureServer(server) {
      server.middlewares.use(async (request, response, next) => {
        const path = (request.url ?? '').replace(/\?.*$/, '');
        if (!served[path] && !path.startsWith('/bundle/')) return next();
        try {
          bundle ??= bundlePages();
          const name = served[path] ?? path.slice(1);
          const content = (await bundle).get(name);
          if (content === undefined) return next();
          // Cached, so that the browser needn't compile the code again for the next phone.
          response.setHeader('Cache-Control', 'max-age=3600');
          response.setHeader('Content-Type', types[name.replace(/.*\./, '')] ?? '');
          response.end(content);
        } catch (error) {
          response.writeHead(500, { 'Content-Type': 'text/plain' }).end(String(error));
        }
      });
    },
  };
}
