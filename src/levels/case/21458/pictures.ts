/** One in the morning: a shared car, a door with a spyhole, and people with tiles on their minds. */
import {
  at,
  basin,
  bust,
  C,
  card,
  carton,
  cel,
  chair,
  clothBanner,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  INK,
  inHands,
  LOOKS,
  line,
  live,
  phone as mobile,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  pierced,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  silhouette,
  sofa,
  stack,
  steeringWheel,
  thud,
  tower,
  words,
} from '../../../../kit/index.ts';

/** A tile of the game. */
const tile = (mark: string, colour: string, size = 60) =>
  stack(
    cel(roundRect(-size * 0.4, -size * 0.46, size * 0.8, size, 8), '#3FA66B', { line: 3.5 }),
    cel(roundRect(-size * 0.4, -size * 0.54, size * 0.8, size * 0.94, 8), '#FFFFFF', { line: 3.5 }),
    mark
      ? at(words(mark, size * 0.62, { colour }), 0, -size * 0.06)
      : line(roundRect(-size * 0.26, -size * 0.38, size * 0.52, size * 0.62, 4), '#4F7FC0', 4),
  );
/** A place that is kept: as large as a tile. */
const SAVED = stack(
  fill(roundRect(-46, -120, 62, 76, 8), '#FFFFFF', { opacity: 0.45 }),
  line(roundRect(-46, -120, 62, 76, 8), '#D0304A', 5, { dash: '14 12' }),
);
/**
 * A thought bubble: a large white disc, a small one just below it, and the remembered thing in the
 * middle. What goes in has to fit a radius of 50. A tile of size 62 is about 50 wide and its
 * lowest corners lie some 43 from the centre, so it fits with a little to spare; at a size above
 * 70 the corners would begin to stick out.
 */
const remembered = (seen: Drawing) =>
  stack(cel(ellipse(0, 0, 50), '#FFFFFF'), cel(ellipse(0, 62, 10), '#FFFFFF', { line: 4 }), at(seen, 0, 2));
/**
 * The marks are 13 apart and centred by taking off half of the whole spread: four bars stand at
 * -19.5, -6.5, 6.5 and 19.5, two at -6.5 and 6.5. Four is the most the patch holds, as a fifth
 * would put the outer ones on its edge at 26. The number is part of the story: the faces of
 * mirrorBoy, visitor and weeping show 4, 3 and 2, and the clues 110, 115 and 120 repeat these
 * numbers, so change a face and its clue together.
 */
const pressed = (bars: number) =>
  stack(
    fill(roundRect(-26, -20, 52, 40, 6), '#E88A8A', { opacity: 0.5 }),
    line(Array.from({ length: bars }, (_, i) => path`M${i * 13 - (bars - 1) * 6.5},-13V13`).join(''), '#C23A4A', 6),
  );
/**
 * The red pad sits 8 higher than the blue dish and is smaller, so that a blue rim shows, broadest
 * at the front. It is drawn twice at scale 1.3, once in colour as clue 112 and once as the dark
 * shape `cake`. The scene lays both on the same spot, so the two scales have to stay equal, or the
 * dark shape no longer covers what it hides.
 */
const paste = stack(
  cel(ellipse(0, 8, 56, 34), '#4F7FC0'),
  cel(ellipse(0, 0, 48, 26), '#E0304A'),
  fill(ellipse(-12, -6, 18, 7), '#F58A96'),
);
/**
 * Three flat rings, each 12 higher than the one before. The dark strokes are 19 wide and the light
 * ones 11, which leaves a dark edge of 4 on either side. The dark rings are drawn first, all
 * three, and only then the light ones; ring by ring, the dark edge of the next would run across
 * the light rope of the last. With size 84 a ring is 84 by about 30 in its radii.
 */
const coil = (size: number) =>
  stack(
    [0, 1, 2].map((i) => line(ellipse(0, i * -12, size, size * 0.36), '#3D2436', 19)),
    [0, 1, 2].map((i) => line(ellipse(0, i * -12, size, size * 0.36), '#E8C48A', 11)),
  );
/**
 * The handle comes after the blade and reaches 4 over its blunt end, which hides the joint. The
 * drawing isn't centred on its origin: it runs from -128 to 46. That is why `fish` and clue 111
 * both push it 30 to the right before turning it by -24. These two have to keep the same shift and
 * turn, as the one is the dark shape that lies over the other.
 */
const knife = stack(
  cel('M-70,-8H20Q40,-6 46,12Q0,18 -70,14z', '#D9DEEC'),
  cel(roundRect(-128, -12, 62, 30, 10), '#C23A3A'),
);
/** A hole in the sleeve, with the white of his suit in it. */
const frayed = stack(
  line('M-16,8q-6,12 2,24M0,10q8,10 0,26M14,6q-2,12 6,20', INK, 8),
  line('M-16,8q-6,12 2,24M0,10q8,10 0,26M14,6q-2,12 6,20', '#FFCB3D', 3.5),
  cel('M-32,2L-22,-6L-16,-2L-8,-14L0,-6L10,-15L16,-5L32,-4L22,4L16,12L6,6L-2,13L-10,6L-20,11z', '#FFFFFF', { line: 4 }),
);
/**
 * One drawing for two places: on the forehead of `weeping`, at 0.9 of its size, and by itself as
 * clue 122. What one sees at the door and what one finds therefore stay the same when it is
 * redrawn. It bears the same sign as the paper strips of the losers.
 */
const lostStamp = stack(fill(ellipse(0, 0, 26), '#E0304A'), at(words('输', 28, { colour: '#FFFFFF' }), 0, 0));
/** Whoever loses gets a strip of paper on the face. */
const strip = (x: number, y: number, turn: number) =>
  at(
    stack(cel(roundRect(-13, 0, 26, 78, 3), '#FFFDF4', { line: 4 }), at(words('输', 21, { colour: '#E0304A' }), 0, 24)),
    x,
    y,
    { turn },
  );
/** It hangs above the face, so that one sees who has lost. */
const strips = at(strip(0, -92, -4), 0, 0, { scale: 1.4 });
/**
 * The look she keeps from the car to the end. Each use spreads it first and then adds a mood, and
 * what comes after the spread wins: `weeping` puts on pyjamas and another colour but keeps sex and
 * hair, by which one can still tell her. Put an override before the spread and it is lost. A
 * change here reaches the car, the mirror, the door, the round at the table, the hall and the
 * banner.
 */
const RED: PersonOptions = { sex: 'f', hair: 'wavy', outfit: 'qipao', colour: '#E0304A', shadow: false };
/**
 * Spread and overridden like RED. As `visitor` he gets another outfit, colour and headgear, but
 * `legs` isn't among the overrides, so the pale trousers of his suit remain, while the real
 * courier has dark blue ones. Whoever adds `legs` to the visitor takes that difference away. The
 * spread is shallow: a list such as `wears` or `armsDo` given later replaces the whole list and
 * isn't merged with it.
 */
const WHITE: PersonOptions = {
  hair: 'spiky',
  hairColour: 'blonde',
  outfit: 'suit',
  colour: '#F2EEF7',
  legs: '#F2EEF7',
  shadow: false,
};
/** He drives, and is the third. */
const DRIVER: PersonOptions = {
  hair: 'short',
  wears: [['peaked', '#3F6FC8'], 'moustache'],
  outfit: 'shirt',
  colour: '#7FB6E8',
  shadow: false,
};

/** The side of the taxi at night, its back door wide open: two sit there, and between them waits a tile. */
const taxi = stack(
  cel(roundRect(408, 66, 252, 84, 16), '#FFE9A0'),
  at(words('三缺一', 56, { colour: '#D8303F' }), 534, 108),
  cel('M30,760V330Q60,170 210,146H830Q950,170 980,330V760z', C.yellow),
  Array.from({ length: 24 }, (_, i) => fill(path`M${40 + i * 39},${626 + (i % 2) * 20}h39v20h-39z`, INK)),
  cel('M90,410L138,226Q148,200 180,200H290V410z', '#3B4A86'),
  at(bust({ ...DRIVER, mood: 'laugh', look: 1 }, 40), 246, 410, { scale: 0.66 }),
  line('M90,410H290', INK, 8),
  cel(roundRect(314, 186, 500, 424, 40), '#5A3440'),
  cel(roundRect(338, 236, 452, 250, 44), '#C9604F'),
  cel(roundRect(326, 462, 476, 60, 26), '#DE7A62'),
  // The seat is free, and yet somebody sits there whom nobody has asked.
  at(person({ ...LOOKS.ghost, mood: 'happy', pose: 'sit', shadow: false }), 562, 552, { scale: 0.86, opacity: 0.5 }),
  cel('M814,186L930,140V650L814,610z', '#F7C93A', { inside: fill('M832,226L910,198V390L832,380z', '#BFE3F5') }),
  cel(ellipse(190, 760, 92), '#3D3A50'),
  cel(ellipse(190, 760, 44), '#D9DEEC'),
);
/**
 * The hole in the windscreen picture through which one sees the back seat. It spans 140 to 860
 * across and 176 to 532 down. What lies behind is drawn to suit it: the seat in bg2 runs from 120
 * to 880, so its ends stay hidden, and of its height only the strip from 452 to 532 shows. Make
 * the hole wider by more than 20 on a side and the ends of the seat come into view.
 */
const mirror = roundRect(140, 176, 720, 356, 120);
/**
 * A plate in the colour of the door with a round hole of radius 316, so that one sees from 184 to
 * 816 across and from 74 to 706 down. Only the hall uses it; the two talks at the door use `wide`,
 * whose hole is larger, 128 to 872 across. What is to be seen through it has to stand within the
 * circle. The note `ours` in the hall lies some 397 from its centre, and so on the door itself.
 */
const spyhole = ownScene(pierced(ellipse(500, 390, 316), '#5B4A9E', '#E8B84A'));
/** With one's nose against the door. */
const wide = ownScene(pierced(ellipse(500, 400, 372, 364), '#5B4A9E', '#E8B84A'));
/** The inside of one's own door; the second time half of the flat stands before it. */
const ownDoor = (...more: ReturnType<typeof put>[]) =>
  scene(
    place('livingRoom.hall', { time: 'night', things: 'none', shut: ['door'] }),
    put(
      stack(
        cel(roundRect(-190, -600, 380, 620, 16), '#5B7FB5', {
          inside: line(roundRect(-150, -230, 300, 210, 10), '#44659A', 8),
        }),
        cel(ellipse(148, -250, 19), C.yellow),
        [-430, -330].map((y) =>
          stack(cel(roundRect(112, y, 62, 40, 8), '#D9DEEC'), rod(path`M150,${y + 20}h60`, '#E8B84A', 8, { line: 4 })),
        ),
      ),
      500,
      700,
    ),
    ...more,
  );
/**
 * `pose` comes after the spread, so whoever is passed in sits, whatever pose the look brings
 * along. The callers in `round` leave the scale at 0.9, which keeps the three the same size. There
 * the fourth sits at y 590, 50 higher than the two beside him, and so appears to be at the far
 * side of the table.
 */
const seated = (look: PersonOptions, x: number, y: number, scale = 0.9) =>
  put(person({ ...look, pose: 'sit' }), x, y, { scale });
/**
 * Five tiles, 92 apart and centred by the 184, which is half of four gaps: they lie at -184, -92,
 * 0, 92 and 184. Another number of tiles needs another offset. The turn grows by 7 from -12 to 16,
 * so that they look thrown down and not laid out. The colour goes by the index and not by the
 * sign: from the fourth on they are green, so whoever reorders the signs has to adapt `i > 2`. The
 * same drawing serves `round` and, as a picture of its own, the hall.
 */
const table = stack(
  cel('M-240,-70H240L290,40H-290z', '#3FA66B'),
  cel('M-290,40H290V66H-290z', '#8A5A3C'),
  ['中', '中', '中', '發', '發'].map((mark, i) =>
    at(tile(mark, i > 2 ? '#2F8A50' : '#E0304A', 62), i * 92 - 184, -18, { turn: i * 7 - 12 }),
  ),
);
/** What happens to whoever opens. */
const round = (fourth: PersonOptions, ...more: ReturnType<typeof put>[]) =>
  scene(
    place('stairs.landing', { time: 'night', things: 'none' }),
    seated({ ...RED, mood: 'laugh' }, 270, 640),
    seated(fourth, 500, 590),
    seated({ ...WHITE, mood: 'laugh' }, 730, 640),
    put(table, 500, 650),
    ...more,
  );
/** A table folded flat, so that it can't run. */
const folded = at(
  stack(
    cel(roundRect(-190, -120, 380, 240, 14), '#8A5A3C', {
      inside: fill(roundRect(-166, -98, 332, 196, 8), '#3FA66B'),
    }),
    at(tile('東', '#3F4F86', 62), -86, 10, { turn: -14 }),
    rod('M40,-124V124M76,-124V124', '#E8C48A', 15, { line: 5.5 }),
    rod('M30,-10q-50,-40 -44,10q6,30 50,14', '#E8C48A', 10, { line: 5 }),
  ),
  470,
  270,
  { turn: -7 },
);
/** The floor of the car by the light of a phone, between one's own feet. */
const carFloor = ownScene(
  '#2E2A4E',
  Array.from({ length: 9 }, (_, i) => line(path`M0,${60 + i * 90}H1000`, '#3A3560', 8)),
  fill('M700,640L20,250Q60,10 480,-20Q900,-10 990,330z', '#FFE9A0', { opacity: 0.3 }),
  folded,
  [-1, 1].map((side) =>
    at(
      stack(
        cel(roundRect(-56, -30, 112, 120, 20), '#FFFFFF'),
        cel('M-52,0Q-66,-150 0,-156Q66,-150 52,0z', '#DDF3EC'),
        [-20, 0, 20].map((x) => fill(ellipse(x, -108, 6), '#8FB8A8')),
      ),
      430 + side * 84,
      760,
      { turn: side * 5 },
    ),
  ),
);
/** Three read the news; the fourth chair is empty, and in the end a note on it says why. */
const readers = (text: string, who: readonly PersonOptions[], left?: Drawing) =>
  scene(
    place('studio.news', { signs: ['晚间大事', text] }),
    ...who.map((look, i) =>
      put(person({ ...look, shadow: false }), 320 + i * 122, 600, { behind: 'desk', scale: 0.9 }),
    ),
    put(stack(at(chair(), 0, 0, { scale: 1.5 }), left), 686, 560, { behind: 'desk' }),
  );
/**
 * The order is that of the seats from left to right: `readers` puts them at 320 + i * 122, which
 * is 320, 442 and 564. The empty chair stands at 686, exactly where i = 3 would be, so a fourth
 * entry here would sit on it. Both news pictures use this one list, so the same three faces read
 * the early news and the late one, and only the headline and the note on the chair differ.
 */
const READERS: readonly PersonOptions[] = [
  { sex: 'f', hair: 'bob', outfit: 'suit', colour: '#5B4AA8', mood: 'calm' },
  { hair: 'short', outfit: 'suit', colour: '#3F6F8F', mood: 'calm', wears: ['glasses'] },
  { sex: 'f', hair: 'bun', outfit: 'suit', colour: '#A84A6A', mood: 'calm' },
];

/**
 * The keys are the names by which the scene and the level ask for a picture, so a renamed key has
 * to be renamed there as well. Those beginning with `bg` end in the name of their scene: bg6,
 * bgtea, bghall. The numbers are the ids of the clues in the level; 114 has no drawing, as the
 * level uses it only as a tip. A clue repeats what the person wears or bears: 107 and 119 are the
 * 中 of mirrorGirl and weeping, 108 and 116 the blank tile of mirrorBoy and visitor. Redraw one and
 * the other has to follow.
 */
export default pictures('f21458', {
  bg1: scene(place('street', { time: 'night', things: 'none' })),
  taxi,
  girl: guest('红姐', { ...RED, mood: 'laugh', pose: 'sit', look: 1, armsDo: [undefined, { to: [112, 196] }] }),
  boy: guest('白哥', { ...WHITE, mood: 'laugh', pose: 'sit', look: -1, armsDo: [{ to: [-112, 196] }, undefined] }),
  seat: tile('', '#FFFFFF', 84),
  // In the mirror: the night behind them, and the doctor asleep between two hands.
  bg2: ownScene(
    '#2B2F66',
    [180, 250, 380, 470, 610, 760].map((x, i) => cel(roundRect(x, 210 + (i % 3) * 34, 70, 400, 4), '#474C92')),
    [196, 270, 400, 490, 630, 780].map((x, i) => fill(roundRect(x, 240 + (i % 3) * 34, 16, 22, 2), '#FFE27A')),
    cel(roundRect(120, 452, 760, 300, 40), '#C9604F'),
  ),
  mirrorGirl: guest('红姐', {
    ...RED,
    mood: 'laugh',
    look: 1,
    armsDo: ['wave', undefined],
    bears: { leftArm: tile('中', '#E0304A', 40) },
  }),
  mirrorBoy: guest('白哥', {
    ...WHITE,
    mood: 'smug',
    look: -1,
    armsDo: [undefined, 'wave'],
    bears: { face: at(pressed(4), 30, 20, { scale: 0.8 }), rightArm: tile('', '#FFFFFF', 40) },
  }),
  mei: live('doctor', { mood: 'sleep', tilt: 14, shadow: false }),
  windscreen: ownScene(
    pierced(mirror, '#232752', '#4A4580'),
    fill('M0,640L400,548H600L1000,640V780H0z', '#3D4176'),
    line('M500,556V580M500,596V626M500,644V700', '#FFE9A0', 10),
    line('M500,0V170', INK, 34),
    cel('M-20,690Q500,610 1020,690V790H-20z', '#5A4238'),
    at(steeringWheel(), 300, 900),
  ),
  // What one remembers of the car; at the door a plaster hides it.
  blank: remembered(tile('', '#FFFFFF', 62)),
  zhong: remembered(tile('中', '#E0304A', 62)),
  /** It slips out, and so does her hand. */
  peng: stack(prop('collision', 190), at(words('碰！', 66, { colour: '#3D2436' }), 6, 2, { turn: -8 })),
  laid: tile('中', '#E0304A', 78),
  plaster: prop('adhesive-bandage', 58),
  charm: stack(line('M0,-92V-26', INK, 5), tile('發', '#2F8A50', 60)),
  bg3: carFloor,
  iou: at(note(['欠条', '梅诗', '洗碗'], { width: 150, height: 170 }), 0, 0, { turn: 10 }),
  torch: prop('flashlight', 110, { turn: -60 }),
  // In the dark all of it looks harmless.
  fish: silhouette(at(knife, 30, 0, { turn: -24 }), '#17142F'),
  cake: silhouette(at(paste, 0, 0, { scale: 1.3 }), '#17142F'),
  snake: silhouette(folded, '#17142F'),
  bg4: ownScene(
    '#2B2F66',
    [120, 240, 800, 900].map((x, i) => fill(ellipse(x, 120 + i * 90, 4), '#FFFFFF')),
    at(
      inHands(
        mobile(
          stack(
            fill(roundRect(-180, -340, 360, 680, 10), '#46508F'),
            at(words('00:47', 66, { colour: '#FFFFFF' }), 0, -230),
            ['#5CC9A8', '#F2C14E', '#9B78F0', '#7FB6E8'].map((colour, i) =>
              at(cel(roundRect(-42, -42, 84, 84, 22), colour), (i % 2) * 150 - 75, 130 + Math.floor(i / 2) * 110),
            ),
          ),
          { height: 700, hour: '00:47' },
        ),
        { sleeve: '#FFFFFF' },
      ),
      500,
      410,
    ),
  ),
  bginfo1: readers('周四见', READERS),
  bg5: ownDoor(put(at(note(['睡了', '七点', '上班'], { width: 130, height: 160 }), 0, 0, { turn: -5 }), 390, 330)),
  bg7: ownDoor(
    put(at(note(['睡了', '七点', '上班'], { width: 130, height: 160 }), 0, 0, { turn: -5 }), 390, 330),
    put(tower([sofa({ width: 420 }), carton(), chair()]), 470, 726),
  ),
  bg6: scene(place('stairs.lift', { things: 'none' })),
  // The lamp has gone out, and only the stairs are lit.
  bg8: scene(place('stairs.landing', { time: 'night', things: 'none' })),
  spyhole,
  wide,
  /** Today he brings fruit. */
  visitor: guest('白哥', {
    ...WHITE,
    outfit: 'delivery',
    colour: '#FFCB3D',
    wears: [['cap', '#FFCB3D'], 'sunglasses'],
    mood: 'laugh',
    armsDo: ['wave', { to: [92, 222] }],
    bears: { face: at(pressed(3), 34, 22, { scale: 0.8 }), leftArm: tile('', '#FFFFFF', 40) },
    holds: [undefined, stack(at(knife, 34, -30, { scale: 0.62, turn: -50 }), prop('pear', 62, { x: 40, y: -74 }))],
  }),
  /** He really brings something, and to somebody else. */
  courier: guest('骑手', {
    hair: 'short',
    outfit: 'delivery',
    colour: '#FFCB3D',
    legs: '#3F4F86',
    wears: [['cap', '#FFCB3D'], 'sunglasses'],
    mood: 'happy',
    shadow: false,
    armsDo: [{ to: [-92, 222] }, 'wave'],
    bears: { rightArm: stack(fill(ellipse(0, 0, 15), '#F58A96'), fill(ellipse(0, 0, 7), '#D8303F')) },
    holds: [prop('takeout-box', 84, { y: -30 }), undefined],
  }),
  /** And she is ill. */
  // He has a clean wrist and a clean face.
  neighbour: guest('楼上', {
    hair: 'receding',
    outfit: 'pyjamas',
    colour: '#8FD0B8',
    mood: 'doubt',
    look: 1,
    armsDo: ['wave', undefined],
    shadow: false,
  }),
  weeping: guest('红姐', {
    ...RED,
    outfit: 'pyjamas',
    colour: '#9FC6F0',
    mood: 'cry',
    armsDo: ['wave', { to: [104, 170] }],
    bears: {
      face: stack(at(pressed(2), 44, 12, { scale: 0.9 }), at(lostStamp, -4, -30, { scale: 0.9 })),
      leftArm: tile('中', '#E0304A', 40),
    },
  }),
  led: stack(rod('M-96,-120Q-70,-40 -30,-70', '#E8C48A', 6, { line: 3 }), at(chair(), 0, 40, { scale: 1.1 }), SAVED),
  bgtea: round({ ...LOOKS.doctor, mood: 'dizzy' }, put(clothBanner('星期四', { width: 300 }), 500, 170)),
  bgwash: scene(
    place('kitchen', { time: 'night' }),
    put(
      person({
        ...LOOKS.doctor,
        mood: 'cry',
        wears: ['glasses'],
        holds: [prop('sponge', 60), basin(80)],
        pose: 'hold',
      }),
      500,
      700,
    ),
    put(tower(Array.from({ length: 11 }, () => basin(120))), 270, 700),
    put(tower(Array.from({ length: 9 }, () => basin(120))), 730, 700),
  ),
  bginfo3: readers('齐了', READERS, at(note(['打牌', '去了'], { width: 110, height: 110 }), 0, -150, { turn: 6 })),
  bghall: scene(place('stairs.spyhole', { things: 'none' })),
  // The fourth has been found, and has won everything.
  red3: guest('红姐', { ...RED, mood: 'cry', pose: 'sit' }),
  white3: guest('白哥', { ...WHITE, mood: 'dizzy', pose: 'sit' }),
  driver3: guest('司机', { ...DRIVER, mood: 'sad', pose: 'sit' }),
  seat3: at(chair(), 0, 0, { scale: 0.8 }),
  strips,
  ghost: live('ghost', { mood: 'laugh', pose: 'cheer' }),
  // She has been there all night, and nobody has asked her.
  unasked: live('ghost', { mood: 'happy', shadow: false, armsDo: [undefined, 'wave'] }),
  table,
  ours: at(note(['睡了', '七点上班'], { width: 240, height: 130 }), 0, 0, { turn: -4 }),
  phone: stack(
    fill(ellipse(0, 0, 96), '#FFE9A0', { opacity: 0.6 }),
    prop('mobile-phone', 130),
    cel(ellipse(34, -52, 20), '#E0304A', { line: 3.5 }),
    at(words('1', 26, { colour: '#FFFFFF' }), 34, -52),
  ),
  app: stack(
    cel(roundRect(-50, -50, 100, 100, 24), '#E0453A'),
    at(words('新闻', 40, { colour: '#FFFFFF' }), 0, 2),
    cel(ellipse(44, -44, 20), '#F2C14E', { line: 3.5 }),
    at(words('1', 26), 44, -44),
  ),
  eye: stack(
    cel(ellipse(0, 0, 56), '#D9A34A'),
    cel(ellipse(0, 0, 36), '#CDEBFA', { inside: line('M-18,4l22,-26', '#FFFFFF', 7) }),
  ),
  thud: thud(),
  107: tile('中', '#E0304A', 66),
  108: tile('', '#FFFFFF', 66),
  109: prop('beaming-face-with-smiling-eyes', 80),
  110: pressed(4),
  111: at(knife, 30, 0, { turn: -24 }),
  112: at(paste, 0, 0, { scale: 1.3 }),
  113: coil(84),
  115: pressed(3),
  116: tile('', '#FFFFFF', 56),
  117: stack(prop('pear', 70, { x: 24, y: -20 }), at(knife, 10, 24, { scale: 0.6, turn: -20 })),
  torn: frayed,
  118: frayed,
  119: tile('中', '#E0304A', 56),
  120: pressed(2),
  121: stack(chair(), rod('M-20,-60Q-80,-40 -110,-80', '#E8C48A', 6, { line: 3 })),
  122: lostStamp,
  banner: card.through('#5B4A9E', 'spyhole', [
    '#CDEBFA',
    [head({ ...WHITE, mood: 'happy' }), 104, 90, { scale: 0.62 }],
    [head({ ...RED, mood: 'laugh' }), 198, 90, { scale: 0.62 }],
    [tile('', '#FFFFFF', 60), 151, 136],
  ]),
});
