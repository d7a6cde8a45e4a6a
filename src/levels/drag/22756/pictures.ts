/** A small museum by moonlight: clean shapes in the dust, and a thief who brings everything back. */
import {
  at,
  card,
  cast,
  cel,
  centred,
  dyed,
  ellipse,
  fill,
  fit,
  INK,
  line,
  live,
  path,
  pictures,
  place,
  plinth,
  prop,
  put,
  roundRect,
  scene,
  silhouette,
  stack,
  stoneLion,
  vase,
  withPlaces,
  words,
} from '../../../../kit/index.ts';

const things = {
  1: centred(vase(112)),
  2: prop('mirror', 100),
  3: dyed(prop('horse', 104), '#D98A5C'),
  4: dyed(prop('leafy-green', 96), '#A9E0C0'),
  5: prop('abacus', 98),
  6: stack(
    cel(roundRect(-50, -34, 100, 68, 16), '#5A5570'),
    fill(ellipse(-4, 4, 34, 20), '#2E2A40'),
    cel(roundRect(16, -30, 20, 40, 4), '#3D3550', { line: 3.5 }),
  ),
  7: prop('bone', 104),
  8: prop('old-key', 98),
  9: stack(
    cel(roundRect(-52, -18, 104, 54, 8), '#B5303A', {
      inside: line('M-40,10q10,-14 20,0t20,0t20,0t20,0', '#FFC53D', 5),
    }),
    cel(roundRect(-56, -38, 112, 26, 8), '#D8404A'),
    cel(ellipse(0, -40, 8), '#FFC53D', { line: 3 }),
  ),
  10: dyed(prop('bell', 100), '#8FC9A8'),
  11: fit(stoneLion({ ball: false }), 92, 104),
  12: prop('bow-and-arrow', 104),
  13: prop('straw-sandals', 92),
  14: prop('diya-lamp', 104),
  15: stack(
    cel(ellipse(0, 0, 48), '#8E93A8'),
    line(ellipse(0, 0, 37), '#6C7188', 5),
    words('瓦', 42, { colour: '#4F5468' }),
  ),
};
const board = (y: number) =>
  stack(
    cel(roundRect(-358, y, 716, 20, 5), '#8A5A46'),
    fill(path`M-350,${y - 6}h700v7h-700z`, '#CFC8DC', { opacity: 0.7 }),
    [-276, -138, 0, 138, 276].map((x) => cel(roundRect(x - 24, y + 3, 48, 14, 3), '#FFE9A8', { line: 2.5 })),
  );

export default pictures('f22756', {
  bg: scene(
    place('museum', {
      size: 'full',
      time: 'night',
      things: 'none',
      without: [
        'picture',
        'pictureLeft',
        'pictureRight',
        'case1',
        'case2',
        'case3',
        'rope',
        'plinthLeft',
        'plinthRight',
      ],
    }),
    put(cel(roundRect(-372, -424, 744, 540, 12), '#6E5A86', { shift: [0, 14] }), 500, 875, { lit: true }),
    put(stack(board(-226), board(-62), board(92)), 500, 875, { lit: true }),
  ),
  thief: live('thief', { mood: 'shy', pose: 'bow' }),
  ghost: live('ghost', { mood: 'happy', pose: 'give' }),
  tea: stack(
    at(plinth(), 0, 62),
    prop('teacup-without-handle', 62, { y: -84 }),
    at(
      stack(
        cel(roundRect(-58, -26, 116, 52, 5), '#FFE9A8', { line: 3.5 }),
        at(words('热心市民', 24, { colour: INK }), 0, -10),
        at(words('常来打扫', 20, { colour: '#7A4632' }), 0, 13),
      ),
      0,
      8,
    ),
  ),
  ...withPlaces(things, (thing) => silhouette(thing, '#A695C4')),
  banner: card.plain(
    card.ground('night', '#4A4490'),
    [cel(roundRect(-66, -8, 132, 90, 6), '#F2ECFA'), 222, 132],
    [centred(vase(104)), 206, 74, { turn: -12 }],
    [cast('thief', { mood: 'shy', armsDo: [undefined, 'give'], look: 1 }), 84, 300, { scale: 0.78 }],
  ),
});
