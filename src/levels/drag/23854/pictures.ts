/** The quay on a windy evening: a yacht, a butler, and everything holds its breath. */
import {
  at,
  bust,
  C,
  card,
  cel,
  changing,
  ellipse,
  fill,
  gift,
  guest,
  INK,
  line,
  live,
  living,
  type PersonOptions,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  stack,
  WOOD,
} from '../../../../kit/index.ts';

const lensed = stack(
  line('M18,18L46,46', INK, 22),
  line('M18,18L46,46', WOOD.rail, 13),
  cel(ellipse(-6, -6, 34), '#CFF3FF', { inside: line('M-22,-8l20,-18', '#FFFFFF', 7) }),
  line(ellipse(-6, -6, 34), C.yellow, 6),
);
const bow = (x: number, y: number, size = 40) => prop('ribbon', size, { x, y, line: 3 });
const oyster = stack(
  cel('M-52,10C-60,-60 60,-60 52,10z', '#A79BC8', {
    inside: line('M-30,6Q-24,-30 -8,-44M0,8V-46M30,6Q24,-30 8,-44', '#8A7DAE', 4),
  }),
  cel(ellipse(0, 14, 17), '#FFFFFF', { inside: fill(ellipse(-6, 8, 5), '#FFD3E2') }),
  cel('M-52,18C-50,56 50,56 52,18Q0,44 -52,18z', '#A79BC8'),
  fill([ellipse(-16, -14, 5, 7), ellipse(16, -14, 5, 7)].join(''), INK),
);
/** Spines all over, and gold leaf where the watch's face was. */
const urchin = stack(
  Array.from({ length: 20 }, (_, i) =>
    at(cel(polygon([-6, -26], [0, i % 2 ? -64 : -54], [6, -26]), i % 5 ? '#6A4390' : '#FFCB3D', { line: 3 }), 0, 0, {
      turn: i * 18,
    }),
  ),
  cel(ellipse(0, 0, 36), '#6A4390', {
    inside: fill('M-40,-40H40V-6L26,4L14,-6L0,6L-14,-4L-28,6L-40,-4z', '#FFCB3D'),
  }),
  at(living(cel(ellipse(0, 4, 12), '#FFCB3D', { line: 1 }), { limbs: false, mood: 'shy', size: 0.8 }), 0, 6),
);
const watch = stack(
  cel(roundRect(-13, -58, 26, 116, 8), '#F0B93A'),
  cel(ellipse(0, 0, 34), '#FFCB3D'),
  cel(ellipse(0, 0, 24), '#FFFFFF', { line: 3 }),
  line('M0,0V-15M0,0h11', INK, 4),
);
const perfume = stack(
  cel(roundRect(-34, -28, 68, 66, 14), '#C9A8F0'),
  cel(roundRect(-12, -46, 24, 20, 4), C.yellow),
  cel(ellipse(30, -44, 14), C.pink),
  bow(0, 4, 34),
);
const sportsCar = stack(
  cel('M-100,8C-100,-26 -50,-26 -36,-44H30Q60,-26 96,-20Q108,-8 100,12z', C.red),
  cel('M-26,-40H24L40,-22H-36z', '#CFF3FF', { line: 3 }),
  [-58, 58].map((x) => stack(cel(ellipse(x, 12, 23), '#3A3550'), cel(ellipse(x, 12, 9), '#C9D3E2', { line: 3 }))),
);
const carSeat = stack(
  cel(roundRect(-16, -122, 32, 24, 10), '#C9404E'),
  cel(roundRect(-32, -104, 64, 66, 16), C.red, { inside: line('M-12,-98V-44M12,-98V-44', '#C9404E', 4) }),
  cel(roundRect(-40, -54, 80, 26, 12), C.red),
);
const villa = stack(
  cel(polygon([-100, -60], [-10, -118], [80, -60]), '#E8705A'),
  cel(roundRect(-86, -62, 156, 74, 4), '#FFFFFF'),
  [-64, -18, 28].map((x) => cel(roundRect(x, -44, 30, 34, 4), '#8FD8F5', { line: 3 })),
  prop('palm-tree', 84, { x: 92, y: -26 }),
);
const butler: PersonOptions = { age: 'old', hair: 'bald', as: 'waiter', wears: ['bowTie', 'moustache'] };

export default pictures('f23854', {
  bg: scene(
    place('waterside.sea', {
      size: 'full',
      time: 'evening',
      without: ['boat', 'crates', 'bench', 'sign', 'bollard1', 'bollard2'],
    }),
  ),
  token: lensed,
  banner: card.plain(
    card.ground('plain', '#3FA0C9'),
    [prop('spouting-whale', 230, { flip: true }), 150, 130],
    [at(bust({ as: 'groom', hair: 'wavy', mood: 'smug' }, 60), 0, 0, { scale: 0.5 }), 128, 80],
    [at(oyster, 0, 0, { scale: 0.62 }), 206, 50],
  ),
  li: live('zhongLi', { pose: 'crossed', mood: 'doubt', look: -1 }),
  son: guest('三少爷', { as: 'groom', hair: 'short', hairColour: 'chestnut', mood: 'shy', pose: 'give', look: 1 }),
  helmet: stack(
    fill(ellipse(0, 0, 52), '#BFE8F7', { opacity: 0.45 }),
    line(ellipse(0, 0, 52), '#E0A23A', 9),
    line('M-30,-18Q-20,-36 -2,-38', '#FFFFFF', 7),
    cel(roundRect(-42, 42, 84, 18, 8), '#F2C14E'),
  ),
  ...changing({
    1: [prop('motor-boat', 230), stack(prop('whale', 236), prop('zzz', 56, { x: 60, y: -100 }))],
    2: [sportsCar, stack(prop('crab', 150), carSeat, bow(50, -20, 30))],
    3: [prop('ring', 90), oyster],
    4: [watch, urchin],
    5: [perfume, stack(prop('squid', 92), bow(0, 20, 34))],
    6: [stack(prop('poodle', 100), bow(-20, 6, 34)), stack(prop('seal', 112), bow(-10, 10, 36))],
    7: [
      guest('保镖', { as: 'guard', wears: ['sunglasses'], strong: true, pose: 'crossed', mood: 'doubt' }),
      stack(prop('octopus', 240), prop('sunglasses', 110, { y: -50 }), prop('necktie', 70, { y: 40 })),
    ],
    8: [
      villa,
      stack(
        prop('spiral-shell', 150, { x: 14, y: -30 }),
        prop('crab', 90, { x: -56, y: 30 }),
        prop('luggage', 44, { x: -110, y: 30, line: 3 }),
      ),
    ],
    9: [
      guest('管家', { ...butler, pose: 'bow', mood: 'calm' }),
      guest('管家', { animal: 'turtle', outfit: 'waiter', wears: ['bowTie'], pose: 'bow', mood: 'happy' }),
    ],
    10: [
      stack(
        cel(ellipse(0, 0, 52, 20), C.yellow),
        fill(
          Array.from({ length: 12 }, (_, i) => ellipse(-34 + (i % 6) * 14, -8 + Math.floor(i / 6) * 10, 6)).join(''),
          '#3A3550',
        ),
      ),
      stack(
        [
          [-34, 0],
          [20, -30],
          [26, 24],
        ].map(([x = 0, y = 0]) =>
          stack(prop('tropical-fish', 54, { x, y }), prop('backpack', 24, { x: x + 14, y: y - 14, line: 2 })),
        ),
      ),
    ],
    11: [prop('wine-glass', 92), stack(prop('jellyfish', 104), bow(0, -30, 30))],
    12: [
      gift({ width: 84, colour: '#9B78F0' }),
      stack(
        cel(roundRect(-46, -10, 92, 20, 8), '#C98A4E'),
        cel(ellipse(0, -54, 48), '#F0B25C'),
        cel(ellipse(0, -52, 30), '#8FE0F2'),
        bow(34, -92, 44),
      ),
    ],
  }),
});
