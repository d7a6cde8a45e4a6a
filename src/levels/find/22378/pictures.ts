/** The sick room on the day of the vaccination, from behind the doctor: what she hides from them is nearest to us. */
import {
  at,
  bandaged,
  bed,
  bust,
  C,
  cel,
  clipTo,
  clock,
  ellipse,
  fill,
  hand,
  LOOKS,
  line,
  live,
  medicineCabinet,
  ownScene,
  path,
  pictures,
  plaque,
  poster,
  prop,
  rod,
  roundRect,
  scales,
  skeleton,
  skyline,
  stack,
} from '../../../../kit/index.ts';
import { FLOCK, HIDDEN, kid } from './hiddenPictures.ts';

/**
 * The pair sits 24 to the left and 22 to the right of the origin, so it can be put under something
 * by its middle. It is drawn in three places: by itself as a picture, below the clock in `zhong`,
 * and below the hem of `lianzi`. A change here changes all three, and they should go on looking
 * alike, or the pair with nobody in it would give itself away.
 */
const shoes = stack(prop('running-shoe', 42, { x: -24, line: 3.5 }), prop('running-shoe', 42, { x: 22, line: 3.5 }));
const sweet = stack(
  rod('M0,10V-190', '#FFFFFF', 11),
  cel(ellipse(0, -250, 80), '#FF6F91', {
    inside: line(
      'M0,-250q14,-16 26,2q6,30 -26,34q-46,-4 -44,-44q10,-50 56,-46q52,12 50,60q-12,56 -64,62q-60,-4 -74,-56q-4,-70 56,-92',
      '#FFFFFF',
      13,
    ),
  }),
);
/** A barrel, a plunger and something very thin: what else could it be? */
const covered = stack(
  rod('M-100,0H-190', '#9AA6C4', 5, { line: 3.5 }),
  cel('M-76,-16L-104,-8V8L-76,16z', '#FFFFFF', { line: 4 }),
  // The thumb goes here.
  rod('M80,0H156', '#9AA6C4', 15),
  cel(roundRect(150, -42, 18, 84, 8), '#FF8FA6'),
  cel(roundRect(-78, -40, 172, 80, 12), '#EAF6FF', {
    inside: stack(
      fill('M-80,-42H36V42H-80z', '#7CE0A8'),
      fill('M36,-42H54V42H36z', '#5B5A78'),
      line('M-52,-40V-14M-28,-40V-22M-4,-40V-14M20,-40V-22', '#2F6B52', 5),
    ),
  }),
  cel(roundRect(88, -58, 16, 116, 7), '#FFFFFF', { line: 4 }),
  cel('M-196,-34L-190,-6L-162,0L-190,6L-196,34L-202,6L-230,0L-202,-6z', '#FFF3A0', { line: 3.5 }),
);
/** They want that, too. */
const licks = stack(
  cel('M-25,22H25Q24,52 0,52Q-24,52 -25,22z', '#8E2440', { line: 4 }),
  cel('M-12,34Q0,28 14,34V58Q14,72 1,72Q-12,72 -12,58z', '#FF8FA6', { line: 4 }),
);
/**
 * Painted from back to front: wall down to 360, a darker band down to 540, then the floor with its
 * tiles, and the bed and window over those. The pane runs from 362 to 630 across and from 106 to
 * 280 down. `others` is cut to a box 264 wide and 170 high, which at its place in the scene, (496,
 * 194), covers 364 to 628 and 110 to 280, so the children fill the window exactly. Moving the
 * window means moving them too.
 */
const room = ownScene(
  fill(path`M0,0H1000V780H0z`, '#CFEFE6'),
  fill(path`M0,360H1000V540H0z`, '#A6DCD0'),
  line('M0,360H1000', '#FFFFFF', 12),
  fill(path`M0,540H1000V780H0z`, '#E7D9C4'),
  line('M0,540H1000', '#FFFFFF', 14),
  line('M0,630H1000M250,540L120,780M500,540V780M750,540L880,780', '#D6C5AC', 5),
  at(bed({ width: 300 }), 730, 590),
  cel(roundRect(346, 90, 300, 206, 8), '#FFFFFF'),
  cel(roundRect(362, 106, 268, 174, 4), '#9FE0F7', { inside: at(skyline(280, '#CDEBF2', 3, 0.7), 496, 282), line: 4 }),
);
/**
 * The closed cupboard is 160 wide and 300 high. Its open state, `yaogui`, is drawn by hand further
 * down with the same width and the same top at -300, and the scene puts both at one spot, so
 * opening the door does not make the cupboard jump. Keep the two sizes in step.
 */
const cupboard = medicineCabinet({ width: 160, height: 300 });

/**
 * The keys are the picture names that the scene and the rules use. Keys after `...HIDDEN` and
 * `...FLOCK` win over equal ones inside them, so 9, 11 and 12 have to stay below. In `others` the
 * children are cut off at the sill, at 86, while the fingers and arms are painted after the clip
 * and may hang lower, the last hand at 146. `zhong` has shoes beneath the clock and `zhongDown`
 * has none: they belong to whoever hides there, not to the clock that falls.
 */
export default pictures('f22378', {
  bg: room,
  doctor: live('doctor', {
    back: true,
    shadow: false,
    armsDo: [
      { to: [-62, 172], goes: 'over' },
      { to: [62, 172], goes: 'over' },
    ],
    holds: [at(covered, 62, 0)],
  }),
  feeding: live('doctor', {
    back: true,
    shadow: false,
    armsDo: ['hips', { to: [112, 320] }],
    holds: [undefined, sweet],
  }),
  /** Chins on the sill. */
  others: stack(
    clipTo(
      stack(
        [
          [48, 24],
          [-52, 28],
          [-98, 84],
          [-4, 84],
          [90, 84],
        ].map(([x = 0, y = 0], i) =>
          at(
            bust(
              {
                age: 'child',
                sex: i % 2 ? 'f' : 'm',
                hair: i % 2 ? 'twin' : 'crew',
                wears: [['cap', C.yellow]],
                outfit: 'school',
                mood: 'love',
                look: 1,
                bears: { face: licks },
              },
              26,
            ),
            x,
            y,
            { scale: 0.74 },
          ),
        ),
      ),
      roundRect(-132, -84, 264, 170, 2),
    ),
    [-126, -64].map((x) => cel(roundRect(x - 10, 76, 20, 22, 9), '#FBCBA6', { line: 3.5 })),
    // As far as arms will go.
    ['M-30,84Q10,134 62,112', 'M20,84Q56,108 92,84', 'M-84,88Q-40,160 26,146'].map((way, i) => [
      rod(way, '#FFFFFF', 20, { line: 4 }),
      at(hand('open', { size: 0.46 }), [74, 104, 40][i] ?? 0, [106, 76, 146][i] ?? 0, { turn: 70 }),
    ]),
  ),
  skeleton: at(skeleton(), 0, 0, { scale: 0.78 }),
  scales: at(scales({ weight: 0.62 }), 0, 0, { scale: 0.72 }),
  /** Who would not like to be a picture today? */
  head: stack(
    cel(roundRect(-66, -84, 132, 168, 6), '#B07840'),
    clipTo(
      stack(
        fill(roundRect(-54, -72, 108, 144, 3), '#FFF3D6'),
        at(bust({ ...LOOKS.boss, mood: 'scared', look: -1 }, 60), 0, 92, { scale: 0.66 }),
      ),
      roundRect(-54, -72, 108, 144, 3),
    ),
    at(plaque('校长', 24, { colour: '#FFD95E' }), 0, 84),
    [-1, 1].map((side) => cel(ellipse(side * 56, 80, 13, 11), '#FBCBA6', { line: 4 })),
  ),
  /** From next door, before the others hear of it. */
  spy: stack(
    clipTo(
      at(
        bust({ age: 'child', hair: 'crew', wears: [['cap', C.yellow]], outfit: 'school', mood: 'smug', look: -1 }, 26),
        0,
        44,
        { scale: 0.74 },
      ),
      roundRect(-60, -90, 120, 140, 2),
    ),
    [-44, 44].map((x) => cel(roundRect(x - 10, 40, 20, 22, 9), '#FBCBA6', { line: 3.5 })),
  ),
  /** Not every pair has somebody in it. */
  shoes,
  bear: bandaged(prop('teddy-bear', 84)),
  banner: poster(
    '#35BDB2',
    'rays',
    [skeleton(), 92, 312, { scale: 0.98 }],
    [at(HIDDEN[1], 0, 0, { scale: 1.34 }), 208, 306],
  ),
  yaogui1: cupboard,
  yaogui: stack(cel(roundRect(-80, -300, 160, 290, 8), '#F6F1FA'), fill(roundRect(-68, -288, 136, 266, 4), '#6A5A8C')),
  ...HIDDEN,
  ...FLOCK,
  zhong: stack(at(shoes, 0, 66), clock({ size: 124, hour: 9 })),
  zhongDown: clock({ size: 124, hour: 9 }),
  9: at(kid({ hair: 'twin', sex: 'f', pose: 'sit' }, { mood: 'scared' }), 0, 0, { scale: 0.66 }),
  11: at(kid({ hair: 'crew', pose: 'hold', holds: [prop('pill', 40)] }, { mood: 'shy' }), 0, 0, { scale: 0.8 }),
  12: at(kid({ hair: 'bob', sex: 'f', pose: 'cover' }, { mood: 'shy' }), 0, 0, { scale: 0.8 }),
  lianzi: stack(
    at(shoes, 0, 8),
    cel(roundRect(-84, -340, 168, 330, 8), '#FF9FB6', { inside: line('M-44,-340V0M0,-340V0M44,-340V0', '#E87F9C', 7) }),
    rod('M-96,-340H96', '#9AA6C4', 10),
  ),
});
