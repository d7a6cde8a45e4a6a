/** The scene of a token level: a place full of things with two looks each, and the tokens that change them. */

import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { restOf } from '../../engine/tops.ts';
import { actor, backdrop, type LevelFolder, levelScene } from '../level/levelScene.ts';
import { TokenSwapLevel } from './TokenSwapLevel.ts';

/** A thing by the middle of its foot; the size of what can be hit is that of its first picture when left out. */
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
  /** Picture of the token; or those of two clocks that both come back. */
  token: string | readonly ['old', 'new'];
  /** By number: thing 1 shows the picture '1' and becomes '1new'; with two clocks also '1old'. */
  things: Readonly<Record<number, Changing | XY>>;
  /** Which of those pictures are figures, or all: they breathe, and talk when they are named in a line. */
  figures?: readonly string[] | 'all';
  /** People and furniture behind the things. */
  scenery?: readonly Prefab[];
  /** What stands before them. */
  front?: readonly Prefab[];
  /** How many tokens there are, one for each thing when left out; or where each lies, when they are in no purse. */
  tokens?: number | readonly XY[];
}

/** Width of the purse that the tokens lie in, and how many lie in a row. */
const PURSE = 640;
const ROW = 8;

export function tokenScene(options: TokenScene): Prefab {
  const { token, things, figures = [], scenery = [], front = [], tokens, above = [], ...folder } = options;
  const all = Object.entries(things)
    .map(([name, thing]): Changing & { name: string } => ({ name, ...(isPlace(thing) ? { at: thing } : thing) }))
    .sort((a, b) => (a.z ?? 0) - (b.z ?? 0) || b.at[1] - a.at[1]);
  const looks = typeof token === 'string' ? ['new'] : token;
  const shown = (picture: string, name: string, at: XY, scale = 1) =>
    figures === 'all' || figures.includes(picture)
      ? actor(`${picture}=${name}`, at, { scale })
      : sprite(`${picture}=${name}`, { at, scale, ownOrigin: true });
  const clock = label('lblcTime', '', { at: [0, 425], fontSize: 34, weight: 900 });
  return levelScene(
    { type: TokenSwapLevel, ...folder, above: [...above, clock] },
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
          ...all.flatMap(({ name, at, to = at, scale }) => [
            shown(name, `part_${name}`, at, scale),
            ...looks.map((look) => shown(name + look, `${look}_${name}`, to, scale)),
          ]),
        ),
        node('areaRoot', {}, ...all.map(areaOf)),
        ...front,
        !isLoose(tokens) && sprite('purse', { picture: 'common/tray', at: [0, -404], size: [700, 120] }),
        node('gold', {}, ...tokensOf(token, tokens ?? all.length)),
      ),
    ),
  );
}

function tokensOf(token: TokenScene['token'], tokens: number | readonly XY[]): Prefab[] {
  if (typeof token !== 'string') return clocks(token);
  return isLoose(tokens) ? tokens.map((at, i) => sprite(`${token}=token${i + 1}`, { at })) : purse(token, tokens);
}

const isLoose = (tokens: TokenScene['tokens']): tokens is readonly XY[] => Array.isArray(tokens);

/** So many tokens that none covers another's middle: in two rows when there are many. */
function purse(token: string, count: number): Prefab[] {
  const rows = count > ROW ? 2 : 1;
  const inRow = Math.ceil(count / rows);
  const pitch = Math.min(PURSE / inRow, 90);
  return Array.from({ length: count }, (_, i) => {
    const row = Math.floor(i / inRow);
    const [x, y] = [(i % inRow) - (Math.min(inRow, count - row * inRow) - 1) / 2, rows - 1 ? 30 - row * 60 : 0];
    return sprite(`${token}=token${i + 1}`, { at: [x * pitch, y - 404] });
  });
}

const clocks = (looks: readonly string[]): Prefab[] =>
  looks.map((look, i) => sprite(`${look}=${look}`, { at: [i ? 110 : -110, -404] }));

const areaOf = ({ name, at, size }: Changing & { name: string }): Prefab =>
  size && !restOf(at)
    ? node(`area_${name}`, { at: [at[0], at[1] + size[1] / 2], size })
    : node(`area_${name}`, { at, size });

const isPlace = (thing: Changing | XY): thing is XY => Array.isArray(thing);
