/** A flying saucer in the maize, long after midnight, and what a hardware shop can do about it. */
import {
  at,
  banknote,
  bulb,
  C,
  card,
  cel,
  centred,
  changing,
  cracked,
  dyed,
  ellipse,
  fill,
  gong,
  guest,
  INK,
  lightCone,
  line,
  onFeet,
  type PersonOptions,
  path,
  pictures,
  place,
  polygon,
  potLid,
  prop,
  put,
  rigOf,
  roundRect,
  scene,
  shattered,
  stack,
  tapeRoll,
  upright,
  WOOD,
} from '../../../../kit/index.ts';

const METAL = '#A9B7E0';
const ship = stack(
  cel(ellipse(0, 34, 180, 40), '#6F7FB8'),
  cel(ellipse(0, 0, 300, 62), METAL, {
    inside: stack(
      fill(ellipse(-60, -30, 190, 16), '#D3DCF6'),
      [-220, -110, 0, 110, 220].map((x) => cel(ellipse(x, 26 - Math.abs(x) * 0.06, 13), '#FFE66B', { line: 3 })),
    ),
  }),
);
const dome = (colour: string) =>
  cel('M-108,0C-108,-150 108,-150 108,0Q0,26 -108,0z', colour, {
    inside: line('M-74,-30Q-70,-84 -24,-102', '#FFFFFF', 9),
  });
const alien = (look: PersonOptions, scale: number) =>
  at(upright('alien', { outfit: 'astronaut', ...look }, 150), 0, 0, { scale });
const mast = (bent: boolean) =>
  stack(
    line(bent ? 'M0,0V-60L48,-84L20,-120' : 'M0,0V-150', INK, 15),
    line(bent ? 'M0,0V-60L48,-84L20,-120' : 'M0,0V-150', '#C9D3E2', 7),
    bent
      ? cel(ellipse(20, -122, 12), C.red)
      : [
          line('M-22,-178Q-24,-146 0,-146Q24,-146 22,-178', INK, 13),
          line('M-22,-178Q-24,-146 0,-146Q24,-146 22,-178', C.red, 6),
        ],
  );
const swatter = stack(
  line('M0,0V-60', INK, 20),
  line('M0,0V-60', C.yellow, 11),
  cel(ellipse(0, -108, 40, 50), '#E8F4FF', {
    inside: line('M-40,-130h80M-40,-110h80M-40,-90h80M-20,-160v110M0,-160v110M20,-160v110', '#8E9BBE', 3),
  }),
  line(ellipse(0, -108, 40, 50), C.yellow, 6),
  prop('high-voltage', 40, { y: -108, line: 3 }),
);
const dish = stack(
  line('M0,0V-50', INK, 14),
  line('M0,0V-50', '#C9D3E2', 7),
  at(cel('M-54,-6Q0,62 54,-6Q0,12 -54,-6z', '#8A8FA8'), 0, -84, { turn: 24 }),
  line('M-20,-100l34,30M14,-100l-34,30', C.red, 7),
);
const dryer = stack(
  cel('M-64,-40H30Q64,-40 64,-6T30,28H-64Q-76,-6 -64,-40z', C.pink),
  cel(roundRect(6, 22, 28, 60, 8), '#C94F78'),
  cel(ellipse(34, -6, 16), '#FFD3E2', { line: 3 }),
  prop('dashing-away', 56, { x: -104, y: -6 }),
);
const nozzle = stack(
  cel(polygon([-60, -34], [30, -22], [30, 22], [-60, 34]), '#7F8AB0'),
  line('M-40,-28v56M-10,-24v48', '#5F6A90', 6),
  prop('dashing-away', 44, { x: 40, y: -40, flip: true }),
  line('M-30,-10l18,12l-10,14', INK, 4),
);
const scaleDial = stack(
  cel(roundRect(-56, -4, 112, 60, 10), '#E8705A'),
  cel(ellipse(0, 26, 24), '#FFFFFF', { line: 3 }),
  line('M0,26l12,-14', C.red, 5),
  cel('M-62,-34H62L46,-4H-46z', '#DCE6F2'),
);
const panel = stack(
  cel(roundRect(-66, -38, 132, 84, 12), '#4A4F7A'),
  [-38, 0, 38].map((x) => cel(ellipse(x, -8, 15), '#241E48', { line: 3 })),
  line('M-44,26h88', '#241E48', 10),
  line('M20,-38l-14,24l20,10l-12,26', '#C9D3E2', 4),
);
const stick = (broken: boolean) =>
  broken
    ? stack(
        cel(roundRect(-34, 20, 68, 24, 8), '#4A4F7A'),
        line('M0,22V-14', INK, 18),
        line('M0,22V-14', '#8E9BBE', 9),
        at(stack(line('M0,0V-34', INK, 18), line('M0,0V-34', '#8E9BBE', 9), cel(ellipse(0, -42, 16), C.red)), 30, 14, {
          turn: 64,
        }),
      )
    : stack(
        cel(roundRect(-34, 20, 68, 24, 8), '#4A4F7A'),
        line('M0,22V-40M-62,-20Q-70,-50 -30,-46H30Q70,-50 62,-20', INK, 17),
        line('M0,22V-40M-62,-20Q-70,-50 -30,-46H30Q70,-50 62,-20', '#C9D3E2', 8),
        cel(roundRect(-72, -26, 20, 32, 8), C.red),
        cel(roundRect(52, -26, 20, 32, 8), C.red),
        prop('bell', 34, { x: 26, y: -60, line: 3 }),
      );
const map = (stars: boolean) =>
  stack(
    cel(roundRect(-62, -44, 124, 88, 5), stars ? '#3A3468' : '#FFFFFF'),
    stars
      ? [
          fill('M10,-46h54v60q-20,-6 -28,-24t-26,-36z', '#8A5A3A'),
          [
            [-40, -20],
            [-16, 10],
            [10, 24],
            [-44, 26],
            [-10, -26],
          ].map(([x = 0, y = 0]) => prop('star', 15, { x, y, line: 2 })),
        ]
      : [
          line('M-48,-22H20V24H48', C.red, 7),
          line('M-48,22H-14V-22', C.blue, 7),
          [
            [-48, -22],
            [20, -22],
            [20, 24],
            [48, 24],
            [-48, 22],
            [-14, 2],
          ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 7), '#FFFFFF', { line: 3 })),
        ],
  );

export default pictures('f23576', {
  bg: scene(
    place('field.wheat', {
      size: 'full',
      time: 'night',
      without: ['scarecrow', 'cart', 'crop3', 'crop4', 'crop5', 'crop2'],
    }),
    ...[-440, -360, -280, 300, 380, 450].map((x, i) =>
      put(onFeet(prop('ear-of-corn', 130, { turn: -45 })), 500 + x, 960 + (i % 2) * 14),
    ),
  ),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('night', '#2F2F7F'),
    [potLid(150), 150, 56],
    [cel(ellipse(0, 0, 130, 34), METAL), 150, 104],
    [at(centred(prop('alien', 70)), 0, 0), 62, 150],
    [prop('wrench', 74), 226, 150],
  ),
  ship: ship,
  gone: stack(
    cel(ellipse(0, 0, 60, 15), METAL, { line: 4 }),
    at(potLid(54), 0, -10),
    line('M-24,26v14M0,28v20M24,26v14', '#FFE66B', 6),
  ),
  shop: guest('老板', {
    age: 'adult',
    hair: 'crew',
    outfit: 'apron',
    colour: '#4F8FD8',
    wears: [['cap', '#E8455E']],
    pose: 'think',
    mood: 'calm',
    look: 1,
  }),
  dad: rigOf(alien({}, 0.5), { idle: 'breathe' }),
  kid: rigOf(alien({ age: 'child' }, 0.5), { idle: 'breathe' }),
  wife: guest('老板娘', { sex: 'f', hair: 'bun', outfit: 'pyjamas', mood: 'doubt', pose: 'shrug', look: -1 }),
  ...changing({
    15: [
      cracked(dome('#9FE8F5')),
      stack(
        cel('M-112,0C-104,-120 104,-120 112,0Q0,20 -112,0z', '#DCE6F2', {
          inside: line('M-76,-24Q-66,-66 -20,-78', '#FFFFFF', 10),
        }),
        cel(ellipse(0, -96, 24, 15), '#4A4763'),
      ),
    ],
    16: [mast(true), mast(false)],
    17: [
      stack(
        [-90, 0, 90].map((x) =>
          stack(
            line(path`M${x},-90l18,50l-30,26`, INK, 16),
            line(path`M${x},-90l18,50l-30,26`, '#8E9BBE', 8),
            cel(ellipse(x - 12, -6, 26, 8), '#5F6A90'),
          ),
        ),
      ),
      stack(
        [-92, 0, 92].map((x) =>
          stack(
            line(path`M${x - 34},-84L${x + 34},0M${x + 34},-84L${x - 34},0`, INK, 15),
            line(path`M${x - 34},-84L${x + 34},0M${x + 34},-84L${x - 34},0`, WOOD.rail, 8),
            cel(roundRect(x - 42, -96, 84, 16, 6), C.green),
          ),
        ),
      ),
    ],
    18: [dish, swatter],
    19: [nozzle, dryer],
    21: [panel, scaleDial],
    22: [stick(true), stick(false)],
    23: [map(true), map(false)],
    24: [
      at(stack(cel(roundRect(-26, -44, 52, 88, 12), '#C9F5E0'), cel(roundRect(-20, -56, 40, 16, 5), '#5F6A90')), 0, 0, {
        turn: 78,
      }),
      stack(
        cel(roundRect(-32, -40, 64, 84, 14), '#C8321F'),
        cel(roundRect(-28, -56, 56, 20, 6), '#FFCB3D'),
        cel(roundRect(-26, -20, 52, 42, 4), '#FFF6E3', { line: 3 }),
        prop('hot-pepper', 36, { y: 0, line: 2 }),
      ),
    ],
    25: [
      shattered(bulb({ on: false })),
      stack(at(lightCone(120, { width: 110 }), 0, -30, { turn: -90 }), prop('flashlight', 90, { turn: -45 })),
    ],
    26: [cracked(dyed(prop('police-car-light', 84), '#9A93B0')), gong(104)],
    27: [
      stack(
        line('M-50,0l22,-16l14,22l24,-26l20,20l22,-12', INK, 13),
        line('M-50,0l22,-16l14,22l24,-26l20,20l22,-12', '#3A3468', 7),
      ),
      stack(
        cel(roundRect(-64, -16, 128, 30, 3), '#E8C48A'),
        at(cel(roundRect(-54, -14, 108, 28, 3), '#F3D7A6'), 4, 0, { turn: 52 }),
        at(tapeRoll(54), 74, 22),
      ),
    ],
  }),
});
