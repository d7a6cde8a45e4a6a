/** The night shift of a small clinic, heavy rain, and a queue like an S of people who have looked it up. */
import {
  at,
  banknote,
  card,
  cast,
  cel,
  centred,
  chair,
  clipTo,
  coatStand,
  desk,
  dripStand,
  ellipse,
  eyeChart,
  fill,
  guest,
  headwear,
  hotWaterBottle,
  LOOKS,
  line,
  live,
  longBench,
  note,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scales,
  scene,
  shattered,
  stack,
  toilet,
  words,
} from '../../../../kit/index.ts';

/**
 * The trace starts and ends at height 0 and stops 8 units short of the paper's edge on both sides.
 * It is used at full size as a thing to pick up, and at 0.7, about 90 by 56, on the lap once it
 * has been put there.
 */
const ecg = stack(
  cel(roundRect(-64, -40, 128, 80, 6), '#FFF3F5'),
  line('M-56,0H-30L-20,-24L-6,26L8,-14L16,0H56', '#E8304A', 6),
);
/** Wide open, and singing. */
const mouth = cel('M-25,-13Q0,-20 25,-13Q28,22 0,22Q-28,22 -25,-13z', '#7A2238', {
  inside: stack(fill(roundRect(-22, -20, 44, 12, 3), '#FFFFFF'), fill(ellipse(0, 21, 15, 10), '#FF7A90')),
});
/** He listens now; it could also blow. */
const pursed = stack(fill(ellipse(0, 2, 31, 21), '#FBCBA6'), cel(ellipse(0, 4, 11, 10), '#7A2238', { line: 5 }));
/**
 * The smaller note stands to the right and 22 units higher, as y grows downwards in these
 * drawings.
 */
const notes = stack(prop('musical-notes', 46, { x: -8 }), prop('musical-note', 34, { x: 34, y: -22 }));
/**
 * Kept as one drawing because the sleepless one needs it twice: whole before the mending, and as
 * the source of the shattered one after it.
 */
const alarm = prop('alarm-clock', 66);
/**
 * Both ellipses are joined into one path, so a single fill and a single opacity cover the pair and
 * they can be placed as one piece. The inner edges lie at -9 and 9, which leaves 18 units free for
 * the nose.
 */
const rings = fill(ellipse(-28, 20, 19, 10) + ellipse(28, 20, 19, 10), '#5A4A8E', { opacity: 0.65 });
/**
 * One patch 124 units wide goes across the whole face; at just over half opacity the features
 * still show through.
 */
const blush = fill(ellipse(0, 10, 62, 40), '#FF3F5C', { opacity: 0.55 });
/** What everybody has printed. */
const found = at(note(['你可能', '得了'], { width: 118, height: 106, size: 40 }), -8, -46);
/** What she wrote it with, and what she got for it. */
const fee = stack(
  [-22, 0, 22].map((turn) => at(banknote('100', { width: 104 }), turn * 1.2, -44, { turn: turn + 80 })),
);
/**
 * Raised by 30 so that the hand does not cover its middle. It comes first in holds, before the
 * fee, both for the portrait and for the author herself, so the two keep matching.
 */
const pen = at(prop('fountain-pen', 104), 0, -30);
/** The article they have all read, and whose portrait stands on it. */
const article = stack(
  cel(
    'M-206,-300Q0,-286 206,-300Q196,-60 184,130Q190,220 206,290Q0,304 -206,290Q-190,220 -184,130Q-196,-60 -206,-300z',
    '#FFFBF0',
    {
      shade: '#E4D8C4',
      inside: line('M-190,130L-120,100M-190,134L-130,160M190,130L120,100M190,134L130,160', '#D8CAB0', 7),
    },
  ),
  at(words('你可能得了…', 58, { colour: '#E0453A' }), 0, -236),
  cel(roundRect(-128, -186, 256, 276, 10), '#FFD66B'),
  // Just as she stands before it, only prouder.
  clipTo(
    at(
      person({
        ...LOOKS.doctor,
        mood: 'laugh',
        shadow: false,
        armsDo: [{ to: [-104, 190] }, { to: [104, 190] }],
        holds: [pen, fee],
      }),
      0,
      196,
      { scale: 0.92 },
    ),
    roundRect(-124, -182, 248, 268, 8),
  ),
  at(words('作者 梅诗', 46), 0, 132),
  line('M-110,186H110M-130,220H130M-130,254H60', '#C9BCA8', 9),
);
/**
 * Looks for figures that are drawn once more in another state. They repeat the hair and clothes of
 * the repaired figures below, so a change to one must be made in the other as well. The moods are
 * only a start: what follows the spread wins, so the owl is smug here but asleep in owl2, while
 * the friend stays angry in pulls2. The literal types keep the keys exact, which lets DRAWN[name]
 * be looked up by 'owl' or 'hum'.
 */
const DRAWN = {
  boss: { ...LOOKS.boss, mood: 'doubt' },
  owl: { hair: 'crew', outfit: 'pyjamas', mood: 'smug' },
  hum: { hair: 'spiky', outfit: 'tee', colour: '#5CC94C', wears: ['headphones'], mood: 'doubt' },
  friend: { sex: 'f', hair: 'tail', outfit: 'skirt', mood: 'angry' },
} as const satisfies Record<string, PersonOptions>;

/**
 * For a repaired figure the basic look comes first, then the other states of its body parts, then
 * its extras. An extra names a spot on the body, what is there before the mending and what is
 * there after it, with false for nothing: the pad on the belly goes from false to a hot-water
 * bottle, the notes in the hair from a drawing to false. The entries made from the small list add
 * owl2 and hum2 by name. On the banner the rings share x 236 and scale 0.58 with the owl, so they
 * have to move with him.
 */
export default pictures('f24149', {
  bg: scene(place('clinic.waiting', { size: 'full', time: 'night', weather: 'rain', things: 'none' })),
  doctor: live('doctor', { mood: 'smug', pose: 'crossed' }),
  hao: repaired(
    'boss',
    { mood: 'doubt', tilt: 12, holds: [found] },
    { head: [{ tilt: 14, mood: 'dizzy' }] },
    { drops: ['face', prop('sweat-droplets', 46, { x: 66, y: 10 }), false] },
  ),
  red: repaired(
    '脸红的',
    { sex: 'f', hair: 'long', hairColour: 'brown', outfit: 'dress', colour: '#FFD66B', mood: 'shy', holds: [found] },
    { body: [{}, { outfit: 'coat', colour: '#C98A4E' }] },
    { blush: ['face', blush, false] },
  ),
  owl: repaired(
    '睡不着的',
    { hair: 'crew', outfit: 'pyjamas', mood: 'doubt', holds: [found] },
    { head: [{ face: { eyes: 'wide', mouth: 'flat' } }, 'sleep'] },
    {
      rings: ['eyes', rings, false],
      alarm: ['rightHand', alarm, shattered(alarm, 5)],
    },
  ),
  friend: repaired(
    '女友',
    { sex: 'f', hair: 'tail', outfit: 'skirt', mood: 'love', pose: 'sit' },
    { head: ['angry'] },
    { ecg: ['lap', false, at(ecg, 0, -10, { scale: 0.7 })] },
  ),
  hum: repaired(
    '哼歌的',
    { hair: 'spiky', outfit: 'tee', colour: '#5CC94C', mood: 'happy', armsDo: ['hips', { to: [62, 290] }] },
    {},
    {
      notes: ['hair', at(notes, -66, -6), false],
      phones: ['face', false, at(centred(headwear('headphones')), 0, -24)],
    },
  ),
  drip: repaired(
    '输液的',
    { sex: 'f', hair: 'bun', outfit: 'pyjamas', colour: '#BFE3F5', mood: 'happy', pose: 'sit' },
    { head: ['cry'] },
    { hand: ['rightHand', prop('adhesive-bandage', 40), prop('adhesive-bandage', 40)] },
  ),
  belly: repaired(
    '肚子疼的',
    { sex: 'f', hair: 'curly', outfit: 'checked', colour: '#F2A24F', mood: 'happy', pose: 'sit' },
    { head: ['sick'] },
    { pad: ['belly', false, at(hotWaterBottle(74), 0, 10)] },
  ),
  /** The lamp over the bench is his limelight. */
  beam: fill('M-50,-330H50L236,300Q0,360 -236,300z', '#FFE9A0', { opacity: 0.5 }),
  ecg,
  coat: stack(line('M0,-70q0,-14 12,-14', '#5A4668', 6), prop('coat', 110)),
  player: stack(
    cel(roundRect(-34, -26, 68, 52, 8), '#3D7FE0'),
    cel(ellipse(-10, 0, 15), '#FFFFFF', { line: 3.5 }),
    line('M30,-20q22,-8 24,18', '#3D2436', 5),
  ),
  hammer: prop('hammer', 88),
  mouth,
  pursed,
  pad: hotWaterBottle(84),
  cup: prop('drinking-glass', 76),
  water: prop('glass-of-water', 76),
  /** The toilet has a room of its own, and the door is open. */
  wc: stack(
    cel(roundRect(-72, -236, 144, 240, 6), '#8FCFD8', {
      inside: line('M-72,-160H72M-72,-80H72M-24,-236V4M24,-236V4', '#7ABCC8', 4),
    }),
    line('M-72,4V-236H72V4', '#FFFFFF', 8),
  ),
  toilet: toilet({ width: 96 }),
  stand: dripStand(),
  bench: longBench({ width: 440 }),
  chair: chair({ width: 92 }),
  desk: desk({ width: 330 }),
  rack: coatStand(),
  scales: scales(),
  chart: eyeChart(),
  room: scene(place('clinic.waiting', { size: 'full', time: 'night', weather: 'rain', things: 'none' })),
  ...Object.fromEntries(
    (
      [
        ['owl', 'sleep'],
        ['hum', 'laugh'],
      ] as const
    ).map(([name, mood]) => [
      `${name}2`,
      guest(`${name}2`, {
        ...DRAWN[name],
        mood,
        shadow: false,
        shows: note(['你可能', '得了'], { width: 124, height: 112, size: 40 }),
      }),
    ]),
  ),
  pulls: guest('郝尚良', {
    ...DRAWN.boss,
    mood: 'angry',
    side: 'right',
    tilt: -8,
    armsDo: [{ to: [104, 250] }, { to: [112, 276] }],
  }),
  pulls2: guest('女友', {
    ...DRAWN.friend,
    side: 'left',
    tilt: -8,
    armsDo: [{ to: [-104, 250] }, { to: [-112, 276] }],
  }),
  author: live('doctor', {
    mood: 'scared',
    shadow: false,
    armsDo: [{ to: [-104, 190] }, { to: [104, 190] }],
    holds: [pen, fee],
  }),
  article,
  banner: card.plain(
    card.ground('rays', '#7CCFC0'),
    [cast('doctor', { mood: 'happy', armsDo: [undefined, { to: [112, 210] }] }), 74, 236, { scale: 0.58 }],
    [person({ ...DRAWN.owl, mood: 'calm', face: { eyes: 'wide', mouth: 'flat' } }), 236, 236, { scale: 0.58 }],
    [rings, 236, 52, { scale: 0.58 }],
    [at(prop('hammer', 96), 0, 0, { flip: true }), 160, 84],
  ),
});
