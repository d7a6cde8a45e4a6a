/** A stage like a lit plate in a dark melon field; four women, one drummer, and little lights that sway. */
import {
  at,
  C,
  card,
  cel,
  centred,
  ellipse,
  fill,
  gradient,
  headOf,
  LOOKS,
  ladle,
  line,
  live,
  microphone,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  plaque,
  prop,
  repaired,
  roundRect,
  specks,
  stack,
} from '../../../../kit/index.ts';

/**
 * The flesh band is drawn only when half is true; otherwise the second argument is plain false, so
 * stack has to go on accepting it. Bao's first hat uses hat(false) at scale 2.9, big enough to
 * swallow a head, while the cut hats stay at natural size.
 */
const hat = (half: boolean) =>
  stack(
    cel('M-70,16Q-78,-72 0,-76Q78,-72 70,16Q0,40 -70,16z', '#4FA84E', {
      inside: line('M-40,22Q-54,-40 -20,-72M0,26V-76M40,22Q54,-40 20,-72', '#2F7A3A', 8),
    }),
    half && cel('M-66,14Q0,40 66,14L58,24Q0,46 -58,24z', '#FF6F7A', { line: 4 }),
  );
/**
 * One drawing for two places: the loose stick that is dragged, and the second state of Cheng's
 * right hand. Moving its origin shifts both.
 */
const stick = stack(
  cel(roundRect(-8, -62, 16, 84, 8), '#9BF5D2'),
  cel(roundRect(-10, 14, 20, 40, 6), '#3D7FE0'),
  line('M-26,-60l-14,-10M26,-60l14,-10M0,-78v-18', '#FFF3A8', 6),
);
const knife = prop('kitchen-knife', 92, { turn: -130 });
/**
 * Held by He's left arm in its second state, between the plain arm and the flow state.
 */
const roll = stack(cel(ellipse(0, 0, 26, 22), '#FFFFFF', { inside: line('M-12,0q12,-14 22,0t-16,8', '#CFC6E0', 4) }));
/** Straight up, so that nobody beside her has it in the face. */
const flow = cel('M-16,0C-34,-40 6,-70 -8,-118C-12,-150 40,-152 38,-118C50,-70 8,-46 18,-2z', '#FFFFFF', {
  inside: line('M2,-10C-12,-46 26,-74 14,-124', '#CFC6E0', 4),
});
/**
 * The microphone is tilted here once, so that He, Bao and Yan, and every arm that uses sings, hold
 * it at the same slant.
 */
const mic = at(stack(cel(roundRect(-8, -6, 16, 54, 7), '#6E6486'), cel(ellipse(0, -18, 18), '#C9C3D6')), 0, -18, {
  turn: -14,
});
/**
 * The arm's target and what it holds go together, because He, Fang and Bao all reach their singing
 * state through this one value. With as const, to stays a pair of two numbers instead of widening
 * to a list of any length.
 */
const sings = { to: [34, 216], holds: mic } as const;
/**
 * Two equal ellipses 32 apart: the darker one lies lower and shows as the thickness of the rim.
 * The scratches run the full width at fixed heights and count on being cut off by the shape they
 * are inside.
 */
const plate = stack(
  cel(ellipse(500, 1222, 452, 176), '#7A4636'),
  cel(ellipse(500, 1190, 452, 176), '#F2B56A', {
    inside: line('M40,1130H960M40,1200H960M40,1270H960', '#D9924A', 6),
  }),
);
/** Upside down; there is nothing in it. */
const riceBowl = stack(
  cel(roundRect(-34, -94, 68, 30, 6), '#FFFFFF'),
  cel('M-94,10Q-90,-66 -44,-74H44Q90,-66 94,10Q0,26 -94,10z', '#FFFFFF', {
    shade: '#D6DEF0',
    inside: stack(
      line('M-96,0Q0,16 96,0', '#3F7FE0', 9),
      line('M-70,-26q14,-18 28,0t28,0t28,0t28,0t28,0', '#3F7FE0', 6),
    ),
  }),
);
/** Somebody of the audience, from behind: where others wave lights, there is an empty bowl. */
const hungry = (x: number, y: number, look: PersonOptions) => {
  // riceBowl has its foot at the top and its wide rim at the bottom, so the half turn is counted
  // from that. At 0.68 its 188 units of width come down to about 128.
  const bowl = at(riceBowl, -30, -58, { scale: 0.68, turn: 180 });
  // The look is spread last, so a pose or holds given by a caller would win over the cheering and
  // the bowl. The three callers pass only age, sex, hair and clothes.
  return at(
    person({ shadow: false, back: true, pose: 'cheer', holds: [bowl, prop('chopsticks', 120, { y: -34 })], ...look }),
    x,
    y,
    { scale: 0.86 },
  );
};
/**
 * The outline starts at -40 and ends at 1040, outside a page 1000 wide, so that no edge of the
 * hill can be seen at the sides.
 */
const HILL = 'M-40,640Q260,470 560,520T1040,560V1120H-40z';
/**
 * Scattered but the same on each load: multiplying and taking the remainder stands in for chance.
 * For i = 4, 932 % 890 is 42 and 388 % 310 is 78, which gives [102, 662]. x stays within 60 to 949
 * and y within 584 to 893, and since 233 shares no factor with 890, no two of the 26 have the same
 * x.
 */
const LIGHTS = Array.from({ length: 26 }, (_, i) => [60 + ((i * 233) % 890), 584 + ((i * 97) % 310)] as const);

/**
 * The keys are the names that scene.ts puts before the equals sign. bg, audience, veil and beam
 * are drawn in page units, 1000 by 1750 with y going down; the other figures and things have an
 * origin of their own. The pool of the beam at 500, 1140 therefore falls at 0, -265 in the scene,
 * right where turned stands at 0, -256: shifting one means shifting the other. The lists given to
 * repaired are states in order, so inserting one in the middle renumbers those after it.
 */
export default pictures('f22804', {
  bg: ownScreen(
    gradient(['#141838', '#2C3270'], { at: [0.2, 0.4] }),
    at(specks(40, 1000, 260, { colour: '#DDE3FF' }), 0, 260),
    cel(HILL, '#1B2247', { shift: [0, 0] }),
    // In the dark they might be fans.
    LIGHTS.map(([x, y]) =>
      stack(
        fill(`M${x - 44},${y + 66}q4,-40 30,-42a25,25 0 1 1 28,0q26,2 30,42z`, '#2A3466'),
        fill(ellipse(x, y, 19), '#FFE9A0', { opacity: 0.22 }),
        fill(ellipse(x, y, 6), '#FFF3C4'),
      ),
    ),
    fill('M0,1000H1000V1750H0z', '#1B2247'),
    line('M360,420V600M640,420V600', '#6E78B8', 6),
    at(plaque('瓜田演唱会', 62, { colour: C.red }), 500, 610),
    fill('M120,380L70,1180H560zM880,380L440,1180H930z', '#8FA4FF', { opacity: 0.3 }),
    plate,
  ),
  /** Husbands and children. They have not come for the songs. */
  audience: stack(
    hungry(290, 1470, { hair: 'crew', outfit: 'hoodie', colour: C.orange }),
    hungry(532, 1400, { sex: 'f', age: 'child', hair: 'twin', outfit: 'kid' }),
    hungry(766, 1470, { age: 'old', hair: 'bald', hairColour: 'grey', outfit: 'vest' }),
  ),
  /** The others go on singing, but nobody looks at them any more. */
  veil: fill('M0,0H1000V1750H0z', '#141838', { opacity: 0.5 }),
  /** One beam for the only one who has heard them. */
  beam: stack(
    fill('M420,664H580L730,1150H270z', '#D6DEFF', { opacity: 0.4 }),
    fill(ellipse(500, 1140, 236, 60), '#FFF6D0'),
  ),
  /** The only one who has heard them. */
  turned: live('yanLi', {
    mood: 'shock',
    armsDo: [{ to: [-86, 290] }, { to: [78, 214] }],
    holds: [undefined, at(ladle(150), -6, -36, { turn: 160 })],
  }),
  he: repaired(
    'heManyi',
    { mood: 'smug' },
    {
      head: ['right'],
      rightArm: [{ holds: mic }, sings],
      leftArm: [{}, { pose: 'up', holds: roll }, { pose: 'up', holds: flow }, {}],
    },
  ),
  fang: repaired(
    'landlady',
    { mood: 'happy' },
    { leftArm: ['give', {}, 'cheer'], rightArm: ['give', {}, sings], head: [{}, { face: { eyes: 'shut' } }, {}] },
    { hat: ['hair', false, at(hat(true), 0, 10)] },
  ),
  bao: repaired(
    'grandma',
    { mood: 'happy' },
    { leftArm: [{ holds: mic }, sings], rightArm: [{}, 'cheer'] },
    { hat: ['hair', at(hat(false), 0, -34, { scale: 2.9 }), at(hat(true), 0, 10)] },
  ),
  yan: repaired('yanLi', { mood: 'laugh', holds: [mic, undefined] }, { rightArm: [{ to: [92, 288] }, 'wave'] }),
  cheng: repaired(
    'grandpa',
    {
      mood: 'laugh',
      armsDo: [{ to: [-44, 236] }, { to: [84, 250] }],
      holds: [prop('watermelon', 92, { y: -14 }), undefined],
    },
    {},
    { stick: ['rightHand', false, stick] },
  ),
  knife,
  half: hat(true),
  stick,
  drum: prop('drum', 160),
  spot: stack(fill(ellipse(0, 0, 110, 26), '#FFE08A', { opacity: 0.45 })),
  melons: stack([-128, 190, 296].map((x, i) => prop('watermelon', 84, { x, y: (i % 2) * -8, flip: i > 0 }))),
  banner: card.plain(
    card.ground('night', '#3A2A7E'),
    [centred(headOf({ ...LOOKS.grandma, mood: 'laugh' })), 88, 116, { scale: 0.98 }],
    [hat(false), 88, 56, { scale: 1.14 }],
    [microphone(150), 150, 186],
    [centred(headOf({ ...LOOKS.yanLi, mood: 'laugh' })), 216, 116, { scale: 0.98 }],
    [hat(true), 216, 58, { scale: 1.14 }],
  ),
});
