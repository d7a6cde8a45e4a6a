/** A hotel room at half past seven on the wedding day: the groom sat there, unshaven and yawning. */
import {
  anchors,
  at,
  bottle,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  headwear,
  line,
  live,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  rigOf,
  rollingPin,
  roundRect,
  row,
  scene,
  stack,
} from '../../../../kit/index.ts';

const K = 2.5;
const big = (thing: Drawing) => at(thing, 0, 0, { scale: K });
const HE: PersonOptions = { skin: 'tan', hair: 'crew', face: { eyes: 'half', mouth: 'small', brow: -6 }, wears: [] };
const shine = (x: number, y: number, size = 40) => prop('sparkles', size, { x, y });
const mop = big(
  stack(line('M-50,-62l-8,-16M-30,-74l-4,-16M-8,-80l2,-16M16,-80l6,-14M38,-70l10,-14M54,-56l14,-10', '#43304A', 4.5)),
);
const hair_ = big(
  cel(
    'M-64,-20C-74,-70 -56,-96 -30,-92C-14,-108 44,-106 56,-86C76,-76 74,-44 64,-20C54,-46 36,-54 0,-54C-36,-54 -54,-46 -64,-20z',
    '#43304A',
    {
      inside: line('M-34,-78Q4,-96 40,-78', '#7A668A', 4),
    },
  ),
);
const stubble = big(
  fill(
    Array.from({ length: 34 }, (_, i) => ellipse(-38 + ((i * 29) % 77), 36 + ((i * 7) % 23), 1.7)).join(''),
    '#43304A',
  ),
);
const wrinkles = big(
  line('M-30,-40q30,-8 60,0M-26,-50q26,-8 52,0M-56,6l-8,-4M-56,12l-9,2M56,6l8,-4M56,12l9,2', '#B57A52', 3),
);
const bags = big(stack([-26, 26].map((x) => line(path`M${x - 12},20q12,10 24,0`, '#9A6A5C', 4.5))));
const grime = big(
  stack(
    fill(ellipse(-40, 26, 11, 8) + ellipse(36, -26, 10, 7) + ellipse(44, 32, 8, 6), '#8A6A5A', { opacity: 0.7 }),
    prop('zzz', 26, { x: 74, y: -60 }),
  ),
);
const blush = big(fill(ellipse(-42, 28, 13, 8) + ellipse(42, 28, 13, 8), '#FF9C9C', { opacity: 0.6 }));
const brows = big(
  stack(
    [-1, 1].map((d) =>
      cel(path`M${d * 10},-20Q${d * 28},-36 ${d * 46},-24Q${d * 28},-28 ${d * 10},-14z`, '#43304A', { line: 2 }),
    ),
  ),
);
const lips = big(cel('M-16,37Q-8,30 0,35Q8,30 16,37Q0,52 -16,37z', '#E8303F', { line: 2 }));
const suitOf = stack(
  cel('M-210,250Q-200,170 -90,160L0,230L90,160Q200,170 210,250V330H-210z', '#D8303F', {
    inside: stack(fill('M-60,150L0,260L60,150z', '#FFFFFF'), line('M-60,150L0,260L60,150', C.yellow, 8)),
  }),
  cel('M0,236l-40,-22v44zM0,236l40,-22v44z', C.yellow),
  prop('rosette', 80, { x: 120, y: 250 }),
);
const uniform = cel('M-190,260Q-180,180 -80,172Q0,210 80,172Q180,180 190,260V330H-190z', '#9B78F0');
const move_ = (thing: Drawing, x: number, y: number, kind: 'shake' | 'sway' | 'bounce' | 'saw') =>
  rigOf(at(thing, x, y), { idle: kind });
const cap_ = big(stack(at(headwear(['cap', '#9B78F0'], {}), 0, anchors({}).hair[1] - 4)));
const glove = prop('boxing-glove', 130);
const mask_ = big(
  cel('M-44,-40Q0,-58 44,-40Q54,20 0,64Q-54,20 -44,-40z', '#FFFFFF', {
    inside: fill(`${ellipse(-24, -2, 10, 7)}${ellipse(24, -2, 10, 7)}${ellipse(0, 38, 12, 6)}`, '#D9D3EC'),
  }),
);

export default pictures('f23063', {
  bg: scene(place('stage.backstage', { things: 'none', accent: '#F7B8CE', wall: '#F7D9E3' })),
  head: stack(uniform, big(head(HE))),
  mop,
  stubble,
  wrinkles,
  bags,
  grime,
  cap: cap_,
  he: live('heManyi', { mood: 'smug', pose: 'hips', look: -1 }),
  second: guest('新郎', { hair: 'short', as: 'groom', mood: 'shock', look: 1, wears: ['redFlower'] }),
  52: stack(
    cel(roundRect(-44, -22, 88, 46, 10), '#FFFFFF', { inside: line('M-50,8H50', C.blue, 7) }),
    line('M-16,-30q-6,-10 0,-20M12,-30q-6,-10 0,-20', '#B9D4E0', 5),
  ),
  2: bottle('生发', { height: 92, colour: '#3F9A5C' }),
  47: stack(cel(roundRect(-30, -8, 60, 40, 8), '#FFE3EC'), cel(roundRect(-34, -28, 68, 22, 7), C.yellow)),
  5: prop('dagger', 92),
  1: prop('ice', 80),
  6: prop('boxing-glove', 88),
  7: at(mask_, 0, 0, { scale: 0.42 }),
  8: prop('pencil', 84),
  9: prop('lipstick', 84),
  11: rollingPin(96),
  10: at(suitOf, 0, 0, { scale: 0.24 }),
  part52: blush,
  part2: hair_,
  part47: stack(shine(-110, -90), shine(110, -96, 30)),
  part5: shine(60, 130, 46),
  part1: stack(shine(-66, 56, 28), shine(66, 56, 28)),
  part6: big(fill(ellipse(-40, 20, 16, 11) + ellipse(40, 20, 16, 11), '#FFE9DC', { opacity: 0.8 })),
  part7: big(fill(ellipse(-20, -36, 20, 9), '#FFFFFF', { opacity: 0.7 })),
  part8: brows,
  part9: lips,
  part11: shine(0, 178, 50),
  part10: suitOf,
  doTowel: move_(
    big(cel(roundRect(-50, -52, 100, 46, 12), '#FFFFFF', { inside: line('M-60,-18H60', C.blue, 7) })),
    0,
    0,
    'sway',
  ),
  doHair: move_(prop('bubbles', 190), 0, -200, 'shake'),
  doPowder: move_(prop('sponge', 120), -60, 0, 'sway'),
  doSword: move_(prop('dagger', 210, { turn: 60 }), 40, 110, 'saw'),
  doIce: move_(row([prop('ice', 84), prop('ice', 84)], 20), 0, 40, 'shake'),
  doBox: rigOf(stack(at(glove, -130, 20, { flip: true }), at(glove, 130, 20), prop('collision', 90)), {
    idle: 'shake',
  }),
  doMask: move_(mask_, 0, 0, 'bounce'),
  doBrow: move_(prop('pencil', 130), 90, -60, 'shake'),
  doLips: move_(prop('lipstick', 130), 50, 130, 'shake'),
  doPin: move_(rollingPin(260, 0), 0, 150, 'sway'),
  banner: card.plain(
    '#F7A8C0',
    [at(head({ ...HE, mood: 'shock' }), 0, 0), 151, 106, { scale: 1.15 }],
    [prop('boxing-glove', 100), 56, 104, { flip: true }],
    [prop('boxing-glove', 100), 246, 104],
    [prop('collision', 50), 76, 60],
  ),
});
