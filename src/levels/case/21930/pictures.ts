/** An ice hotel at eleven in the evening: every neighbour is a shadow behind a door of ice. */
import {
  at,
  C,
  cel,
  clipTo,
  creature,
  type Drawing,
  ellipse,
  fill,
  frozen,
  guest,
  hotWaterBottle,
  INK,
  line,
  note,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  place,
  plaque,
  poster,
  prop,
  puddle,
  put,
  rod,
  roundRect,
  scene,
  silhouette,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * ICE fills the blocks and the halves of the cut bed, DEEP the shadows behind the doors.
 */
const [ICE, DEEP] = ['#BFE6F8', '#7CA9DC'];
/**
 * The window stays in here; bghomeView and bgshared make the same call with the window taken out
 * as well. Room 1 gets its small bed through put, while the bed of room 2 is the separate picture
 * iceBed.
 */
const igloo = (...things: ReturnType<typeof put>[]) =>
  scene(place('hut.igloo', { time: 'night', things: 'none', without: ['bed', 'fire', 'table'] }), ...things);
/**
 * Stands on y 0 and grows upwards, so a cover is laid near minus its height: -84 on a block 90
 * high, -120 on one of 130. The two glints are measured from the left and right edges and move
 * with the width.
 */
const block = (width: number, height: number) =>
  cel(roundRect(-width / 2, -height, width, height, 14), ICE, {
    inside: line(path`M${-width / 2 + 24},${-height + 24}l50,-6M${width / 2 - 80},${-height + 40}l40,-8`, '#FFFFFF', 7),
  });
/** A hide over a block of ice. */
const hide = (width: number) =>
  cel(
    path`M${-width / 2},-24Q${-width / 4},-48 0,-34T${width / 2},-24L${width / 2 + 8},26Q${width / 4},44 0,28T${-width / 2 - 6},30z`,
    '#B5713F',
    { inside: line(path`M${-width / 3},-14l12,22M0,-18l12,22M${width / 3},-14l12,22`, '#8A4F2A', 6) },
  );
/**
 * The blade points right from a handle on the left, with the origin near where they meet. It is
 * about 290 wide as drawn, so saw(290) is full size and saw(190) roughly 0.66 of it. The dashed
 * strokes along both edges are the teeth. The arch of the handle is drawn twice, 9 wide over 19,
 * which leaves a dark outline.
 */
const saw = (size: number) =>
  at(
    stack(
      cel('M-10,-24H150Q172,-24 172,0Q172,24 150,24H-10z', '#D9DEEC', { inside: line('M6,0H150', '#9AA6B8', 7) }),
      line('M-4,-28H152M-4,28H152', '#3D2436', 9, { dash: '9 9' }),
      cel(roundRect(-124, -44, 122, 88, 18), C.orange, { inside: fill(roundRect(-100, -8, 60, 20, 8), '#3D2436') }),
      line('M-100,-44Q-70,-92 -20,-44', '#3D2436', 19),
      line('M-100,-44Q-70,-92 -20,-44', '#5B4A72', 9),
    ),
    0,
    0,
    { scale: size / 290 },
  );
/**
 * The toe points right, and the left boot is this one flipped. The single boots take it at 1.5,
 * the pair in picture 25 at 1.1.
 */
const boot = cel('M-36,-56H20V8Q70,8 70,44H-36z', '#7A4632', { inside: line('M-36,-34H20M-36,28H70', '#4F2A1E', 6) });

/**
 * These looks are spread into person and then overridden. A later key replaces the whole value, so
 * a new wears list loses the beard unless it names it again.
 */
const GIANT: PersonOptions = { strong: true, hair: 'receding', wears: ['beard'], outfit: 'checked', mood: 'happy' };
const GUEST: PersonOptions = { hair: 'fringe', outfit: 'pyjamas', wears: ['nightcap'] };
/**
 * The picture girl spreads this too and changes only mood and pose, so the laughing figure keeps
 * the colours of the sleeping statue.
 */
const LADY: PersonOptions = { as: 'fairy', hairColour: 'white', skin: '#CFEAF8', mood: 'sleep', shadow: false };
/**
 * Used under the statue and alone as clue 13, so a change shows in both.
 */
const plinth = cel(roundRect(-80, -30, 160, 78, 8), '#A8DDF5', { inside: line('M-56,0H10', '#FFFFFF', 7) });

/**
 * side is -1 or 1 and mirrors the curve; i moves it down and decides its colour in pullover. For
 * side 1 and i 1 it runs from 40,-10 to 170,-6. It starts inside the body, which pullover stacks
 * afterwards and which therefore covers the joint.
 */
const sleeve = (side: number, i: number, colour: string) => {
  const way = path`M${side * 40},${i * 20 - 30}Q${side * 110},${i * 40 - 80} ${side * 170},${i * 54 - 60}`;
  // The dark stroke is 10 wider and lies below, leaving an outline of 5 on either side.
  return [line(way, '#3D2436', 43), line(way, colour, 33)];
};
/** With a sleeve on each side, or with four. */
const pullover = (rows = [1]) =>
  stack(
    [-1, 1].map((side) => rows.map((i) => sleeve(side, i, i % 2 ? '#FFCB3D' : '#E8455E'))),
    cel('M-64,-70H-30Q0,-46 30,-70H64L74,130Q0,150 -74,130z', '#E8455E', {
      inside: line('M-70,-10H70M-72,50H72M-74,106H74', '#FFCB3D', 18),
    }),
  );
/**
 * Four limbs a side, with tips at y -130, -56, 18 and 92. They start inside the body, whose
 * ellipse is stacked over them and hides the joints.
 */
const limbs = [-1, 1].map((side) =>
  [0, 1, 2, 3].map((i) =>
    rod(path`M${side * 60},${i * 16 - 20}Q${side * 170},${i * 40 - 170} ${side * 206},${i * 74 - 130}`, '#6B5A8C', 13),
  ),
);
/**
 * Each needle begins 8 further out and 40 below the tip of the limb with the same i, then leans
 * back towards the body. The step of 74 is shared with limbs and has to change in both.
 */
const needles = [-1, 1].map((side) =>
  [0, 1, 2, 3].map((i) => rod(path`M${side * 214},${i * 74 - 90}l${-side * 90},-130`, '#F3DDB0', 9)),
);
/**
 * The eyes are centred at x -40 and 40, y -14, and stare repeats those centres. A silhouette has
 * one colour and would swallow the eyes, so doorYarn lays stare over the door at the same offset
 * and scale as the spider. Moving the eyes means moving stare as well.
 */
const spider = stack(
  limbs,
  cel(ellipse(0, 10, 106, 96), '#6B5A8C'),
  [-40, 40].map((x) => [
    cel(ellipse(x, -14, 30, 34), '#FFFFFF', { line: 3.5 }),
    fill(ellipse(x + 4, -4, 13), '#3D2436'),
  ]),
  line('M-26,46Q0,66 26,46', '#3D2436', 7),
);
/**
 * Stacked from back to front: the guest, the pullover over him, the spider on top. The needles are
 * missing here, since only the door shows them.
 */
const trying = stack(
  at(person({ ...GUEST, mood: 'shock', pose: 'bar', shadow: false }), 0, 446),
  at(pullover(), 0, 250),
  at(spider, 0, -56),
);
/** A shadow that looks at us. */
const stare = [-40, 40].map((x) => fill(ellipse(x, -14, 22, 26), '#E4F6FF'));

/**
 * One sole and four toes joined into a single path, toes upwards. Picture 14 sets eight of them in
 * two rows of four: i 5 lands at x -22, y 30 and is turned by 74, while even ones are turned by
 * 64.
 */
const wet = fill(
  ellipse(0, 4, 11, 19) + ellipse(-12, -20, 4) + ellipse(-4, -24, 4.5) + ellipse(5, -23, 4) + ellipse(12, -18, 3.5),
  '#5F8FD0',
);
/** What each of them has to offer, on a sign. */
const offer = (text: string) =>
  stack(line('M-44,76L0,50L44,76', INK, 4), at(plaque(text, 32, { colour: C.red, width: 132 }), 0, 96));
/** What can be seen of a neighbour through his door. */
const iceDoor = (number: string, shadow: Drawing, ...before: readonly Drawing[]) =>
  stack(
    cel('M-106,220V-110Q-106,-226 0,-226Q106,-226 106,-110V220z', '#5B6DB5'),
    cel('M-88,220V-106Q-88,-206 0,-206Q88,-206 88,-106V220z', '#E4F6FF'),
    clipTo(silhouette(shadow, DEEP), 'M-85,216V-106Q-85,-203 0,-203Q85,-203 85,-106V216z'),
    line('M-62,-60l34,-46M-62,-10l64,-86M-62,120l30,-40', '#FFFFFF', 9),
    cel(roundRect(-26, -244, 52, 44, 8), C.yellow),
    at(words(number, 30, { colour: '#3D2436' }), 0, -222),
    before,
  );
/** The neighbour in the middle has a saw, and ice lies on his threshold. */
const sawDoor = iceDoor(
  '二',
  at(
    person({
      ...GIANT,
      shadow: false,
      armsDo: ['hips', { to: [84, 236] }],
    }),
    -16,
    214,
    { scale: 0.82 },
  ),
  at(silhouette(saw(190), '#5580BE'), 22, 2, { turn: -72 }),
  offer('声音大'),
  stack(
    [
      [-60, 208, 24, 20],
      [-30, 214, 15, 50],
      [14, 210, 20, 70],
      [52, 214, 14, 10],
    ].map(([x = 0, y = 0, size = 0, turn]) =>
      at(cel(roundRect(-size / 2, -size / 2, size, size, 4), '#FFFFFF', { line: 4 }), x, y, { turn }),
    ),
  ),
);
/** Hawthorn on a stick, one of them lost. */
const haws = stack(
  line('M-62,16L58,-16', '#3D2436', 11),
  line('M-62,16L58,-16', '#E0B070', 5),
  [-22, 8, 38].map((x) =>
    stack(
      cel(ellipse(x, -x * 0.27, 17), '#C9281F', { line: 4 }),
      fill(ellipse(x - 5, -x * 0.27 - 6, 4, 3), '#FFFFFF'),
      fill(ellipse(x + 6, -x * 0.27 + 4, 2) + ellipse(x, -x * 0.27 + 8, 2), '#FFD7A0'),
    ),
  ),
);
/**
 * Spread after GIANT, so this wears list replaces his; that is why the beard is named again beside
 * the nightcap.
 */
const cuddly: PersonOptions = { wears: ['beard', 'nightcap'], pose: 'hug', hugs: saw(190) };

/**
 * The hide is made 16 wider than the block and so hangs over by at least 8 at each end.
 */
const half = (width: number) => stack(block(width, 120), at(hide(width + 16), 0, -112));
/** What a saw leaves of an edge, from above downwards. */
const teeth = (from: number, to: number) =>
  Array.from({ length: Math.round((to - from) / 34) }, (_, i) => `L${i % 2 ? -26 : -56},${from + i * 34}`).join('');
/** The left half of a bed, seen from its foot; the other one is its mirror. */
const headBoard = cel(path`M-330,40V-440Q-330,-560 -210,-560H-40${teeth(-548, 40)}L-40,40z`, ICE, {
  inside: line('M-296,-300V-430Q-296,-520 -214,-526M-296,-250v30', '#FFFFFF', 13),
});
/**
 * The sawn edge comes from teeth, as on the headboard. teeth(-200, 40) rounds 240 / 34 to 7
 * points, from y -200 down to 4, with x going between -56 and -26, and the outline then ends at
 * -40,40. The headboard gets 17 points by the same sum.
 */
const halfQuilt = cel(path`M-344,40V-196Q-200,-250 -40,-212${teeth(-200, 40)}L-40,40z`, '#FFCB3D', {
  inside: stack(
    line('M-250,-260V60M-140,-260V60M-360,-110H0M-360,-10H0', '#E09A2E', 10),
    fill('M-360,-260H0V-184Q-200,-214 -360,-160z', '#FFF6E3'),
  ),
});
/**
 * The second copy is flipped, so the teeth mirror each other instead of interlocking. Before the
 * turn the halves are 64 apart at a point and 124 at a notch. Headboard and quilts both pass
 * through here and are placed on the same spot, which keeps their cuts in line.
 */
const halves = (one: Drawing) => stack(at(one, -6, 0, { turn: -2 }), at(one, 6, 0, { turn: 2, flip: true }));

/**
 * The keys are the names scene.ts places: bg plus a scene's name for a backdrop, numbers for
 * clues, words for the others. JavaScript lists integer keys such as 10 first, in rising order,
 * wherever they are written.
 */
export default pictures('f21930', {
  bghomeView: scene(place('hut.igloo', { time: 'night', things: 'none', without: ['bed', 'fire', 'table', 'window'] })),
  bgroom1: igloo(put(stack(block(230, 90), at(hide(250), 0, -84)), 290, 690)),
  bgroom2: igloo(),
  bgroom3: igloo(),
  bgshared: scene(place('hut.igloo', { time: 'night', things: 'none', without: ['bed', 'fire', 'table', 'window'] })),
  doorYarn: iceDoor(
    '一',
    at(stack(spider, needles), 0, 30, { scale: 0.44 }),
    at(stack(stare), 0, 30, { scale: 0.44 }),
    at(prop('yarn', 70), -60, 196),
    offer('被子厚'),
  ),
  doorSaw: sawDoor,
  doorSnow: iceDoor(
    '三',
    at(person(LADY), 0, 150, { scale: 0.8 }),
    at(prop('snowflake', 56), 60, 190),
    offer('床全新'),
  ),
  traveller: guest('旅客', {
    ...GUEST,
    back: true,
    holds: [at(pillow(120), -6, 10, { turn: 80 }), at(prop('key', 66), 0, 20)],
  }),
  news: prop('newspaper', 150, { turn: -8 }),
  pullover: stack(rod('M-420,-70Q0,-40 420,-70', '#F3DDB0', 6), pullover()),
  web: prop('spider-web', 300),
  iceBed: stack(block(560, 130), at(hide(590), 0, -120)),
  // The bed has been in two before.
  seam: stack(
    line('M4,-74L-14,-48L12,-26L-12,-2L12,22L-10,46L6,74', '#FFFFFF', 15),
    line('M4,-74L-14,-48L12,-26L-12,-2L12,22L-10,46L6,74', '#5F8FD0', 6),
  ),
  fur: at(
    cel('M-74,-96Q0,-84 74,-96L86,40L58,28L40,64L14,42L-12,72L-34,44L-62,60L-84,34z', '#E9D3B0', {
      inside: line('M-40,-50l8,26M0,-54l8,26M40,-50l8,26M-44,4l8,22M2,0l8,26M46,0l8,22', '#B5946A', 6),
    }),
    0,
    0,
    { scale: 0.8 },
  ),
  slippers: stack(at(slipper(84, '#5F8FD0'), -24, -8), at(slipper(84, '#5F8FD0'), 24, 8)),
  pillow: pillow(120),
  bottle: at(hotWaterBottle(), 0, 0, { turn: 80 }),
  thermometer: prop('thermometer', 96),
  spider: creature('蜘蛛', trying),
  man: guest('大叔', { ...GIANT, pose: 'hold', holds: [undefined, at(saw(250), 40, 0, { turn: 180 })] }),
  sharedBed: halves(headBoard),
  quilts: stack(
    halves(halfQuilt),
    [
      [-14, -250, 20],
      [12, -160, 26],
      [-8, -70, 22],
    ].map(([x = 0, y = 0, size = 0], i) =>
      at(cel(roundRect(-size / 2, -size / 2, size, size, 4), '#FFFFFF', { line: 4 }), x, y, { turn: i * 31 + 12 }),
    ),
  ),
  lady: stack(person(LADY), plinth),
  girl: creature(
    '冰美人',
    stack(
      at(frozen(person({ ...GUEST, mood: 'scared', pose: 'cheeks', shadow: false })), 190, 0, { scale: 0.8 }),
      person({ ...LADY, mood: 'laugh', pose: 'cheer' }),
    ),
  ),
  10: stack(prop('bone', 110, { turn: 20 }), line('M-50,30L60,-40', '#E8455E', 7)),
  11: stack(puddle(170, '#B8E07A'), at(prop('lotion-bottle', 66, { turn: 70 }), 56, -14)),
  12: line([0, 1, 2, 3, 4].map((i) => path`M${i * 26 - 52},-34v64`).join(''), '#4F6FB8', 9),
  13: plinth,
  14: stack(
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
      at(wet, (i % 4) * 50 - 72, Math.floor(i / 4) * 56 - 26, { turn: i % 2 ? 74 : 64 }),
    ),
  ),
  15: stack(half(280), at(note(['全新'], { width: 100, height: 60, turn: 6 }), 40, -96)),
  16: stack(puddle(190, '#E0304A'), at(haws, 24, -16)),
  17: saw(290),
  24: prop('high-heeled-shoe', 84),
  leftBoot: at(boot, 0, 0, { flip: true, scale: 1.5 }),
  rightBoot: at(boot, 0, 0, { scale: 1.5 }),
  25: stack(at(boot, -44, 0, { flip: true, scale: 1.1 }), at(boot, 44, 4, { scale: 1.1 })),
  giant: guest('大叔', { ...GIANT, ...cuddly, mood: 'laugh', shadow: false }),
  sleeper: guest('旅客', { ...GUEST, mood: 'shock', look: -1, pose: 'hug', hugs: pillow(120), shadow: false }),
  banner: poster('#4F6FB8', 'plain', [person({ ...GIANT, ...cuddly, mood: 'sleep' }), 151, 286, { scale: 0.76 }]),
});
