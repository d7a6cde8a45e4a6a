/** A person cut into moving parts, with the moves a level names. */
import type { BoneData, MoveData, SlotData } from '../../src/engine/art.ts';
import { at, type Drawing, groundShadow, pivot, stack } from '../draw/index.ts';
import { headPieces, type Mood, type PersonOptions, partsOf } from '../people/index.ts';
import { shoulderOf } from '../people/limbs.ts';
import type { Rig } from '../recipes.ts';
import { MOVES, type Move, type MoveName, moveOf } from './moves.ts';

/** A move of the common library, with a mood of its own where its usual one does not fit: ['wave', 'cry']. */
export type MoveLook = MoveName | readonly [MoveName, Mood];

/** `rig({ hair: 'short' }, { animation: 'idle', animation2: ['wave', 'cry'] })`: the level's names for moves of the common library. */
export function rig(options: PersonOptions, names: Readonly<Record<string, MoveLook>>): Rig {
  // The pose is forced to 'stand', whatever the options say, because the moves turn the limbs from
  // that rest position.
  const { legs, neck, torso, skirt, arms, hands, patch, body } = partsOf({ ...options, pose: 'stand' });
  const { hip, legWidth, hipY, shoulderY, headY } = body;
  // Serves both as pivot of the head drawings and as place of the head bone; the two must agree or
  // the head would turn about a point beside the neck.
  const neckAt: [number, number] = [0, shoulderY - 4];
  // Side is -1 for left and 1 for right. With `hip` 40 and `legWidth` 20 the legs hang at x -29
  // and 29.
  const hipAt = (side: number): [number, number] => [side * (hip - legWidth / 2 - 1), hipY - 8];
  const own: Mood = options.mood ?? 'calm';
  const moves = Object.entries(names).map(([key, look]): [string, Move] => {
    const [name, mood] = typeof look === 'string' ? [look] : look;
    // The types do not bind names that arrive as plain data, hence the test at run time. `hasOwn`
    // also refuses inherited names such as 'toString'.
    if (!Object.hasOwn(MOVES, name)) throw new Error(`no move "${name}"; there are: ${Object.keys(MOVES).join(', ')}`);
    const move = moveOf(name);
    // A mood given by the level replaces all faces of the move: `['wave', 'cry']` cries from 0 on
    // instead of looking happy.
    return [key, mood ? { ...move, faces: [[0, mood]] } : move];
  });
  // One head is drawn per mood in use, and the set drops repeats. `own` is always in it, since the
  // head slot starts with that picture and `undefined` faces fall back to it.
  const moods = new Set<Mood>([own, ...moves.flatMap(([, { faces = [] }]) => faces.map(([, mood]) => mood ?? own))]);
  const headWith = (mood: Mood) => headPieces({ ...options, mood }).map(({ drawing }) => pivot(drawing, ...neckAt));

  const parts: Record<string, Drawing> = {
    legL: pivot(legs[0], ...hipAt(-1)),
    legR: pivot(legs[1], ...hipAt(1)),
    trunk: stack(neck, torso, skirt),
    armL: pivot(stack(arms[0], hands[0]), ...shoulderOf(body, -1)),
    armR: pivot(stack(arms[1], hands[1]), ...shoulderOf(body, 1)),
    patch,
  };
  // Hair is taken once, from the own mood, and shared by all faces; only the second piece, the
  // head, is drawn per mood.
  const [hair] = headWith(own);
  if (hair?.svg) parts.hair = hair;
  if (options.shadow !== false) parts.shadow = at(groundShadow((hip + 26) * 2, 18), 4, 8);
  for (const mood of moods) parts[`head-${mood}`] = headWith(mood)[1] ?? stack();

  // Drawings count y downward and bones upward, hence the flipped sign. 'whole' and 'trunk' both
  // sit at 0, 0, so their children can use figure coordinates as they are.
  const bone = (name: string, parent: string | undefined, [x, y]: readonly [number, number]): BoneData => ({
    name,
    parent,
    x,
    y: -y,
  });
  const slot = (name: string, on = name, picture = name): SlotData => ({ name, bone: on, picture });
  return {
    parts,
    figure: {
      width: Math.round((hip + 60) * 2),
      height: Math.round(-headY + 90 * body.head),
      bones: [
        { name: 'ground', x: 0, y: 0 },
        bone('whole', undefined, [0, 0]),
        bone('trunk', 'whole', [0, 0]),
        bone('legL', 'whole', hipAt(-1)),
        bone('legR', 'whole', hipAt(1)),
        bone('armL', 'trunk', shoulderOf(body, -1)),
        bone('armR', 'trunk', shoulderOf(body, 1)),
        bone('head', 'trunk', neckAt),
      ],
      slots: [
        ...(parts.shadow ? [slot('shadow', 'ground')] : []),
        ...(parts.hair ? [slot('hair', 'head')] : []),
        slot('legL'),
        slot('legR'),
        slot('trunk'),
        slot('armL'),
        slot('armR'),
        slot('patch', 'trunk'),
        slot('head', 'head', `head-${own}`),
      ],
      moves: Object.fromEntries(moves.map(([key, move]) => [key, moveData(move, own)])),
      first: Object.keys(names)[0] ?? '',
    },
  };
}

/** A move without faces of its own shows the figure's. */
function moveData({ seconds, joints, faces = [[0, undefined]] }: Move, own: Mood): MoveData {
  return {
    seconds,
    bones: joints,
    slots: { head: faces.map(([t, mood]) => ({ t, picture: `head-${mood ?? own}` })) },
  };
}
