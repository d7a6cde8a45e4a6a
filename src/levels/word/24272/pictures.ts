/** A radish field in early spring. All furrows meet far out, and out of that point somebody comes running. */

import {
  at,
  C,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  treeStump,
} from '../../../../kit/index.ts';

const RABBIT: PersonOptions = {
  animal: 'rabbit',
  age: 'child',
  outfit: 'onesie',
  colour: '#FFFFFF',
  legs: '#FFFFFF',
  shoes: '#FFFFFF',
};
const plaster = prop('adhesive-bandage', 44, { turn: 20 });

/** Earth whose furrows run from (500, `far`) to the lower edge, with tops of radishes in every row. */
const furrows = (far: number, foot: number) => {
  const edge = (i: number) => 500 + (i - 6.5) * 300;
  const tufts = [0.16, 0.25, 0.4, 0.7].flatMap((t) =>
    (t > 0.5 ? [5, 8] : [3, 4, 5, 8, 9, 10]).map((i) => {
      const size = t * 0.9;
      return at(
        stack(
          cel('M0,4Q-40,-10 -34,-44Q-10,-40 -4,-14Q-8,-50 6,-62Q20,-44 8,-14Q16,-38 40,-38Q38,-8 0,4z', '#6CC25A'),
          cel(ellipse(0, 8, 18, 10), '#FF8FB0'),
        ),
        500 + ((edge(i) + edge(i + 1)) / 2 - 500) * t,
        far + (foot - far) * t,
        { scale: size },
      );
    }),
  );
  return stack(
    fill(path`M0,${far}H1000V${foot}H0z`, '#C08E5C'),
    [0, 2, 4, 6, 8, 10, 12].map((i) => fill(path`M500,${far}L${edge(i)},${foot}H${edge(i + 1)}z`, '#A87648')),
    line(path`M0,${far}H1000`, INK, 5),
    tufts,
  );
};
const country = (far: number, foot: number) =>
  stack(
    fill(path`M0,0H1000V${far}H0z`, gradient(['#8FD6F4', '#FFF3D6'])),
    cel(path`M-20,${far}Q120,${far - 90} 300,${far - 30}T640,${far - 40}T1020,${far - 60}V${far}z`, '#8CCB74'),
    furrows(far, foot),
  );

const stump = treeStump();
/** A folding stool; the seat lies at the origin. */
const stool = stack(rod('M-42,6L40,86M42,6L-40,86', '#B9B4CC', 9), cel(roundRect(-56, -8, 112, 22, 8), '#4FA872'));
/** Tape that keeps people off, so many to both sides and hanging so low. */
const tape = (half: number, low: number, wide = 26) =>
  cel(path`M${-half},0Q0,${low} ${half},0V${wide}Q0,${low + wide} ${-half},${wide}z`, C.yellow, {
    inside: line(
      Array.from(
        { length: Math.ceil(half / 22) },
        (_, i) => path`M${i * 44 - half + 26},-10l-30,${low + wide + 20}`,
      ).join(''),
      INK,
      13,
    ),
  });

/** Now he is the stump: whoever comes next will run into him. */
const victim = person({
  ...LOOKS.duanAn,
  wears: ['moustache'],
  mood: 'dizzy',
  pose: 'floor',
  tilt: -10,
  shadow: false,
});

const lump = cel('M-24,10Q-26,-34 0,-36T24,10z', '#FF8FA0', { inside: fill(ellipse(-6, -18, 6, 8), '#FFD0D6') });

export default pictures('f24272', {
  bg: ownScene(country(330, 780)),
  tape: stack(rod('M-350,-40V110M350,-40V110', '#8A5A3C', 16), at(tape(350, 50), 0, -20)),
  stump: stack(stump, at(prop('dizzy', 60), 40, -50)),
  /** What the first one has left on the stump. */
  tail: stack(
    cel(
      ellipse(-17, 4, 14) + ellipse(16, 5, 14) + ellipse(-7, -13, 14) + ellipse(12, -11, 14) + ellipse(0, 13, 15),
      '#FFB3CC',
    ),
    fill(ellipse(0, 0, 20), '#FFB3CC'),
    line('M-14,8q6,8 14,2M2,-10q8,-6 12,2', '#FFFFFF', 5),
  ),
  stool,
  duanAn: rival('duanAn', { mood: 'doubt', pose: 'sit', look: 1, holds: [undefined, prop('stopwatch', 70)] }),
  rabbit: rival('兔子', {
    ...RABBIT,
    mood: 'doubt',
    pose: 'sit',
    look: -1,
    bears: { face: at(plaster, 20, -40) },
    // Where his tail was nothing is to be seen.
    holds: [undefined, prop('alarm-clock', 76, { x: 16, y: -6 })],
  }),
  second: stack(
    at(prop('dashing-away', 110), 70, -30),
    at(prop('dashing-away', 110, { flip: true }), -70, -30),
    person({ ...RABBIT, mood: 'shock', pose: 'run', turns: 'left', shadow: false }),
  ),
  end: ownScreen(country(720, 1400), at(stump, 500, 1290, { scale: 1.9 })),
  victim,
  banner: poster(
    '#9AD07A',
    'rays',
    [head({ ...RABBIT, mood: 'shock' }), 151, 134, { scale: 1.1, turn: -8 }],
    [prop('dashing-away', 90), 268, 150],
    [prop('dashing-away', 90, { flip: true }), 34, 150],
  ),
  /** The two of them wait on, his cap on the head of the first one. */
  first: rival('兔子', {
    ...RABBIT,
    wears: [['cap', '#8A5A3C']],
    mood: 'smug',
    pose: 'sit',
    look: 1,
    holds: [undefined, prop('stopwatch', 70)],
  }),
  runner: rival(
    '第二只兔子',
    { ...RABBIT, mood: 'doubt', pose: 'sit', look: -1, holds: [prop('alarm-clock', 70), undefined] },
    {},
    { worn: ['hair', lump] },
  ),
  /** There is another detective. */
  next: person({ ...LOOKS.duanAn, mood: 'shock', pose: 'run', shadow: false }),
  cordon: tape(124, 26, 34),
  stars: stack(
    line('M-96,0a96,26 0 1 0 192,0a96,26 0 1 0 -192,0', C.yellow, 8),
    [-90, -20, 60].map((x, i) => prop('star', 46, { x, y: [8, 26, -22][i] ?? 0 })),
  ),
});
