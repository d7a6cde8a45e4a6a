/** A snow day in a living room: three fridge boxes on their way to Mars. */

import {
  at,
  bust,
  C,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  slipper,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';
import { potHat } from '../24435/pictures.ts';

/**
 * One description serves the figure in the duel, the rider in `crew` and the head on the banner.
 * Each of them spreads it and adds only its own mood or pose, so a change of hair or outfit here
 * shows in all three.
 */
const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'bun', outfit: 'school', colour: '#FFFFFF' };
/** Three cartons, a nose and two fins, all of cardboard and parcel tape. Origin in its middle. */
const carton = (x: number, mark: string) =>
  stack(
    cel(roundRect(x - 100, -100, 200, 214, 6), '#D9A066', {
      line: 6,
      inside: stack(
        fill(roundRect(x - 100, -14, 200, 20, 0), '#F2DDB0'),
        line(path`M${x + 70},-84v44m-12,-30l12,-14l12,14`, '#A87642', 5),
      ),
    }),
    at(words(mark, 40, { colour: '#A8503A' }), x - 20, 62),
  );
/**
 * Fins and nose come first so that the cartons cover their inner edges. The cartons are 200 wide
 * but stand 196 apart: the left one ends at -96 and the middle one begins at -100, so they overlap
 * by 4 and leave no gap. The porthole is last because it lies on the right carton. The origin is
 * the middle of the whole ship, and the duel, `crew` and the banner each turn or scale it from
 * there.
 */
const ship = stack(
  cel('M-290,-90L-392,-170L-372,-20L-290,10z', '#E8605A', { line: 6 }),
  cel('M-290,110L-400,150L-360,30L-290,20z', '#E8605A', { line: 6 }),
  cel('M292,-100Q420,-70 452,10Q420,90 292,114z', '#E8605A', {
    line: 6,
    inside: fill('M292,-14H460V6H292z', '#F2DDB0'),
  }),
  carton(-196, '冰箱'),
  carton(196, '易碎'),
  carton(0, '火星'),
  cel(ellipse(196, -50, 30), '#BFEBFF', { line: 5, inside: line('M178,-40L204,-66', '#FFFFFF', 7) }),
);
/**
 * The lid reaches from -48 to -30 and the glass begins at -34, so the lid must come after the
 * glass to close over its rim. The three dots are path strings joined with +, which lets one fill
 * colour them together.
 */
const jar = stack(
  cel(roundRect(-30, -34, 60, 76, 14), '#CFEBD6'),
  cel(roundRect(-26, -48, 52, 18, 5), '#B8763A'),
  fill(ellipse(-12, 0, 7) + ellipse(10, 16, 7) + ellipse(12, -14, 6), '#FFD43B'),
);
/**
 * Besides being an answer it is used three times on the tray that `mum` holds. At scale 0.86 a bun
 * is about 38 wide to each side, so those at -40 and 40 nearly touch and the third sits above the
 * gap; a wider bun here would make the lower two run into each other.
 */
const bun = cel('M-44,24Q-46,-34 0,-38Q46,-34 44,24z', '#FFFDF2', { shade: '#E8DFC8' });
const gum = stack(cel(ellipse(0, 0, 40), '#FF9AC0'), fill(ellipse(-14, -14, 9), '#FFFFFF'));
/**
 * The fold runs from the tip at 46,-34 to the notch at 0,14. Both are corners of the outline, so
 * whoever moves one of these corners has to move the end of the line too.
 */
const plane = cel('M-46,10L46,-34L14,36L0,14z', '#FFFFFF', { inside: line('M46,-34L0,14', '#B9AFC6', 5) });
/**
 * The stripes stop at -22 and 22 while the trunk goes from -24 to 24, so they keep clear of its
 * outline.
 */
const sweater = cel('M-22,-34H22L46,-14L36,8L24,0V40H-24V0L-36,8L-46,-14z', '#E8605A', {
  inside: line('M-22,10H22M-22,24H22', '#FFE0A8', 6),
});
const chalk = cel(roundRect(-42, -12, 84, 24, 10), '#FFFFFF');
/**
 * One size for the ready-made answers, so that four replies side by side look alike. The ones
 * drawn by hand are kept near it: the bun is 88 wide, the gum 80, the chalk 84.
 */
const P = (name: string) => prop(name, 84);

/** The same things hang and stand there in the room and in space: a lamp on its cord, a bowl on its plate, slippers by the rug. */
const lamp = (isMoon: boolean) =>
  at(
    stack(
      line('M0,-198V-80', INK, 6),
      cel(ellipse(0, 0, 76), isMoon ? '#FFE58A' : '#FFFBEF', {
        line: 6,
        inside: isMoon
          ? fill(ellipse(-28, -20, 17) + ellipse(22, 28, 22) + ellipse(26, -34, 10), '#E8C25A')
          : line('M-78,-28Q0,-8 78,-28M-78,30Q0,50 78,30', '#E2D6C0', 5),
      }),
    ),
    784,
    178,
  );
/**
 * The place is part of the drawing. At y 156 the plate reaches down to 176, just above the shelf
 * that `room` draws at 178, and `space` has the bowl at the same point without a shelf. In
 * `flight` the shift is added to this place: 222 + 34 and 156 + 422 put it at 256,578.
 */
const bowl = at(
  stack(
    cel(ellipse(0, 0, 92, 20), '#F2B75A', { line: 5 }),
    cel('M-56,-26Q0,-46 56,-26Q50,28 0,30Q-50,28 -56,-26z', '#E8704A', {
      line: 5,
      inside: line('M-62,-10Q0,6 62,-10', '#FFD98A', 9),
    }),
  ),
  222,
  156,
);
/**
 * Each pair stands between two white lines, 54 to either side of its middle. For 300 the lines are
 * at 246 and 354 and the slippers at 276 and 324. The first pair is blue, the second red. The
 * result is a list, which the scenes take as a single argument.
 */
const parked = [300, 420].map((x, i) =>
  stack(
    line(path`M${x - 54},764V716M${x + 54},764V716`, '#FFFFFF', 6),
    [-24, 24].map((dx) => at(slipper(44, i ? C.red : C.blue), x + dx, 740)),
  ),
);
/**
 * The lower corners lie at -40 and 1040, outside a scene 1000 wide, so the outline of the ends is
 * out of sight. The curve peaks at 680, halfway between its ends at 800 and its control point at
 * 560, which leaves the slippers at 740 on the rug. Only the colour differs between room and
 * space.
 */
const rug = (colour: string) =>
  cel('M-40,800Q500,560 1040,800z', colour, { line: 6, inside: line('M-20,826Q500,590 1020,826', '#FFFFFF', 8) });
/**
 * Painted from back to front: the bowl has to follow the shelf, and the slippers the rug. The rain
 * is scattered by remainders instead of chance, so it falls the same way each time: drop 4 starts
 * at 434 + 188 % 180 = 442 and 124 + 124 % 120 = 128. The remainders also keep the drops within
 * the pane, from 422 to 622 across and 114 to 278 down.
 */
const room = ownScene(
  fill('M0,0H1000V800H0z', '#BFE0D8'),
  line(Array.from({ length: 12 }, (_, i) => path`M${i * 90 + 10},0V560`).join(''), '#AAD2C9', 14),
  fill('M0,556H1000V800H0z', '#D99E68'),
  line('M0,556H1000', INK, 6),
  // Rain at the window, and no school
  cel(roundRect(404, 96, 236, 200, 8), '#FFFFFF', { line: 6 }),
  fill(roundRect(422, 114, 200, 164, 3), gradient(['#7E97BE', '#A9BCD6'])),
  line(
    Array.from({ length: 16 }, (_, i) => path`M${434 + ((i * 47) % 180)},${124 + ((i * 31) % 120)}l-8,22`).join(''),
    '#E4F2FF',
    5,
  ),
  line('M522,114V278', '#FFFFFF', 10),
  // The sofa is the launching pad.
  cel(roundRect(-90, 330, 380, 250, 40), '#4E9AA8', { line: 6 }),
  cel(roundRect(-90, 450, 400, 150, 26), '#62B3BF', { line: 6 }),
  cel(roundRect(132, 178, 184, 16, 4), '#A8673A', { line: 5 }),
  bowl,
  lamp(false),
  rug('#7FA3E0'),
  parked,
);
/** Out there, where no sockets are. */
const space = ownScene(
  fill('M0,0h1000v800h-1000z', gradient(['#171A4A', '#43307E'])),
  fill(
    Array.from({ length: 70 }, (_, i) => ellipse((i * 151) % 1000, (i * 89) % 780, 2 + (i % 4))).join(''),
    '#FFF6D0',
  ),
  bowl,
  lamp(true),
  rug('#B5533F'),
  parked,
);

/** Off they go, with everything that needs no socket. */
const crew = stack(
  [-50, 0, 50].map((y, i) => prop('fire', i === 1 ? 190 : 130, { x: i === 1 ? -410 : -380, y, turn: -90 })),
  [prop('loudspeaker', 130, { x: -236, y: -130, turn: -10 }), prop('rooster', 150, { x: -138, y: -160 })],
  at(bust({ ...GIRL, mood: 'laugh', armsDo: ['up', 'hips'] }), 10, -92, { scale: 1.1 }),
  at(bust({ ...LOOKS.chengGuo, mood: 'happy' }), 196, -92, { scale: 1.1 }),
  at(potHat, 196, -250, { scale: 1.1 }),
  ship,
);
/**
 * A tall screen of 1000 by 1750, with lamp and bowl shifted from their places in the room. The
 * open door leaf shares the edge at x 814 with the bright doorway, so the two must be moved
 * together. The crew comes last and flies in front of everything.
 */
const flight = ownScreen(
  fill('M0,0h1000v1750h-1000z', gradient(['#171A4A', '#5A3A96'])),
  specks(90, 1000, 1300, { colour: '#FFF6D0' }),
  at(lamp(true), -56, 380),
  at(bowl, 34, 422),
  cel('M-40,1360Q500,1080 1040,1360V1800H-40z', '#B5533F', {
    line: 6,
    inside: line('M-20,1400Q500,1120 1020,1400', '#FFFFFF', 8),
  }),
  // The door of the living room is still open.
  cel(roundRect(628, 930, 204, 392, 6), '#A8673A', { line: 6 }),
  cel('M646,948H814V1316H646z', '#FFE9B8', { inside: fill('M640,1240H820V1320H640z', '#D99E68') }),
  cel('M814,948L868,976V1346L814,1316z', '#C98A4E', { inside: fill(ellipse(856, 1150, 6), '#FFD43B') }),
  at(crew, 500, 890, { turn: -30, scale: 0.86 }),
);

/** Drawn on the box with felt pens: everything but a brake. */
const dashboard = stack(
  cel(roundRect(-190, -110, 380, 220, 16), '#D9A066', {
    inside: stack(line('M-190,70H190', '#B07E48', 5), fill(roundRect(-40, -112, 80, 20, 3), '#F2DDB0')),
  }),
  prop('joystick', 84, { x: -124, y: -34 }),
  prop('control-knobs', 84, { x: -20, y: -34 }),
  at(words('油门', 26, { colour: '#3D2436' }), -124, 44),
  at(words('音量', 26, { colour: '#3D2436' }), -20, 44),
  cel(ellipse(110, -34, 52), '#FFFDF2', { inside: line('M110,-34L144,-62', '#E0342A', 7) }),
  at(words('很快', 26, { colour: '#E0342A' }), 110, 44),
  at(words('刹车：没画', 26, { colour: '#3D2436' }), 0, 88),
);
/** The sky through the porthole: a road that forks at four stars. */
const stars = stack(
  cel(roundRect(-190, -120, 380, 240, 100), '#171A4A', {
    inside: stack(
      line('M0,120V40Q0,0 -110,-30M0,40Q10,0 110,-30M0,40V-60', '#8FA3E8', 9, { opacity: 0.7 }),
      fill([-150, -80, -20, 60, 140].map((x, i) => ellipse(x, ((i * 61) % 150) - 70, 3)).join(''), '#FFFFFF'),
    ),
  }),
  prop('full-moon', 62, { x: -124, y: -36 }),
  prop('star', 56, { x: -42, y: -74 }),
  prop('glowing-star', 60, { x: 44, y: -74 }),
  prop('sparkles', 56, { x: 126, y: -36 }),
  at(words('火星？', 30, { colour: '#FFFFFF' }), 0, 84),
);

/**
 * The scene and the rules find pictures by these keys. A number with a letter is a question and
 * one of its four replies, from 1a to 13d; 2a to 12a appear again as cargo. The moods in `head`
 * are picked by position through the digits of `looks` in index.ts, so new ones belong at the end.
 * `cord` is drawn in scene coordinates and has to be placed at 0,0. The cable of `tv` is drawn
 * twice, 12 wide and then 6, which leaves a dark rim of 3 on each side.
 */
export default pictures('f24286', {
  dashboard,
  stars,
  space,
  bg: room,
  role: rival('安静', { ...GIRL, pose: 'hips', look: 1 }, { head: ['smug', 'doubt', 'wink', 'shock'] }),
  boy: rival(
    'chengGuo',
    { pose: 'hold', look: -1 },
    { head: ['happy', 'shock', 'smug', 'scared'] },
    { pot: ['hair', false, at(potHat, 0, 4)] },
  ),
  ship: at(ship, 0, 0, { turn: -13 }),
  // It would like to come along.
  tv: stack(
    line('M50,-20Q110,10 60,26T-40,20', INK, 12),
    line('M50,-20Q110,10 60,26T-40,20', '#6A6684', 6),
    prop('electric-plug', 52, { x: -64, y: 18, turn: 60 }),
    prop('television', 124, { y: -56 }),
  ),
  flight,
  mum: live('yanLi', {
    mood: 'shock',
    look: -1,
    pose: 'hold',
    holds: [
      undefined,
      at(
        stack(
          [-40, 40, 0].map((x, i) => at(bun, x, i === 2 ? -58 : -18, { scale: 0.86 })),
          cel(ellipse(0, 8, 104, 17), '#7CC7E8'),
        ),
        -40,
        -20,
      ),
    ],
  }),
  plug: P('electric-plug'),
  /** From the wall of the living room to the nose of the ship. */
  cord: stack(
    cel(roundRect(732, 392, 70, 74, 10), '#FFFDF2', { line: 5 }),
    rod('M767,440Q806,520 760,548T694,528', '#E0342A', 11, { line: 4 }),
    at(prop('electric-plug', 56), 767, 428, { turn: 180 }),
    cel(ellipse(692, 528, 17), '#FFD43B', { line: 5 }),
  ),
  '1a': at(potHat, -14, 4, { scale: 0.6 }),
  '1b': P('headphone'),
  '1c': P('television'),
  '1d': P('watermelon'),
  '2a': jar,
  '2b': P('light-bulb'),
  '2c': P('mobile-phone'),
  '2d': P('candle'),
  '3a': bun,
  '3b': P('soft-ice-cream'),
  '3c': P('popcorn'),
  '3d': P('ice'),
  '4a': gum,
  '4b': P('electric-plug'),
  '4c': P('printer'),
  '4d': P('magnet'),
  '5a': sweater,
  '5b': P('bed'),
  '5c': P('shower'),
  '5d': P('hot-pepper'),
  '6a': P('rooster'),
  '6b': P('mobile-phone'),
  '6c': P('television'),
  '6d': P('hourglass-not-done'),
  '7a': plane,
  '7b': P('telephone'),
  '7c': P('fax-machine'),
  '7d': P('envelope'),
  '8a': P('loudspeaker'),
  '8b': P('accordion'),
  '8c': P('balloon'),
  '8d': P('cactus'),
  '9a': P('dumpling'),
  '9b': P('shallow-pan-of-food'),
  '9c': P('teapot'),
  '9d': P('cup-with-straw'),
  '10a': chalk,
  '10b': P('compass'),
  '10c': P('world-map'),
  '10d': P('bread'),
  '11a': slipper(80, C.blue),
  '11b': P('joystick'),
  '11c': P('control-knobs'),
  '11d': P('electric-plug'),
  '12a': P('full-moon'),
  '12b': P('star'),
  '12c': P('glowing-star'),
  '12d': P('sparkles'),
  '13a': P('teddy-bear'),
  '13b': P('robot'),
  '13c': P('cat-face'),
  '13d': P('tropical-fish'),
  banner: poster(
    '#E8704A',
    'night',
    [ship, 146, 150, { scale: 0.44, turn: -8 }],
    [head({ ...GIRL, mood: 'smug' }), 112, 60, { scale: 0.66 }],
    [head({ ...LOOKS.chengGuo, mood: 'happy' }), 188, 64, { scale: 0.62 }],
  ),
});
