/** A museum on a winter night: seven exhibits want something fried, once. */
import {
  anchors,
  at,
  banknote,
  C,
  card,
  cel,
  coin,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  glassCase,
  guest,
  head,
  INK,
  line,
  note,
  onFeet,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plinth,
  prop,
  put,
  rod,
  roundRect,
  row,
  scene,
  shine,
  silhouette,
  stack,
  stoneLion,
  vase,
  wellingtons,
  words,
} from '../../../../kit/index.ts';
import { QUESTIONS } from './questions.ts';

/**
 * Spread first, so that keys written after it win. People in the hall or running out set shadow to
 * false after the spread; with the spread last, this true would come back.
 */
const CLAY = { skin: '#E3B68C', hairColour: '#A87B58', shadow: true } as const;
/**
 * A spread replaces a whole list and does not add to it: OUT[0] gives him a bobble hat through
 * wears, so it has to name the moustache again.
 */
const SOLDIER: PersonOptions = { ...CLAY, hair: 'topknot', outfit: 'armour', colour: '#D9A878', wears: ['moustache'] };

/** The microphone before his mouth. */
const boom = stack(line('M-62,16Q-58,46 -30,42', INK, 7), cel(ellipse(-26, 41, 10, 7), '#5A5478', { line: 3 }));
/**
 * Each shell is 26 wide around -69 or 69 and so hides an end of the bow at -66 or 66. The
 * microphone comes last because its arm starts on the left shell. OUT[2] uses it without the bow,
 * as headphones are already among the clothes there.
 */
const headset = stack(
  rod('M-66,-6C-72,-122 72,-122 66,-6', C.pink, 8),
  [-69, 69].map((x) => cel(roundRect(x - 13, -22, 26, 44, 12), C.pink)),
  boom,
);

const RUNNER = silhouette(person({ pose: 'run', side: 'right', shadow: false }), '#FFFFFF');
/** The way out, as it looks in every museum of the world. */
const exit = stack(
  cel('M-66,0V-236H66V0z', '#7FC4A8', { inside: line('M40,-118V-90', '#FFF6E3', 9) }),
  cel(roundRect(-72, -316, 144, 66, 10), '#2FA36B'),
  at(RUNNER, -22, -258, { scale: 0.13 }),
  cel('M14,-260V-306H46V-260z', '#FFFFFF', { line: 3 }),
  at(shine(120, '#9CF0C4'), 0, -280),
);
/** Who has not been dressed yet, and looks on from behind the empty plinth. */
const NEXT: readonly PersonOptions[] = [
  { ...CLAY, age: 'old', hair: 'bald', outfit: 'trunks', weight: 0.7, mood: 'laugh' },
  { skin: '#6FA88F', hairColour: '#4F7F6B', hair: 'crew', outfit: 'robe', colour: '#4F7F6B', mood: 'shock' },
  { sex: 'f', skin: '#E8BE62', hairColour: '#A87B2C', hair: 'bun', outfit: 'scholar', colour: '#E0A83C', mood: 'shy' },
  { sex: 'f', age: 'child', skin: '#F4FAFF', hairColour: '#3F6FC8', hair: 'twin', outfit: 'hanfu', mood: 'happy' },
  { animal: 'lion', skin: '#B9B4C8', hairColour: '#8F89A3', outfit: 'trunks', legs: '#B9B4C8', mood: 'doubt' },
];
/** Where they still are: on a step of the exhibition, or in the open door of their showcase. */
const stand = (page: number) =>
  page % 2
    ? stack(
        cel(roundRect(-150, -470, 300, 490, 10), '#CFE6F5', {
          inside: stack(
            fill('M-160,-20H160V30H-160z', '#8A6BA8'),
            line('M-110,-380L-40,-450M-110,-320L20,-450', '#FFFFFF', 9),
          ),
        }),
        cel('M150,-470L226,-440V40L150,20z', '#E6F3FB', { inside: line('M176,-220v50', '#8A6BA8', 9) }),
      )
    : cel('M-150,-34H150L176,0V30H-176V0z', '#F3ECFA', { inside: fill('M-180,0H180V34H-180z', '#C9BBDD') });
/** One hall by night, with the place that somebody has left. With each page the way out is nearer. */
const hall = (accent: string, page: number, ...left: readonly Drawing[]) =>
  scene(
    place('museum', { time: 'night', things: 'none', accent, without: ['picture', 'pictureLeft', 'pictureRight'] }),
    put(at(exit, 0, 0, { scale: 0.8 + page * 0.08 }), 772, 560),
    ...NEXT.slice(page - 1, page === 0 ? 0 : page).map((look, i) =>
      put(
        at(person({ ...look, look: 1, shadow: false }), 0, 0, { scale: 0.62 - i * 0.06 }),
        224 + i * 104,
        540 - i * 14,
      ),
    ),
    ...left.map((drawing, i) => put(drawing, 232 + i * 130, 566)),
    put(stand(page), 500, 700),
  );
const GUARD: PersonOptions = { as: 'guard', side: 'right', shadow: false };
/**
 * Measured with the same arms as the asking guard, or the light would not start at his flashlight.
 * Heights count upwards here and downwards in a path, hence the minus signs below. A hand at [60,
 * 140] would start the beam at x 100, from y -152 to -128: 24 high at the lamp and 500 high at x
 * 330.
 */
const TORCH = anchors({ ...GUARD, armsDo: [undefined, 'give'] }).rightHand;
/**
 * The scene puts both of them on each page at the same spot, and the level swaps them at the
 * page's end. They keep the same side and the same scale of 0.8, or he would jump at the swap. The
 * beam is inside the scaled stack and shrinks with him.
 */
const guards = {
  /** The light falls on whoever he asks. */
  asks: at(
    stack(
      fill(
        path`M${TORCH[0] + 40},${-TORCH[1] - 12}L330,-500Q470,-230 330,0L${TORCH[0] + 40},${12 - TORCH[1]}z`,
        '#FFF3B0',
        {
          opacity: 0.3,
        },
      ),
      person({
        ...GUARD,
        mood: 'doubt',
        armsDo: [undefined, 'give'],
        holds: [undefined, prop('flashlight', 96, { x: 22, turn: 135 })],
      }),
    ),
    0,
    0,
    { scale: 0.8 },
  ),
  salutes: at(person({ ...GUARD, mood: 'happy', pose: 'salute' }), 0, 0, { scale: 0.8 }),
};
/** He talks down to us, and lower down stands who talks. */
const question = (text: string) =>
  stack(cel('M-262,-42H262V38H-118L-147,214L-160,38H-262z', '#FFFFFF', { line: 6 }), at(words(text, 42), 0, -4));
const spear = stack(rod('M0,0V-300', '#A8703F', 9), cel('M-16,-296L0,-350L16,-296z', '#C9D3E2'));
/**
 * Each man stands 86 further right and 8 lower than the one before and is painted over him, so the
 * third is at 52, 16. He is the one who winks, with a spear in both hands.
 */
const army = stack(
  [-120, -34, 52].map((x, i) =>
    at(
      person({
        ...SOLDIER,
        shadow: false,
        mood: i === 2 ? 'wink' : 'calm',
        holds: [spear, i === 2 ? spear : undefined],
      }),
      x,
      i * 8,
      { scale: 0.6 },
    ),
  ),
);
/**
 * The place in this list is the page number: entry i becomes bg followed by i, and the second
 * argument of hall has to repeat it. That number takes the exit from scale 0.8 on page 0 to 1.28
 * on page 6, and picks NEXT[page - 1] as the onlooker. Pages 0 and 6 get none, since slice(-1, 0)
 * and slice(5, 6) are empty. Things left behind are put 130 apart, so the note lands at x 362 +
 * 346 = 708.
 */
const ROOMS: readonly Drawing[] = [
  hall(
    '#8E6BA8',
    0,
    at(army, 40, -50, { scale: 1.1 }),
    // What it all began with.
    at(note(['烤串', '买二送一'], { width: 150, height: 96, size: 32, turn: -9 }), 346, 20),
  ),
  hall('#D9708A', 1, plinth({ label: '仕女' })),
  hall('#C98A3C', 2, plinth({ label: '说唱俑' })),
  hall('#4F9F8A', 3, glassCase({ label: '青铜面具' })),
  hall('#E0A83C', 4, plinth({ label: '宫灯侍女' })),
  hall('#4F7FC4', 5, plinth({ label: '瓷娃娃' }), plinth({ thing: onFeet(vase(110)), label: '易碎' })),
  hall('#7A7A9C', 6, plinth({ label: '左狮' })),
];

/**
 * Id 62 names two things for her left hand: the flashlight among the clothes, and this lamp in the
 * map after them. Both have to stay on leftHand to share one place.
 */
const lamp_ = stack(
  cel('M-20,34H20L26,46H-26z', '#C98A3C'),
  cel(ellipse(0, 8, 26, 30), '#E0A83C', { inside: fill(ellipse(0, 10, 13, 17), '#FFF0A8') }),
  cel(ellipse(0, -24, 18, 8), '#C98A3C'),
);
/**
 * The curve is drawn twice, dark at 12 and then red at 6, which leaves a dark rim of 3 on each
 * side; in the other order the red would vanish. The loop starts at -110,60, where the curve ends.
 */
const leash = stack(
  line('M0,0C-30,40 -70,20 -110,60', '#3D2436', 12),
  line('M0,0C-30,40 -70,20 -110,60', C.red, 6),
  line('M-110,60q-22,-6 -18,-24t24,4z', C.red, 6),
);
/**
 * The collar sags to y -10 in the middle, and the disc of radius 17 around y 6 reaches up to -11,
 * so the tag hangs from it without a gap.
 */
const tag_ = stack(line('M-28,-26Q0,6 28,-26', C.red, 8), cel(ellipse(0, 6, 17), C.yellow), prop('bone', 22, { y: 6 }));
const drum_ = stack(cel(ellipse(0, 0, 30), '#B5713F'), cel(ellipse(0, 0, 22), '#F2DDB8', { line: 3 }));
const boots_ = at(wellingtons(66, C.yellow), 0, -12);
const shoes_ = row([prop('running-shoe', 48), prop('running-shoe', 48)], 4);

/** Sits as dogs do, forepaws on the ground. */
const ON_ALL_FOURS = { pose: 'squat', armsDo: ['stand', 'stand'] } as const;
/** What they look like once they are dressed. */
const OUT: readonly PersonOptions[] = [
  { ...SOLDIER, outfit: 'winter', colour: '#E8455E', wears: ['moustache', ['bobble', C.blue]] },
  {
    sex: 'f',
    skin: '#F7E8D4',
    hair: 'bun',
    outfit: 'tee',
    colour: '#F7B8CE',
    legs: '#4F7FC4',
    wears: [['cap', C.pink]],
  },
  {
    ...CLAY,
    age: 'old',
    hair: 'bald',
    outfit: 'hoodie',
    colour: '#8E6BD6',
    wears: ['headphones'],
    bears: { face: boom },
  },
  {
    skin: '#6FA88F',
    hairColour: '#4F7F6B',
    hair: 'crew',
    outfit: 'coat',
    colour: '#C98A4E',
    wears: ['sunglasses', 'mask'],
  },
  {
    sex: 'f',
    skin: '#E8BE62',
    hairColour: '#A87B2C',
    hair: 'bun',
    outfit: 'skirt',
    colour: '#FFFFFF',
    legs: '#C8364A',
  },
  { sex: 'f', age: 'child', skin: '#F4FAFF', hairColour: '#3F6FC8', hair: 'twin', outfit: 'dungarees' },
  { animal: 'lion', skin: '#B9B4C8', hairColour: '#8F89A3', outfit: 'tee', colour: '#F2A7C0' },
];
/** What those want who have to stay. */
const ORDERS = ['多孜然', '微辣', '不要葱', '加鸡翅', '同上'];

/** Cards on their own: a card shows one garment, not what goes with it. */
const jumper = stack(
  cel('M-24,-30Q0,-18 24,-30L52,-6L38,16L27,6V36H-27V6L-38,16L-52,-6z', '#F2A7C0', {
    inside: line('M-30,-6l10,8l10,-8l10,8l10,-8l10,8l10,-8M-30,14l10,8l10,-8l10,8l10,-8l10,8l10,-8', '#FFFFFF', 4),
  }),
  line('M-20,-28Q0,-14 20,-28', '#D9708A', 6),
);
/** Quilted, with a collar that hides half a face. */
const down = stack(
  cel('M-24,-38Q0,-30 24,-38L54,-18Q62,10 56,34L38,34L34,0V44Q0,50 -34,44V0L-38,34L-56,34Q-62,10 -54,-18z', '#E8455E', {
    inside: line('M-64,-6H64M-64,14H64M-64,32H64', '#B82F48', 5),
  }),
  cel(roundRect(-22, -50, 44, 20, 9), '#FF8A9A'),
  line('M0,-30V46', '#FFF6E3', 5),
);
/**
 * For the card of id 64 only. On her the outfit draws the skirt, with this same red as its legs
 * colour, so change the two together. The checks run past the outline and count on being cut off
 * at its edge.
 */
const tartan = cel('M-26,-32H26L46,34Q0,46 -46,34z', '#C8364A', {
  inside: line('M-12,-34L-22,44M12,-34L22,44M0,-34V46M-40,-12H40M-46,10H46M-46,28H46', '#FFE3A8', 4),
});

/**
 * Cards 50, 53, 64 and 70 come after the calls of dressUp, because the later of two equal keys
 * wins. The ids 50 to 71 have to agree with wears in the scene, and q, bg and out are names built
 * from a number. The red of the winter coat stands in the clothes of id 50, in OUT[0] and in the
 * card, so a change has to reach all three.
 */
export default pictures('f23701', {
  ...guards,
  ...Object.fromEntries(QUESTIONS.flat().map(([part, asks]) => [`q${part}`, question(asks)])),
  ...Object.fromEntries(ROOMS.map((room, i) => [`bg${i}`, room])),
  ...dressUp(
    'p0',
    '兵马俑',
    { ...SOLDIER, mood: 'calm' },
    { 50: { outfit: 'winter', colour: '#E8455E' }, 51: ['bobble', C.blue], 52: ['rightHand', prop('ticket', 52)] },
  ),
  ...dressUp(
    'p1',
    '仕女',
    {
      sex: 'f',
      skin: '#F7E8D4',
      hair: 'bun',
      outfit: 'hanfu',
      wears: ['hairpins'],
      weight: 0.5,
      mood: 'shy',
      beams: 'laugh',
    },
    { 53: { outfit: 'tee', colour: '#F7B8CE', legs: '#4F7FC4' }, 54: ['feet', shoes_], 55: ['cap', C.pink] },
  ),
  ...dressUp(
    'p2',
    '说唱俑',
    {
      ...CLAY,
      age: 'old',
      hair: 'bald',
      outfit: 'trunks',
      legs: '#A87B5A',
      weight: 0.7,
      mood: 'laugh',
      beams: 'laugh',
    },
    {
      56: { outfit: 'hoodie', colour: '#8E6BD6' },
      57: ['face', headset],
      58: ['belly', prop('guitar', 120, { turn: 20 })],
    },
    { 58: ['belly', drum_] },
  ),
  ...dressUp(
    'p3',
    '青铜面具',
    {
      skin: '#6FA88F',
      hairColour: '#4F7F6B',
      hair: 'crew',
      outfit: 'robe',
      colour: '#4F7F6B',
      face: { eyes: 'wide', mouth: 'flat', brow: 0 },
    },
    { 59: 'sunglasses', 60: 'mask', 61: { outfit: 'coat', colour: '#C98A4E' } },
  ),
  ...dressUp(
    'p4',
    '侍女',
    {
      sex: 'f',
      skin: '#E8BE62',
      hairColour: '#A87B2C',
      hair: 'bun',
      outfit: 'scholar',
      colour: '#E0A83C',
      legs: '#E0A83C',
      mood: 'calm',
    },
    {
      62: ['leftHand', prop('flashlight', 74, { turn: -40 })],
      63: { gloves: '#E8455E' },
      64: { outfit: 'skirt', colour: '#FFFFFF', legs: '#C8364A' },
    },
    { 62: ['leftHand', at(lamp_, 0, -20)] },
  ),
  ...dressUp(
    'p5',
    '瓷娃娃',
    {
      sex: 'f',
      age: 'child',
      skin: '#F4FAFF',
      hairColour: '#3F6FC8',
      hair: 'twin',
      outfit: 'hanfu',
      colour: '#FFFFFF',
      legs: '#8FB8E8',
      mood: 'happy',
      beams: 'laugh',
    },
    {
      65: { outfit: 'dungarees' },
      66: ['rightHand', stack(line('M0,0V-60', '#3D2436', 4), prop('balloon', 74, { y: -90 }))],
      67: ['belly', prop('backpack', 92)],
    },
  ),
  ...dressUp(
    'p6',
    '石狮子',
    {
      animal: 'lion',
      skin: '#B9B4C8',
      hairColour: '#8F89A3',
      outfit: 'trunks',
      legs: '#B9B4C8',
      ...ON_ALL_FOURS,
      mood: 'smug',
      beams: 'happy',
    },
    {
      68: ['neck', at(tag_, 0, 22)],
      69: ['leftHand', leash],
      70: { outfit: 'tee', colour: '#F2A7C0', legs: '#B9B4C8' },
      71: ['feet', boots_],
    },
  ),
  50: down,
  53: prop('jeans', 90),
  64: tartan,
  70: jumper,
  ...Object.fromEntries(
    OUT.map((look, i) => [
      `out${i}`,
      at(person({ ...look, shadow: false, side: 'right', pose: 'run' }), 0, 0, { scale: 0.54 }),
    ]),
  ),
  label: stack(rod('M0,0V-70', '#8F89A3', 8), at(note(['展签'], { width: 96, height: 70, size: 30 }), 0, -90)),
  donations: stack(
    cel(roundRect(-48, -80, 96, 80, 8), '#BFE3F2'),
    line('M-20,-66H20', INK, 8),
    coin('1', 40),
    at(words('捐款', 24, { colour: '#FFFFFF' }), 0, -40),
  ),
  otherLion: at(stoneLion(), 0, 0, { scale: 0.7 }),

  army: scene(
    place('museum', {
      size: 'full',
      time: 'night',
      things: 'none',
      without: ['picture', 'pictureLeft', 'pictureRight'],
    }),
    put(at(exit, 0, 0, { scale: 1.1 }), 500, 972),
  ),
  /** On poles of two lengths, so that each is read. */
  orders: stack(
    ORDERS.map((order, i) => {
      // Signs 1 and 3 are at 290, signs 0, 2 and 4 at 180. The pole is cut from the same number
      // and ends 50 short of it: at -130 for a sign at -180.
      const height = i % 2 ? 290 : 180;
      // Each letter takes 46, its own size, with 44 to spare: three letters give 182, two give
      // 136. Shrunk by 0.8, the longer sign is about 146, just under the 150 between two men.
      const sign = at(note([order], { width: 44 + order.length * 46, height: 80, size: 46 }), 0, -height);
      // The 2 is the middle index of five orders, so a sixth would pull the row to one side. With
      // the shift of 77 the men stand at -377, -227, -77, 73 and 223.
      return at(
        person({
          ...SOLDIER,
          shadow: false,
          mood: (['smug', 'laugh', 'happy'] as const)[i % 3],
          armsDo: [undefined, 'up'],
          holds: [undefined, stack(rod(path`M0,20V${50 - height}`, '#A8703F', 8), sign)],
        }),
        (i - 2) * 150 - 77,
        (i % 2) * 20,
        { scale: 0.8 },
      );
    }),
  ),
  /** Where the warrior stood, as he stood there. */
  stage: stand(0),
  guard: guest('保安', {
    outfit: 'armour',
    colour: '#D9A878',
    legs: '#A87B58',
    wears: [['peaked', '#3F5183']],
    mood: 'scared',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-104, 214] }, undefined],
    holds: [at(banknote('20'), 0, -30, { turn: -12 }), spear],
  }),
  warrior: guest('兵马俑', {
    ...OUT[0],
    mood: 'smug',
    side: 'right',
    armsDo: [undefined, 'give'],
    holds: [
      undefined,
      stack(
        fill('M64,-12L330,-330Q430,-90 330,170L64,12z', '#FFF3B0', { opacity: 0.35 }),
        prop('flashlight', 96, { x: 22, turn: 135 }),
      ),
    ],
  }),
  banner: card.plain(
    '#2F3A6B',
    [
      head({ ...CLAY, hair: 'topknot', wears: ['moustache', ['bobble', C.blue]], mood: 'happy' }),
      104,
      108,
      { scale: 1.1 },
    ],
    [prop('meat-skewer', 110), 232, 92, { turn: 10 }],
  ),
});
