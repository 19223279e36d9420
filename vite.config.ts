import { join, relative } from 'node:path';
import { defineConfig, loadEnv, type Plugin, type ViteDevServer } from 'vite';
import { xxtea_encrypt } from './game/services/myXxtea.ts';
import { folder, GameServers } from './servers/index.ts';

/** Makes each file when a page first asks for it, from the scenes and the art as they are now. */
function servers(): Plugin {
  const makeWith = (vite: ViteDevServer) => async (path: string) => {
    const workshop = await vite.ssrLoadModule('/workshop/index.ts');
    return (workshop as typeof import('./workshop/index.ts')).make(path);
  };
  return {
    name: 'servers',
    /** A host's own object is on the page before the game. */
    transformIndexHtml(html, { server }) {
      const isOnStandIn = server && process.env.STAND_IN;
      return isOnStandIn
        ? [{ tag: 'script', attrs: { type: 'module', src: '/servers/hosts/page.ts' }, injectTo: 'body-prepend' }]
        : html;
    },
    configureServer(vite) {
      const game = new GameServers(makeWith(vite));
      const built = folder(process.env.PACKAGE ?? join(import.meta.dirname, 'dist/game'));
      /** A built package, and behind it the server that has the rest. */
      vite.middlewares.use('/package', (request, response, next) => {
        const answer = async () => {
          const file = await built(new URL(request.url!, 'http://here').pathname.slice(1));
          if (file !== undefined) response.end(file);
          else if (!(await game.answer(request, response))) response.writeHead(404).end();
        };
        answer().catch(next);
      });
      vite.middlewares.use((request, response, next) => {
        game.answer(request, response).then(answered => answered || next(), next);
      });
      // The workshop finds scenes by their names, so Vite cannot know what a changed one is part of.
      vite.watcher.on('all', () => {
        vite.environments.ssr.moduleGraph.invalidateAll();
        process.env.CODE_SINCE = `${Date.now()}`;
      });
    },
  };
}

/** Modules that the renderer would bring for pages of other kinds: the view tells it not to, and the build leaves them out. */
const NEVER_ASKED_FOR =
  /pixi\.js\/lib\/(?:environment-(?:browser|webworker)\/\w+All|(?:spritesheet|rendering)\/init)\.mjs$/;
const lean: Plugin = {
  name: 'lean',
  enforce: 'pre',
  load: id => (NEVER_ASKED_FOR.test(id) ? 'export {}' : undefined),
};

/** Hides the line about the game from a first look into the code. */
function infoText(mode: string): Readonly<Record<string, string>> {
  const { VITE_INFO_TEXT: text, VITE_INFO_KEY: key = '' } = loadEnv(mode, import.meta.dirname);
  return text ? { 'import.meta.env.VITE_INFO_TEXT': JSON.stringify(xxtea_encrypt(text, key)) } : {};
}

/** A file's place in this folder, wherever that lies. */
const placeOf = (file: string) => relative(import.meta.dirname, file).replaceAll('\\', '/');
const isIn = (place: RegExp) => (file: string) => place.test(placeOf(file));

/** Each family of levels comes in one piece, without its levels. */
function pieceOf(file: string): string | null {
  const [, room] = /^game\/(level\d*\/[^/]+)\/(?!.*Level-\d+\.ts$)/.exec(placeOf(file)) ?? [];
  return room?.replace('/', '-') ?? null;
}

/** Pieces that come with the page, before any level. */
const IS_THERE = /\/(?:engine|common|first|rolldown-runtime)-/;

/** What the first screens ask for one after the other comes while the code is on its way. */
const FIRST_FILES = [
  'bundle/local/prefab/splashScene.json',
  'bundle/json/level_config.json',
  'bundle/local/prefab/levelView.json',
  'bundle/local/prefab/mainPageView.json',
  'bundle/local/prefab/mainScene.json',
];
const early: Plugin = {
  name: 'early',
  apply: 'build',
  transformIndexHtml: () =>
    FIRST_FILES.map(file => ({
      tag: 'link',
      attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href: `./${file}` },
      injectTo: 'head',
    })),
};

export default defineConfig(({ mode }) => ({
  define: infoText(mode),
  base: './',
  appType: 'mpa',
  cacheDir: '.cache/vite',
  plugins: [servers(), lean, early],
  server: { watch: { ignored: ['**/.cache/**', '**/dist/**', '**/photos/**'] } },
  build: {
    target: 'es2022',
    license: { fileName: 'licenses.md' },
    modulePreload: {
      resolveDependencies: (file, needed, { hostType }) =>
        hostType === 'html' ? needed : needed.filter(other => other !== file && !IS_THERE.test(other)),
    },
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: [
            { name: 'cipher', test: isIn(/\/@noble\/|\/services\/cipher\./), priority: 3 }, // for one host only
            // A group takes along what it needs, so those that all others need come first.
            { name: 'engine', test: isIn(/^(?:node_modules|engine)\//), priority: 2 },
            {
              name: 'common',
              test: isIn(/^game\/(common(?!\/level\/)|services|MyPlatform|data|ManageCtl|SdkConfig)\b/),
              priority: 1,
            },
            { name: 'stagecraft', test: isIn(/^game\/(?:stagecraft|common\/level)\//), priority: 1 },
            { name: 'first', test: isIn(/^game\/screens\/first\.ts$/), priority: 1 },
            { name: pieceOf, debugName: 'pieces' },
          ],
        },
      },
    },
  },
}));
