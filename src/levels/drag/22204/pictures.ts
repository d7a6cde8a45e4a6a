/** Grandpa's bicycle in twelve pieces, a photograph of all of it, and grandpa asleep beside it. */
import {
  at,
  C,
  card,
  cast,
  cel,
  centred,
  ellipse,
  fill,
  groundShadow,
  INK,
  line,
  live,
  onFeet,
  ownScreen,
  path,
  photo,
  pictures,
  polygon,
  prop,
  rays,
  rod,
  roundRect,
  stack,
  stillCat,
  toolbox,
  traced,
  WOOD,
  window,
  words,
} from '../../../../kit/index.ts';

/**
 * Drawn with the rear axle at -155,0 and the front one at 155,0. The other joints are fixed points
 * too: the pedals go on at -28,8 and the saddle just above the tube that ends at -67,-142. Moving
 * a joint here means moving the matching part in bicycleOn and in the scene.
 */
const frame = stack(
  rod('M-155,0L-28,8L110,-96M-155,0L-60,-118L-28,8M-60,-118L100,-126M-60,-118L-67,-142', C.orange, 11),
  rod('M98,-146L110,-96L155,0', C.orange, 11),
);
/**
 * The hub is at 0,0, so placing the wheel at an axle needs no further offset. The spokes come
 * first, and the rim and hub then cover their ends and their crossing.
 */
const wheel = stack(
  line(
    Array.from({ length: 8 }, (_, i) => {
      // Half a turn is enough, because a line through the hub makes two spokes: eight lines give
      // sixteen. For i = 4 the angle is a quarter turn, and the line runs upright from -80 to 80.
      const a = (i * Math.PI) / 8;
      return path`M${-80 * Math.cos(a)},${-80 * Math.sin(a)}L${80 * Math.cos(a)},${80 * Math.sin(a)}`;
    }).join(''),
    '#A79DB8',
    3.5,
  ),
  rod(ellipse(0, 0, 84), '#6E6484', 11),
  line(ellipse(0, 0, 75), '#E9E4F2', 4),
  cel(ellipse(0, 0, 11), C.grey),
);
const pedals = stack(
  rod('M-26,30L26,-30', '#B9AFC6', 7),
  cel(ellipse(0, 0, 25), '#D9D3E6', { inside: line(ellipse(0, 0, 13), INK, 4) }),
  cel(roundRect(-52, 26, 44, 15, 5), '#5A4A6E'),
  cel(roundRect(8, -41, 44, 15, 5), '#5A4A6E'),
);
/**
 * The same outline is drawn twice. The ink is 14 wide and the dashes on it 7, which leaves 3.5 of
 * dark on either side and dark gaps between the links. A change to one path has to be made in the
 * other.
 */
const chain = stack(
  line('M-63,-15L60,-24A20,24 0 0 1 60,24L-63,15A14,15 0 0 1 -63,-15z', INK, 14),
  line('M-63,-15L60,-24A20,24 0 0 1 60,24L-63,15A14,15 0 0 1 -63,-15z', '#D9D3E6', 7, { dash: '6 11' }),
);
/**
 * The arc has radius 108 about a point close to the hub, so it clears the wheel's rim of 84. It
 * reaches from about -108 to -62 in height. The middle of that is -85, the height at which
 * bicycleOn puts the centred drawing to bring it back round the rear wheel.
 */
const guard = rod('M-88,-62A108,108 0 0 1 88,-62', C.red, 14);
const bar = stack(
  rod('M34,26L26,-10Q22,-24 4,-22L-30,-18', '#D9D3E6', 9),
  cel('M-52,-26Q-56,-14 -48,-8L-18,-11V-29z', '#5A4A6E'),
);
const saddle = cel('M-50,-6Q-54,-26 -26,-22Q12,-20 54,-12Q58,0 32,2Q4,4 -10,16Q-44,20 -50,-6z', '#8A4E32');
/** Somebody has slept in it: a cushion, and a paw on its front. */
const basket = stack(
  cel(roundRect(-50, -44, 100, 26, 12), '#8FDDF5'),
  cel(polygon([-60, -30], [60, -30], [48, 36], [-48, 36]), '#E3B068', {
    inside: line('M-70,-12H70M-70,8H70M-70,28H70M-30,-40L-24,40M0,-40V40M30,-40L24,40', '#B57E3E', 5),
  }),
  prop('paw-prints', 44, { y: 2 }),
);
const pump = stack(
  cel(roundRect(-62, -9, 96, 18, 6), C.yellow, { line: 4 }),
  line('M34,0H54', INK, 8),
  cel(roundRect(50, -15, 13, 30, 5), '#5A4A6E', { line: 4 }),
);
/**
 * The origin is on the ground between the runners, and the seat is about 100 above it. The back
 * comes before the front rail, so the rail lies over its lower edge.
 */
const rocker = stack(
  groundShadow(190, 22),
  rod('M-58,-10L-48,-100M58,-10L48,-100', WOOD.rail),
  rod('M-96,-26Q0,26 96,-26', WOOD.rail, 13),
  cel(roundRect(-66, -300, 132, 200, 30), WOOD.cabinet, {
    inside: line('M-36,-290V-90M0,-290V-90M36,-290V-90', WOOD.dark, 8),
  }),
  cel(roundRect(-74, -118, 148, 26, 10), WOOD.rail),
);
/** The twelfth part is the only golden one. */
const screw = stack(
  cel(roundRect(-9, -4, 18, 46, 6), '#E8A21C', {
    inside: line('M-12,12L12,6M-12,24L12,18M-12,36L12,30', '#9C5F12', 4),
  }),
  cel('M-27,2Q-29,-26 0,-28Q29,-26 27,2z', C.yellow, { inside: line('M0,-34V-14', '#9C5F12', 7) }),
);
const disc = cel(ellipse(0, 0, 92), C.grey);
/**
 * The keys are the piece ids that the scene and the rules use. Parts 1 and 12 are the same
 * drawing, which is why the scene can treat them as equal. bicycleOn takes 9, 10 and 11 from here,
 * so this table has to exist before portrait calls it. The basket and the screw, 8 and 2, have no
 * place in bicycleOn.
 */
const parts = {
  1: wheel,
  2: centred(screw),
  3: saddle,
  4: centred(bar),
  5: pedals,
  6: chain,
  7: centred(guard),
  8: basket,
  9: prop('bicycle-bell', 50),
  10: prop('locked', 54),
  11: at(pump, 0, 0, { turn: -3 }),
  12: wheel,
};
/** All of it together again, its axles at 0; or all but a wheel. */
const bicycleOn = (wheels: 1 | 2) =>
  stack(
    at(wheel, -155, 0),
    wheels > 1 && at(wheel, 155, 0),
    at(centred(guard), -155, -85),
    at(chain, -91, 4),
    frame,
    at(pedals, -28, 8),
    at(saddle, -68, -152),
    at(centred(bar), 78, -160),
    at(parts[9], 52, -196),
    at(parts[10], -46, -56),
    at(parts[11], 30, -94),
  );
const tools = (open: boolean) => stack(groundShadow(180, 20), onFeet(toolbox({ open })));

/** Grandpa and his bicycle when both were new. He has hung it so that it is straight for whoever sits in that chair. */
const LEAN = 10;
/**
 * Drawn once and hung in both rooms with the same LEAN; just the scale differs, 1.22 in the yard
 * and 1.15 at the end.
 */
const portrait = photo(
  stack(cast('grandpa', { armsDo: ['hips', 'wave'], mood: 'happy' }), at(bicycleOn(2), -6, -78, { scale: 0.9 })),
  { width: 210, height: 220 },
);
/**
 * Everything hangs on the floor's height: the wall ends there, and the joints between the boards
 * are measured down from it. With a floor of 1010 the cross lines lie at 1130 and 1270. The things
 * are drawn last, so they stand in front of wall and boards, and their own coordinates do not
 * follow the floor.
 */
const room = (floor: number, ...things: Parameters<typeof stack>) =>
  ownScreen(
    fill(path`M0,0H1000V${floor}H0z`, '#7DB3A6'),
    Array.from({ length: 10 }, (_, i) => fill(path`M${i * 100 + 20},0h50V${floor}h-50z`, '#72A89B')),
    fill(path`M0,${floor}H1000V1750H0z`, '#B9A3C9'),
    line(path`M0,${floor}H1000`, '#8F7AA6', 9),
    line(
      path`M0,${floor + 120}H1000M0,${floor + 260}H1000M200,${floor}l-80,120M520,${floor}l-10,120M820,${floor}l70,120M320,${floor + 120}l-70,140M700,${floor + 120}l40,140`,
      '#A68FB8',
      6,
    ),
    things,
  );
/**
 * The cat and the cactus stand at 690, which is 100 below the window's middle; in mending the cat
 * keeps the same distance with 660 and 560. Move the window and they must move with it, as must
 * the spot for piece 8 in the scene.
 */
const yard = room(
  1010,
  cel(ellipse(410, 1128, 310, 52), '#E9A0A8', { inside: line(ellipse(410, 1128, 276, 38), '#FFE3D6', 7) }),
  at(window({ width: 250, height: 190 }), 300, 590),
  at(onFeet(stillCat()), 250, 690),
  at(onFeet(prop('cactus', 70)), 370, 690),
  at(portrait, 690, 590, { turn: LEAN, scale: 1.22 }),
);
/** Now the chair is straight, and grandpa's portrait is not. */
const mending = room(
  1060,
  at(window({ width: 250, height: 190 }), 304, 560),
  at(onFeet(stillCat()), 300, 660),
  at(basket, 300, 640),
  line('M640,470L680,436L730,486', INK, 5),
  at(portrait, 690, 590, { turn: LEAN, scale: 1.15 }),
  fill(ellipse(420, 1172, 200, 16), '#9A84AE'),
);
/** All of it is there again. Origin at the rear axle. */
const mended = at(bicycleOn(2), 155, 0);
/** The boy's own names for what he has taken apart, on notes that stick to the wall and to the frame. */
const noted = (text: string, x: number, y: number, turn: number) =>
  at(
    stack(
      cel(roundRect(-text.length * 17 - 9, -23, text.length * 34 + 18, 46, 4), '#FFE26B', { line: 3.5 }),
      words(text, 31),
    ),
    x,
    y,
    { turn },
  );
/** It stands on what he has learnt from. */
const learnt = stack(
  at(
    cel(roundRect(-62, 66, 124, 26, 5), '#3F86D0', { line: 4.5, inside: fill('M-70,74H50V84H-70z', '#FFF6E3') }),
    -28,
    0,
  ),
  at(
    cel(roundRect(-52, 42, 112, 24, 5), '#E0453A', { line: 4.5, inside: fill('M-40,49H70V59H-40z', '#FFF6E3') }),
    -34,
    0,
  ),
  at(
    cel(roundRect(-50, 18, 104, 24, 5), '#4E9A4A', { line: 4.5, inside: fill('M-60,25H44V35H-60z', '#FFF6E3') }),
    -26,
    0,
  ),
);

/**
 * The names here are what the scene and the rules ask for. There has to be a tag picture for each
 * id in TAGGED, and the tags are drawn in the frame's coordinates, because the scene stands them
 * on the same point as the frame. The books lie under the frame within one picture. The mended
 * bicycle is turned about its rear axle, so at the scene's scale of 0.8 its front axle comes 248
 * to the left of where it is placed.
 */
export default pictures('f22204', {
  bg: yard,
  third: stack(
    traced(at(disc, 0, 0, { scale: 0.62 }), '#FFFFFF', 6),
    at(words('想加', 32, { colour: '#FFFFFF' }), 0, 0),
  ),
  melon: prop('watermelon', 84),
  // Tied to where they belong; each goes when its part is on.
  tag3: stack(line('M-84,-170L-66,-138', '#FFF6E3', 5), noted('屁股', -84, -180, 5)),
  tag5: noted('鞋', -22, 20, -4),
  tag6: noted('牙', -100, 4, 6),
  tag7: stack(line('M-180,-94Q-186,-40 -152,-4', '#FFF6E3', 5), noted('裙子', -180, -104, -6)),
  tag9: stack(line('M34,-206L94,-150', '#FFF6E3', 5), noted('耳朵', 18, -212, -5)),
  tag11: noted('肚子', 26, -84, 4),
  ...parts,
  hole: cel(ellipse(0, 0, 11), '#4A2A4A', { line: 4 }),
  frame: stack(learnt, frame),
  rocker,
  asleep: live('grandpa', { pose: 'sit', mood: 'sleep', tilt: 10, shadow: false }),
  mending,
  level: rocker,
  screwed: stack(rays(120), screw),
  mended: at(mended, 0, 0, { flip: true }),
  glad: live('grandpa', { pose: 'sit', armsDo: ['up', 'up'], mood: 'laugh', shadow: false }),
  rider: live('chengGuo', { side: 'left', pose: 'ride', mood: 'happy', wears: ['soot'], shadow: false }),
  chengGuo: live('chengGuo', { armsDo: ['hips', { to: 'mouth' }], mood: 'scared', look: 1, wears: ['soot'] }),
  pile: tools(false),
  pileOpen: tools(true),
  banner: card.plain(
    card.ground('floor', '#9FCBD9'),
    [wheel, 48, 118, { scale: 0.8 }],
    [cast('chengGuo', { pose: 'floor', mood: 'happy', wears: ['soot'] }), 150, 176, { scale: 0.72 }],
    [wheel, 262, 66, { scale: 0.7 }],
    [saddle, 232, 150, { scale: 0.8, turn: 14 }],
    [screw, 88, 160, { turn: 74, scale: 0.66 }],
    [prop('wrench', 54), 92, 40],
  ),
});
