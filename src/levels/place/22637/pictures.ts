/** A vacant plot at the end of the lane, six in the morning; the rooster has not got up. */
import {
  at,
  C,
  card,
  cel,
  creature,
  type Drawing,
  digger,
  ellipse,
  fill,
  LOOKS,
  line,
  live,
  monitor,
  onFeet,
  type PersonOptions,
  pail,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rigOf,
  rods,
  roll,
  roundRect,
  rubble,
  scene,
  sheets,
  sofa,
  stack,
  tooling,
  words,
} from '../../../../kit/index.ts';

const W = 190;
const box_ = (colour: string, inside?: Drawing): Drawing => cel(roundRect(-W, -230, 2 * W, 250, 5), colour, { inside });
const posts = [-170, -58, 58, 170];

/** Outside, in the order of building. */
const OUTSIDE: Readonly<Record<number, Drawing>> = {
  54: cel(path`M${-W - 20},-4H${W + 20}L${W},40H${-W}z`, '#7A5238'),
  39: stack(
    line('M-184,4H184M-178,22H178', '#3D2436', 11),
    line('M-184,4H184M-178,22H178', '#C8805A', 5),
    line('M-150,-4V34M-90,-4V34M-30,-4V34M30,-4V34M90,-4V34M150,-4V34', '#C8805A', 5),
  ),
  41: stack(posts.map((x) => cel(roundRect(x - 11, -220, 22, 240, 3), '#D9A066'))),
  38: stack(
    [-180, -110, -40].map((y) =>
      line(path`M-180,${y}q20,-12 40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0`, '#57537A', 4),
    ),
  ),
  40: stack(
    [-1, 1].map((d) =>
      cel(roundRect(d * 114 - 60, -210, 120, 220, 4), '#E8C08A', {
        inside: line(path`M${d * 114 - 20},-220V20M${d * 114 + 20},-220V20`, '#B98A52', 4),
      }),
    ),
  ),
  31: box_('#B9B4C8', line('M-190,-150H190M-190,-70H190', '#97919F', 4)),
  48: box_(
    '#C8704A',
    line(Array.from({ length: 8 }, (_, r) => path`M-200,${-210 + r * 30}H200`).join(''), '#F2C9A8', 4),
  ),
  42: cel('M-232,-220Q-190,-240 -150,-300H150Q190,-240 232,-220z', '#8E4BA8', {
    inside: line('M-150,-280H150M-180,-250H180', '#6E3488', 6),
  }),
  49: box_(
    '#F7B8CE',
    stack(
      fill('M-200,-30H200V40H-200z', '#FFE07A'),
      [-110, 110].map((x) =>
        stack(cel(ellipse(x, -130, 40), '#BFE8F8'), line(path`M${x - 40},-130h80M${x},-170v80`, '#FFFFFF', 6)),
      ),
      cel(roundRect(-40, -120, 80, 140, 30), '#C8364A'),
    ),
  ),
  44: stack(
    cel(roundRect(-120, -262, 240, 52, 9), '#FFF6E3'),
    at(words('致敬何老师', 38, { colour: C.red }), 0, -235),
    prop('microphone', 56, { x: 0, y: -300 }),
  ),
  50: stack(
    [-206, 206].map((x) =>
      stack(
        line(path`M${x},-200V-40`, '#8A5A3C', 4),
        [0, 1, 2, 3, 4].flatMap((i) =>
          [-8, 8].map((d) => cel(roundRect(x + d - 7, -180 + i * 28, 14, 20, 3), C.red, { line: 3 })),
        ),
      ),
    ),
  ),
};

const wallDots = Array.from({ length: 40 }, (_, i) => ellipse(-280 + (i % 10) * 62, -330 + Math.floor(i / 10) * 74, 6));

/** Inside; the back wall is 640 wide. */
const INSIDE: Readonly<Record<number, Drawing>> = {
  37: fill(wallDots.join(''), '#5A4A6E'),
  43: stack(
    line(Array.from({ length: 9 }, (_, i) => path`M${-300 + i * 75},-360V-70`).join(''), '#3D2436', 13),
    line(Array.from({ length: 9 }, (_, i) => path`M${-300 + i * 75},-360V-70`).join(''), '#C9C3D6', 6),
  ),
  45: cel(roundRect(-316, -364, 632, 300, 6), '#F2D9A8', { inside: fill(wallDots.join(''), '#D9B87A') }),
  47: cel('M-316,-64H316L360,90H-360z', '#B5713F', {
    inside: line('M-200,-64L-230,90M-70,-64L-80,90M70,-64L80,90M200,-64L230,90', '#8F5530', 5),
  }),
  56: cel(roundRect(-316, -364, 632, 300, 6), '#8E4BA8', {
    inside: stack(
      Array.from({ length: 18 }, (_, i) =>
        prop('hibiscus', 44, { x: -270 + (i % 6) * 108, y: -320 + Math.floor(i / 6) * 90, line: 3 }),
      ),
    ),
  }),
  36: stack(line('M0,-372V-330', '#3D2436', 5), prop('mirror-ball', 92, { y: -290 })),
  34: stack(
    [-1, 1].map((d) =>
      stack(
        cel(roundRect(d * 236 - 42, -190, 84, 150, 8), '#43365C'),
        cel(ellipse(d * 236, -80, 28), '#C9C3D6'),
        cel(ellipse(d * 236, -150, 17), '#C9C3D6'),
      ),
    ),
  ),
  33: stack(
    cel(roundRect(-130, -230, 260, 140, 10), '#43365C'),
    cel(roundRect(-118, -218, 236, 116, 5), '#3F8FD8'),
    at(words('啊——啊——', 38, { colour: '#FFFFFF' }), 0, -160),
  ),
  46: at(sofa({ width: 260, colour: C.pink }), 0, 60),
  35: stack(
    cel(roundRect(-70, 46, 140, 14, 6), '#8A5A3C'),
    [-36, 0, 36].map((x, i) => prop(['watermelon', 'pineapple', 'grapes'][i] ?? 'grapes', 40, { x, y: 26 })),
  ),
  32: stack(line('M150,70V-70', '#3D2436', 11), line('M150,70V-70', '#C9C3D6', 5)),
};

/** The way in: shut and lit from behind, then open. */
const frame = (colour: string, inside: Drawing) =>
  stack(
    fill(ellipse(0, -54, 96, 104), '#FFF3B8', { opacity: 0.75 }),
    cel(roundRect(-50, -130, 100, 150, 36), '#FFF6E3'),
    cel(roundRect(-39, -118, 78, 138, 28), colour, { inside }),
  );
const shutDoor = frame(
  '#C8364A',
  stack(
    line(roundRect(-24, -98, 48, 44, 12) + roundRect(-24, -40, 48, 44, 8), '#9E2438', 5),
    fill(ellipse(26, -46, 6), C.yellow),
  ),
);
const openDoor = stack(
  frame('#FFD95A', fill('M-39,20L-10,-8H10L39,20z', '#FFF3B8')),
  cel('M-39,-92Q-66,-100 -84,-84V40L-39,20z', '#C8364A'),
  cel(ellipse(-74, -26, 6), C.yellow, { line: 3 }),
);

const whole = stack([54, 48, 42, 49, 44].map((id) => OUTSIDE[id] ?? stack()));
const tools: Readonly<Record<number, Drawing>> = {
  54: digger(122),
  39: rods(),
  41: rods('#D9A066', 12),
  38: stack(
    line(ellipse(0, 0, 32, 28), '#3D2436', 15),
    line(ellipse(0, 0, 32, 28), '#8F89A3', 8),
    line('M24,18L50,40', '#57537A', 5),
  ),
  40: sheets('#E8C08A'),
  31: pail('#B9B4C8'),
  48: prop('brick', 90),
  42: at(OUTSIDE[42] ?? stack(), 0, 0, { scale: 0.24 }),
  49: prop('paintbrush', 88),
  44: at(OUTSIDE[44] ?? stack(), 0, 0, { scale: 0.4 }),
  50: prop('firecracker', 84),
  37: stack(cel('M-40,-18H14V12H-12L-16,44H-38L-34,12H-40z', C.orange), cel('M14,-10H40L52,-3L40,4H14z', '#C9C3D6')),
  43: stack(
    line('M-30,-40V40M0,-40V40M30,-40V40M-44,-30H44M-44,30H44', '#3D2436', 13),
    line('M-30,-40V40M0,-40V40M30,-40V40M-44,-30H44M-44,30H44', '#C9C3D6', 6),
  ),
  45: roll('#F2D9A8'),
  47: sheets('#B5713F'),
  56: roll('#8E4BA8', '#F7B8CE'),
  36: prop('mirror-ball', 84),
  34: prop('speaker-high-volume', 80),
  33: monitor([], { width: 92 }),
  46: prop('couch-and-lamp', 92),
  35: prop('watermelon', 80),
  32: prop('microphone', 84),
};
const singers = [LOOKS.landlady, LOOKS.chengGuo, LOOKS.thief, LOOKS.grandma];

const NEIGHBOURS: readonly PersonOptions[] = [
  { age: 'old', hair: 'bald', outfit: 'vest' },
  { sex: 'f', hair: 'curly', outfit: 'pyjamas' },
  { hair: 'crew', outfit: 'pyjamas', colour: '#5FA8C8' },
  { age: 'child', hair: 'spiky', outfit: 'kid' },
];

export default pictures('f22637', {
  bg: scene(
    place('lane.end', { time: 'dawn', things: 'none' }),
    // The neighbours who pay for it all, and know why.
    ...NEIGHBOURS.map((look, i) =>
      put(
        person({ ...look, pose: 'ears', mood: 'scared', look: -1 }),
        350 + i * 76 + (i > 1 ? 110 : 0),
        560 + (i % 2) * 10,
        { scale: 0.46 },
      ),
    ),
  ),
  inside: stack(
    cel(roundRect(-500, -390, 1000, 780, 0), '#6E5A4A', { line: 0 }),
    // Bare bricks, one bulb, and an echo.
    Array.from({ length: 34 }, (_, i) =>
      line(path`M${-480 + ((i * 173) % 940)},${-370 + ((i * 97) % 480)}h52v24h-52z`, '#5E4F40', 5),
    ),
    fill('M-500,146H500V390H-500z', '#8A7462'),
    line('M-500,146H500M-330,146L-440,390M-110,146L-150,390M110,146L150,390M330,146L440,390', '#75614F', 6),
    fill(ellipse(-270, -210, 110), '#FFE9A8', { opacity: 0.3 }),
    line('M-270,-390V-250', '#3D2436', 6),
    prop('light-bulb', 62, { x: -270, y: -216, turn: 180 }),
    prop('ladder', 210, { x: 290, y: 60, turn: 10 }),
  ),
  outside: scene(place('lane.end', { time: 'dawn', things: 'none', weather: 'clear' })),
  ...Object.fromEntries(Object.entries({ ...OUTSIDE, ...INSIDE }).map(([id, part]) => [`part${id}`, part])),
  ...Object.fromEntries(Object.entries(tools)),
  he: live('heManyi', { mood: 'love', pose: 'cover', look: 1 }),
  singer: live('heManyi', { mood: 'love', pose: 'cheer', look: -1, holds: [undefined, prop('microphone', 60)] }),
  rooster: creature('公鸡', prop('rooster', 100)),
  digger: rigOf(onFeet(digger(288)), { idle: 'shake' }),
  door: shutDoor,
  doorAjar: openDoor,
  pointer: rigOf(cel('M-17,-70H17V-34H40L0,8L-40,-34H-17z', C.yellow), { idle: 'bounce' }),
  wire: rigOf(prop('sparkles', 130), { idle: 'shake' }),
  brushing: tooling('brush', 'idle'),
  bang: rigOf(stack(prop('collision', 160), prop('firecracker', 80)), { idle: 'shake' }),
  drill: rigOf(at(tools[37] ?? stack(), 0, 0, { scale: 1.5 }), { idle: 'shake' }),
  house2: rigOf(
    stack(whole, prop('musical-notes', 90, { x: 190, y: -290 }), prop('musical-notes', 70, { x: -200, y: -270 })),
    { idle: 'bounce' },
  ),
  queue: stack(
    singers.map((look, i) =>
      at(
        person({ ...look, mood: 'happy', shadow: false, holds: [undefined, prop('microphone', 46)] }),
        -300 + i * 92,
        0,
        { scale: 0.5 },
      ),
    ),
    prop('rooster', 84, { x: 92, y: -40 }),
  ),
  ruin: stack(rubble('#F7B8CE', '#C8704A', 1.25), prop('microphone', 70, { x: 10, y: -40 })),
  banner: card.whole(
    '#F2B48A',
    whole,
    { scale: 0.56, y: 160 },
    [prop('musical-notes', 64), 258, 50],
    [prop('rooster', 66), 40, 136],
  ),
});
