import {
  at,
  C,
  cast,
  cel,
  type Drawing,
  line,
  live,
  onFeet,
  path,
  prop,
  roundRect,
  stack,
  WOOD,
} from '../../../../kit/index.ts';
import { cabinet, oldTelevision, place, potted, scene, table } from '../../../../kit/places/index.ts';
import { priceTag } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

/** The middle of what was drawn becomes its origin. */
const centred = (thing: Drawing): Drawing => at(thing, -thing.x - thing.width / 2, -thing.y - thing.height / 2);
const taped = (thing: Drawing, x = 0.2, y = 0.12) => {
  const middle = centred(thing);
  return stack(middle, prop('adhesive-bandage', 46, { x: middle.width * x, y: middle.height * y, turn: -20 }));
};
const priced = (thing: Drawing, x = 0.32, y = -0.24) => {
  const middle = centred(thing);
  return stack(middle, at(priceTag('价'), middle.width * x, middle.height * y, { scale: 0.42, turn: 24 }));
};

const hanger = stack(
  line('M0,-40q0,-16 12,-16q14,2 10,14M0,-40v10', C.blue, 7),
  cel(path`M0,-32L-56,10Q-60,22 -46,22H46Q60,22 56,10z`, '#BFE0F5', { line: 5 }),
  cel(path`M0,-18L-32,8H32z`, '#FFFFFF', { line: 3 }),
);
const legs = 'M-30,-42L-38,56M30,-42L38,56M-34,10H34';
const stand = stack(
  cel(roundRect(-44, -58, 88, 16, 6), WOOD.table),
  line(legs, '#3D2436', 13),
  line(legs, WOOD.table, 6),
);
const cream = stack(cel(roundRect(-26, -8, 52, 32, 9), '#FFE3EC'), cel(roundRect(-28, -24, 56, 18, 7), C.yellow));

export default pictures('f22329', {
  bg: scene(place('courtyard', { things: 'furniture' })),
  man: live('grandpa', { mood: 'happy', pose: 'hips' }),
  woman: live('heManyi', { mood: 'smug', pose: 'crossed' }),
  41: taped(table({ width: 176, height: 92 })),
  45: taped(prop('skateboard', 96)),
  49: centred(hanger),
  50: taped(oldTelevision({ width: 112 })),
  53: taped(prop('teapot', 58)),
  54: taped(prop('umbrella', 96)),
  55: taped(prop('radio', 58)),
  58: taped(prop('mantelpiece-clock', 56)),
  60: taped(prop('toolbox', 78)),
  42: priced(prop('lipstick', 42), 0.4),
  43: priced(cream, 0.4),
  46: priced(prop('high-heeled-shoe', 72)),
  47: centred(potted(onFeet(prop('hibiscus', 74)), { width: 56 })),
  51: priced(cabinet({ width: 150, height: 108, colour: '#F2A7C0' })),
  52: priced(stand),
  56: priced(prop('mirror', 100)),
  57: priced(prop('trophy', 74)),
  banner: card.plain(
    card.ground('floor', '#F2C24E'),
    [prop('skateboard', 250), 150, 142],
    [cast('grandpa', { shadow: false }), 140, 126, { scale: 1.05 }],
    [prop('leafy-green', 74), 222, 86],
    [line('M0,0h44M-14,24h44', '#FFFFFF', 7), 10, 104],
  ),
});
