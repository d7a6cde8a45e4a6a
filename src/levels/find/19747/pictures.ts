/** Under the window of the exam: inside he writes, outside nobody breathes. */
import {
  at,
  C,
  cel,
  distant,
  ellipse,
  fill,
  gradient,
  guest,
  INK,
  LOOKS,
  ladder,
  line,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  poster,
  pram,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Serves both as the singer on the branch and as the picture of find 1; the closing scene shows it
 * once more under the name free.
 */
const cicada = prop('cicada', 74);
/**
 * Becomes picture 3, which scene.ts also uses for the rice that can be dragged, so what she hands
 * on looks like what was found. In her arms she hugs a larger drawing of her own.
 */
const zongzi = prop('zongzi', 84);
/**
 * Two pencils set 34 to either side of the middle. Their turns of 62 and 208 differ by 146 and not
 * by 180, so they meet at an angle, like one that has been snapped.
 */
const broken = stack(prop('pencil', 62, { x: -34, y: 6, turn: 62 }), prop('pencil', 62, { x: 34, y: 6, turn: 208 }));
/**
 * Book, fan and clock are used only as the pictures of finds 8, 9 and 7. The people hold separate
 * drawings at 90 and 110, so a change of size here does not touch them.
 */
const book = prop('open-book', 84);
const fan = prop('folding-hand-fan', 84);
const clock = prop('alarm-clock', 80);
/**
 * One drawing for find 2 and for the seeds that appear once he is comforted.
 */
const sunflower = prop('sunflower', 92);
/**
 * Shrunk by 0.72 where it is exported, so it ends up about 166 in size. It is a node apart from
 * its bearer, which lets the rule for 6 lift it by 150 while he stays where he is.
 */
const bicycle = prop('bicycle', 230);
/**
 * Centred on the origin, so the offset given in dog is the place of the mouth it covers. Two short
 * ink lines part the fingers.
 */
const hand = cel(ellipse(0, 0, 21, 18), '#FBCBA6', { line: 4, inside: line('M-14,-2H0M-14,8H0', INK, 3) });
/** It has something to say, and a hand over its mouth. */
const dog = stack(prop('dog', 130), at(hand, -24, -6));
/**
 * The sheets are fanned by index: turns 14, 4 and -6, x -6, -1 and 4, y 0, -5 and -10. The last
 * lies on top, and the words repeat its turn and its x, so they seem printed on it. Change one and
 * the other has to follow.
 */
const copies = stack(
  [14, 4, -6].map((turn, i) => at(note([], { width: 84, height: 104, turn }), i * 5 - 6, i * -5)),
  at(words('准考证', 25, { colour: C.red }), 4, -26, { turn: -6 }),
);
/**
 * Only the horn itself, without a pole. The exported horn puts a rod of 350 behind it, which from
 * its spot at y 200 reaches 550 and so ends on the painted ledge; find 5 lays the towel over it
 * instead.
 */
const horn = prop('loudspeaker', 140);
/**
 * Drawn around its middle, so it can be laid on the horn with the same offset. The scene uses it
 * twice: as the towel in the horn, hidden when 5 is found, and as dry, which appears at that
 * moment and can be dragged.
 */
const towel = cel(
  'M-34,-42C-8,-62 20,-40 16,-12C34,6 20,44 -6,42C-34,56 -52,26 -44,4C-58,-14 -52,-36 -34,-42z',
  '#FFB3CC',
  {
    inside: line('M-40,-22Q-12,-38 12,-22M-44,8Q-12,-8 18,10M-30,34Q-10,20 10,30', '#FFFFFF', 7),
  },
);

/** Whoever waits: beside himself, then comforted. */
const waits = (who: string, look: PersonOptions, nervous: PersonOptions, scale = 0.56) =>
  distant(
    repaired(
      who,
      { shadow: false, ...look },
      { whole: [nervous, { mood: 'happy', pose: 'hold', holds: [undefined, undefined] }] },
    ),
    scale,
  );

/** The one who is not nervous at all: he writes, large, behind the window of his classroom. */
const exam = stack(
  cel(roundRect(376, 60, 284, 272, 10), '#FFFFFF'),
  cel(roundRect(392, 76, 252, 240, 4), '#FFE9B8', { line: 5 }),
  cel(roundRect(406, 84, 224, 66, 4), '#3F8F6B', { line: 5 }),
  at(words('考', 48, { colour: '#FFFFFF' }), 434, 118),
  at(words('试', 48, { colour: '#FFFFFF' }), 602, 118),
  at(
    small(
      person({
        age: 'teen',
        hair: 'crew',
        outfit: 'school',
        mood: 'calm',
        shadow: false,
        armsDo: [{ to: [-50, 150] }, { to: [40, 150] }],
        holds: [undefined, prop('pencil', 84, { x: 14, y: -20, flip: true })],
      }),
      0.8,
    ),
    518,
    386,
  ),
  cel(roundRect(392, 284, 252, 34, 3), '#D99A5B', { line: 5 }),
  cel('M440,300L452,276H556L566,300z', '#FFFFFF', { line: 4, inside: line('M466,284H536M462,292H520', '#9FB2CC', 3) }),
  fill(path`M380,330H656V486H380z`, '#F6CFA6'),
  cel(roundRect(362, 314, 312, 26, 6), '#FFF3DC'),
);
/**
 * Enlarged by 1.3 and shifted, the classroom has its middle at 518 * 1.3 - 148, about 525. The
 * patch below its sill hides the writer's lower half and has the lower colour of the wall, so it
 * blends in. It reaches down to about 614; the ledge and the pavement must therefore be painted
 * after it, from 484 and 584 on.
 */
const street = ownScene(
  fill(path`M0,0H1000V780H0z`, gradient(['#F9D9A8', '#F6CFA6'])),
  fill(
    [40, 300, 700, 880].map((x, i) => roundRect(x, 120 + (i % 3) * 74, 46, 15, 3)).join('') +
      [90, 330, 690, 930].map((x, i) => roundRect(x, 380 + (i % 3) * 44, 28, 15, 3)).join(''),
    '#EAB98D',
  ),
  at(exam, -148, -18, { scale: 1.3 }),
  cel(path`M-20,484H1020V584H-20z`, '#FFF3DC', { shade: '#E0CDB4' }),
  fill(path`M0,584H1000V780H0z`, '#F4D9A4'),
  line('M0,690H1000M120,590L40,780M380,590L340,780M620,590L660,780M880,590L960,780', '#E2BF84', 5),
);
/**
 * The origin is the foot of the trunk. The branch is drawn twice, ink at 33 and wood at 24, which
 * leaves an edge of 4.5 on both sides; the wood starts 4 further left so that no ink line cuts it
 * off from the trunk. Its tip at 128, -262 lands at 304, 308 when the tree stands at 176, 570,
 * right where the cicada sits at 304, 300. Move one and the other has to move too.
 */
const tree = stack(
  cel('M-34,0C-14,-110 -20,-230 -34,-330H32C22,-230 20,-110 42,0z', '#B0764C', {
    inside: line('M-8,-40V-120M10,-150V-220M-10,-240V-290', '#8A5738', 5),
  }),
  line('M10,-246Q70,-270 128,-262', INK, 33),
  line('M6,-246Q70,-270 128,-262', '#B0764C', 24),
  cel(
    'M-190,-330C-230,-410 -160,-480 -96,-460C-60,-540 70,-540 104,-474C190,-490 250,-410 206,-346C180,-296 120,-306 90,-322C50,-290 -30,-290 -62,-318C-100,-290 -170,-296 -190,-330z',
    '#63B957',
    {
      inside: line('M-120,-400q20,-22 42,0M-20,-450q22,-24 46,0M90,-400q20,-22 44,0M10,-360q20,-20 40,0', '#4B9C45', 7),
    },
  ),
);

/**
 * The cap ends 212 above the origin. Standing at y 712, its top is thus at 500, the very height at
 * which scene.ts puts the handstand; a taller pillar needs a new spot for him.
 */
const pillar = stack(
  cel(roundRect(-44, -190, 88, 196, 6), '#D9694F', {
    inside: line(
      'M-44,-150H44M-44,-110H44M-44,-70H44M-44,-30H44M0,-190V-150M-20,-150V-110M14,-110V-70M-16,-70V-30',
      '#B54F3C',
      4,
    ),
  }),
  cel(roundRect(-56, -212, 112, 26, 7), '#FFF3DC'),
);
/**
 * The origin lies under the canopy and not at the foot, which is 200 below it. The canopy comes
 * after the pole and hides its upper end. Its lower edge has three scallops that meet at -31 and
 * 31, and the red panel is exactly as wide as the middle one.
 */
const parasol = stack(
  rod('M0,-40V190', '#FFF6E3', 8),
  // It stands by itself, on the ground as on a window sill.
  cel(roundRect(-30, 180, 60, 20, 8), '#8E9BBD'),
  cel('M-92,50C-96,-64 -46,-102 0,-104C46,-102 96,-64 92,50Q62,26 31,50Q0,26 -31,50Q-62,26 -92,50z', '#FFCB3D', {
    inside: fill('M-31,60C-40,-50 -18,-104 0,-106C18,-104 40,-50 31,60z', '#FF7F66'),
  }),
);
/**
 * One look for three drawings: the handstand, p10 who takes its place when 10 is found, and the
 * figure in the cart. They have to match, or the swap would show another person.
 */
const upsideDown: PersonOptions = { hair: 'spiky', outfit: 'vest', legs: '#4F6FB8', shoes: '#E0352F' };
/** The exam is over, and those who have waited cannot walk any more. */
const worn = (x: number, y: number, look: PersonOptions, turn = 0) =>
  at(person({ shadow: false, ...look }), x, y, { scale: 0.82, turn });
/**
 * The wheel has its centre at -82 and a radius of 82, so it touches the ground at y 0, where the
 * cart is placed. People come before the cart's body, which hides their legs. The first figure
 * hangs the other way round: his feet are at the origin of the drawing, so a turn of 174 keeps
 * them up at -560 and lets his head point down into the cart.
 */
const cart = stack(
  at(person({ ...upsideDown, shadow: false, legsDo: [{ to: [-70, 30] }, { to: [60, 0] }] }), -150, -560, {
    scale: 0.82,
    turn: 174,
  }),
  worn(-20, -160, {
    sex: 'f',
    hair: 'curly',
    hairColour: 'chestnut',
    outfit: 'dress',
    colour: '#F58FB4',
    mood: 'dizzy',
    tilt: -12,
  }),
  worn(150, -170, { hair: 'short', outfit: 'suit', mood: 'cry', armsDo: ['up', 'cheeks'], holds: [copies] }),
  worn(-130, -86, { age: 'old', hair: 'bald', outfit: 'qipao', wears: ['moustache'], mood: 'sleep', tilt: -16 }),
  worn(60, -86, { ...LOOKS.yanLi, mood: 'sick', tilt: 14 }),
  rod('M200,-130L296,-166M288,-206L304,-128', '#B0764C', 17),
  cel('M-240,-232H226L204,-70H-214z', '#D99A5B', {
    inside: line('M-240,-178H226M-230,-124H226', '#B0764C', 6),
  }),
  cel(roundRect(-252, -248, 492, 30, 8), '#F0BE84'),
  at(prop('sunflower', 110), -196, -226, { turn: -130 }),
  at(plaque('考生家长', 46, { colour: C.red }), 92, -152, { turn: -3 }),
  at(
    stack(
      cel(ellipse(0, 0, 82), '#7A4A3C'),
      cel(ellipse(0, 0, 62), '#F4D9A4', { line: 5 }),
      rod('M-58,0H58M0,-58V58M-41,-41L41,41M41,-41L-41,41', '#B0764C', 8, { line: 3 }),
      cel(ellipse(0, 0, 17), C.yellow),
    ),
    -116,
    -82,
  ),
);
/**
 * Hangs in the school yard of the closing scene and is not the banner key of the export, which is
 * a poster. Strings and balloons come first, so the cloth covers the lower ends of the strings.
 */
const banner = stack(
  [-206, 206].map((x) => stack(line(path`M${x},-30V-80`, INK, 5), prop('balloon', 96, { x, y: -92 }))),
  cel('M-230,-44Q0,-20 230,-44V40Q0,64 -230,40z', '#E0453A'),
  at(words('考试结束', 66, { colour: '#FFFFFF' }), 0, 10),
);

/**
 * The keys p1 to p12 are people, the bare numbers what is found on them; 3 and 10 also serve as
 * things to drag. All but p10 come from waits and have two states, nervous first and comforted
 * second, so the 1 in calm of index.ts picks the happy one with empty hands. p10 has just one,
 * since the handstand stands in for him until he is found. That figure is turned by 180 and raised
 * by 224, which brings his hands down to the pillar.
 */
export default pictures('f19747', {
  over: scene(
    place('schoolYard', { size: 'full', things: 'none', signs: ['三加一中学'] }),
    put(banner, 500, 566),
    ...[
      [210, 640, -20],
      [262, 760, 14],
      [760, 610, 24],
      [836, 700, -12],
    ].map(([x = 0, y = 0, turn = 0]) => put(at(note([], { width: 60, height: 76 }), 0, 0, { turn }), x, y)),
  ),
  cart,
  bg: street,
  tree,
  ladder: small(ladder({ height: 250, lean: 20 }), 1),
  cicada,
  horn: stack(rod('M30,350V0', '#8E9BBD', 12), horn),
  towel,
  seeds: sunflower,
  pillar,
  parasol,
  p1: waits(
    '捂蝉的',
    { hair: 'receding', outfit: 'shirt' },
    {
      mood: 'scared',
      look: 1,
      pose: 'climb',
      armsDo: [undefined, { to: [150, 318] }],
    },
    0.5,
  ),
  p2: waits(
    '爷爷',
    { age: 'old', hair: 'bald', outfit: 'qipao', wears: ['moustache'] },
    {
      mood: 'smug',
      pose: 'hips',
      armsDo: ['hips', 'up'],
      holds: [undefined, prop('sunflower', 130, { x: -10, y: -78 })],
    },
  ),
  p3: waits(
    '踮脚的',
    { sex: 'f', hair: 'curly', hairColour: 'chestnut', outfit: 'dress', colour: '#F58FB4' },
    {
      mood: 'scared',
      look: 1,
      pose: 'hug',
      hugs: prop('zongzi', 110),
    },
  ),
  p4: waits(
    '咬笔的',
    { hair: 'crew', outfit: 'tee', colour: '#4FA3E0', weight: 0.8 },
    {
      mood: 'angry',
      armsDo: ['hips', { to: [58, 292] }],
      holds: [undefined, prop('pencil', 112, { x: -46, turn: -45 })],
    },
  ),
  p5: waits(
    '堵喇叭的',
    { sex: 'f', hair: 'tail', outfit: 'sport', colour: '#9B78F0' },
    {
      mood: 'scared',
      look: 1,
      pose: 'stand',
      armsDo: [{ to: [40, 330] }, { to: [70, 440] }],
    },
    0.5,
  ),
  p6: waits(
    '扛车的',
    { hair: 'fringe', outfit: 'hoodie', colour: '#F2A03D' },
    {
      mood: 'shy',
      pose: 'up',
      holds: [undefined, undefined],
    },
    0.5,
  ),
  p7: waits(
    '捂钟的',
    { hair: 'receding', outfit: 'coat', wears: ['glasses'] },
    {
      mood: 'scared',
      pose: 'hug',
      hugs: prop('alarm-clock', 110),
    },
  ),
  p8: waits(
    '背书的',
    { sex: 'f', hair: 'long', hairColour: 'brown', outfit: 'skirt' },
    {
      back: true,
      armsDo: ['wave', { to: [84, 200] }],
      holds: [undefined, prop('open-book', 90)],
    },
    0.5,
  ),
  p9: waits(
    '奶奶',
    { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny' },
    {
      mood: 'doubt',
      look: -1,
      armsDo: [{ to: [-80, 290] }, 'hips'],
      holds: [prop('folding-hand-fan', 110), undefined],
    },
    0.5,
  ),
  p10: distant(
    repaired(
      '倒立的',
      { ...upsideDown, shadow: false },
      {
        whole: [{ mood: 'happy', pose: 'sit' }],
      },
    ),
    0.5,
  ),
  handstand: at(
    small(
      person({
        ...upsideDown,
        mood: 'dizzy',
        pose: 'hang',
        legsDo: [{ to: [-44, 20] }, { to: [44, 20] }],
        shadow: false,
      }),
      0.46,
    ),
    0,
    -224,
    { turn: 180 },
  ),
  /** Under her arm, its mouth held shut. */
  p11: waits(
    'yanLi',
    {},
    {
      mood: 'scared',
      armsDo: [{ to: [-22, 148] }, { to: [34, 104] }],
      holds: [at(prop('dog', 150), 26, 6), undefined],
    },
    0.9,
  ),
  p12: waits(
    '爸爸',
    { hair: 'short', outfit: 'suit' },
    {
      mood: 'cry',
      armsDo: [undefined, { to: [40, 130] }],
      holds: [undefined, at(copies, -30, 0)],
    },
  ),
  baby: at(small(pram({ colour: '#F58FB4', riders: [{ age: 'baby', mood: 'sleep' }] }), 0.68), 0, 0, { flip: true }),
  guard: distant(guest('保安', { as: 'guard', weight: 1, mood: 'smug', pose: 'hips' }), 0.5),
  // He is fine.
  pupil: guest('考生', {
    age: 'teen',
    hair: 'crew',
    outfit: 'school',
    mood: 'calm',
    look: 1,
    wears: [['backpack', C.blue]],
    armsDo: [{ to: [-80, 150] }, { to: [70, 214] }],
    legsDo: [undefined, { to: [44, 30] }],
    holds: [undefined, prop('chopsticks', 110, { y: -30 })],
  }),
  notes: prop('musical-notes', 60),
  banner: poster(
    '#8FD9F0',
    'rays',
    [cel('M-30,-20H66Q50,100 74,230H-40Q-18,100 -30,-20z', '#B0764C'), 236, 0],
    [
      person({
        hair: 'receding',
        outfit: 'shirt',
        mood: 'scared',
        look: 1,
        shadow: false,
        pose: 'climb',
        armsDo: [undefined, { to: [150, 262] }],
      }),
      104,
      284,
      { scale: 0.66 },
    ],
    [prop('cicada', 104), 232, 86],
  ),
  1: cicada,
  2: sunflower,
  3: zongzi,
  4: broken,
  5: stack(at(horn, 10, 0), at(towel, 10, 0)),
  6: prop('bicycle', 96),
  7: clock,
  8: book,
  9: fan,
  10: prop('socks', 84, { tint: '#E0453A' }),
  11: dog,
  12: copies,
  bicycle: small(bicycle, 0.72),
});
