/** A magistrate's court in spring; half the audience has feathers. */

import {
  cel,
  type Drawing,
  ellipse,
  fill,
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
const SHELL = 'M0,-56C34,-56 46,-8 46,14C46,42 24,56 0,56C-24,56 -46,42 -46,14C-46,-8 -34,-56 0,-56z';
const CRACKS = ['M-20,-34l14,16l-10,14l16,12', 'M30,-20l-16,14l12,14l-14,14', 'M-36,20l18,8l-6,14'];
const look = stack(
  cel(ellipse(0, -10, 26, 19), '#4A3A4A'),
  fill(ellipse(-10, -10, 8) + ellipse(10, -10, 8), '#FFFFFF'),
  fill(ellipse(-8, -9, 4) + ellipse(12, -9, 4), '#3D2436'),
);
/** The more cracks, the more of it looks out. */
const eggWith = (cracks: number, ...more: Drawing[]) =>
  stack(cel(SHELL, '#FFF8E8'), line(CRACKS.slice(0, cracks).join(''), '#8A6A5A', 5), more);
const egg = eggWith(1);
const legs = line('M-16,50V78L-28,82M16,50V78L28,82', '#F2913D', 8);
const swaying = (drawing: Drawing) => rigOf(onFeet(drawing), { idle: 'sway' });

export default pictures('f24378', {
  bg: scene(place('palace.court', { signs: ['鹅有理'], things: 'none' })),
  guan: rival('县太爷', { ...JUDGE, pose: 'hold' }, { head: ['love', 'shock', 'wink', 'laugh'] }),
  nan: rival('文举', { ...SCHOLAR, look: 1 }, { whole: ['point smug', 'hips doubt', 'shrug happy', 'point angry'] }),
  nv: rival('阿圆', { ...MAID, look: -1 }, { whole: ['hips angry', 'give smug', 'hold happy'] }),
  desk,
  egg: swaying(egg),
  egg2: swaying(eggWith(3)),
  egg3: swaying(eggWith(3, look)),
  egg4: rigOf(onFeet(stack(legs, eggWith(3, look))), { idle: 'bounce' }),
  chick: prop('hatching-chick', 110),
  goose: onFeet(prop('goose', 78)),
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
