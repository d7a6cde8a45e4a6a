/** People in a war of words: besides living they take a hit, cheer and sulk. */
import type { MoveData } from '../../src/engine/art.ts';
import { type Expression, expressionOf, type Mood, type PersonOptions, type PoseName } from '../people/index.ts';
import type { Rig } from '../recipes.ts';
import { alive, facesOf } from './alive.ts';
import { bodyOptions, type Looks, type Worn } from './looks.ts';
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

/** Poses in which one arm acts, and what the other one does meanwhile. */
const ONE_ARM: Partial<Record<PoseName, PoseName>> = {
  give: 'stand',
  wave: 'stand',
  phone: 'stand',
  salute: 'stand',
  point: 'hips',
  scold: 'hips',
  think: 'hold',
};

/** Who looks to the left acts with the arm on that side, toward the other one; a single thing in hand goes along. */
function toward({ look = 0 }: PersonOptions, looks: Looks): Looks {
  if (look >= 0 || !looks.whole) return looks;
  const whole = looks.whole.map((one) => {
    const options = bodyOptions(one);
    const rest = options.pose && ONE_ARM[options.pose];
    if (!rest || options.armsDo) return options;
    const [left, right] = options.holds ?? [];
    const holds = right && !left ? { holds: [right] as const } : {};
    return { ...options, ...holds, pose: rest, armsDo: [options.pose] as const };
  });
  return { ...looks, whole };
}

/** A living figure with the moves 'hit', 'cheer' and 'sulk'. */
export function quarrelling(options: PersonOptions, looks: Looks = {}, things?: Readonly<Record<string, Worn>>): Rig {
  const { parts, figure } = alive(options, toward(options, looks), things, facesHere);
  const heads = figure.slots.filter(({ name }) => `${name}-hurt` in parts).map(({ name }) => name);
  return { parts, figure: { ...figure, moves: { ...figure.moves, ...movesOf(heads) } } };
}
