/** The same hillside before and after: who is under the camera's cloth, and who sits beside great-grandmother. */
import {
  at,
  cel,
  clipTo,
  crowd,
  type Drawing,
  elderChair,
  ellipse,
  fill,
  framed,
  gradient,
  line,
  type PersonOptions,
  path,
  person,
  prop,
  rod,
  roundRect,
  small,
  stack,
  throng,
} from '../../../../kit/index.ts';

import { TRADES } from './tradePictures.ts';

export const ELDEST: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'bun',
  hairColour: 'white',
  outfit: 'qipao',
  wears: ['glasses'],
};
export const MASTER: PersonOptions = { hair: 'crew', outfit: 'vest', colour: '#7A8F5A', wears: [['cap', '#8A5A3C']] };

const GREENS = ['#A9D36B', '#93C55A', '#B8DC7C', '#86B850'];
const steps = [0, 1, 2, 3, 4].map((i) =>
  stack(
    fill(path`M-20,${214 + i * 62}h1040v80h-1040z`, GREENS[i % 4] ?? ''),
    cel(path`M-20,${262 + i * 62}h1040v16h-1040z`, '#B5854E', { line: 4 }),
  ),
);

/** An old plate camera from behind, as it looks at the hill; whoever looks through it is under its cloth. */
export const camera = (who: Drawing, hem: number) =>
  stack(
    rod('M-30,-200L-104,0M30,-200L104,0', '#C98A4E', 8),
    who,
    cel(roundRect(-70, -344, 140, 110, 10), '#A8683A', { inside: line('M-80,-322H80', '#C98A4E', 8) }),
    cel(
      path`M-66,-306Q0,-328 66,-306Q122,-262 116,-${hem}Q88,-${hem - 22} 58,-${hem}T0,-${hem}T-58,-${hem}T-116,-${hem}Q-122,-262 -66,-306z`,
      '#4A5AA8',
      {
        inside: line(
          path`M-44,-270Q-74,-200 -66,-${hem + 14}M0,-250V-${hem + 20}M44,-270Q74,-200 66,-${hem + 14}`,
          '#36458C',
          7,
        ),
      },
    ),
  );

/** Under his cloth one sees only his legs. */
export const atWork = at(person({ ...MASTER, back: true, shadow: false }), 0, 0, { scale: 0.66 });

/** Everybody wants to look like somebody for once: what they hold is a neighbour's, the face is their own. */
const EARLY: readonly (readonly [x: number, family: number, look: PersonOptions, lent: Drawing])[] = [
  [196, 8, { outfit: 'suit', mood: 'shy', look: 1 }, prop('rose', 96)],
  [350, 12, { outfit: 'shirt', sex: 'f', hair: 'bob', mood: 'smug' }, prop('teddy-bear', 110)],
  [506, 3, { outfit: 'suit', colour: '#4B5FA8', hair: 'curly', mood: 'happy' }, prop('anchor', 110)],
  [662, 13, { outfit: 'qipao', sex: 'f', hair: 'twin', mood: 'sleep' }, prop('steaming-bowl', 100)],
  [812, 7, { outfit: 'suit', colour: '#7A4632', hair: 'receding', mood: 'laugh' }, prop('hammer', 110)],
];

/** Before: empty steps, and a sheep that wonders about the cloth. After: everybody, and a sheep that knows. */
export const hillside = (isFull: boolean): Drawing =>
  stack(
    fill('M0,0H1000V780H0z', gradient(['#8FD0F5', '#CFEFFF', '#CFEFFF'])),
    prop('sun', 96, { x: 760, y: 96 }),
    fill('M0,230Q260,110 520,180T1000,170V780H0z', '#9ACB62'),
    steps,
    !isFull &&
      EARLY.map(([x, family, look, lent], i) =>
        at(
          small(
            person({ ...TRADES[family - 1]?.[1], ...look, armsDo: ['hips', 'up'], holds: [undefined, lent] }),
            0.56,
          ),
          x,
          i % 2 ? 412 : 456,
        ),
      ),
    isFull && at(throng(crowd(40, 3, { mood: 'happy' }), { width: 800, rows: 4, scale: 0.42 }), 500, 486),
    cel('M-20,520H1020V800H-20z', '#C8E28A', { line: 5 }),
    fill(ellipse(400, 706, 260, 30), '#A9CF68'),
    at(elderChair(), 300, 712, { scale: 1.1 }),
    at(elderChair(), 486, 712, { scale: 1.1 }),
    isFull
      ? at(person({ ...MASTER, mood: 'shy', pose: 'sit', look: -1 }), 486, 712, { scale: 0.86 })
      : prop('camera', 92, { x: 486, y: 566 }),
    at(
      person({
        ...ELDEST,
        mood: isFull ? 'happy' : 'calm',
        pose: 'sit',
        look: 1,
        ...(isFull && { armsDo: [undefined, { to: [176, 214] }] }),
      }),
      300,
      712,
      { scale: 0.86 },
    ),
    at(camera(isFull ? prop('ewe', 200, { y: -98 }) : atWork, isFull ? 92 : 76), 716, 750, { scale: 1.1 }),
    !isFull && prop('ewe', 130, { x: 866, y: 664 }),
  );

/** It has been developed already. */
export const photo = framed(
  stack(
    // A page of the album, larger than the window.
    fill('M-460,-480H460V480H-460z', '#8A6A52'),
    cel(roundRect(-366, -446, 732, 892, 8), '#FFFFFF'),
    clipTo(at(hillside(true), -566, -426, { scale: 1.09 }), roundRect(-344, -424, 688, 848, 4)),
  ),
  -460,
  -480,
  920,
  960,
);
