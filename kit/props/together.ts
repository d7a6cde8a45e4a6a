/** Two people who hold each other, and one before a mirror. Still drawings; the origin is on the ground between the feet. */
import { at, cel, clipTo, type Drawing, path, roundRect, small, stack } from '../draw/index.ts';
import { bodyOf } from '../people/measures.ts';
import type { PersonOptions } from '../people/options.ts';
import { person, piecesOf } from '../people/person.ts';
import { glint } from '../places/furniture/parts.ts';

/** One limb of somebody by itself, to be laid over whom it holds. */
const limbOf = (look: PersonOptions, limb: 'leftArm' | 'rightArm' | 'leftLeg' | 'rightLeg'): Drawing =>
  stack(piecesOf(look).flatMap(({ part, drawing }) => (part === limb ? [drawing] : [])));

/** Back to back with us stands the smaller one, or the first. */
function fromTheFront(one: PersonOptions, other: PersonOptions): Drawing {
  const isSmaller = bodyOf(one).headY > bodyOf(other).headY - 30;
  const [near, far] = isSmaller ? [one, other] : [other, one];
  const { shoulder, shoulderY, headY, torso } = bodyOf(near);
  const isChild = bodyOf(far).headY < headY - 60;
  const [dx, dy] = isChild ? [0, 12] : [shoulder + 26, 26];
  const hands = [-1, 1].map(
    (side) => [side * shoulder * 0.5 - dx, -shoulderY - dy - torso * (side < 0 ? 0.5 : 0.3)] as const,
  );
  const [left = [0, 0], right = [0, 0]] = hands;
  const holding: PersonOptions = {
    ...far,
    tilt: isChild ? 0 : 8,
    leans: 0,
    armsDo: [
      { to: left, goes: 'over' },
      { to: right, goes: 'over' },
    ],
  };
  const held: PersonOptions = {
    ...near,
    back: true,
    tilt: isChild ? 0 : -12,
    leans: 0,
    armsDo: [
      { to: 'chest', goes: 'behind' },
      { to: 'chest', goes: 'behind' },
    ],
  };
  const x = -dx / 2;
  // Arms come from behind a child's head.
  const below = path`M-400,${shoulderY - 5}H400V90H-400z`;
  return stack(
    at(person(holding), x + dx, -dy),
    at(person(held), x, 0),
    (['leftArm', 'rightArm'] as const).map((arm) => {
      const drawn = at(limbOf(holding, arm), x + dx, -dy);
      return isChild ? clipTo(drawn, below) : drawn;
    }),
  );
}

/**
 * Two who embrace, whatever their sizes: `embrace(LOOKS.xuKe, LOOKS.chengNuo)`. The first one stands at the left; seen from the 'front'
 * one of them turns the back to us.
 */
export function embrace(one: PersonOptions, other: PersonOptions, from: 'side' | 'front' = 'side'): Drawing {
  if (from === 'front') return fromTheFront(one, other);
  const [first, second] = [bodyOf(one), bodyOf(other)];
  const taller = Math.abs(first.headY - second.headY);
  const isChild = taller > 60;
  const gap = (first.shoulder + second.shoulder) * 0.66 + (isChild ? 16 : 0);
  const low = Math.min(-first.shoulderY, -second.shoulderY);
  const small = first.headY > second.headY ? first : second;
  const towards = (look: PersonOptions, side: 'left' | 'right', height: number): PersonOptions => {
    // A child is stroked over the hair.
    const strokes = isChild && bodyOf(look) !== small && bodyOf(look).headY !== small.headY;
    const to = strokes ? ([gap + 6, 58 * small.head - small.headY] as const) : ([gap + 22, height] as const);
    return { ...look, side, leans: 0, armsDo: [undefined, { to: [side === 'right' ? to[0] : -to[0], to[1]] }] };
  };
  const left = { look: towards(one, 'right', low - 40), x: -gap / 2 };
  const right = { look: towards(other, 'left', low - 16), x: gap / 2 };
  const [far, near] = first.headY > second.headY + 30 ? [right, left] : [left, right];
  return stack(
    at(person(far.look), far.x, 0),
    at(person(near.look), near.x, 0),
    at(limbOf(far.look, 'rightArm'), far.x, 0),
  );
}

/**
 * Somebody who carries somebody else on the back: `piggyback(LOOKS.chengNuo, LOOKS.grandma)`. Seen from the front, or as the carrier's
 * `side` says.
 */
export function piggyback(carrier: PersonOptions, rider: PersonOptions): Drawing {
  const { side, ...look } = carrier;
  const { shoulder, shoulderY, hip, hipY, headY, torso, head } = bodyOf(look);
  const size = bodyOf({ ...rider, pose: 'stand' });
  const lift = size.headY - headY + (side ? 62 : 86) * head;
  const rides: PersonOptions = { ...rider, side: side && 'right', shadow: false, leans: 0, pose: 'stand' };
  if (side) {
    const walks: PersonOptions = {
      ...look,
      side: 'right',
      leans: 8,
      armsDo: [{ to: [-30, -hipY + 30] }, { to: [-34, -hipY + 26] }],
    };
    const clings: PersonOptions = {
      ...rides,
      armsDo: [undefined, { to: [shoulder + 56, -shoulderY - lift - 14] }],
      legsDo: ['ride', 'ride'],
    };
    const x = -shoulder * 0.6 - size.shoulder * 0.5 - 14;
    const over = (['rightLeg', 'rightArm'] as const).map((limb) => at(limbOf(clings, limb), x, -lift));
    const drawn = stack(at(person(clings), x, -lift), person(walks), over, limbOf(walks, 'rightArm'));
    return at(drawn, 0, 0, { flip: side === 'left' });
  }
  const [x, knee] = [50, hipY - torso * 0.2];
  const clings: PersonOptions = {
    ...rides,
    tilt: 8,
    armsDo: [
      { to: [-shoulder * 0.4 - x, -shoulderY - lift - 34] },
      { to: [shoulder * 0.4 - x, -shoulderY - lift - 34] },
    ],
  };
  const sits: PersonOptions = { ...rides, pose: 'sit' };
  const { hip: seat, legWidth, hipY: lap } = bodyOf(sits);
  const legs = ([-1, 1] as const).map((way) => {
    const own = way * (seat - legWidth / 2 + 11);
    return at(limbOf(sits, way < 0 ? 'leftLeg' : 'rightLeg'), way * (hip + 16) - own, knee - lap - 14);
  });
  const holds: PersonOptions = {
    ...look,
    leans: 0,
    armsDo: [{ to: [-hip - 14, -knee - 8] }, { to: [hip + 14, -knee - 8] }],
  };
  const upper = piecesOf(clings).flatMap(({ part, drawing }) => (part.endsWith('Leg') ? [] : [drawing]));
  return stack(
    at(stack(upper), x, -lift),
    person(holds),
    (['leftArm', 'rightArm'] as const).map((arm) =>
      clipTo(at(limbOf(clings, arm), x, -lift), path`M-200,${shoulderY - 4}H200V0H-200z`),
    ),
    legs,
    limbOf(holds, 'leftArm'),
    limbOf(holds, 'rightArm'),
  );
}

export interface BeforeMirrorOptions {
  width?: number;
  height?: number;
  frame?: string;
  /** What the mirror shows, where it is not the truth: { mood: 'smug', wears: ['crown'] }. */
  shows?: PersonOptions;
}

/** Somebody from behind, with their face in the mirror on the wall: `beforeMirror(LOOKS.yanLi, { shows: { mood: 'smug' } })`. */
export function beforeMirror(look: PersonOptions, options: BeforeMirrorOptions = {}): Drawing {
  const { width: w = 250, height: h = 270, frame = '#FFD27A', shows } = options;
  const { headY } = bodyOf(look);
  const [x, y] = [w * 0.28, headY - 66];
  const glass = roundRect(-w / 2 + 14, -h / 2 + 14, w - 28, h - 28, 22);
  const reflected = at(small(person({ ...look, ...shows, shadow: false }), 0.86), w * 0.1, -headY * 0.86 - 12, {
    flip: true,
  });
  return stack(
    at(
      stack(
        cel(roundRect(-w / 2, -h / 2, w, h, 34), frame),
        cel(glass, '#D6F1FB', { line: 3.5, shade: '#B4DCF0' }),
        clipTo(stack(reflected, glint(-w / 2, -h / 2, w * 0.8, h)), glass),
      ),
      x,
      y,
    ),
    at(person({ ...look, back: true }), -w * 0.2, 0),
  );
}
