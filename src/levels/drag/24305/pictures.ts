/** Under the great bridge in the morning rush: a shy giant who believes that he holds it up. */
import {
  at,
  banknote,
  bathtub,
  C,
  cabinet,
  card,
  cel,
  centred,
  changing,
  circusTent,
  clock,
  crowd,
  cushion,
  ellipse,
  fill,
  guest,
  head,
  headOf,
  INK,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  rowingBoat,
  scene,
  stack,
  strawBale,
  streetLamp,
  tableLamp,
  WOOD,
} from '../../../../kit/index.ts';

const deck = stack(
  cel(roundRect(-520, -30, 1040, 64, 4), '#9AA1BE', { inside: line('M-520,4H520', '#7C84A6', 6) }),
  line('M-520,-74H520', INK, 11),
  line('M-520,-74H520', '#D8DCEC', 5),
  Array.from({ length: 14 }, (_, i) => line(path`M${-500 + i * 76},-74V-30`, INK, 6)),
  prop('automobile', 84, { x: -260, y: -56 }),
  prop('bus', 104, { x: -60, y: -64 }),
  prop('taxi', 80, { x: 130, y: -54 }),
  prop('motor-scooter', 64, { x: 270, y: -52 }),
);
const giant: PersonOptions = {
  age: 'old',
  hair: 'crew',
  hairColour: 'white',
  outfit: 'coat',
  colour: '#5F8F7A',
  wears: ['beard'],
};
const tiny = (name: string, size: number) => prop(name, size, { line: 3.5 });
const lid = stack(
  cel(ellipse(0, 0, 34), '#8A93AE'),
  line(ellipse(0, 0, 24), '#6A7390', 5),
  line('M-16,-16L16,16M16,-16L-16,16M0,-24V24M-24,0H24', '#6A7390', 4),
);
const container = stack(
  cel(roundRect(-88, -86, 176, 86, 4), '#3F8FD0', {
    inside: line('M-64,-86V0M-40,-86V0M-16,-86V0M8,-86V0M32,-86V0M56,-86V0', '#2F6FA8', 5),
  }),
  line('M74,-70V-16', INK, 6),
  at(prop('mans-shoe', 44), -30, -104),
  at(prop('running-shoe', 44), 30, -104),
);
const ponds = stack(
  cel(ellipse(0, 0, 84, 40), '#A8B4C8'),
  cel(ellipse(0, 0, 70, 31), '#7CCBF5', { line: 3 }),
  at(centred(headOf({ ...giant, mood: 'shock' })), 0, 2, { scale: 0.26, opacity: 0.7 }),
  prop('fish', 34, { x: 40, y: 10, line: 3 }),
);

export default pictures('f24305', {
  bg: scene(
    place('waterside.bridge', { size: 'full', time: 'dawn', without: ['bridge', 'boat', 'willow', 'reeds', 'lamp'] }),
  ),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('plain', '#8FB8C9'),
    [head({ ...giant, mood: 'shy' }), 151, 124, { scale: 0.95 }],
    [cel(roundRect(-170, -15, 340, 30, 0), '#9AA1BE'), 150, 50],
    [prop('bus', 56), 70, 18],
    [prop('taxi', 48), 214, 22],
    [prop('toothbrush', 44), 262, 132],
  ),
  strings: line('M-318,-380V0M-306,-380V-110M262,-380V-160M218,-380V10', INK, 4),
  deck: deck,
  giant: guest('巨人爷爷', { ...giant, pose: 'up', mood: 'shy' }),
  rest: guest('巨人爷爷', { ...giant, pose: 'cheer', face: { eyes: 'down', mouth: 'laugh' } }),
  folk: stack(
    crowd(3, 7).map((who, i) =>
      at(person({ ...who, pose: i === 1 ? 'wave' : 'point', shadow: false }), i * 44, 0, { scale: 0.3 }),
    ),
  ),
  ...changing({
    1: [tiny('toothbrush', 62), prop('broom', 150)],
    2: [tiny('teacup-without-handle', 56), bathtub({ width: 190, foam: false })],
    3: [
      stack(tiny('flat-shoe', 46), prop('flat-shoe', 46, { x: 56, y: 2, line: 3.5 })),
      stack(at(rowingBoat({ width: 150 }), -62, 0), at(rowingBoat({ width: 150, colour: '#4F9BC4' }), 72, 0)),
    ],
    4: [
      cel(ellipse(0, 0, 15), C.yellow, {
        line: 4,
        inside: fill([ellipse(-4, 0, 2.5), ellipse(4, 0, 2.5)].join(''), INK),
      }),
      lid,
    ],
    5: [cushion(64), stack(strawBale(130), at(strawBale(110), 0, -80))],
    6: [
      tiny('hair-pick', 58),
      stack(
        line('M0,80V-60', INK, 15),
        line('M0,80V-60', WOOD.rail, 8),
        cel(roundRect(-50, -76, 100, 18, 5), '#8E9BBE'),
        line('M-42,-58V-26M-21,-58V-26M0,-58V-26M21,-58V-26M42,-58V-26', INK, 9),
      ),
    ],
    7: [tiny('watch', 54), at(clock({}), 0, 0, { scale: 0.86 })],
    8: [tiny('bowl-with-spoon', 58), prop('satellite-antenna', 130)],
    9: [
      cel(polygon([-40, -12], [40, -12], [0, 28]), C.pink, { line: 4 }),
      stack(
        cel('M-104,-22Q0,16 104,-22L112,16Q0,58 -112,16z', '#D8303F', {
          inside: line('M-108,8Q0,48 108,8', '#FFD95E', 6),
        }),
        cel(polygon([34, 14], [76, 8], [88, 130], [46, 136]), '#D8303F', {
          inside: line('M48,122l38,-4', '#FFD95E', 6),
        }),
      ),
    ],
    10: [at(cabinet({ width: 200 }), 0, 0, { scale: 0.46 }), container],
    11: [at(tableLamp(), 0, 0, { scale: 0.72 }), at(streetLamp({ on: true }), 0, 0, { scale: 0.72 })],
    12: [tiny('mirror', 60), ponds],
    13: [tiny('closed-umbrella', 72), at(circusTent({ width: 200 }), 0, 0)],
    14: [
      tiny('chopsticks', 60),
      stack(
        line('M-16,60L-30,-110M16,60L34,-110', INK, 14),
        line('M-16,60L-30,-110M16,60L34,-110', '#E8E2F0', 7),
        cel(polygon([36, -108], [84, -96], [38, -76]), C.red),
        prop('dumpling', 60, { y: 60 }),
      ),
    ],
  }),
});
