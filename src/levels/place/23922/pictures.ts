/** A park in the first light: everybody is wide awake but one. */

import {
  at,
  bench,
  bush,
  C,
  cage,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  grip,
  groundShadow,
  guest,
  LOOKS,
  ladder,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  place,
  prop,
  put,
  rigOf,
  rod,
  roundRect,
  scene,
  stack,
  streetLamp,
  tree,
  words,
} from '../../../../kit/index.ts';
import { STAGE } from './staging.ts';

/**
 * Scale of the people in the park groups. Things held in a hand shrink with it, while those
 * stacked beside a person are drawn at their final size. The group's own scale comes on top: in
 * group 5 a figure ends at 0.44 * 1.3 = 0.572.
 */
const S = 0.44;
/**
 * The position in this list is the identity used everywhere below: in AWAKE, GROUPS, HELD,
 * PYRAMID, the banner and the two late guests. It is not the group's number, since group 1 shows
 * look 0 and group 41 shows look 10. Inserting a row in the middle would swap people throughout.
 */
const looks: readonly PersonOptions[] = [
  { age: 'old', hair: 'bald', outfit: 'tang', colour: '#F7F5FF', legs: '#F7F5FF' },
  { age: 'old', hair: 'curly', outfit: 'vest', wears: ['glasses'] },
  { age: 'old', hair: 'crew', outfit: 'sport' },
  { sex: 'f', age: 'old', hair: 'bob', outfit: 'sport', colour: '#8E6BD6' },
  { age: 'old', hair: 'topknot', outfit: 'tang', colour: '#7A9A6A', wears: ['longBeard'] },
  { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'qipao' },
  { age: 'old', hair: 'receding', outfit: 'hoodie', colour: '#5FA8C8' },
  { age: 'old', strong: true, hair: 'bald', outfit: 'vest' },
  { sex: 'f', age: 'old', hair: 'bun', outfit: 'gown', colour: '#E86A8C' },
  { age: 'old', hair: 'short', outfit: 'checked', wears: [['cap', '#5CB85C']] },
  { sex: 'f', age: 'old', hair: 'tail', outfit: 'sport', colour: '#F2A93B' },
];
/**
 * Later spreads win, so `more` can override a look: group 9 turns look 5 into a second singer by
 * changing gown and hair. An index past the list spreads nothing and quietly draws a person
 * without a look. The own shadow is off because the plaza already paints one for each stage spot.
 */
const one = (i: number, more: PersonOptions, x = 0) =>
  at(person({ shadow: false, ...looks[i], ...more }), x, 0, { scale: S });
/** Six in the morning, and each is awake in a way of their own. */
const AWAKE = ['smug', 'happy', 'angry', 'doubt', 'calm', 'smug', 'calm', 'angry', 'sad', 'cry', 'happy'] as const;
/**
 * The waiting state takes its mood from AWAKE and never fills a hand, which leaves the lack
 * visible. The fallback mood matters for an index beyond that list.
 */
const waits = (i: number, pose: PersonOptions['pose'] = 'give', x = 0) => one(i, { pose, mood: AWAKE[i] ?? 'calm' }, x);
/**
 * The served state laughs whatever the look, and puts the thing into the second hand. Without a
 * thing the holds key is left out altogether; group 5 passes undefined just to reach the x after
 * it.
 */
const does = (i: number, pose: PersonOptions['pose'], thing?: Drawing, x = 0) =>
  one(i, { pose, mood: 'laugh', ...(thing && { holds: [undefined, thing] }) }, x);
/**
 * Kept upright, with the blade's tip at y -90 and the tassel hanging below the grip, because the
 * users turn it themselves: by 90 in the first man's hands and by 40 as the thing to be given.
 */
const sword = stack(
  rod('M0,30V-90', '#D5DCEE', 7, { line: 3 }),
  cel(roundRect(-16, 26, 32, 10, 4), C.yellow, { line: 3 }),
  line('M0,36V58', '#8A5A3C', 9),
  line('M2,58q12,20 2,40', C.red, 6),
);
/**
 * The ink is a rectangle far wider than the hair and relies on `inside` being cut at the outline,
 * so the tip is dark from y 74 down whatever shape the hair has.
 */
const brush = stack(
  rod('M0,-80V50', '#C98A4E', 8, { line: 3.5 }),
  cel('M-9,42H9Q24,66 0,108Q-24,66 -9,42z', '#FFF6E3', { inside: fill('M-30,74H30V120H-30z', '#43304A') }),
);
/**
 * Both states come from one drawing: lying, it is tipped by 80 and enlarged to 1.3; spinning, it
 * stands straight and gains the white motion lines. The place beside the man is built in, so
 * GROUPS stacks it as it is.
 */
const top_ = (spins: boolean) =>
  at(
    stack(
      cel('M-20,-26H20L0,8z', C.red),
      fill('M-20,-26h40v8h-40z', C.yellow),
      spins && line('M-28,10Q0,22 28,10M-20,18Q0,28 20,18', '#FFFFFF', 4),
    ),
    46,
    -14,
    spins ? {} : { turn: 80, scale: 1.3 },
  );
/**
 * The origin is the middle of the handle, and the cord begins at the handle's upper end, 10,-30.
 * Moving that end means moving the start of the cord.
 */
const whip = stack(
  rod('M-10,30L10,-30', '#8A5A3C', 6, { line: 3 }),
  rod('M10,-30Q40,-70 60,-20Q66,10 84,4', '#F2D29C', 3, { line: 1.5 }),
);
/**
 * The cups are painted over the axle and hide its ends: their inner edges are at 13 and the axle
 * reaches 20. In group 4 it sits at y -178 at 0.7, so the underside of the axle is at about -174,
 * just above the cord, whose arch peaks at -170.
 */
const diabolo = stack(
  cel(roundRect(-20, -6, 40, 12, 3), C.yellow),
  [-26, 26].map((x) => cel(ellipse(x, 0, 13, 31), C.red, { inside: line(ellipse(x, 0, 5, 17), C.yellow, 4) })),
);
/**
 * Seen only while group 5 waits. Afterwards the cover is drawn in its place and no cage at all.
 */
const birdcage = at(cage(130, prop('bird', 72)), 0, 0, { scale: 0.5 });
/**
 * It has to pass for a covered cage by its shape alone, as nothing is drawn beneath it. At 1.1 its
 * lower edge is 66 wide, close to the cage's 130 halved, and both stand at x 44.
 */
const cover = cel('M-24,-30Q0,-48 24,-30L30,32H-30z', '#4F7FC4', {
  inside: line('M-12,-30V34M12,-30V34', '#3D66A8', 4),
});
/**
 * The disc is centred on the origin and the handle hangs from 32 to 56. Users therefore lift it:
 * by 30 the handle comes to 2 to 26, next to the point where it is held.
 */
const back = stack(
  cel(ellipse(0, 0, 32), '#C9C3D6'),
  cel(ellipse(0, 0, 23), '#BFE8F8', { line: 3 }),
  line('M0,32V56', '#3D2436', 9),
);
/**
 * In group 9 it lies on the music stand, whose board runs from x -26 to 30; that is why it is
 * placed at x 2, the middle of the board, and not at 0.
 */
const folder = stack(
  cel(roundRect(-38, -28, 76, 56, 5), C.purple),
  cel(roundRect(-32, -23, 30, 46, 2), '#FFFFFF', { line: 2 }),
  cel(roundRect(2, -23, 30, 46, 2), '#FFFFFF', { line: 2 }),
  prop('musical-notes', 28, { y: 0 }),
);
/**
 * This is what the player gives, but the served picture of group 10 does not repeat it: there a
 * string from 10,-90 to 60,-190 leads up to the kite.
 */
const reel = stack(
  cel(roundRect(-30, -26, 60, 52, 8), '#F2A93B'),
  line('M-24,-12h48M-24,0h48M-24,12h48', '#FFFFFF', 6),
);
/**
 * The three feathers are drawn twice, first dark and 13 wide, then coloured and 8 wide, which
 * leaves a rim of 2.5 on either side. A feather that moves has to move in both passes. The cork
 * comes last and covers the point where they meet.
 */
const shuttle = stack(
  line('M0,10L-20,-44M0,10V-52M0,10L20,-44', '#3D2436', 13),
  line('M0,10L-20,-44', C.red, 8),
  line('M0,10V-52', C.green, 8),
  line('M0,10L20,-44', C.yellow, 8),
  cel(ellipse(0, 16, 15, 7), '#C9C3D6'),
);
/** Where the notes should be. */
const musicStand = stack(
  rod('M2,-48V0M2,-4L-16,4M2,-4L20,4', '#57537A', 4, { line: 2.5 }),
  cel('M-26,-84H30L26,-50H-22z', '#8F8AB8', { line: 3, inside: line('M-20,-56H24', '#57537A', 4) }),
);
/**
 * Stands beside the man of group 2 while he waits. Once he has his brush, the written 困 takes
 * about the same place, so the two are not stacked together.
 */
const ink = stack(
  prop('bucket', 44, { x: 56, y: -20 }),
  cel(ellipse(56, -34, 15, 5), '#2B2140', { line: 2 }),
  line('M46,-32v12M58,-30v17', '#2B2140', 5),
);
/**
 * Three drops in one path. After its starting point each drop uses relative curves, so one can be
 * moved by changing its M alone. They are placed around the head at final size and do not follow
 * S.
 */
const hot = fill(
  'M-34,-150q-8,12 0,16q8,-4 0,-16zM36,-158q-8,12 0,16q8,-4 0,-16zM44,-128q-7,10 0,14q7,-4 0,-14z',
  '#4FB4F0',
);
/**
 * Shared by both pictures of group 8, so the tree stays put when one replaces the other. It is
 * stacked first to stand behind the man, who moves from x -4 to -14 to make room for the pillow.
 */
const trunk = at(tree({ size: 0.7 }), 44, 0);
/**
 * A function because the two states differ in place and turn: on the ground at 62,-22 turned by
 * 120, and in the air at 60,-196 upright.
 */
const kite = (x: number, y: number, turn = 0) => prop('kite', 56, { x, y, turn });

/**
 * The key is the number of the group, of the thing it needs and of its spot in STAGE; the pair is
 * how it looks before and after. Feet stand at y 0, so the scaling by STAGE leaves them on the
 * ground. Stacking order tells part of the story: the slack cord of group 4 sags to y -65 behind
 * her, and the tight one arches to -170 in front. Integer keys are walked in rising order, so 41
 * comes last wherever it is written.
 */
const GROUPS: Readonly<Record<number, readonly [before: Drawing, after: Drawing]>> = {
  1: [waits(0, 'bar'), does(0, 'bar', at(sword, 0, 0, { turn: 90, scale: 0.9 }))],
  2: [stack(waits(1, 'give'), ink), stack(does(1, 'give', brush), at(words('困', 34, { colour: '#5A6A8C' }), 62, -8))],
  3: [stack(waits(2), top_(false)), stack(does(2, 'wave', whip), top_(true))],
  4: [
    stack(line('M-40,-150Q0,20 40,-150', '#FFFFFF', 4), waits(3, 'up')),
    stack(does(3, 'up'), line('M-40,-150Q0,-190 40,-150', '#FFFFFF', 4), at(diabolo, 0, -178, { scale: 0.7 })),
  ],
  5: [
    stack(waits(4, 'stand', -10), at(birdcage, 44, -38)),
    stack(does(4, 'hips', undefined, -10), at(cover, 44, -32, { scale: 1.1 })),
  ],
  6: [
    stack(one(5, { pose: 'hold', face: { eyes: 'shut', mouth: 'o', signs: ['sweat'] } }), hot),
    does(5, 'wave', prop('folding-hand-fan', 130)),
  ],
  7: [one(6, { back: true, pose: 'run' }), one(6, { back: true, pose: 'run', holds: [undefined, at(back, 0, -30)] })],
  8: [
    stack(trunk, waits(7, 'crossed', -4), prop('anger-symbol', 28, { x: 30, y: -110 })),
    stack(trunk, at(pillow(50, C.pink), 20, -76, { turn: 90 }), does(7, 'crossed', undefined, -14)),
  ],
  9: [
    stack(
      waits(8, 'stand', -30),
      at(one(5, { mood: 'talk', outfit: 'gown', colour: '#E86A8C', hair: 'bob', hairColour: 'black' }), 34, 0),
      musicStand,
    ),
    stack(
      one(8, { mood: 'talk' }, -30),
      at(one(5, { mood: 'talk', outfit: 'gown', colour: '#E86A8C', hair: 'bob', hairColour: 'black' }), 34, 0),
      musicStand,
      at(folder, 2, -66, { scale: 0.62 }),
      prop('musical-notes', 40, { y: -190 }),
    ),
  ],
  10: [
    stack(waits(9, 'shrug', -16), kite(62, -22, 120)),
    stack(line('M10,-90L60,-190', '#FFFFFF', 3), does(9, 'point', undefined, -16), kite(60, -196)),
  ],
  41: [waits(10, 'trip'), stack(does(10, 'trip'), at(shuttle, 66, -84, { scale: 0.6 }))],
};
/** His house at the end of the path, and in the lit window what he thinks of. */
const BRICK = '#E8B79A';
/**
 * x is the middle and y the upper edge. The door, pane(0, -72, 56, 72), thus covers -28 to 28 and
 * ends at 0, on the ground.
 */
const pane = (x: number, y: number, w: number, h: number, colour: string) =>
  cel(roundRect(x - w / 2, y, w, h, 5), colour, { line: 4, inside: line(path`M${x},${y}v${h}`, '#FFFFFF', 5) });
/**
 * The origin is the middle of the foot. The lit window spans y -238 to -138, which the plaza's
 * scale of 0.8 and offset of 304 bring to about 114 to 194, centred near 154. The drop area called
 * window in scene.ts is set at 500,152 to match, so moving or scaling the house means moving that
 * too. The sill is painted after the pillow and covers its lower edge.
 */
const house = stack(
  cel('M-168,-262H168V0H-168z', BRICK),
  cel(roundRect(-182, -276, 364, 22, 5), '#A86B5A', { line: 4.5 }),
  [-112, 112].flatMap((x) => [-232, -150, -70].map((y) => pane(x, y, 62, 52, '#7F8FC4'))),
  pane(0, -72, 56, 72, '#8A5A3C'),
  cel(roundRect(-62, -238, 124, 100, 6), '#FFE58A', { line: 5 }),
  cel('M-62,-238Q-30,-200 -50,-140H-62zM62,-238Q30,-200 50,-140H62z', '#E8677C', { line: 4 }),
  at(pillow(84, '#FFFFFF'), 0, -166),
  cel(roundRect(-72, -142, 144, 14, 5), '#FFF6E3', { line: 4 }),
);
/**
 * House, lamps and bushes come before the lawn, which begins at y 286 and hides their feet: the
 * house ends at 304 and so sinks 18 behind the edge. The path follows on the lawn. Last come the
 * shadows, one for each STAGE entry at that entry's scale, so they follow when a group is moved
 * there.
 */
const plaza = stack(
  at(house, 500, 304, { scale: 0.8 }),
  [236, 322, 678, 764].map((x) => at(streetLamp({ on: true }), x, 286, { scale: 0.5 })),
  [60, 170, 280, 720, 830, 940].map((x, k) => at(bush({ width: 150, colour: k % 2 ? '#4FA85C' : '#5CB85C' }), x, 298)),
  fill('M0,286H1000V780H0z', '#93C97E'),
  line('M0,286H1000', '#5E9A58', 6),
  cel('M446,288H554L800,790H200z', '#EBDCB8', { line: 5 }),
  line('M430,352H570M396,430H604M348,540H652M286,670H714', '#D9C69C', 5),
  Object.values(STAGE).map(([x, y, scale]) => at(groundShadow(104, 20), x, y, { scale })),
);
const moves = ['sway', 'bounce', 'shake'] as const;

/** They have come to fetch him: four, three, two, and the one at the window. */
const HELD: Readonly<Record<number, Drawing>> = {
  0: at(sword, 0, 0, { scale: 1.3 }),
  3: at(diabolo, 0, -20),
  5: prop('folding-hand-fan', 130),
  6: at(back, 0, -40),
  9: prop('kite', 110, { x: 20, y: -70 }),
  10: at(shuttle, 0, -40),
};
/**
 * Columns are 168 apart, rows 132, and each higher row is shifted by half a column: 236, then 320,
 * then 404. Looks 4 and 10 are absent because the scene adds them as actors: one on top at
 * 488,940, which continues the same grid, and one by the ladder.
 */
const PYRAMID: readonly (readonly [i: number, x: number, y: number, more: PersonOptions])[] = [
  [7, 236, 1336, { face: { eyes: 'shut', mouth: 'grit', signs: ['sweat'] } }],
  [2, 404, 1336, { mood: 'laugh' }],
  [1, 572, 1336, { mood: 'shock' }],
  [6, 740, 1336, { face: { mouth: 'grit', signs: ['sweat'] }, look: -1 }],
  [0, 320, 1204, { mood: 'happy', armsDo: ['up', 'hips'] }],
  [8, 488, 1204, { mood: 'laugh' }],
  [5, 656, 1204, { mood: 'smug', armsDo: ['hips', 'up'] }],
  [3, 404, 1072, { mood: 'scared', armsDo: ['up', 'up'], tilt: -12 }],
  [9, 572, 1072, { mood: 'laugh', armsDo: ['hips', 'up'] }],
];
/**
 * Size and grid depend on each other. A raised hand at 50,262 comes to 30,157; the neighbour above
 * stands 84 aside and 132 up, and his foot, 92 * 0.6 = 55 back towards the middle, is at 29,132.
 * The hand thus closes just above it. The guest on top is given the same 0.6 in the scene.
 */
const TALL = 0.6;
/** Feet on two neighbours' shoulders, hands on the ankles of whoever stands above. */
const ASTRIDE = { legsDo: [{ to: [-92, 0] }, { to: [92, 0] }] } as const;
/**
 * Turns one row of the pyramid into a drawing. The order of the spreads counts: the arms reach for
 * ankles unless the row brings its own armsDo, and the shadow is set last, so no row can change
 * it.
 */
const stands = ([i, x, y, more]: (typeof PYRAMID)[number]) => {
  // Looked up by look, not by place in the pyramid. The rows with an armsDo of their own, looks 0,
  // 5, 3 and 9, all have an entry, so none of them raises an empty hand.
  const thing = HELD[i];
  // Splits the ground row at 1336 from the next at 1204. The ground row keeps its normal legs and
  // casts a shadow; the others stand astride. Should the pyramid be moved up or down, this limit
  // has to move with it.
  const isLow = y > 1300;
  // The thing goes to the raised arm, and the first slot counts first: look 3 has both arms up and
  // holds the diabolo in the first, while look 5, with hips and up, holds the fan in the second.
  const isLeft = more.armsDo?.[0] === 'up';
  return at(
    person({
      ...looks[i],
      armsDo: [{ to: [-50, 262] }, { to: [50, 262] }],
      ...(!isLow && ASTRIDE),
      ...(more.armsDo && { holds: isLeft ? [thing, undefined] : [undefined, thing] }),
      ...more,
      shadow: isLow,
    }),
    x,
    y,
    { scale: TALL },
  );
};
/**
 * The wavy upper edge lies near y 662, where the two hands grip it. The lower edge at 800 is
 * deliberately below the clip's end at 778, so no gap opens above the sill.
 */
const QUILT = 'M300,668Q360,650 430,662T570,662T700,668V800H300z';
/**
 * Painted from back to front. Odd brick rows shift by 65, half of the 130 between bricks, and the
 * lowest run under the lawn at 1300. The sleeper's figure is placed at y 920, far below the sill,
 * so he and the quilt are clipped to the window; curtains and sill then cover the clip's edges.
 * The pyramid is drawn from the top row down, so raised hands lie over the ankles they hold. It is
 * copied first because reverse would change the list in place.
 */
const morning = ownScreen(
  BRICK,
  line(
    Array.from({ length: 26 }, (_, row) =>
      [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => path`M${i * 130 + (row % 2) * 65},${400 + row * 38}h58`).join(''),
    ).join(''),
    '#D79F80',
    5,
  ),
  [180, 820].flatMap((x) => [560, 880].map((y) => pane(x, y, 120, 150, '#A9C8EC'))),
  fill('M0,1300H1000V1750H0z', '#93C97E'),
  line('M0,1300H1000', '#5E9A58', 7),
  // Third floor: he has just pulled the quilt up.
  cel(roundRect(290, 452, 420, 330, 12), '#FFE9A8', { line: 7 }),
  clipTo(
    stack(
      at(pillow(230, '#FFFFFF'), 500, 610),
      at(person({ ...LOOKS.chengNuo, outfit: 'pyjamas', mood: 'shock', shadow: false }), 500, 920, { scale: 1.06 }),
      cel(QUILT, '#7FB2E8', {
        inside: stack(
          [340, 420, 500, 580, 660].map((x, k) => prop('crescent-moon', 30, { x, y: 706 + (k % 2) * 40, line: 0 })),
        ),
      }),
      at(grip({ ...LOOKS.chengNuo }), 420, 662),
      at(grip({ ...LOOKS.chengNuo }), 580, 662),
    ),
    roundRect(294, 456, 412, 322, 10),
  ),
  cel('M290,452Q350,560 312,782H290zM710,452Q650,560 688,782H710z', '#E8677C', { line: 5 }),
  cel(roundRect(264, 776, 472, 28, 8), '#FFF6E3', { line: 5 }),
  // Who did not fit in has brought a ladder.
  at(ladder({ height: 520 }), 176, 1340),
  [...PYRAMID].reverse().map(stands),
);

/**
 * Each group yields old and new pictures under its number, and the plain number is the thing
 * itself. Just the new one is rigged with an idle movement, so those still waiting stand still;
 * neighbours in the list alternate between sway and bounce. The top guest shares ASTRIDE with the
 * pyramid to fit the shoulders below. On the banner the outer two reach inwards: 120 * 0.64 brings
 * their hands to x 129 and 175, either side of the sleeper at 152.
 */
export default pictures('f23922', {
  bg: scene(place('park', { time: 'dawn', things: 'none' }), put(plaza, 0, 0)),
  ...Object.fromEntries(
    Object.entries(GROUPS).flatMap(([id, [before, after]], i) => {
      // Position is left to the scene, and size alone is baked in here, as 0.78 for group 41. A
      // group without a STAGE entry would be drawn at 1 instead of failing.
      const [, , scale = 1] = STAGE[id] ?? [];
      return [
        [`old${id}`, at(before, 0, 0, { scale })],
        [`new${id}`, rigOf(at(after, 0, 0, { scale }), { idle: moves[i % 2] ?? 'sway' })],
      ];
    }),
  ),
  nuo: live('chengNuo', {
    back: true,
    turns: 'right',
    mood: 'sleep',
    tilt: 14,
    leans: 7,
    wears: [['backpack', C.blue]],
  }),
  dog: prop('service-dog', 116),
  bench: bench({ width: 190 }),
  morning,
  guest: guest('大爷', { ...looks[4], mood: 'laugh', pose: 'cheer', shadow: false, ...ASTRIDE }),
  late: guest('阿姨', { ...looks[10], pose: 'climb', back: true, turns: 'right', mood: 'laugh', shadow: false }),
  1: at(sword, 0, 0, { turn: 40 }),
  2: at(brush, 0, 0, { turn: 40 }),
  3: whip,
  4: diabolo,
  5: cover,
  6: prop('folding-hand-fan', 92),
  7: back,
  8: pillow(92, C.pink),
  9: folder,
  10: reel,
  41: shuttle,
  banner: card.plain(
    '#9AD0A8',
    [
      person({ ...looks[1], mood: 'laugh', look: 1, armsDo: [undefined, { to: [120, 250] }], shadow: false }),
      52,
      300,
      { scale: 0.64 },
    ],
    [
      person({ ...looks[5], mood: 'happy', look: -1, armsDo: [{ to: [-120, 250] }, undefined], shadow: false }),
      252,
      300,
      { scale: 0.64 },
    ],
    [
      person({
        ...LOOKS.chengNuo,
        face: { eyes: 'half', mouth: 'o', signs: ['zzz'] },
        tilt: 12,
        wears: ['backpack'],
        shadow: false,
      }),
      152,
      312,
      { scale: 0.68 },
    ],
    [prop('folding-hand-fan', 78), 262, 40, { turn: 16 }],
    [shuttle, 40, 40, { scale: 0.8 }],
  ),
});
