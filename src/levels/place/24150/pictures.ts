/** Ten photos of one nap on a long weekend, each taken from another hiding place: behind the plant, through the fish tank, from under the table. */
import {
  at,
  bust,
  C,
  type CastName,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  floorLamp,
  grip,
  head,
  LOOKS,
  line,
  live,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  remote,
  rockingChair,
  roundRect,
  SKINS,
  scene,
  slipper,
  sofa,
  stack,
  television,
  words,
} from '../../../../kit/index.ts';

const INK = '#3D2436';
/**
 * Shut eyes go into photos of a sleeping man and a waking one alike, 1 and 2 for instance, so the
 * face does not give the answer away; the things around him have to.
 */
const SHUT = { eyes: 'down', mouth: 'small' } as const;
const HE = { ...LOOKS.grandpa, mood: 'calm', face: SHUT, shadow: false } as const satisfies PersonOptions;

/**
 * What a photo passes in is spread last and may replace the seat, the face or the mood. A larger
 * scale brings him closer, 2.2 in photo 8 against the usual 1.25.
 */
const him = (look: PersonOptions = {}, scale = 1.25) => at(person({ ...HE, pose: 'sit', ...look }), 0, 0, { scale });

/** What the photo shows lies at x 176 to 824, y 92 to 632; the rim bears its number. */
const rim = (number: number) =>
  stack(
    fill('M-20,-20H1020V800H-20zM176,92V632H824V92z', '#FBF6E8'),
    line('M176,92V632H824V92z', INK, 6),
    at(words(`证据${'一二三四五六七八九十'[number - 1]}`, 38, { colour: '#D9353F' }), 256, 672, { turn: -4 }),
  );
/**
 * Drawing, x, y, and whatever options put takes, read off its own signature so that the two stay
 * in step.
 */
type Thing = readonly [Drawing, number, number, Parameters<typeof put>[3]?];
/**
 * Things are drawn in the order given, the rear ones first, and the rim goes over them all, so a
 * thing may stick out of the window and still be cut off. The rim is drawn from a corner, hence
 * its shift by half of 1000 and 780. The number has to be 1 to 10, as the rim picks its numeral at
 * number - 1.
 */
const shot = (number: number, time: 'day' | 'evening' | 'night', ...things: readonly Thing[]) =>
  stack(
    scene(place('livingRoom', { time, things: 'none' }), ...things.map(([thing, x, y, how]) => put(thing, x, y, how))),
    at(rim(number), -500, -390),
  );
/**
 * At 640 wide round x 500 it spans 180 to 820, just inside the window's 176 to 824. A larger y
 * lowers it, as in the photos taken from close by.
 */
const couch = (y = 690): Thing => [sofa({ width: 640, cushions: ['#FFC93B', '#FF8FB0'] }), 500, y];

/**
 * The stalk starts at the origin and the tip is at -360, so turning a leaf swings it about its
 * root.
 */
const leaf = (turn: number, colour: string) =>
  at(
    cel('M0,0C-90,-90 -90,-250 0,-360C90,-250 90,-90 0,0z', colour, {
      inside: line('M0,0V-340M0,-80l-60,-60M0,-80l60,-60M0,-170l-60,-60M0,-170l60,-60', '#2F7A46', 7),
    }),
    0,
    0,
    { turn },
  );
/**
 * Photo 1 puts the root at y 760 and 770, below the window's lower edge at 632, so the rim hides
 * it and only the leaves reach in.
 */
const plant = stack([-62, -24, 14, 52, 84].map((turn, i) => leaf(turn, i % 2 ? '#4FAF5E' : '#3C9150')));

/**
 * Drawn the right way up; photo 1 turns it by 180, so he holds it upside down. At 300 wide round x
 * 500 its edges are at 350 and 650, and the two hands are put there.
 */
const paper = stack(
  cel(roundRect(-150, -96, 300, 192, 5), '#F7F3E8', {
    inside: line(
      'M0,-100V100M-128,-20h104M-128,4h104M-128,28h104M-128,52h104M24,-60h104M24,-36h104M24,-12h104M24,52h104',
      '#8F89A3',
      6,
    ),
  }),
  at(words('早报', 60), -76, -56),
  prop('panda', 60, { x: 76, y: 24 }),
);

/** It has run down from his moustache onto the news, and there is a puddle already. */
const drool = stack(
  fill('M-74,190Q-84,158 -40,158Q-8,146 20,160Q52,166 40,194Q32,222 -10,216Q-62,232 -74,190z', '#8CC4E0', {
    opacity: 0.7,
  }),
  line('M0,0Q10,50 0,100T0,168', INK, 15),
  cel('M-10,150Q-30,190 -8,194Q14,190 -6,150z', '#D3F2FF', { line: 4 }),
  line('M0,0Q10,50 0,100T0,168', '#D3F2FF', 8),
);

/**
 * Uses the coordinates of the whole picture, since photo 2 lays it over everything as a pane of
 * water. The fogged spot near 650, 236 belongs to the cup in his hand but does not follow him if
 * he is moved. The second weed lacks the last curve and ends at 400 rather than 320.
 */
const tank = stack(
  fill('M0,0H1000V780H0z', '#5FC4EC', { opacity: 0.2 }),
  fill('M0,560Q250,530 500,560T1000,560V780H0z', '#F0D49A'),
  line('M0,560Q250,530 500,560T1000,560', '#C9A565', 6),
  [210, 262, 770].map((x, i) =>
    line(path`M${x},600q-26,-50 0,-100t0,-100${i === 1 ? '' : 't0,-80'}`, i % 2 ? '#4FAF5E' : '#3C9150', 20),
  ),
  prop('tropical-fish', 130, { x: 290, y: 250 }),
  prop('blowfish', 96, { x: 740, y: 520 }),
  // His tea is so hot that the glass is fogged.
  fill(ellipse(650, 236, 118, 92), '#FFFFFF', { opacity: 0.3 }),
  fill(ellipse(650, 232, 92, 70), '#FFFFFF', { opacity: 0.5 }),
  line('M586,286v46M716,280v66M740,262v28', '#FFFFFF', 8, { opacity: 0.8 }),
  line('M614,314q-18,-26 0,-52t0,-52M646,314q-18,-26 0,-52t0,-52M678,314q-18,-26 0,-52t0,-52', '#7FB2CC', 9),
  line('M210,130L300,220M210,180L250,220', '#FFFFFF', 12, { opacity: 0.7 }),
);

/** A leg that comes towards us, and its sole: as large as the head. */
const leg = (x: number, y: number, turn: number, hole = false) =>
  stack(
    line(path`M${x * 0.5},${-10}L${x},${y}`, INK, 84),
    line(path`M${x * 0.5},${-10}L${x},${y}`, '#FBCBA6', 72),
    at(
      stack(
        cel(
          'M-66,10C-78,-60 -70,-104 0,-110C70,-104 78,-60 66,10C60,90 50,130 0,132C-50,130 -60,90 -66,10z',
          '#7FC8B8',
        ),
        fill(ellipse(0, 84, 40, 32) + ellipse(0, -40, 52, 34), '#5FA898'),
        hole && cel(ellipse(30, -82, 26, 24), '#FBCBA6'),
        hole && cel('M14,-84C8,-130 16,-150 32,-150C50,-150 54,-126 46,-84z', '#FBCBA6', { line: 5 }),
        hole && line('M24,-136q8,-8 16,0', '#E0936A', 4),
      ),
      x,
      y,
      { turn },
    ),
  );
/**
 * Only the sock on the right of the picture has the hole with the toe in it.
 */
const soles = stack(leg(-98, 104, -7), leg(98, 96, 8, true));
/**
 * Seen from below, so photo 3 draws it over the man and his soles. Its legs at 140 to 206 and 794
 * to 860 lie partly under the rim, which leaves 30 units of each in view.
 */
const table = stack(
  cel('M100,60H900V186H100z', '#A8673A', { inside: line('M100,150H900M300,60V150M640,60V150', '#8A4F2A', 7) }),
  cel('M140,180H206V660H140zM794,180H860V660H794z', '#C98A4E'),
);

/** Glasses with eyes on them. */
const painted = stack(
  line('M-7,0H7', INK, 9),
  [-34, 34].map((x, i) =>
    stack(
      cel(ellipse(x, 0, 29), '#FFFFFF', { line: 6 }),
      fill(ellipse(x + 2, 2, i ? 10 : 15), INK),
      line(path`M${x - 16},-17l-5,-8M${x},-22v-9M${x + 16},-17l5,-8`, INK, 4),
    ),
  ),
);

/**
 * We look out from inside the set, so the caption runs backwards. The inner outline goes round the
 * other way from the outer one, which leaves a hole to see him through; at 220 to 780 it is
 * narrower than the window, so the edge of the set shows.
 */
const tube = stack(
  fill(
    'M0,0H1000V780H0zM260,130Q220,130 220,180V540Q220,592 260,592H740Q780,592 780,540V180Q780,130 740,130z',
    '#2B2748',
  ),
  line('M260,130Q220,130 220,180V540Q220,592 260,592H740Q780,592 780,540V180Q780,130 740,130z', '#5C5684', 10),
  line('M250,180L330,160M250,220L380,170', '#FFFFFF', 9, { opacity: 0.5 }),
  at(words('播直在正', 34, { colour: '#FF8FB0' }), 690, 168),
);

const web = stack(
  line('M-168,-62L40,120M-168,-62L96,96M-168,-62L-10,170M-130,10L60,58', '#FFFFFF', 4.5),
  line('M-110,-12Q-86,-22 -92,-44M-64,28Q-30,10 -40,-14M-20,66Q26,40 8,14', '#FFFFFF', 4.5),
);

const shells = (width: number) =>
  stack(
    cel(path`M${-width / 2},0Q${-width * 0.3},-120 0,-136T${width / 2},0z`, '#5A4A5C'),
    Array.from({ length: 15 }, (_, i) => {
      // Scattered by remainders rather than by chance, so the heap looks the same each time. For i
      // = 1, x is 0.37 - 0.5 = -0.13 and y is 53.
      const [x, y] = [((i * 37) % 100) / 100 - 0.5, (i * 53) % 90];
      // The heap narrows upwards, and so does the spread: at width 240 the seed with x -0.13 and y
      // 53 lands at about -18 instead of -31.
      return at(
        cel('M0,-17Q12,0 0,17Q-12,0 0,-17z', i % 3 ? '#FFF6E3' : '#43365C', { line: 3 }),
        x * width * (1 - y / 130),
        -12 - y,
        {
          turn: i * 47,
        },
      );
    }),
  );
/**
 * A single seed in flight; photo 7 puts three of them above the heap.
 */
const seed = (turn: number) => at(cel('M0,-20Q15,0 0,20Q-15,0 0,-20z', '#FFF6E3', { line: 4 }), 0, 0, { turn });

/** Stuck to the moustache, it flies up with each breath. */
const strip = stack(
  cel('M0,-12C60,-70 90,-10 160,-60L170,-30C100,24 60,-30 8,14z', '#FFF27A', { line: 5 }),
  line('M186,-74q18,4 26,20M190,-34q16,0 24,10', '#FFFFFF', 7),
);

/** The dark screen is a mirror. */
const mirrored = stack(
  television({ width: 620 }),
  at(sofa({ width: 420 }), 0, -64, { opacity: 0.5 }),
  at(person({ ...HE, pose: 'sit', mood: 'laugh', face: { eyes: 'down', mouth: 'laugh' } }), 0, -70, { scale: 0.86 }),
);

/**
 * The counterpart of him for the rest of the cast, asleep and seated unless the look says
 * otherwise.
 */
const nap = (name: CastName, look: PersonOptions = {}, scale = 1) =>
  at(person({ ...LOOKS[name], mood: 'sleep', pose: 'sit', shadow: false, ...look }), 0, 0, { scale });
/** The whole family under one blanket; 程果 the wrong way round. */
const family = stack(
  at(nap('yanLi', { tilt: 16, leans: 6 }), -190, 0),
  at(nap('chengNuo', { tilt: -14 }), -62, -6),
  at(nap('xuKe', { tilt: 18, leans: 4 }), 178, 0),
  at(
    cel('M-280,-120Q-150,-150 0,-126T280,-120L300,40Q0,76 -300,40z', '#8FB8E8', {
      inside: line('M-300,-70Q0,-100 300,-70M-300,-14Q0,-40 300,-14M-150,-150V70M0,-150V70M150,-150V70', '#6F98D0', 6),
    }),
    0,
    0,
  ),
  at(
    person({
      ...LOOKS.chengGuo,
      mood: 'sleep',
      shadow: false,
      armsDo: [{ to: [-84, 206] }, { to: [84, 206] }],
      legsDo: [{ to: [-34, 10] }, { to: [30, 0] }],
    }),
    66,
    -330,
    { turn: 180, scale: 0.8 },
  ),
);

/** Keeps his seat. */
const standIn = stack(
  cel('M-62,-60Q0,-44 62,-60Q48,0 62,60Q0,46 -62,60Q-48,0 -62,-60z', C.yellow),
  at(painted, 0, -6, { scale: 0.86 }),
  line('M-16,30Q0,40 16,30', INK, 5),
);

/** What he says he is watching. */
const match = (width: number) =>
  television({
    width,
    showing: stack(fill('M-300,-300H300V300H-300z', '#7FD08A'), prop('soccer-ball', 70, { x: width * 0.28 })),
  });

/**
 * The key counts from 0 and the number on the rim from 1. ASLEEP in index.ts goes by the key, so
 * reordering the photos means reordering it too. He counts as awake in 2, 3, 7 and 10, where there
 * are hot tea, music, flying seeds beside a snoring radio, and a cushion in his seat. Photo 9
 * counts as asleep although the reflection laughs: the plug is out and the screen is dark.
 */
const PHOTOS: Readonly<Record<string, Drawing>> = {
  q0: shot(
    1,
    'day',
    couch(),
    [him({ armsDo: [{ to: [-84, 120] }, { to: [84, 120] }] }), 500, 612],
    [paper, 500, 510, { turn: 180 }],
    [drool, 503, 326],
    [grip({}, 1.1), 352, 508, { turn: 90 }],
    [grip({}, 1.1), 648, 508, { turn: -90 }],
    [plant, 190, 760, { turn: -12, scale: 0.68 }],
    [plant, 850, 770, { turn: 10, scale: 0.62 }],
  ),
  q1: shot(
    2,
    'day',
    couch(),
    [him({ armsDo: [undefined, 'give'], holds: [undefined, prop('teacup-without-handle', 92, { y: -34 })] }), 470, 612],
    [tank, 0, 0],
  ),
  q2: shot(
    3,
    'day',
    couch(620),
    [at(bust({ ...HE, pose: 'sit' }), 0, 0, { scale: 0.96 }), 500, 440],
    [soles, 500, 400],
    [prop('musical-notes', 96), 716, 320],
    [table, 0, 0],
  ),
  q3: shot(
    4,
    'day',
    couch(760),
    [at(head({ ...HE }), 0, 0, { scale: 2.5 }), 500, 390],
    [painted, 500, 492, { scale: 2, turn: -5 }],
    [prop('fly', 84), 592, 470],
  ),
  q4: shot(
    5,
    'day',
    couch(600),
    [him({ armsDo: [undefined, 'give'] }, 1.1), 470, 540],
    [remote(110), 650, 500, { turn: 40 }],
    [line('M-26,0v-44M0,8v-56M26,0v-40', '#FFFFFF', 7), 646, 430],
    [tube, 0, 0],
  ),
  q5: shot(
    6,
    'night',
    [floorLamp(), 270, 640, { scale: 1.5 }],
    [rockingChair(), 610, 640, { scale: 1.5, flip: true }],
    [him({ side: 'left' }, 1.2), 600, 640],
    [web, 470, 240],
    [prop('spider', 90), 440, 330],
    [prop('cat', 110), 530, 506],
  ),
  q6: shot(
    7,
    'day',
    [match(420), 500, 330],
    [him({ back: true }, 1.3), 500, 640],
    [
      cel(roundRect(100, 0, 800, 300, 46), '#4FB6C9', {
        inside: line('M100,60H900M366,60V300M634,60V300', '#2F8FA3', 7),
      }),
      0,
      440,
    ],
    [shells(240), 310, 446],
    [seed(30), 420, 300],
    [seed(80), 372, 262],
    [seed(120), 330, 290],
    [prop('radio', 120), 720, 404],
    [cel(`${roundRect(-66, -34, 132, 68, 24)}M-10,30L-16,56L16,30z`, '#FFFFFF'), 736, 296],
    [words('呼噜', 42), 736, 298],
  ),
  q7: shot(
    8,
    'night',
    couch(760),
    [him({ side: 'right', wears: ['moustache', 'sunglasses'] }, 2.2), 520, 910, { turn: -14 }],
    [strip, 516, 384, { scale: 1.1, turn: -10 }],
  ),
  q8: shot(
    9,
    'night',
    [mirrored, 500, 560],
    [cel(roundRect(-340, 0, 680, 120, 8), C.orange), 500, 556],
    [line('M0,0Q-60,60 40,60T160,30', INK, 9), 560, 560],
    [prop('electric-plug', 84), 730, 590],
  ),
  q9: shot(10, 'night', couch(), [family, 450, 580], [standIn, 726, 486], [slipper(), 700, 620]),
};

/**
 * Apart from the photos these are the closing picture, the small sprites that scene.ts places and
 * the banner. He is drawn separately from selfie, so that he can be an actor in front of it. The
 * three bent fingers shorten with their distance from 0: at y -26, -4 and 18 they are 44.2, 50.8
 * and 46.6 long.
 */
export default pictures('f24150', {
  ...PHOTOS,
  selfie: scene(
    place('livingRoom', { size: 'full', time: 'night', things: 'none' }),
    put(sofa({ width: 760 }), 470, 1120),
    put(family, 450, 980, { scale: 1.15 }),
    put(match(280), 240, 1330),
  ),
  he: live('grandpa', {
    mood: 'wink',
    face: { mouth: 'small' },
    armsDo: [
      { to: [4, 254], goes: 'over' },
      { to: [84, 226], goes: 'over' },
    ],
    holds: [undefined, at(remote(78), 0, -24, { turn: 12 })],
    shadow: false,
  }),
  finger: stack(
    cel(roundRect(-30, -78, 32, 100, 16), SKINS.light, { inside: line('M-20,-64q6,-6 12,0', '#E0936A', 4) }),
    [-26, -4, 18].map((y) => cel(roundRect(-12, y, 52 - Math.abs(y) * 0.3, 25, 12), SKINS.light, { line: 5 })),
  ),
  alarm: prop('alarm-clock', 84),
  specs: prop('glasses', 58),
  banner: card.whole(
    '#8FC8B8',
    stack(
      head({ ...LOOKS.grandpa, mood: 'calm', face: { eyes: 'down', mouth: 'small' } }),
      at(painted, 0, 16, { turn: -5 }),
      prop('fly', 34, { x: 36, y: 8 }),
    ),
    { scale: 1.3, y: 104 },
  ),
});
