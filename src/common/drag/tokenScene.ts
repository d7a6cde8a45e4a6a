/** The scene of a token level: a place full of things with two looks each, and the tokens that change them. */

import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { restOf } from '../../engine/tops.ts';
import { innocentNames } from '../hands/innocent.ts';
import { actor, backdrop, type LevelFolder, levelScene, optionsOf } from '../level/levelScene.ts';
import { TokenSwapLevel } from './TokenSwapLevel.ts';

/** A thing by the middle of its foot. One that has no picture at first needs the size of its place. */
export interface Changing {
  at: XY;
  size?: XY;
  /** Size factor of its pictures. */
  scale?: number;
  /** What it becomes stands elsewhere. */
  to?: XY;
  /** Things stand before others by their feet; a higher number lies in front all the same. */
  z?: number;
}

export interface TokenScene extends LevelFolder<TokenSwapLevel> {
  /** Picture of the token; of several kinds, where the level says which thing wants which; or of two clocks that both come back. */
  token: string | readonly string[];
  /** What a token looks like after some use: the pictures follow each other as the tokens go. */
  worn?: readonly string[];
  /** By number: thing 1 shows the picture '1' and becomes '1new'; with two clocks also '1old'. */
  things: Readonly<Record<number, Changing | XY>>;
  /** Which of those pictures are figures, or all: they breathe, and talk when they are named in a line. */
  figures?: readonly string[] | 'all';
  /** People and furniture behind the things. */
  scenery?: readonly Prefab[];
  /** What looks as if a token belonged there. The line of its name says why not. Stands among the things by its foot. */
  innocent?: readonly Prefab[];
  /** What stands before them. */
  front?: readonly Prefab[];
  /** How many tokens there are, one for each thing when left out; or where each lies, when they are in no purse: on one place they look like one. 'heaps': one for each kind. */
  tokens?: number | 'heaps' | readonly XY[];
}

/** Width of the purse that the tokens lie in, and how many lie in a row. */
const PURSE = 640;
const ROW = 8;
/** Most room for each of them; tokens with words of their own have more. */
const PITCH = 90;
const WIDE = 124;

export function tokenScene(options: TokenScene): Prefab {
  const {
    token,
    things,
    figures = [],
    scenery = [],
    innocent = [],
    front = [],
    tokens,
    above = [],
    ...folder
  } = options;
  const all = Object.entries(things)
    .map(([name, thing]): Changing & { name: string } => ({ name, ...(isPlace(thing) ? { at: thing } : thing) }))
    .sort(byDepth);
  const looks = areClocks(token) ? token : ['new'];
  const shown = (picture: string, name: string, at: XY, scale = 1) =>
    figures === 'all' || figures.includes(picture)
      ? actor(`${picture}=${name}`, at, { scale })
      : sprite(`${picture}=${name}`, { at, scale, ownOrigin: true });
  const clock = label('lblcTime', '', { at: [0, 425], fontSize: 34, weight: 900 });
  return levelScene(
    {
      type: TokenSwapLevel,
      ...folder,
      above: [...above, clock],
      props: { innocent: innocentNames(innocent) },
    },
    node(
      'touchM',
      { size: [1000, 1750] },
      node(
        'page0',
        {},
        backdrop(),
        ...scenery,
        node(
          'body',
          {},
          ...[...all, ...innocent.map((thing) => ({ thing, ...placeOf(thing) }))].sort(byDepth).flatMap((one) => {
            // Its depth is its place among the things, no more.
            if ('thing' in one) return { ...one.thing, options: { ...one.thing.options, z: 0 } };
            const { name, at, to = at, scale } = one;
            return [
              shown(name, `part_${name}`, at, scale),
              ...looks.map((look) => shown(name + look, `${look}_${name}`, to, scale)),
            ];
          }),
        ),
        node('areaRoot', {}, ...all.map(areaOf)),
        ...front,
        !isLoose(tokens) && sprite('purse', { picture: 'common/tray', at: [0, -404], size: [700, 120] }),
        node('gold', {}, ...tokensOf(options, all.length)),
      ),
    ),
  );
}

/** Who stands lower stands before others, unless told otherwise. */
const byDepth = (a: Deep, b: Deep): number => (a.z ?? 0) - (b.z ?? 0) || b.at[1] - a.at[1];
type Deep = Pick<Changing, 'at' | 'z'>;

const placeOf = ({ options: { at = [0, 0], z } }: Prefab): Deep => ({ at, ...(z === undefined ? {} : { z }) });

const areClocks = (token: TokenScene['token']): token is readonly string[] =>
  typeof token !== 'string' && token.includes('old');

function tokensOf({ token, worn = [], tokens, things, level }: TokenScene, count: number): Prefab[] {
  if (areClocks(token)) return clocks(token);
  const { wants = {}, returns = false } = optionsOf(level) ?? {};
  const kinds: readonly string[] = typeof token === 'string' ? [] : token;
  if (kinds.length && returns) return clocks(kinds);
  const wanted = Object.keys(things)
    .map((name) => wants[Number(name)] ?? kinds[0] ?? '')
    .sort((a, b) => kinds.indexOf(a) - kinds.indexOf(b));
  if (tokens === 'heaps') return heaps(kinds, wanted);
  const all = kinds.length
    ? wanted
    : agedBy([String(token), ...worn], isLoose(tokens) ? tokens.length : (tokens ?? count));
  const places = isLoose(tokens) ? tokens : purse(all.length, kinds.length > 2 ? WIDE : PITCH);
  return all.map((kind, i) => sprite(`${kind}=token${i + 1}`, { at: places[i] ?? [0, 0] }));
}

/** The last one in the scene is taken first, when it is still as good as new. */
const agedBy = (looks: readonly string[], count: number): string[] =>
  Array.from({ length: count }, (_, i) => looks[Math.floor(((count - 1 - i) * looks.length) / count)] ?? '');

const isLoose = (tokens: TokenScene['tokens']): tokens is readonly XY[] => Array.isArray(tokens);

/** Side by side, each as high as there are things that want its kind. */
function heaps(kinds: readonly string[], wanted: readonly string[]): Prefab[] {
  const placeOf = (kind: string): XY => [((kinds.indexOf(kind) - (kinds.length - 1) / 2) * PURSE) / kinds.length, -404];
  return wanted.map((kind, i) => sprite(`${kind}=token${i + 1}`, { at: placeOf(kind) }));
}

/** So many places for tokens that none covers another's middle: in two rows when there are many. */
function purse(count: number, most: number): XY[] {
  const rows = count > ROW ? 2 : 1;
  const inRow = Math.ceil(count / rows);
  const pitch = Math.min(PURSE / inRow, most);
  return Array.from({ length: count }, (_, i) => {
    const row = Math.floor(i / inRow);
    const [x, y] = [(i % inRow) - (Math.min(inRow, count - row * inRow) - 1) / 2, rows - 1 ? 30 - row * 60 : 0];
    return [x * pitch, y - 404];
  });
}

const clocks = (looks: readonly string[]): Prefab[] =>
  looks.map((look, i) => sprite(`${look}=${look}`, { at: [i ? 110 : -110, -404] }));

const areaOf = ({ name, at, size }: Changing & { name: string }): Prefab =>
  size && !restOf(at)
    ? node(`area_${name}`, { at: [at[0], at[1] + size[1] / 2], size })
    : node(`area_${name}`, { at, size });

const isPlace = (thing: Changing | XY): thing is XY => Array.isArray(thing);
