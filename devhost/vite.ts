import { existsSync, readFileSync } from 'node:fs';
import { basename, dirname, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { normalizePath, type Plugin } from 'vite';
import { plugins } from '../plugin/plugins.js';

const root = fileURLToPath(new URL('..', import.meta.url));
/** With slashes on Windows too, as Vite writes paths: it would load a file twice that has two names. */
const file = (path: string) => normalizePath(fileURLToPath(new URL(path, import.meta.url)));

/** Files for the web come first, since libraries run with their code for the web. */
export const extensions = [
  '.web.tsx',
  '.web.ts',
  '.web.jsx',
  '.web.js',
  '.tsx',
  '.ts',
  '.jsx',
  '.js',
  '.json',
];

/** Replacements for packages that don't support browsers. */
export const nativeViews: Record<string, string> = {
  '@react-native-community/blur': './views/blur.tsx',
  'lottie-react-native': './views/lottie-react-native.tsx',
  'react-native-orientation-locker': './views/react-native-orientation-locker.ts',
  'react-native-webview': './views/WebView.tsx',
};

/** Replaces the parts that a phone provides: React Native itself, the settings and the back key. */
export function phonePlatform(): Plugin {
  return {
    name: 'phone',
    enforce: 'pre',
    async resolveId(source, importing) {
      // While Vite prepares the dependencies, it gives their paths as Windows does.
      const importer = importing && normalizePath(importing);
      const fromLibrary = importer?.includes('/node_modules/');
      if (source === './useBackButton' && importer?.includes('/@react-navigation/native/')) {
        return this.resolve('./useBackButton.native.js', importer, { skipSelf: true });
      }
      if (source === 'react-native' && importer?.endsWith('/useBackButton.native.js')) {
        return file('./react-native/BackHandler.ts');
      }
      if (source === './InitialWindow' && importer?.includes('/react-native-safe-area-context/')) {
        return file('./react-native/InitialWindow.ts');
      }
      const view = nativeViews[source];
      if (view) return file(view);
      if (source === 'react-native') {
        return file(fromLibrary ? './react-native/forLibraries.ts' : './react-native.ts');
      }
      if (!fromLibrary && source.endsWith('/config')) {
        const resolved = await this.resolve(source, importer, { skipSelf: true });
        return resolved?.id.endsWith('/packages/sdk/src/config.ts') ? file('./config.ts') : resolved;
      }
      return undefined;
    },
  };
}

/** The file of a picture for screens of this density. */
const inDensity = (path: string, scale: number) =>
  scale === 1 ? path : path.replace(/\.png$/, `@${scale}x.png`);

/** Small images are inlined, because a page renders sooner without a request for each icon. */
function embedded(image: Buffer | undefined) {
  return image && image.length < 4096 ? `data:image/png;base64,${image.toString('base64')}` : undefined;
}

/** Comments, and calls of `require` for a picture. No comment begins in "https://" or in "image/*". */
const commentOrPicture =
  /(?<![\w*])\/\*[\s\S]*?\*\/|(?<!:)\/\/.*|\brequire\((['"]\.[^'"]+\.(?:png|jpe?g|gif|webp)['"])\)/g;

/** An imported image becomes a registered asset with its size and scales, as on phones. */
export function pictures(): Plugin {
  return {
    name: 'pictures',
    enforce: 'pre',
    /** Plug-ins may also take a picture by `require`, which browsers lack. */
    transform(code, id) {
      if (!/\.[jt]sx?$/.test(id) || id.includes('/node_modules/')) return undefined;
      const imports: string[] = [];
      const withImports = code.replace(commentOrPicture, (found, path?: string) => {
        if (!path) return found;
        const name = `requiredPicture${imports.length}`;
        imports.push(`import ${name} from ${path};`);
        return name;
      });
      // At the end, so that all lines keep their numbers.
      return imports.length > 0 ? `${withImports}\n${imports.join('\n')}` : undefined;
    },
    async resolveId(source, importer) {
      if (!source.endsWith('.png')) return undefined;
      // Not every picture comes in all sizes.
      for (const scale of [1, 2, 3]) {
        const found = await this.resolve(inDensity(source, scale), importer, { skipSelf: true });
        if (found) return found;
      }
      return undefined;
    },
    load(id) {
      const path = id.replace(/\?.*$/, '').replace(/@[23]x\.png$/, '.png');
      if (!path.endsWith('.png') || path.includes('/node_modules/')) return undefined;
      const scales = [1, 2, 3].filter(scale => existsSync(inDensity(path, scale)));
      const files = scales.map(scale => readFileSync(inDensity(path, scale)));
      const [smallest = 1] = scales;
      const asset = {
        httpServerLocation: `/${normalizePath(relative(root, dirname(path)))}`,
        name: basename(path, '.png'),
        type: 'png',
        scales,
        width: (files[0]?.readUInt32BE(16) ?? 0) / smallest,
        height: (files[0]?.readUInt32BE(20) ?? 0) / smallest,
        embedded: embedded(files.at(-1)),
      };
      return `import { AssetRegistry } from 'react-native-web';
        export default AssetRegistry.registerAsset(${JSON.stringify(asset)});`;
    },
  };
}

/** The module with the programs of `plugin/plugins.js`: functions that import them, by name. */
export function programs(): Plugin {
  const imports = Object.entries(plugins).map(
    ([component, entry]) => `${JSON.stringify(component)}: () => import(${JSON.stringify(`/${entry}`)})`,
  );
  return {
    name: 'programs',
    resolveId: source => (source === 'virtual:programs' ? '\0programs' : undefined),
    load: id => (id === '\0programs' ? `export const programs = { ${imports.join(',')} }` : undefined),
  };
}

/** The HTML file of each page: the phone page, and that of a single plug-in. */
export const pages: Record<string, string> = {
  '/': 'devhost/phone/index.html',
  '/plugin.html': 'devhost/plugin.html',
};

/** Serves the pages from source: a change of the code shows at once. */
export function livePages(): Plugin {
  return {
    name: 'pages',
    configureServer(server) {
      server.middlewares.use(async (request, response, next) => {
        const page = pages[(request.url ?? '').replace(/\?.*$/, '')];
        if (!page) return next();
        try {
          const html = await server.transformIndexHtml(request.url ?? '/', readFileSync(page, 'utf8'));
          response.setHeader('Content-Type', 'text/html').end(html);
        } catch (error) {
          next(error);
        }
      });
    },
  };
}

/** The cloud behind the plug-ins, under "/cloud/<world>/". */
export function cloud(): Plugin {
  return {
    name: 'cloud',
    configureServer(server) {
      server.middlewares.use('/cloud', async (request, response, next) => {
        // Pages can choose the cloud's answers. Without this check, any web page that a developer visits could plant a
        // script here.
        const { origin, host } = request.headers;
        if (origin !== undefined && origin.replace(/^https?:\/\//, '') !== host) {
          response.writeHead(403).end('Only the pages of this server may ask');
          return;
        }
        try {
          // Loaded for each request, so that changes of the code take effect at once.
          const { answer } = await server.ssrLoadModule('/devhost/cloud/answer.ts');
          await answer(request, response);
        } catch (error) {
          // A closed tab aborts its requests, which is no error.
          if (!request.socket.destroyed) next(error);
        }
      });
    },
  };
}
