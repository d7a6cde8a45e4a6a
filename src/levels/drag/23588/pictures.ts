/** A grocer's below the flats, and a basket on a rope from the fifth floor. */
import {
  at,
  bust,
  C,
  card,
  cel,
  centred,
  clipTo,
  ellipse,
  fill,
  INK,
  LOOKS,
  line,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  steaming,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const mitt = cel('M-30,44V-20Q-30,-48 0,-48Q30,-48 30,-20V-6Q44,-22 52,-8Q56,8 30,24V44z', C.red, {
  inside: stack(
    fill('M-40,26H60V50H-40z', '#FFFFFF'),
    fill(ellipse(-10, -20, 6) + ellipse(12, -28, 6) + ellipse(4, 0, 6), '#FFC0C8'),
  ),
});
const goods = {
  10: prop('onion', 88),
  11: prop('candle', 92),
  12: centred(mitt),
  13: prop('roasted-sweet-potato', 86),
  14: prop('mirror', 90),
  15: prop('tangerine', 86),
  16: stack(prop('thread', 76, { x: -14 }), prop('sewing-needle', 64, { x: 22, y: 10 })),
  17: prop('chopsticks', 88),
  18: prop('garlic', 86),
  19: prop('light-bulb', 88),
  20: prop('boxing-glove', 86),
  21: prop('candy', 86),
  22: prop('scissors', 86),
  23: prop('spoon', 84),
  24: prop('soap', 84),
  25: prop('lemon', 84),
  26: prop('salt', 86),
  27: prop('glasses', 92),
};
const boards = stack(
  cel(roundRect(-368, -300, 736, 424, 10), '#E8C79A'),
  [-160, -26, 108].map((y) => cel(roundRect(-362, y, 724, 18, 5), WOOD.rail)),
);

export default pictures('f23588', {
  bg: scene(
    place('shop', {
      size: 'full',
      weather: 'rain',
      things: 'none',
    }),
    put(boards, 500, 875, { lit: true }),
  ),
  window: stack(
    cel(roundRect(-74, -62, 148, 118, 6), '#BFD8F0', { inside: fill('M-80,30H80V60H-80z', '#8FA6C9') }),
    clipTo(at(bust({ ...LOOKS.grandma, mood: 'talk', look: 1 }, 60), 4, 56, { scale: 0.56 }), 'M-70,-90H70V54H-70z'),
    cel(roundRect(-86, 50, 172, 20, 6), '#F7F0E0'),
    at(words('5楼', 24, { colour: '#FFFFFF', line: 4 }), 50, -42),
  ),
  rope: stack(line('M0,-64V0L-104,96M0,0L104,96', INK, 10), line('M0,-64V0L-104,96M0,0L104,96', '#E3C48A', 5)),
  bowl: steaming(prop('steaming-bowl', 96)),
  basket: stack(
    cel('M-112,-30H112L92,66Q0,84 -92,66z', '#C98A4E', {
      inside: line(
        'M-130,-6H130M-130,18H130M-130,42H130M-70,-40L-56,90M-24,-40L-20,90M24,-40L20,90M70,-40L56,90',
        '#A0642E',
        6,
      ),
    }),
    cel(roundRect(-122, -46, 244, 24, 11), '#E0A25E'),
  ),
  again: stack(cel(ellipse(0, 0, 40), C.yellow), prop('ear', 52)),
  ...goods,
  banner: card.plain(
    card.ground('boards', '#E8B98A'),
    [line('M130,-10V70M174,-10V70', INK, 8), 0, 0],
    [prop('basket', 118), 152, 104],
    [prop('onion', 54), 66, 140],
    [words('五楼', 40, { colour: '#FFFFFF', line: 6 }), 246, 40],
  ),
});
