/** The cold store of the museum after closing time: the modern cave has everything, says its new tenant. */
import {
  at,
  C,
  cage,
  cel,
  ellipse,
  fill,
  frozen,
  guest,
  ladle,
  line,
  person,
  pictures,
  place,
  polygon,
  poster,
  prop,
  puddle,
  repaired,
  rigOf,
  roundRect,
  scene,
  silhouette,
  stack,
  tableLamp,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const fur = '#B8763A';
const ice = (w: number, h: number) =>
  stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 14), '#BFE8F8', {
      inside: line(`M${-w / 3},${-h / 3}l${w / 5},${-h / 6}M${-w / 3},0l${w / 3},${-h / 4}`, '#FFFFFF', 8),
    }),
  );
const bison = prop('bison', 60, { line: 0 });
/** Half of the cabinet's front, hinged on its left. */
const door = stack(
  cel(roundRect(-31, -56, 62, 112, 5), '#A98BD8', { inside: line(roundRect(-20, -44, 40, 88, 4), '#8567B8', 5) }),
  cel(ellipse(20, 4, 6), C.yellow, { line: 3 }),
);
const openDoor = cel('M-31,-56L-47,-66V64L-31,56z', '#A98BD8');
const hammerDrawing = prop('hammer', 92);

export default pictures('f21268', {
  bg: scene(place('museum', { time: 'night', things: 'furniture', signs: ['借走了', '冷', '冷', '冷'] })),
  caveman: repaired(
    '原始人',
    {
      hair: 'wavy',
      hairColour: 'brown',
      skin: 'tan',
      outfit: 'vest',
      colour: fur,
      legs: fur,
      wears: ['beard'],
    },
    { whole: ['hold doubt', 'cheer happy'] },
  ),
  keeper: guest('保管员', {
    sex: 'f',
    hair: 'bun',
    outfit: 'police',
    colour: '#8FA8D9',
    wears: ['glasses'],
    pose: 'cover',
    mood: 'shock',
    look: -1,
  }),
  wife: frozen(
    at(
      person({
        sex: 'f',
        hair: 'wavy',
        hairColour: 'brown',
        outfit: 'vest',
        colour: '#C98A4E',
        legs: '#8A5A3C',
        shoes: 'bare',
        mood: 'angry',
        shadow: false,
        armsDo: [undefined, 'scold'],
        holds: [undefined, ladle()],
      }),
      0,
      0,
      { scale: 0.74 },
    ),
  ),
  banner: poster(
    '#8FCBE8',
    'stripes',
    [
      person({
        hair: 'wavy',
        hairColour: 'brown',
        skin: 'tan',
        outfit: 'vest',
        colour: fur,
        wears: ['beard'],
        pose: 'hold',
        mood: 'laugh',
      }),
      120,
      310,
      { scale: 0.86 },
    ],
    [ice(150, 110), 230, 130],
    [
      at(
        cel(roundRect(-13, -44, 26, 80, 8), '#43304A', {
          inside: fill(ellipse(0, -28, 6) + ellipse(0, -8, 5) + ellipse(0, 8, 5), '#FF5C6A'),
        }),
        0,
        0,
        { turn: 60 },
      ),
      120,
      142,
    ],
  ),
  hammer: rigOf(hammerDrawing, { animation: 'strike' }),
  hammerTool: hammerDrawing,
  block: stack(
    ice(190, 210),
    at(silhouette(prop('carousel-horse', 90), '#8FB8D9'), -20, 0),
    at(words('一号冰', 26, { colour: '#5A8CB8' }), 0, 88),
  ),
  melted: puddle(200),
  cabinet: cel(roundRect(-70, -64, 140, 128, 8), '#6B5590', {
    inside: stack(
      fill(roundRect(-62, -56, 124, 112, 4), '#2B1F3D'),
      fill(ellipse(0, 0, 46, 40), '#FFE08A', { opacity: 0.25 }),
    ),
  }),
  doorLeft: door,
  doorRight: at(door, 0, 0, { flip: true }),
  openLeft: at(openDoor, 0, 0),
  openRight: at(openDoor, 0, 0, { flip: true }),
  cover: cel('M-70,70C-80,-10 -60,-70 0,-74C60,-70 80,-10 70,70Q36,56 0,70Q-36,56 -70,70z', '#9B78F0', {
    inside: line('M-30,-50Q-40,10 -36,60M30,-50Q40,10 36,60', '#7A58D0', 6),
  }),
  coverOff: cel('M-80,66Q-40,40 0,54Q40,40 80,66L70,84H-74z', '#9B78F0'),
  helmetIce: stack(
    cel('M-66,6C-76,-60 -40,-90 0,-90C40,-90 76,-60 66,6z', '#BFE8F8', {
      inside: stack(
        prop('rescue-workers-helmet', 92, { y: -30 }),
        fill('M-70,10V-94H70V10z', '#BFE8F8', { opacity: 0.45 }),
      ),
    }),
  ),
  1: prop('carousel-horse', 104),
  2: prop('closed-umbrella', 110, { turn: 150 }),
  3: stack(
    cage(130, undefined),
    stack(
      cel(ellipse(0, 22, 34, 24), C.red),
      line('M10,4Q20,-30 -16,-20', '#3D2436', 9),
      cel(ellipse(-26, 30, 9), '#3D2436'),
    ),
  ),
  4: ice(90, 50),
  5: stack(tableLamp({ on: true }), line('M-40,8L40,16M-40,16L40,8', '#7A4632', 11)),
  6: at(
    cel(roundRect(-13, -44, 26, 80, 8), '#43304A', {
      inside: fill(ellipse(0, -28, 6) + ellipse(0, -8, 5) + ellipse(0, 8, 5), '#FF5C6A'),
    }),
    0,
    0,
    { turn: 50 },
  ),
  7: stack(
    cel('M-60,-30Q-40,-44 -30,-26Q0,-40 30,-26Q40,-44 60,-30L50,10L60,40Q30,30 0,44Q-30,30 -60,40L-50,10z', fur, {
      inside: fill(ellipse(-20, 0, 12, 9) + ellipse(20, 10, 14, 9) + ellipse(4, -16, 9, 7), '#8A5426'),
    }),
  ),
  8: cel('M-56,-50H56L66,60H52L46,44L34,60L22,44L10,60L-2,44L-14,60L-26,44L-38,60L-48,44L-64,60z', C.red, {
    inside: stack(
      line('M-60,-28H60M-60,24H60', '#FFE08A', 6),
      fill(polygon([0, -18], [20, -2], [0, 14], [-20, -2]), '#FFE08A'),
    ),
  }),
  9: stack(
    fill(roundRect(-110, -46, 220, 92, 10), '#E9D9C0', { opacity: 0.9 }),
    at(silhouette(bison, '#9A4A2E'), -60, -4),
    at(silhouette(bison, '#9A4A2E'), 10, 10),
    at(silhouette(prop('bow-and-arrow', 44, { line: 0 }), '#9A4A2E'), 76, -6),
  ),
  10: stack(
    cel(roundRect(-5, -90, 10, 150, 4), WOOD.table),
    line('M-24,64q4,24 -2,34M-8,64q2,26 0,38M8,64q-2,26 0,38M24,64q-4,24 2,34', '#F7F1FF', 11),
    [-30, 0, 30].map((turn) => prop('feather', 54, { x: turn * 0.8, y: -96, turn: turn - 40, line: 3.5 })),
  ),
  11: stack(
    prop('flashlight', 74, { turn: 150 }),
    [
      [36, -30],
      [54, -4],
      [20, -50],
    ].map(([x = 0, y = 0]) => prop('sparkles', 22, { x, y, line: 2.5 })),
  ),
  12: prop('rescue-workers-helmet', 100),
});
