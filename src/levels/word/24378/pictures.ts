/** A magistrate's court in spring; half the audience has feathers. */
import {
  cel,
  head,
  line,
  onFeet,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  rigOf,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const SCHOLAR: PersonOptions = { hair: 'topknot', outfit: 'robe', colour: '#6FA8DC' };
const MAID: PersonOptions = { sex: 'f', hair: 'twin', outfit: 'robe', colour: '#FFB54A' };
const JUDGE: PersonOptions = { hair: 'short', outfit: 'robe', colour: '#D9453A', wears: ['hat', 'moustache'] };
const desk = stack(
  cel(roundRect(-180, -46, 360, 30, 8), '#9A3B32'),
  cel(path`M-164,-16H164V64H-164z`, '#C8503F', { inside: line('M-140,4H140V46H-140z', '#FFD75E', 5) }),
);
const egg = stack(
  cel('M0,-56C34,-56 46,-8 46,14C46,42 24,56 0,56C-24,56 -46,42 -46,14C-46,-8 -34,-56 0,-56z', '#FFF8E8'),
  line('M-20,-34l14,16l-10,14l16,12', '#8A6A5A', 5),
);

export default pictures('f24378', {
  bg: scene(place('palace.court', { signs: ['鹅有理'], things: 'none' })),
  guan: rival('县太爷', { ...JUDGE, mood: 'love', pose: 'hold' }),
  nan: rival('文举', { ...SCHOLAR, mood: 'smug', pose: 'point', look: 1 }),
  nv: rival('阿圆', { ...MAID, mood: 'angry', pose: 'hips', look: -1 }),
  desk,
  egg: rigOf(onFeet(egg), { idle: 'sway' }),
  chick: prop('hatching-chick', 110),
  geese: stack(prop('goose', 96, { x: -70 }), prop('goose', 84, { x: 64, y: 8, flip: true })),
  block: cel(roundRect(-40, -22, 80, 44, 8), '#7A4632', { inside: line('M-24,0h48', '#FFD75E', 5) }),
  head1: head(SCHOLAR),
  head2: head(MAID),
  banner: poster(
    '#D9534A',
    'rays',
    [desk, 151, 168, { scale: 0.8 }],
    [egg, 151, 84, { scale: 1.2 }],
    [prop('goose', 74), 42, 66],
    [prop('goose', 74, { flip: true }), 262, 66],
  ),
});
