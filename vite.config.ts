/** How the page is served while working on it, and how it is built. */
import fs from 'node:fs';
import { defineConfig, type HtmlTagDescriptor, type Plugin, type Rolldown } from 'vite';
import type { FontCut } from './kit/fonts/bake.ts';
import { serveGame } from './scripts/gameServer.ts';
import { Workshop } from './scripts/Workshop.ts';

/** Assets are made when the page first asks for them, and again when their recipes have changed. */
function assets(): Plugin {
  return {
    name: 'assets-on-demand',
    apply: 'serve',
    configureServer({ middlewares, watcher, httpServer }) {
      const workshop = new Workshop();
      workshop.prepare();
      // Recipes stand in the same sources as the game, and use its parts.
      watcher.on('all', (_, file) => {
        if (/\.ts$/.test(file) && !/\.test\.ts$/.test(file)) workshop.refresh();
      });
      httpServer?.once('close', () => workshop.close());
      middlewares.use((request, response, next) => {
        serveGame(request, response, workshop).then((isDone) => isDone || next(), next);
      });
    },
  };
}

/** Data that every start needs, whoever plays. */
const FIRST_DATA = [
  'fonts/fonts.json',
  'shell/pictures.json',
  'config/theme0.json',
  'config/theme.json',
  'banner/pictures.json',
];

/** Fonts, pictures and the first level, whose names stand in that data. */
async function firstFiles(program: Rolldown.OutputBundle): Promise<HtmlTagDescriptor[]> {
  const workshop = new Workshop();
  const read = async (name: string) => JSON.parse(fs.readFileSync((await workshop.make(name)) ?? '', 'utf8'));
  const [cuts, { pages }, theme] = await Promise.all(FIRST_DATA.slice(0, 3).map(read));
  workshop.close();
  const fonts = (cuts as FontCut[]).filter(({ cut }) => cut === 'shell').map(({ file }) => `fonts/${file}`);
  const pictures = (pages as string[]).filter((file) => file.startsWith('start-')).map((file) => `shell/${file}`);
  const stage = Math.abs(theme.values[0][theme.keys.indexOf('stageID')]);
  const level = Object.values(program).find(
    (file) => file.type === 'chunk' && file.facadeModuleId?.endsWith(`/${stage}/scene.ts`),
  );
  return [
    ...fonts.map((name) => preload(name, { as: 'fetch' })),
    ...pictures.map((name) => preload(name, { as: 'fetch', fetchpriority: 'low' })),
    ...(level?.type === 'chunk' ? [level.fileName, ...level.imports] : []).map(modulePreload),
  ];
}

/** The page asks at once for what its program would ask for one after the other. */
function askAtOnce(): Plugin {
  return {
    name: 'ask-at-once',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      handler: async (_html, { chunk, bundle = {} }) => {
        const tags = [
          ...(chunk?.imports ?? []).map(modulePreload),
          ...FIRST_DATA.map((name) => preload(name, { as: 'fetch' })),
          ...(await firstFiles(bundle)),
        ];
        return tags.filter(({ attrs }, i) => tags.findIndex((tag) => tag.attrs?.href === attrs?.href) === i);
      },
    },
  };
}

/** Every loader of a level comes wrapped twice for files of styles, of which there are none. */
function plainLoaders(): Plugin {
  return {
    name: 'plain-loaders',
    apply: 'build',
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type !== 'chunk' || !file.isEntry) continue;
          file.code = file.code.replace(/\(\)=>\w+\(\(\)=>(import\([^)]+\)),\[\],import\.meta\.url\)/g, '()=>$1');
        }
      },
    },
  };
}

const modulePreload = (file: string): HtmlTagDescriptor => link({ rel: 'modulepreload', href: `./${file}` });

const preload = (name: string, attrs: Record<string, string>): HtmlTagDescriptor =>
  link({ rel: 'preload', href: `./assets/${name}`, ...attrs });

const link = (attrs: Record<string, string>): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { ...attrs, crossorigin: true },
  injectTo: 'head',
});

/** The rooms of the level kit that only one family needs; the first level of the game is one of `find`. */
const FAMILY = /\/src\/common\/(?!level|hands|telling|find)(\w+)\//;
const familyOf = (file: string): string => FAMILY.exec(file)?.[1] ?? 'levelkit';

export default defineConfig({
  // The built page runs from any folder of any server.
  base: './',
  appType: 'mpa',
  publicDir: false,
  cacheDir: '.cache/vite',
  plugins: [assets(), plainLoaders(), askAtOnce()],
  optimizeDeps: { include: ['pixi.js', 'pixi.js/graphics', 'pixi.js/sprite-nine-slice'] },
  server: { watch: { ignored: ['**/.cache/**', '**/dist/**'] } },
  build: {
    target: 'es2022',
    assetsDir: 'code',
    modulePreload: false,
    reportCompressedSize: false,
    chunkSizeWarningLimit: 1000,
    rolldownOptions: {
      // Before the first build the page waits for the files that it names.
      checks: { bundlerTimings: false },
      output: {
        codeSplitting: {
          // Few files to wait for: one until the first screen, one for the game screen and all popups, one with what
          // levels share; each level has its own.
          includeDependenciesRecursively: false,
          groups: [
            // Only levels with physics wait for it: the engine, and what the level kit builds on it.
            { name: 'physics', test: /\/(planck|clipper-lib|physics|line)\//, priority: 3 },
            {
              name: 'game',
              test: /\/src\/gameScript\/(popup\/(?!PrivacyPolicy)|screen\/(Game|Main|LevelSelect|ModeSelect|Ugc)\/)/,
              priority: 2,
            },
            {
              name: 'start',
              // The builder's own helpers are too small for files of their own.
              test: /\/src\/(engine|framework(?!.*traditional)|gameScript)\/|contract\.ts|preload-helper|rolldown\/runtime/,
              priority: 1,
            },
            // What every way of drawing needs.
            { name: 'pixi', test: /node_modules\/(pixi\.js|colord|eventemitter3)/, minShareCount: 2 },
            // Every family's own games come with its first level.
            { name: familyOf, debugName: 'families', test: FAMILY },
            { name: 'levelkit', test: /\/src\/common\// },
          ],
        },
      },
    },
  },
});
