/** Seven in the morning before the noodle shop; a parked car hides which end of the queue is the front. */
import {
  at,
  cel,
  centred,
  type Drawing,
  fill,
  guest,
  headOf,
  LOOKS,
  ladle,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  shopSign,
  springOnion,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

const guest_ = (look: PersonOptions, x: number) => at(person({ ...look, shadow: false }), x, 90, { scale: 0.5 });
const queue = stack(
  guest_({ sex: 'f', hair: 'tail', outfit: 'coat', colour: '#FF9AB5', mood: 'calm', look: 1 }, -70),
  guest_({ hair: 'crew', outfit: 'suit', mood: 'sleep' }, 0),
  guest_({ age: 'old', outfit: 'checked', mood: 'happy', look: 1 }, 70),
);
/** So large that only their shoes can be seen. */
const umbrella = stack(
  at(queue, 0, 18, { scale: 0.8 }),
  line('M0,-150V-110', '#7A4632', 12),
  cel('M-126,46Q-122,-128 0,-130Q122,-128 126,46Q94,18 63,46Q32,18 0,46Q-32,18 -63,46Q-94,18 -126,46z', '#3FA7A0', {
    inside: stack(
      fill('M0,-130Q-60,-70 -63,46Q-32,18 0,46z', '#FFF6E3'),
      fill('M0,-130Q110,-90 126,46Q94,18 63,46Q60,-70 0,-130z', '#FFF6E3'),
    ),
  }),
);
/** A page held near: a drawing above two lines. */
const bigPage = (lines: readonly [string, string], colour: string, ink: string, ...drawn: Drawing[]) =>
  stack(
    at(cel(roundRect(-240, -280, 480, 560, 12), colour), 0, 0, { turn: -3 }),
    at(stack(...drawn), 0, -96),
    at(words(lines[0], 62, { colour: ink }), 0, 124),
    at(words(lines[1], 46, { colour: ink }), 0, 204),
  );
const bowl = (x: number, y: number, size = 96) => prop('steaming-bowl', size, { x, y });
const eater = (look: PersonOptions) => at(centred(headOf({ ...look, shadow: false })), 0, 0, { scale: 1.2 });
const dog = stack(at(stool(), 0, 70, { scale: 0.8 }), prop('dog', 84, { y: -36 }));
const windowOut = stack(
  cel(roundRect(-58, -64, 116, 128, 8), '#4F8FD9'),
  cel(roundRect(-44, -34, 88, 70, 6), '#FFE9A0', { line: 3.5 }),
  prop('takeaway', 54, { y: 2 }),
  at(words('外卖', 26, { colour: '#FFFFFF' }), 0, -48),
);

export default pictures('f22383', {
  bg: scene(
    place('stalls.food', {
      signs: ['面'],
      things: 'furniture',
      without: ['steamers', 'pot', 'stool1', 'stool2', 'stool3', 'tableLeft', 'tableRight'],
    }),
    put(shopSign('对门面馆', { width: 330 }), 500, 168),
  ),
  spy: guest('对门老板', {
    hair: 'receding',
    outfit: 'apron',
    wears: ['beard', 'sunglasses', 'hat'],
    mood: 'doubt',
    pose: 'hold',
    holds: [undefined, prop('notebook', 60)],
    look: -1,
  }),
  car: prop('automobile', 240),
  recipeBig: bigPage(
    ['多放一勺汤', '别告诉对门'],
    '#FFF1C9',
    '#7A4632',
    prop('steaming-bowl', 210, { y: 46 }),
    at(ladle(190), 96, -86, { turn: 36 }),
    prop('droplet', 54, { x: 30, y: -72 }),
  ),
  offerBig: bigPage(
    ['买五送一', '送的归我'],
    '#FFD0D0',
    '#C23A3A',
    ...[-168, -84, 0, 84, 168].map((x) => bowl(x, -92, 78)),
    at(eater({ hair: 'receding', outfit: 'apron', mood: 'love' }), -50, 66, { scale: 0.9 }),
    bowl(84, 82, 120),
  ),
  deliveryBig: bigPage(
    ['骑手先吃', '面再出发'],
    '#CFE7FF',
    '#2B5F9B',
    prop('motor-scooter', 200, { x: 84, y: 22 }),
    at(eater({ ...LOOKS.rider, mood: 'happy' }), -108, -10),
    bowl(-96, 84, 110),
  ),
  1: stack(
    at(stool(), -70, 40, { scale: 0.8 }),
    at(stool(), 0, 44, { scale: 0.8 }),
    at(stool(), 70, 40, { scale: 0.8 }),
  ),
  umbrella,
  2: queue,
  3: stack(prop('pot-of-food', 110), line('M-20,-60q-10,-12 0,-24t0,-22M22,-60q-10,-12 0,-24t0,-22', '#FFFFFF', 7)),
  4: stack(
    line('M-40,60V110M40,60V110', '#7A4632', 9),
    cel(roundRect(-66, -74, 132, 150, 10), '#E0453A'),
    at(words('买五', 42, { colour: '#FFE066' }), 0, -26),
    at(words('送一', 42, { colour: '#FFE066' }), 0, 28),
  ),
  5: windowOut,
  paper: prop('newspaper', 120),
  lid: stack(cel('M-56,20Q-50,-40 0,-42Q50,-40 56,20z', '#C9CFDA'), cel(roundRect(-12, -58, 24, 18, 7), '#3D2436')),
  6: dog,
  7: prop('parrot', 92),
  8: stack(at(springOnion(90, 3), 0, -26), cel('M-50,-6H50L40,40H-40z', '#D9A066')),
  9: stack(cel('M-40,-10H40L30,40H-30z', '#5B4A72'), prop('fire', 44, { y: -22 })),
  10: stack(
    cel('M-54,-16Q0,-30 54,-14L46,20Q0,6 -48,22z', '#7CC7E8', { inside: line('M-40,0Q0,-12 40,2', '#FFFFFF', 6) }),
    prop('soap', 34, { x: 40, y: -24 }),
  ),
  11: stack(
    cel(roundRect(-104, -54, 208, 108, 8), '#3F7A5E'),
    at(words('老李 不要葱', 26, { colour: '#FFFFFF' }), 0, -28),
    at(words('小赵 多放醋', 26, { colour: '#FFFFFF' }), 0, 4),
    at(words('大黄 汪', 26, { colour: '#FFFFFF' }), 0, 36),
  ),
  banner: poster(
    '#F2B87A',
    'plain',
    [
      person({
        hair: 'receding',
        outfit: 'apron',
        wears: ['beard', 'sunglasses', 'hat'],
        mood: 'doubt',
        look: 1,
        shadow: false,
      }),
      76,
      360,
      { scale: 0.96 },
    ],
    [prop('steaming-bowl', 110), 222, 96],
  ),
});
