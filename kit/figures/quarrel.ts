/** People in a war of words: besides living they take a hit, cheer and sulk. */
import type { MoveData } from '../../src/engine/art.ts';
import { type Expression, expressionOf, type Mood, type PersonOptions } from '../people/index.ts';
import type { Rig } from '../recipes.ts';
import { alive, facesOf } from './alive.ts';
import type { Looks, Worn } from './looks.ts';
import { breathe } from './moves.ts';

const FACES = { gasp: 'shock', hurt: 'dizzy', merry: 'laugh', sour: 'sad' } satisfies Record<string, Mood>;

/** The same for all moods of a person, and therefore drawn once. */
const facesHere = (options: PersonOptions): Record<string, Partial<Expression>> => ({
  ...facesOf(options),
  ...Object.fromEntries(
    Object.entries(FACES).map(([name, mood]) => [name, { signs: [], ...expressionOf({ mood }) }] as const),
  ),
});

function movesOf(heads: readonly string[]): Record<string, MoveData> {
  const shows = (...faces: readonly (readonly [t: number, face: string])[]): MoveData['slots'] =>
    Object.fromEntries(heads.map((head) => [head, faces.map(([t, face]) => ({ t, picture: `${head}-${face}` }))]));
  return {
    hit: {
      seconds: 1,
      bones: {
        whole: [
          { t: 0 },
          { t: 0.08, x: -14, angle: 8, scaleY: 0.94, ease: 'quadOut' },
          { t: 0.32, x: -10, angle: 5 },
          { t: 0.62, angle: -3 },
          { t: 1 },
        ],
      },
      slots: shows([0, 'gasp'], [0.2, 'hurt'], [0.95, 'own']),
    },
    cheer: {
      seconds: 0.7,
      bones: {
        whole: [
          { t: 0, scaleY: 0.95, scaleX: 1.03, ease: 'quadOut' },
          { t: 0.3, y: 26, scaleY: 1.03, ease: 'quadIn' },
          { t: 0.7, scaleY: 0.95, scaleX: 1.03 },
        ],
      },
      slots: shows([0, 'merry']),
    },
    sulk: {
      seconds: 2.4,
      bones: {
        whole: breathe(2.4, 0.97),
        head: [
          { t: 0, angle: -6 },
          { t: 1.2, angle: -9 },
          { t: 2.4, angle: -6 },
        ],
      },
      slots: shows([0, 'sour']),
    },
  };
}

/** A living figure with the moves 'hit', 'cheer' and 'sulk'. */
export function quarrelling(options: PersonOptions, looks?: Looks, things?: Readonly<Record<string, Worn>>): Rig {
  const { parts, figure } = alive(options, looks, things, facesHere);
  const heads = figure.slots.filter(({ name }) => `${name}-hurt` in parts).map(({ name }) => name);
  return { parts, figure: { ...figure, moves: { ...figure.moves, ...movesOf(heads) } } };
}
