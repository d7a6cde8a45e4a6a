/** The living room after a storm, second report. The first one is told from the cat's side. */
import {
  at,
  C,
  carton,
  cat,
  cel,
  clipTo,
  type Drawing,
  dog,
  ellipse,
  fill,
  floorLamp,
  guest,
  INK,
  LOOKS,
  line,
  note,
  ownScene,
  ownScreen,
  path,
  person,
  pictures,
  poster,
  prop,
  puddle,
  rod,
  roundRect,
  slipper,
  sofa,
  stack,
  stillCat,
  torn,
  vase,
  words,
} from '../../../../kit/index.ts';

/**
 * A tuft of stuffing with its middle at x, y. Three of them lie around the cushion of find 7,
 * drawn before it, so that the cushion covers their inner sides.
 */
const fluff = (x: number, y: number, r: number) => cel(ellipse(x, y, r), '#FFFFFF', { line: 3.5, shade: '#D9D3EC' });
/**
 * Each string is one line of writing. Find 1 and the banner share this sheet, so the banner shows
 * the very paper that is looked for.
 */
const report = (text: string[]) => torn(note(text, { width: 92, height: 100 }));

/** The same round hole four times, on one line: nobody has teeth like that. One sees what is behind it. */
const EDGE = 'M-28,-6L-24,-20L-12,-22L-4,-31L8,-25L20,-24L23,-12L31,-2L25,10L24,22L11,23L2,31L-9,25L-21,23L-23,11z';
/**
 * What is behind is clipped to EDGE, which reaches from -28 to 31 across and from -31 to 31 down,
 * so it has to fill at least that much around the origin. The cracks are drawn first and start at
 * the rim, so the hole covers their inner ends. The brown curve along the upper rim gives the hole
 * its thickness.
 */
const hole = (behind: Drawing) =>
  stack(
    line('M-24,-20L-40,-34M20,-24L32,-40M31,-2L48,2M11,23L20,42M-21,23L-34,36M-12,-22L-18,-40', INK, 3.5),
    cel(EDGE, '#FFFFFF', {
      line: 5,
      inside: stack(clipTo(behind, EDGE), line('M-20,-12Q-8,-24 12,-20', '#B98A5A', 5)),
    }),
  );
/**
 * The two colours are those of the wallpaper below, so that the room's own wall seems to show
 * through. Change them in both places. At 60 to every side it is well larger than the hole.
 */
const WALL = stack(fill('M-60,-60H60V60H-60z', '#FFE3B0'), fill('M-14,-60H12V60H-14z', '#FBD79A'));
/**
 * For the window alone: behind the glass there is no wall, and this blue is stronger than the pale
 * one of the pane, so the hole stands out.
 */
const SKY = fill('M-60,-60H60V60H-60z', '#5FBDF0');
/**
 * The hole comes last and sits at the origin, so wherever the picture is hung, the hole is at
 * exactly that point. In the shot that is 642, 768, and the dashed line of the flight passes
 * through it.
 */
const landscape = stack(
  cel(roundRect(-74, -58, 148, 116, 6), '#E8B04A'),
  fill(roundRect(-60, -44, 120, 88, 3), '#A9DDF5'),
  fill('M-60,20Q-20,-20 20,14T60,4V44H-60z', '#7FB069'),
  hole(WALL),
);
/** The tree outside has caught it. */
const pane = stack(
  cel(roundRect(-104, -118, 208, 236, 8), '#FFF9EE'),
  clipTo(
    stack(
      fill('M-90,-104H90V104H-90z', '#DDF3FB'),
      line('M-80,60L-20,-40M-60,90L10,-30M30,90L80,10', '#FFFFFF', 9),
      rod('M50,110Q60,20 30,-30', '#8A5A3C', 16),
      cel('M-40,-60Q-20,-110 40,-90Q110,-100 100,-40Q120,10 60,10Q10,30 -20,0Q-60,-20 -40,-60z', '#5DBB63'),
    ),
    roundRect(-90, -104, 180, 208, 3),
  ),
  line('M0,-104V104M-90,8H90', '#FFF9EE', 11),
  at(hole(SKY), -44, 54),
  cel(roundRect(-120, 112, 240, 18, 5), '#FFF9EE'),
);
/**
 * Lifted by 65, so the hole is 65 above the point where the vase is put. In the shot it is put at
 * 1090, which brings the hole to 1025, where the flight has its second point.
 */
const bust = at(stack(vase(130), hole(WALL)), 0, -65);
/**
 * The origin is at the foot, and the middle of the top is 90 above it. Whoever moves the table has
 * to move the vase along: 614 - 90 = 524 in the room, 1180 - 90 = 1090 in the shot. The leg is
 * drawn first, so that foot and top cover its ends.
 */
const table = stack(
  cel('M-12,-84H12V-6H-12z', '#A8673A'),
  cel(ellipse(0, -4, 52, 13), '#A8673A'),
  cel(ellipse(0, -90, 84, 21), '#D99A57'),
);
/**
 * Serves the low room and the tall shot, which differ in where the floor begins and how far down
 * it goes. The counts are fixed: 14 stripes reach to 1074, enough for a width of 1000, and 9 floor
 * lines start 40 below the wall. With the floor at 480 they run from 520 to 936, past the bottom
 * at 780; at 1090 they end at 1546. The skirting board comes last to hide the seam, and sticks out
 * by 10 on both sides to keep its end lines out of sight.
 */
const wallpaper = (width: number, floor: number, height: number) =>
  stack(
    fill(path`M0,0H${width}V${floor}H0z`, '#FFE3B0'),
    Array.from({ length: 14 }, (_, i) => fill(path`M${i * 80},0h34V${floor}h-34z`, '#FBD79A')),
    fill(path`M0,${floor}H${width}V${height}H0z`, '#C98A6A'),
    Array.from({ length: 9 }, (_, i) => line(path`M0,${floor + 40 + i * 52}H${width}`, '#B5765A', 4)),
    cel(path`M-10,${floor - 18}H${width + 10}V${floor}H-10z`, '#FFF9EE', { line: 5 }),
  );
/**
 * The origin is on the floor and the top at -300: put at 640, it ends at 340, with the potted
 * plant just above. The 11 dark keys stand 24 apart on the white strip, from -118 to 133, and the
 * ledge comes last, over the strip's lower edge.
 */
const piano = stack(
  cel(roundRect(-110, -300, 260, 300, 10), '#7A4632'),
  cel(roundRect(-130, -150, 280, 26, 4), '#FFFFFF'),
  fill(Array.from({ length: 11 }, (_, i) => roundRect(-118 + i * 24, -150, 11, 16, 2)).join(''), '#3D2436'),
  cel(roundRect(-136, -126, 290, 18, 5), '#9A5A3C'),
);
/** The other one has been rewarded. */
const portrait = stack(
  line('M-60,-100L0,-140L60,-100', INK, 4),
  cel(roundRect(-82, -104, 164, 208, 6), '#D9953F'),
  cel(roundRect(-66, -88, 132, 176, 3), '#9ADBD0', { line: 4 }),
  at(stillCat('sit', { mood: 'smug' }), 0, 48, { scale: 0.9 }),
  cel('M-66,46H66V88H-66z', '#E0453A', { line: 4 }),
  at(words('本月优秀', 28, { colour: '#FFE9A0' }), 0, 67),
);

/**
 * Room and shot are built from the same pane, landscape, vase and table, so a change to one of
 * them shows in both. The flight is drawn in the coordinates of the shot: its points 424, 1025 and
 * 536, 894 and 642, 768 are the holes in vase, shade and landscape, and it stops just short of the
 * ball at 738, 654. Move anything there and the line must follow. The pad has the same outline as
 * find 7, which it covers. In find 6 eight prints go round an oval, 45 degrees apart: the third is
 * at 0, 26, turned by 90.
 */
export default pictures('f20918', {
  bg: ownScene(
    wallpaper(1000, 480, 780),
    at(pane, 760, 150, { scale: 0.85 }),
    at(landscape, 612, 270, { scale: 0.8 }),
    at(portrait, 270, 250, { turn: -5 }),
    at(floorLamp({ on: false }), 552, 606),
    at(piano, 880, 640),
    at(table, 470, 614),
    at(bust, 470, 524),
    at(prop('potted-plant', 110), 872, 330),
  ),
  /** He has sat down on it, and looks at what he would rather have. */
  dog: dog('sit', { mood: 'doubt', look: 1 }),
  cat: cat('lie', { mood: 'smug', look: -1 }),
  guard: dog('lie', { mood: 'happy', holds: prop('bone', 74) }),
  plays: dog('sit', { mood: 'laugh', holds: prop('soccer-ball', 62) }),
  boxed: cat('peek', { mood: 'love' }),
  carton: carton({ width: 108, height: 70 }),
  ball: prop('soccer-ball', 56),
  shade: hole(WALL),
  /** Half of a report, pushed into the vase. */
  corner: cel('M-16,16L-22,-22L6,-30L20,-12L14,16z', '#FFFDF4', {
    line: 4,
    inside: line('M-14,-10L10,-16M-12,0L12,-6', '#B9AFC6', 4),
  }),
  pad: cel('M-44,-30Q0,-40 44,-30Q52,0 44,32Q0,42 -44,32Q-52,0 -44,-30z', C.yellow, {
    inside: line('M-30,-16Q0,-24 30,-16M-30,18Q0,26 30,18', '#E0A020', 5),
  }),
  // Nobody but a cat eats that neatly.
  fishbone: stack(
    rod('M-26,0H22', '#FFFFFF', 5, { line: 3 }),
    line('M-14,-10V10M-4,-12V12M6,-10V10', INK, 8),
    line('M-14,-9V9M-4,-11V11M6,-9V9', '#FFFFFF', 4),
    cel('M20,-11Q42,-8 42,0Q42,8 20,11z', '#FFFFFF', { line: 3.5 }),
    cel('M-24,0L-38,-11V11z', '#FFFFFF', { line: 3.5 }),
  ),
  claws: line('M-30,-34L-14,30M-6,-38L6,32M18,-34L28,28', '#D9A066', 8),
  /** One shot, four things; the judges agree for the first time. */
  shot: ownScreen(
    wallpaper(1000, 1090, 1750),
    at(pane, 782, 600, { scale: 1 }),
    at(prop('soccer-ball', 62), 738, 654),
    at(landscape, 642, 768, { scale: 0.9 }),
    at(floorLamp({ on: false }), 536, 1160, { scale: 1.08 }),
    at(table, 424, 1180),
    at(bust, 424, 1090),
    at(sofa({ width: 340, colour: '#4FB0C0' }), -20, 1240),
    at(portrait, 270, 700, { turn: -5, scale: 1.2 }),
  ),
  flight: stack(
    at(hole(WALL), 536, 894),
    line('M412,1124L424,1025L536,894L642,768L716,682', '#FFFFFF', 11, { dash: '2 24' }),
  ),
  kicks: guest('程果', {
    ...LOOKS.chengGuo,
    mood: 'shock',
    look: 1,
    leans: -12,
    armsDo: [{ to: [-110, 190] }, { to: [100, 220] }],
    legsDo: [undefined, { to: [118, 110] }],
  }),
  dog2: dog('reach', { mood: 'smug', look: 1 }),
  cat2: cat('reach', { mood: 'smug', look: 1 }),
  banner: poster(
    '#35BDB2',
    'stripes',
    [stillCat('sit', { animal: 'dog', coat: '#E2B483', mood: 'angry', look: 1 }), 76, 206, { scale: 1.05 }],
    [stillCat('sit', { mood: 'smug', look: -1 }), 232, 206, { scale: 1.05 }],
    [report(['不是', '我']), 152, 92, { scale: 0.9 }],
  ),
  sofa: sofa({ width: 380, colour: '#4FB0C0' }),
  1: report(['报告', '不是我']),
  2: stack(slipper(84, C.pink), line('M-34,-14q8,10 16,0q8,10 16,0', '#FFFFFF', 5)),
  3: stack(
    at(prop('wastebasket', 92), 0, 0, { turn: 96 }),
    prop('fish', 40, { x: 62, y: 18, turn: 30, line: 3 }),
    prop('banana', 38, { x: 84, y: 30, line: 3 }),
  ),
  4: cel('M-130,-8Q-90,-34 -40,-22T60,-26T128,-4L140,22L96,14L70,34L30,20L-20,36L-60,20L-104,34L-138,18z', '#FFF6E3', {
    inside: line('M-140,2Q0,-20 140,4M-90,-30L-98,34M-40,-30L-44,36M30,-30L34,34M84,-24L92,30', '#F2A0A8', 6),
  }),
  5: prop('bone', 74, { turn: -20 }),
  6: stack(
    Array.from({ length: 8 }, (_, i) =>
      prop('paw-prints', 28, {
        x: Math.cos((i * Math.PI) / 4) * 70,
        y: Math.sin((i * Math.PI) / 4) * 26,
        turn: i * 45,
        line: 2.5,
      }),
    ),
  ),
  7: stack(
    fluff(-60, 10, 16),
    fluff(58, 20, 13),
    fluff(40, -26, 11),
    cel('M-44,-30Q0,-40 44,-30Q52,0 44,32Q0,42 -44,32Q-52,0 -44,-30z', C.yellow, {
      inside: fill('M-14,-20L20,-8L6,6L26,24L-10,18z', '#FFFFFF'),
    }),
  ),
  8: stack(
    puddle(190),
    cel('M-78,-14L70,-20L86,24L-90,28z', '#FFFDF4', {
      inside: stack(at(words('晚报', 30), -42, 6), line('M0,-6H66M0,8H70M0,20H74', '#B9AFC6', 5)),
    }),
  ),
  9: stack(prop('hot-beverage', 58), at(note(['请用茶'], { width: 66, height: 42 }), 46, 12)),
  10: stack(cel(ellipse(0, 6, 58, 17), '#FFFFFF', { shade: '#D9D3EC' }), prop('sparkles', 48, { y: -14, line: 3 })),
  11: stack(
    at(
      cel(roundRect(-14, -44, 28, 76, 8), '#43304A', {
        inside: fill(
          [ellipse(0, -28, 6), ellipse(-6, -10, 4), ellipse(6, -10, 4), ellipse(-6, 2, 4), ellipse(6, 2, 4)].join(''),
          '#FF5C6A',
        ),
      }),
      0,
      0,
      { turn: 14 },
    ),
    prop('seedling', 34, { y: -50, line: 3 }),
  ),
  12: at(person({ ...LOOKS.chengGuo, mood: 'shy', pose: 'hold', shadow: false }), 0, 140, { scale: 0.84 }),
});
