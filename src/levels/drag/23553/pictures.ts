/** A deserted house in the fog: the burglar mends it, and somebody watches from the wardrobe. */
import {
  armchair,
  at,
  banknote,
  bust,
  C,
  card,
  cel,
  chair,
  changing,
  clipTo,
  cracked,
  cushion,
  type Drawing,
  dirty,
  ellipse,
  fill,
  gaze,
  glow,
  INK,
  line,
  live,
  mirror,
  note,
  onFeet,
  type PersonOptions,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  shelf,
  stack,
  wardrobe,
  words,
} from '../../../../kit/index.ts';

const steps = (isNew: boolean) =>
  stack(
    [0, 1, 2].map((i) =>
      cel(roundRect(-84 + i * 18, -38 - i * 34, 168 - i * 36, 38, 4), isNew ? '#C98A4E' : '#8F7A6A'),
    ),
    isNew
      ? cel(polygon([-42, 0], [-26, -106], [26, -106], [42, 0]), '#D8303F', {
          inside: line('M-34,-36h68M-30,-70h60', '#A81F30', 4),
        })
      : [
          fill('M-30,-74l24,-8l18,40l-20,14zM24,-34l20,0l-8,34l-22,0z', '#3D2E38'),
          line('M-60,-34l20,20M40,-66l14,16', INK, 4),
        ],
  );
const frame = (face: Drawing) =>
  stack(
    cel(roundRect(-62, -76, 124, 152, 8), '#8A5A3C'),
    cel(roundRect(-48, -62, 96, 124, 4), '#CFC3A8'),
    clipTo(at(face, 0, 34, { scale: 0.52 }), roundRect(-47, -61, 94, 122, 4)),
  );
const old: PersonOptions = { as: 'courtier', age: 'old', wears: ['officialHat', 'goatee'] };
const glass = (isNew: boolean) =>
  stack(
    cel(roundRect(-80, -92, 160, 184, 8), '#7A5A48'),
    isNew
      ? [
          cel(polygon([-66, -78], [0, -78], [0, 0], [-66, 0]), C.red),
          cel(polygon([0, -78], [66, -78], [66, 0], [0, 0]), C.yellow),
          cel(polygon([-66, 0], [0, 0], [0, 78], [-66, 78]), C.teal),
          cel(polygon([0, 0], [66, 0], [66, 78], [0, 78]), C.blue),
          prop('hibiscus', 80),
        ]
      : [
          cel(roundRect(-66, -78, 132, 156, 4), '#39406E'),
          fill('M-66,-78h132l-40,50l14,40l-46,-20l-30,60l-6,-50l-24,-10z', '#9FB6D9', { opacity: 0.75 }),
          line('M0,-78v156M-66,0h132', '#7A5A48', 10),
        ],
  );
const lace = stack(
  line('M-80,-70H80', INK, 13),
  line('M-80,-70H80', C.yellow, 6),
  [-1, 1].map((side) =>
    cel(side < 0 ? 'M-74,-66H-4Q-10,20 -50,60l-10,8l-14,-6z' : 'M74,-66H4Q10,20 50,60l10,8l14,-6z', '#FFFFFF', {
      inside: fill(
        [
          ellipse(side * 54, -30, 7),
          ellipse(side * 30, -40, 7),
          ellipse(side * 52, 4, 7),
          ellipse(side * 28, -8, 6),
        ].join(''),
        '#FFD3E2',
      ),
    }),
  ),
);
const vanity = stack(
  cel(ellipse(0, -20, 62, 74), '#FF9FC0'),
  cel(ellipse(0, -20, 48, 60), '#DDF6FF', { inside: line('M-22,-40l34,-26M-22,-10l56,-42', '#FFFFFF', 8) }),
  Array.from({ length: 8 }, (_, i) =>
    cel(ellipse(Math.cos(i * 0.785) * 56, -20 + Math.sin(i * 0.785) * 68, 7), '#FFF3A8', { line: 2.5 }),
  ),
);
const mouseDoor = stack(
  cel('M-36,36V-4Q-36,-40 0,-40Q36,-40 36,-4V36z', '#E8705A'),
  cel(ellipse(20, 6, 5), C.yellow, { line: 2 }),
  cel(roundRect(-20, -22, 40, 18, 4), '#FFFFFF', { line: 2.5 }),
  at(words('鼠宅', 15), 0, -13),
  prop('mouse-face', 44, { x: 58, y: 14, line: 3 }),
);
const rocker = (isNew: boolean) =>
  stack(
    line('M-70,4Q0,26 74,0', INK, 16),
    line('M-70,4Q0,26 74,0', '#A8673A', 8),
    isNew
      ? [
          armchair({ width: 128, colour: '#C98A4E' }),
          at(cushion(66, C.pink), 0, -78),
          prop('red-heart', 30, { y: -78, line: 3 }),
        ]
      : dirty(at(chair({ width: 96, colour: '#9A8474' }), 0, 0)),
  );
const hung = (thing: Drawing) => stack(line('M0,-34q-14,-16 4,-20M-44,-8L0,-34L44,-8', INK, 6), thing);

export default pictures('f23553', {
  bg: scene(
    place('countryHall.honour', {
      size: 'full',
      time: 'night',
      weather: 'fog',
      age: 'old',
      state: 'poor',
      without: [
        'windowLeft',
        'windowRight',
        'scroll',
        'altar',
        'clock',
        'vase',
        'table',
        'chairLeft',
        'chairRight',
        'lamp',
      ],
    }),
    put(onFeet(wardrobe({})), 770, 980),
    put(shelf([], { width: 130 }), 420, 700),
  ),
  token: banknote('100', { width: 76 }),
  banner: card.gap(
    '#6E5A86',
    [112, 196],
    ['#1F1A44', [gaze(), 154, 80]],
    [lace, 52, 96, { scale: 0.8 }],
    [banknote('100', { width: 70 }), 250, 140, { turn: -12 }],
  ),
  glad: live('thief', { pose: 'hips', mood: 'shy', look: 1 }),
  shi: live('thief', { pose: 'hips', mood: 'doubt', look: 1 }),
  eyes: stack(
    cel(polygon([-46, -158], [30, -150], [30, 160], [-46, 168]), '#241E48'),
    at(gaze(), -8, -70, { scale: 0.56 }),
  ),
  note: note(['下周修厨房', '走门就行'], { width: 190, height: 120 }),
  ...changing({
    1: [steps(false), steps(true)],
    2: [prop('spider-web', 130), lace],
    3: [glass(false), glass(true)],
    4: [
      stack(cel(roundRect(-14, -4, 28, 40, 5), '#FFFDF2'), line('M0,-4v-12', INK, 4)),
      stack(glow(90, '#FFE9A0'), prop('crescent-moon', 84)),
    ],
    5: [cracked(mirror({ width: 116, height: 146 })), vanity],
    6: [
      stack(
        fill('M-36,36V-4Q-36,-40 0,-40Q36,-40 36,-4V36z', '#241E38'),
        line('M-36,36V-4Q-36,-40 0,-40Q36,-40 36,-4V36', '#8F7A6A', 7),
      ),
      mouseDoor,
    ],
    7: [frame(bust({ ...old, mood: 'doubt' })), frame(bust({ ...old, mood: 'laugh' }))],
    8: [
      prop('black-bird', 92),
      stack(
        cel(polygon([-60, -20], [0, -74], [60, -20]), '#B8453A'),
        cel(roundRect(-48, -22, 96, 90, 6), '#C98A4E'),
        cel(ellipse(0, 26, 28), '#FFF6E3', { line: 3 }),
        line('M0,26v-18M0,26h13', INK, 4),
        prop('black-bird', 52, { x: 30, y: -26, line: 3 }),
        line('M-20,68v40M20,68v28', INK, 5),
      ),
    ],
    9: [stack(prop('wilted-flower', 90)), stack(prop('rose', 96), prop('yarn', 50, { x: 44, y: 30 }))],
    10: [
      hung(cel('M-50,-10H50L66,50l-18,-10l-12,24l-20,-20l-16,22l-18,-24l-20,16l-26,-8z', '#8A7F96')),
      hung(
        cel('M-30,-12Q0,6 30,-12L52,8L38,26L62,104H-62L-38,26L-52,8z', '#FFD3E6', {
          inside: line('M-70,88q12,-14 24,0t24,0t24,0t24,0t24,0', '#FFFFFF', 9),
        }),
      ),
    ],
    11: [rocker(false), rocker(true)],
    12: [
      stack(cel('M-46,-16H46Q40,34 0,34Q-40,34 -46,-16z', '#E8E2F0'), fill('M10,-22l12,22l14,-22z', '#6E5A66')),
      prop('steaming-bowl', 100),
    ],
  }),
});
