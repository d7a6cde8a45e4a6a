/** A hotel room on the first morning of a holiday, and already a crime scene. */
import {
  at,
  C,
  cast,
  cel,
  ellipse,
  fill,
  guest,
  line,
  live,
  note,
  photo,
  pictures,
  pinBoard,
  place,
  polygon,
  poster,
  prop,
  put,
  roundRect,
  scene,
  slipper,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const CHALK = '#FFFFFF';
const flag = (text: string) =>
  stack(
    cel(polygon([-17, 18], [0, -18], [17, 18]), C.yellow, { line: 3.5 }),
    at(words(text, 19, { colour: '#3D2436' }), 0, 11),
  );
const drawer = (open: boolean) =>
  stack(
    cel(roundRect(-52, -26, 104, 50, 5), '#C98A4E'),
    open
      ? [
          fill(roundRect(-44, -20, 88, 26, 3), '#5A3550'),
          cel(roundRect(-56, 12, 112, 40, 5), '#DDA066'),
          cel(roundRect(-14, 26, 28, 9, 4), C.yellow, { line: 3 }),
        ]
      : cel(roundRect(-14, -6, 28, 9, 4), C.yellow, { line: 3 }),
  );
const towelSwan = prop('swan', 120);
const room = scene(
  place('hotelRoom.room', { time: 'dawn', view: 'hills' }),
  put(
    stack(
      line('M-84,30C-100,-40 -40,-80 0,-76C70,-80 100,-20 84,34C40,60 -50,58 -84,30z', CHALK, 7, { dash: '16 9' }),
      towelSwan,
    ),
    560,
    410,
  ),
);

export default pictures('f20788', {
  bg: room,
  duanAn: live('duanAn', {
    pose: 'kneel',
    mood: 'doubt',
    look: 1,
    holds: [undefined, prop('magnifying-glass-tilted-left', 70)],
  }),
  cleaner: guest('保洁阿姨', {
    sex: 'f',
    hair: 'bun',
    as: 'cleaner',
    mood: 'shy',
    look: -1,
    holds: [prop('swan', 90)],
  }),
  banner: poster(
    '#C7A6E0',
    'floor',
    [
      stack(
        line('M-92,34C-110,-44 -44,-88 0,-84C76,-88 110,-22 92,38C44,66 -56,64 -92,34z', CHALK, 8, { dash: '16 9' }),
        prop('swan', 130),
      ),
      196,
      104,
    ],
    [cast('duanAn', { pose: 'point', mood: 'doubt', look: 1 }), 66, 318, { scale: 0.84 }],
  ),
  chouti: drawer(false),
  chouti2: drawer(true),
  1: stack(
    line('M-66,10C-70,-34 30,-40 60,-16C84,8 60,34 10,34C-30,36 -60,34 -66,10z', CHALK, 6, { dash: '12 8' }),
    slipper(78, C.blue),
  ),
  2: pinBoard({
    width: 270,
    height: 150,
    pinned: (['scarf', 'bathtub', 'swan'] as const).map((thing) => at(photo(prop(thing, 40)), 0, 0, { scale: 0.78 })),
    threads: true,
  }),
  3: stack(prop('red-apple', 58), at(flag('3'), 38, 16)),
  4: stack(
    cel(ellipse(0, 0, 12), C.yellow),
    fill([ellipse(-18, 10, 20, 12), ellipse(14, 14, 22, 12), ellipse(2, -14, 16, 10)].join(''), '#FFFFFF', {
      opacity: 0.85,
    }),
    prop('paintbrush', 54, { x: 44, y: -26 }),
  ),
  5: stack(
    fill('M-40,-30L60,-8L60,34L4,34z', '#FFF2A8', { opacity: 0.8 }),
    cel(polygon([-62, -50], [-30, -58], [-18, -22], [-44, -14]), C.teal),
    line('M-56,-30C-70,10 -52,20 -50,36', '#3D2436', 7),
    prop('soap', 54, { x: 32, y: 14 }),
    prop('sweat-droplets', 26, { x: 60, y: -14, line: 3 }),
  ),
  6: stack(
    cel(roundRect(-44, -34, 88, 68, 6), '#DDF0FA', { inside: prop('toothbrush', 44, { y: -2, line: 3 }) }),
    fill(roundRect(-44, -34, 88, 13, 4), C.red),
    at(words('物证', 17, { colour: '#3D2436' }), 0, 29),
  ),
  7: stack(
    cel(roundRect(-44, -60, 88, 118, 12), '#8FD3EA', { inside: line('M-44,-22H44', '#3D2436', 4) }),
    line('M-30,-48V-34M-30,-8V18', '#3D2436', 7),
    cel(roundRect(-52, -13, 104, 26, 3), '#FFFFFF', { shade: '#D9D3EC' }),
    at(words('封', 24, { colour: '#E0453A' }), 0, 9),
    at(cel(roundRect(-52, -13, 104, 26, 3), '#FFFFFF', { shade: '#D9D3EC' }), 0, 0, { turn: 58 }),
    at(words('封', 24, { colour: '#E0453A' }), 0, 9),
  ),
  8: note(['我整晚', '都在床上'], { width: 96, height: 62, turn: -8 }),
  9: stack(prop('fluent:glass-of-milk', 64, { turn: 90 }), prop('ear', 50, { x: 46, line: 3.5 })),
  10: stack(
    line('M0,-30V104M-30,112L0,96L30,112', WOOD.dark, 9),
    prop('coat', 112),
    prop('baseball-cap', 66, { y: -78 }),
  ),
  11: stack(prop('footprints', 84, { turn: 30 }), prop('straight-ruler', 104, { x: 34, y: 14, turn: 20 })),
  12: stack(prop('duck', 66), line('M-22,6v22M-8,4v24M8,4v24M22,6v22', '#3D2436', 4)),
});
