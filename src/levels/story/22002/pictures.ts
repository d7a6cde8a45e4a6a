/** The guard's box at the company's gate, and somebody who knows gates from the other side. */
import {
  at,
  box,
  burst,
  C,
  card,
  cast,
  cel,
  centred,
  certificate,
  clipTo,
  creature,
  ellipse,
  fill,
  grip,
  guest,
  head,
  headwear,
  LOOKS,
  line,
  live,
  note,
  onFeet,
  overEdge,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  tableLamp,
  theirs,
  words,
} from '../../../../kit/index.ts';

/**
 * The colour of the guard's box. The walls at both sides of bgq2 have it too, which tells that one
 * is looking out of the same box there. All of them have to change together.
 */
const BLUE = '#5B9BD0';
/**
 * Box and barrier are left out of the place because they are drawn here, in parts that can stand
 * before and behind people or be raised. It is day unless told otherwise; bghired is the one that
 * asks for night.
 */
const gate = (time: 'day' | 'night' = 'day') =>
  place('gate', { time, things: 'none', without: ['box', 'barrier', 'lockers'], signs: ['大事小事公司'] });

/** What is behind whoever sits in the box; its ledge is at y 440. */
const boxBehind = stack(
  cel(roundRect(580, 170, 260, 500, 10), BLUE),
  cel(roundRect(602, 196, 216, 250, 8), '#FFE9B8', { inside: fill('M602,196H818V226H602z', '#EBCB8A') }),
  cel('M556,196L586,116H834L864,196z', '#3E6FA8'),
  at(words('保安岗', 40, { colour: '#FFFFFF' }), 710, 158),
);
/**
 * Drawn around x 0 with the ledge at the top, while boxBehind has its place in the scene built in,
 * with its middle at x 710. Being separate, it lets somebody stand between the two. bgfood shows
 * how they are fitted: boxBehind is scaled by 1.2 and shifted by -306 and -70, so its middle comes
 * to 710 × 1.2 - 306 = 546 and its ledge to 440 × 1.2 - 70 = 458, exactly where the front is put.
 */
const boxFront = stack(
  cel(roundRect(-130, 0, 260, 270, 8), BLUE, { inside: fill('M-130,200H130V280H-130z', '#3E6FA8') }),
  at(note(['招保安', '包三餐'], { width: 150, height: 128, turn: -3 }), 0, 104),
  cel(roundRect(-156, -14, 312, 32, 9), '#CFE3F2'),
);
/**
 * Two strokes along the same path: a white rod, then red dashes of the same width with gaps of 64,
 * through which the white shows. As the dashes follow the path, a bent barrier works as well as a
 * straight one. It returns an array, so callers wrap it in a stack.
 */
const stripes = (way: string) => [rod(way, '#FFFFFF', 27, { line: 5.5 }), line(way, C.red, 27, { dash: '64 64' })];
/**
 * Reaches from 150 above its origin to 10 below, so it is placed by its foot. In bgq4 it stands at
 * y 690 and covers 540 to 700; the raised barrier starts at y 600 at the same x, and the post
 * comes after it to hide that end.
 */
const post = cel(roundRect(-22, -150, 44, 160, 8), '#5B5488');
/**
 * Stands on its origin and grows upwards, so it is placed by its foot. There is a rung for each
 * full 50 of the length, the first at 30: a ladder of 410 has eight, at 30 to 380. The highest
 * rung therefore ends at least 20 below the top of the rails. A length under 50 would give two
 * rails and no rung.
 */
const ladder = (length: number) => [
  rod(path`M-26,0V${-length}M26,0V${-length}`, '#C98A4E'),
  Array.from({ length: Math.floor(length / 50) }, (_, i) => [
    rod(path`M-26,${-30 - i * 50}h52`, '#E0A867', 9, { line: 4 }),
  ]),
];
/**
 * The cord at the neck comes last, to lie over the cloth. The foot of the sack is near y 0. In the
 * picture `sack` the torch is stacked before it, so that the lower end of its handle disappears in
 * the opening and the light sticks out.
 */
const sack = stack(
  cel('M-26,-118C-60,-100 -92,-50 -84,-8Q-40,14 0,8Q50,14 84,-8C92,-50 60,-100 26,-118L40,-150H-40z', '#D8B27A', {
    inside: line('M-50,-40l30,-6M30,-60l26,8', '#B98A52', 6),
  }),
  line('M-32,-116Q0,-104 32,-116', '#3D2436', 13),
);

/** The washing-up of the boss, bowl in bowl: it grows with every question, until somebody has been there. */
const bowls = (count: number, isClean = false) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      at(
        cel('M-40,-34H40Q38,0 14,0H-14Q-38,0 -40,-34z', isClean ? '#FFFFFF' : '#D8C9A8', {
          line: 4.5,
          inside: isClean
            ? line('M-44,-20H44', '#4F94DC', 7)
            : fill(ellipse(-18 + (i % 3) * 16, -20, 9, 7) + ellipse(24 - (i % 2) * 30, -9, 7, 5), '#8A6A4C'),
        }),
        i % 2 ? 5 : -4,
        -i * 21,
        { turn: isClean ? 0 : i % 2 ? 5 : -4 },
      ),
    ),
    !isClean && [-18, 12].map((x) => line(path`M${x},${-44 - count * 21}q-8,-10 0,-20t0,-18`, '#8FA05A', 6)),
  );
/** Whoever brings his own light is not afraid of any. */
const torch = stack(
  cel(roundRect(-13, -70, 26, 76, 6), '#E0455E', { line: 4.5 }),
  cel('M-13,-66H13L24,-96H-24z', '#C9405A', { line: 4.5 }),
  fill('M-22,-98H22L62,-196H-62z', 'rgba(255,236,130,0.75)'),
);
/** The name of whoever has ordered it. */
const bag = stack(
  prop('takeaway', 112),
  cel(roundRect(-27, -10, 54, 54, 6), '#FFFFFF', { line: 4 }),
  at(words('贼', 42, { colour: C.red }), 0, 17),
);
/** A parcel that looks where it is being taken. */
const parcel = stack(
  prop('package', 112),
  cel(roundRect(-34, -4, 68, 26, 10), '#3D2436', { line: 3 }),
  [-14, 14].map((x) => stack(fill(ellipse(x, 9, 9, 9), '#FFFFFF'), fill(ellipse(x - 3, 9, 4.5), '#3D2436'))),
);

/**
 * Paper, head and words are each turned by -5 around their own middle, so the slant of the whole
 * has to be put into their places. That is why the three lower lines move right as they go down:
 * 50 further down is about 50 × 0.087 = 4.4 to the right, hence x 4, 8 and 12. Another angle needs
 * other steps.
 */
const resume = stack(
  note([], { width: 300, height: 330, turn: -5 }),
  at(head({ ...LOOKS.thief, mood: 'happy' }), -72, -84, { scale: 0.72, turn: -5 }),
  at(words('简历', 46, { colour: '#3D2436' }), 62, -108, { turn: -5 }),
  at(words('特长：进门', 36, { colour: '#3D2436' }), 4, 22, { turn: -5 }),
  at(words('经历：空手', 36, { colour: '#3D2436' }), 8, 72, { turn: -5 }),
  at(words('离职：天亮', 36, { colour: '#3D2436' }), 12, 122, { turn: -5 }),
);
/** The desk in the box, as the boss sees it, with whoever hopes behind it. */
const desk = stack(
  cel('M120,446H880L1060,800H-60z', '#D9A066', {
    inside: line('M96,500H904M40,610H960M-10,720H1010', '#C48A50', 6),
  }),
  cel(roundRect(90, 432, 820, 26, 10), '#F0C48A'),
  at(grip({ skin: 'light' }, 1.5), 300, 436),
  at(grip({ skin: 'light' }, 1.5), 620, 436),
  at(bowls(4), 238, 560, { scale: 1.25 }),
  at(tableLamp({ colour: C.green }), 770, 540, { scale: 1.5 }),
);

/**
 * Built on the thief's look, so that it is plainly the same man in uniform. The empty `wears` has
 * to follow the spread, since it takes away what the thief's look would put on him.
 */
const guardLook: PersonOptions = {
  ...LOOKS.thief,
  wears: [],
  as: ['guard', '#4F94DC'],
  mood: 'happy',
  armsDo: ['salute', 'salute'],
};
/**
 * `both` joins this look to guardLook: each person is cut off at x 0, one keeping the left half
 * and one the right. The halves only fit if the two stand alike, so this one is given the pose
 * 'stand' there in place of the hands on his hips.
 */
const thiefLook: PersonOptions = { ...LOOKS.thief, mood: 'smug', look: -1, pose: 'hips' };
/** What he breaks in for. */
const scrubs = stack(prop('sponge', 84, { y: -34 }), prop('bubbles', 76, { x: 34, y: -104 }));
/** By day one half of him is on duty, by night the other one. */
const both = stack(
  clipTo(person({ ...guardLook, armsDo: ['salute', 'stand'], shadow: false }), 'M-300,-600H0V60H-300z'),
  at(sack, 124, -150, { scale: 1, turn: -14 }),
  clipTo(
    person({
      ...thiefLook,
      pose: 'stand',
      look: 1,
      armsDo: ['stand', { to: [104, 262] }],
      gloves: '#FFD23D',
      holds: [undefined, scrubs],
      shadow: false,
    }),
    'M0,-600H300V60H0z',
  ),
  line('M0,-418V-4', '#FFE27A', 5, { dash: '16 12' }),
);

/**
 * What the two couriers have in common. They differ in hair, colour and the way they look: 1 for
 * the one with the food and -1 for the one with the post, which turns them towards each other.
 */
const COURIER: PersonOptions = { sex: 'f', outfit: 'delivery', mood: 'angry' };
const FOOD: PersonOptions = { ...COURIER, hair: 'bun', colour: '#FFCB3D', look: 1 };
/**
 * The arm of girl1 is aimed at this person's mouth, reckoned at a distance of APART, 176 to the
 * right. If this look changes in a way that moves the mouth, the hand follows by itself; if the
 * two are placed at another distance, it misses unless APART changes too.
 */
const POST: PersonOptions = { ...COURIER, hair: 'bob', colour: '#5CC94C', look: -1 };
/** Between the two of them. */
const APART = 176;

/**
 * The thief's cap is a picture of its own, `lid`, and `bare` is the same man as `hopes` but with
 * nothing on his head, so the cap can be lifted off while he stays as he is. The washing-up is
 * counted: dirty has two bowls, dirtier has four and three side by side, and the boss in grateful
 * holds seven clean ones, which is that sum. At 21 a bowl, the top one of seven sits 126 above the
 * lowest. Keys with 'bg' are backgrounds, named after their scenes.
 */
export default pictures('f22002', {
  bgq1: scene(
    gate(),
    put(boxBehind, 0, 0),
    put(stack(stripes('M600,490Q470,520 350,550T60,470')), 0, 0),
    put(post, 70, 640),
  ),
  bgq2: scene(
    gate(),
    put(
      stack(
        cel('M-20,-20H190V800H-20z', BLUE),
        cel('M810,-20H1020V800H810z', BLUE),
        cel('M-20,-20H1020V96H-20z', '#3E6FA8'),
      ),
      0,
      0,
    ),
    put(stack(at(onFeet(prop('dog', 150)), 0, 0)), 720, 500),
  ),
  bgq3: scene(gate(), put(stack(rod('M338,640V252', '#8F9BB8', 13), cel(ellipse(338, 246, 13), '#CFE3F2')), 0, 0)),
  bgq4: scene(
    gate(),
    put(boxBehind, 0, 0),
    put(stack(stripes('M530,600L470,60')), 0, 0),
    put(post, 530, 690),
    put(onFeet(prop('dog', 110)), 480, 726),
  ),
  bghelp: scene(
    place('facade.front', { time: 'night' }),
    put(fill('M1000,780L330,70L90,560z', 'rgba(255,240,160,0.55)'), 0, 0),
    put(stack(ladder(560)), 400, 730, { turn: -8 }),
    put(person({ as: 'thief', pose: 'climb', back: true, mood: 'shock' }), 350, 480, { scale: 0.9 }),
    put(cast('thief', { pose: 'up', mood: 'scared', look: 1 }), 420, 740, { scale: 1.05 }),
  ),
  bgfood: scene(
    gate(),
    put(boxBehind, -306, -70, { scale: 1.2 }),
    put(
      overEdge(
        boxFront,
        [
          { as: 'thief', mood: 'love' },
          { as: 'thief', age: 'old', mood: 'laugh' },
        ],
        { up: 0.8 },
      ),
      546,
      458,
      { scale: 1.2 },
    ),
    put(onFeet(prop('steaming-bowl', 150)), 546, 452),
    put(cast('thief', { mood: 'shock', pose: 'cheeks' }), 260, 730),
  ),
  bgpost: scene(
    gate(),
    put(person({ as: 'thief', age: 'old', mood: 'laugh', pose: 'cheer', shadow: false }), 590, 690, { scale: 1.2 }),
    put(box({ width: 380 }), 590, 620),
    put(cast('thief', { mood: 'shy', pose: 'bow', side: 'right' }), 300, 730),
  ),
  bghired: scene(gate('night')),
  /** The lamp reaches as far as the middle of him. */
  wall: stack(
    fill('M-20,-20H600V800H-20z', '#FFE08A'),
    fill('M-20,600H600V800H-20z', '#EBBB5E'),
    at(boxBehind, -324, 0),
    // Where he comes in at night.
    at(stack(ladder(470)), 812, 740, { turn: -7 }),
    line('M600,-20V800', '#3D2436', 6),
  ),
  both: creature('施守', both),
  front: boxFront,
  ladder: stack(ladder(410)),
  sack: stack(at(torch, -6, -128, { turn: -24 }), sack),
  lectern: stack(
    line('M96,-2q22,10 14,34t10,34', '#E0455E', 6),
    rod('M-56,14V84M56,14V84', '#8A5236', 12),
    cel(roundRect(-104, -4, 208, 20, 7), '#C98A4E'),
  ),
  /** Three days old. */
  dirty: bowls(2),
  dirtier: stack(at(bowls(4), -46, 0), at(bowls(3), 52, 0)),
  /** What it was tied with has come along. */
  pen: stack(line('M-16,18q-18,10 -10,26t-12,22', '#E0455E', 6), prop('pen', 62)),
  landline: prop('telephone', 66),
  phone: prop('mobile-phone', 84, { turn: 12 }),
  shou: live('thief', {
    mood: 'scared',
    look: -1,
    // The camera is to his right, and so is his hand.
    holds: [at(note(['简历'], { width: 104, height: 104 }), -6, -52), undefined],
    armsDo: [undefined, { to: [92, 330] }],
  }),
  hopes: live('thief', { mood: 'shy', look: 0, armsDo: ['stand', 'stand'] }),
  stops: live('thief', { mood: 'scared', pose: 'bar', look: 1 }),
  boss: live('boss', { mood: 'doubt', pose: 'crossed', look: -1 }),
  searches: live('boss', { mood: 'scared', pose: 'cheeks' }),
  grateful: live('boss', {
    mood: 'shock',
    look: 1,
    holds: [stack(at(bowls(7, true), 0, -10), prop('sparkles', 70, { x: 20, y: -210 })), undefined],
    armsDo: ['up'],
  }),
  desk,
  girl1: guest('外卖员', {
    ...FOOD,
    holds: [at(bag, 0, 44), undefined],
    armsDo: [{ to: [-78, 300] }, { to: theirs(POST, 'mouth', [APART, 0]) }],
  }),
  girl2: guest('快递员', {
    ...POST,
    holds: [undefined, at(parcel, 6, 46)],
    armsDo: [undefined, { to: [92, 226] }],
    tilt: 14,
  }),
  boom: stack(stripes('M-500,0H500')),
  resume,
  award: certificate('随手关门奖', { width: 270, height: 98 }),
  opens: certificate('开锁冠军', { width: 270, height: 98 }),
  climbs: certificate('爬墙第一名', { width: 270, height: 98 }),
  /** On the corner of the box, and it looks at the gate. */
  camera: stack(
    rod('M10,0H44', '#8F9BB8', 10),
    cel(roundRect(-52, -22, 84, 42, 9), '#FFFFFF'),
    cel(roundRect(-68, -18, 22, 34, 6), '#4A3D5E'),
    fill(ellipse(14, -6, 6), '#FF5A5A'),
  ),
  silent: prop('mobile-phone', 70, { turn: -70 }),
  book: stack(
    cel(roundRect(-86, -56, 172, 112, 8), '#3E7F5A', { inside: line('M-62,-56V56', '#2A5A3E', 6) }),
    at(words('登记', 50, { colour: '#FFE08A' }), 14, 0),
  ),
  ringing: prop('mobile-phone', 92, { turn: 82 }),
  /** Where the ringing comes from. */
  rings: burst(5, 150, C.yellow, 216, 318),
  /** He is polite enough to greet with it, but not today. */
  bare: live('thief', { mood: 'shy', look: 0, armsDo: ['stand', 'stand'], wears: [] }),
  lid: centred(headwear(['cap', '#43304A'], LOOKS.thief)),
  banner: card.halves(
    ['#3A3670', [person({ ...thiefLook, shadow: false }), 151, 420, { scale: 0.98 }]],
    ['#F2C14E', [person({ ...guardLook, shadow: false }), 151, 420, { scale: 0.98 }]],
  ),
});
