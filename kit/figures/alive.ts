/** People who keep one pose and live in it: they breathe, blink, talk and start with surprise. */
import type { MoveData } from '../../src/engine/art.ts';
import { type Drawing, pivot } from '../draw/index.ts';
import { type Expression, expressionOf, headOf, layersOf, type PersonOptions } from '../people/index.ts';
import type { Rig } from '../recipes.ts';
import { breathe } from './moves.ts';

type Face = Partial<Expression>;

const OPEN = new Set(['open', 'half', 'wide']);
/** Mouths that speak with a smile. */
const MERRY = new Set(['smile', 'grin', 'laugh', 'smirk']);

/** The faces of one person: their own, and what each move makes of it. */
function facesOf(options: PersonOptions): Record<string, Face> {
  const { eyes, mouth } = expressionOf(options);
  return {
    own: {},
    blink: OPEN.has(eyes) ? { eyes: 'down' } : {},
    speak: { mouth: mouth === 'wail' ? 'o' : MERRY.has(mouth) ? 'grin' : 'o' },
    gasp: eyes === 'down' ? {} : { eyes: 'wide', mouth: 'o', lift: 12 },
  };
}

/** Seconds of one breath; people of different hair are never in step. */
const breathOf = ({ hair = 'short' }: PersonOptions): number => 2.1 + (hair.length % 4) * 0.13;

/** How low a standing person sinks with a breath. */
const LOW = 0.984;

const shows = (...faces: [t: number, face: string][]): MoveData['slots'] => ({
  head: faces.map(([t, face]) => ({ t, picture: `head-${face}` })),
});

function movesOf(breath: number): Record<string, MoveData> {
  const blink = breath * 1.7;
  return {
    idle: {
      seconds: breath * 2,
      bones: { whole: breathe(breath, LOW, 2) },
      slots: shows([0, 'own'], [blink, 'blink'], [blink + 0.12, 'own']),
    },
    talk: {
      seconds: 1.1,
      bones: {
        whole: breathe(1.1, LOW),
        head: [{ t: 0 }, { t: 0.25, angle: 3 }, { t: 0.55, angle: -2 }, { t: 0.85, angle: 2 }, { t: 1.1 }],
      },
      slots: shows([0, 'speak'], [0.16, 'own'], [0.3, 'speak'], [0.5, 'own'], [0.64, 'speak'], [0.9, 'own']),
    },
    gasp: {
      seconds: 0.75,
      bones: {
        whole: [
          { t: 0, scaleY: 0.95, scaleX: 1.03, ease: 'quadOut' },
          { t: 0.16, y: 15, scaleY: 1.03, ease: 'quadIn' },
          { t: 0.32, scaleY: 0.96, scaleX: 1.02 },
          { t: 0.45 },
          { t: 0.75 },
        ],
      },
      slots: shows([0, 'gasp'], [0.7, 'own']),
    },
  };
}

/** `alive({ mood: 'smug', pose: 'hips' })`: a figure with the moves 'idle', 'talk' and 'gasp'. */
export function alive(options: PersonOptions): Rig {
  const { shadow, hair, trunk, reach, body, lean } = layersOf(options);
  const neck: [number, number] = [0, body.shoulderY - 4];
  const parts: Record<string, Drawing> = { trunk };
  if (shadow.svg) parts.shadow = shadow;
  if (hair.svg) parts.hair = pivot(hair, ...neck);
  if (reach.svg) parts.reach = reach;
  for (const [name, face] of Object.entries(facesOf(options)))
    parts[`head-${name}`] = pivot(headOf({ ...options, face: { ...options.face, ...face } }), ...neck);
  const slot = (name: string, bone: string, picture = name) => (parts[picture] ? [{ name, bone, picture }] : []);
  return {
    parts,
    figure: {
      width: Math.round((body.hip + 60) * 2),
      height: Math.round(-body.headY + 90 * body.head),
      bones: [
        { name: 'ground', x: 0, y: 0 },
        { name: 'whole', x: 0, y: 0, angle: -lean },
        { name: 'head', parent: 'whole', x: neck[0], y: -neck[1] },
      ],
      slots: [
        ...slot('shadow', 'ground'),
        ...slot('hair', 'head'),
        ...slot('trunk', 'whole'),
        ...slot('head', 'head', 'head-own'),
        ...slot('reach', 'whole'),
      ],
      moves: movesOf(breathOf(options)),
      first: 'idle',
    },
  };
}
