/** People in a war of words: besides living they take a hit, cheer and sulk. */
import type { MoveData } from '../../src/engine/art.ts';
import { type Drawing, pivot } from '../draw/index.ts';
import { bodyOf, expressionOf, headOf, type Mood, type PersonOptions } from '../people/index.ts';
import type { Rig } from '../recipes.ts';
import { alive } from './alive.ts';
import type { Looks, Worn } from './looks.ts';
import { breathe } from './moves.ts';

const FACES = { hurt: 'dizzy', merry: 'laugh', sour: 'sad' } satisfies Record<string, Mood>;

type Heads = readonly string[];

/** Faces that are the same for all looks. */
const SHARED = new Set(['gasp', ...Object.keys(FACES)]);

const shows = (heads: Heads, ...faces: readonly (readonly [t: number, face: string])[]): MoveData['slots'] =>
  Object.fromEntries(
    heads.map((head) => [
      head,
      faces.map(([t, face]) => ({ t, picture: `${SHARED.has(face) ? 'head' : head}-${face}` })),
    ]),
  );

const movesOf = (heads: Heads): Record<string, MoveData> => ({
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
    slots: shows(heads, [0, 'gasp'], [0.2, 'hurt'], [0.95, 'own']),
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
    slots: shows(heads, [0, 'merry']),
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
    slots: shows(heads, [0, 'sour']),
  },
});

/** A living figure with the moves 'hit', 'cheer' and 'sulk'. */
export function quarrelling(options: PersonOptions, looks?: Looks, things?: Readonly<Record<string, Worn>>): Rig {
  const { parts, figure } = alive(options, looks, things);
  const more = Object.entries(FACES).map(([name, mood]): [string, Drawing] => {
    const face = headOf({ ...options, face: { signs: [], ...expressionOf({ mood }) } });
    return [`head-${name}`, pivot(face, 0, bodyOf(options).shoulderY - 4)];
  });
  const heads = figure.slots.map(({ name }) => name).filter((name) => /^head\d*$/.test(name));
  const own = Object.entries(parts).filter(([name]) => !/^head\d+-gasp$/.test(name));
  const { gasp } = figure.moves;
  const start = gasp && { gasp: { ...gasp, slots: shows(heads, [0, 'gasp'], [0.7, 'own']) } };
  return {
    parts: Object.fromEntries([...own, ...more]),
    figure: { ...figure, moves: { ...figure.moves, ...start, ...movesOf(heads) } },
  };
}
