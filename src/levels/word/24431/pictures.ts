/** A departure hall in winter: the last call, and one suitcase for snow and sand. */
import {
  at,
  cel,
  line,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const P = (name: string) => prop(name, 74);
const HE: PersonOptions = { hair: 'spiky', skin: 'tan', outfit: 'tee', colour: '#FFFFFF' };
const SHE: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'tee', colour: '#BFD9F5' };
const fins = stack(cel('M-12,-34H8L20,34H-34z', '#3FA7D6'), at(cel('M-12,-34H8L20,34H-34z', '#3FA7D6'), 30, 4));
const towel = cel(roundRect(-34, -28, 68, 56, 6), '#FF86AE', { inside: line('M-34,-8H34M-34,12H34', '#FFFFFF', 8) });
const wool = stack(cel('M-34,14Q-34,-34 0,-36Q34,-34 34,14z', '#E8605A'), cel(roundRect(-40, 8, 80, 20, 9), '#FFF6E3'));
const knee = stack(cel(roundRect(-36, -26, 30, 54, 9), '#5A5F86'), cel(roundRect(6, -26, 30, 54, 9), '#5A5F86'));

export default pictures('f24431', {
  bg: scene(place('counterHall', { signs: ['末次登机'] })),
  boy: rival('岳岭', { ...HE, mood: 'happy', pose: 'hips', look: 1 }),
  girl: rival('江澜', { ...SHE, mood: 'smug', pose: 'hips', look: -1 }),
  shirt: P('t-shirt'),
  shorts: P('shorts'),
  sandal: P('thong-sandal'),
  straw: P('womans-hat'),
  mask: P('diving-mask'),
  fins,
  ring: P('ring-buoy'),
  shades: P('sunglasses'),
  towel,
  down: P('coat'),
  pants: P('jeans'),
  boots: P('womans-boot'),
  wool,
  goggles: P('goggles'),
  gloves: P('gloves'),
  scarf: P('scarf'),
  muffs: P('headphone'),
  knee,
  socks: P('socks'),
  skates: P('ice-skate'),
  pack: P('backpack'),
  banner: poster(
    '#7FC3DC',
    'stripes',
    [prop('luggage', 120), 151, 110],
    [prop('diving-mask', 90), 62, 66],
    [at(wool, 0, 0), 240, 70, { scale: 1.2 }],
  ),
});
