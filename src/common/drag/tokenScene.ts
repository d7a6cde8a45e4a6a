/** The scene of a token level: a room full of things with two looks each, and the tokens that change them. */

import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { backdrop, type LevelFolder, levelScene } from '../level/levelScene.ts';
import { TokenSwapLevel } from './TokenSwapLevel.ts';

/** A thing by the middle of its foot; the size of what can be hit is that of its first picture when left out. */
export interface Changing {
  at: XY;
  size?: XY;
}

export interface TokenScene extends LevelFolder<TokenSwapLevel> {
  /** Picture of the token. */
  token: string;
  /** Thing 1 shows the picture '1' and becomes '1new', and so on. */
  things: readonly (Changing | XY)[];
  /** People and furniture behind the things. */
  scenery?: readonly Prefab[];
  /** How many tokens there are; one for each thing when left out. */
  tokens?: number;
}

/** Width of the purse that the tokens lie in. */
const PURSE = 640;

export function tokenScene({ token, things, scenery = [], tokens, above = [], ...folder }: TokenScene): Prefab {
  const all = things.map((thing): Changing => (isPlace(thing) ? { at: thing } : thing));
  const count = tokens ?? all.length;
  const pitch = Math.min(PURSE / count, 90);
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
          ...all.flatMap(({ at }, i) => [
            sprite(`${i + 1}=part_${i + 1}`, { at, ownOrigin: true }),
            sprite(`${i + 1}new=new_${i + 1}`, { at, ownOrigin: true }),
          ]),
        ),
        node('areaRoot', {}, ...all.map((thing, i) => areaOf(`area_${i + 1}`, thing))),
        sprite('purse', { picture: 'common/tray', at: [0, -408], size: [700, 104] }),
        node(
          'gold',
          {},
          ...Array.from({ length: count }, (_, i) =>
            sprite(`${token}=token${i + 1}`, { at: [(i - (count - 1) / 2) * pitch, -406 + (i % 2) * 10] }),
          ),
        ),
      ),
    ),
  );
}

const areaOf = (name: string, { at: [x, y], size }: Changing): Prefab =>
  size ? node(name, { at: [x, y + size[1] / 2], size }) : node(name, { at: [x, y] });

const isPlace = (thing: Changing | XY): thing is XY => Array.isArray(thing);
