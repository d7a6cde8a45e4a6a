/** A snow day in a living room: three fridge boxes on their way to Mars. */

import {
  at,
  C,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  ownScene,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';
import { potHat } from '../24435/pictures.ts';

const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'bun', outfit: 'school', colour: '#FFFFFF' };
const ship = stack(
  cel(path`M-222,-50L-292,-126V26L-222,60z`, '#E8605A'),
  line('M70,-70V-126', '#3D2436', 8),
  cel(ellipse(70, -134, 13), '#FFD43B'),
  cel('M-230,-74H130Q226,-34 250,20Q226,74 130,112H-230z', '#D9A066', {
    inside: stack(
      line('M-110,-74V112M20,-74V112M130,-74V112', '#B07E48', 5),
      fill(roundRect(-230, -50, 360, 16), '#F2DDB0'),
    ),
  }),
  cel(ellipse(76, 34, 34), '#BFEBFF', { inside: line('M56,44L84,14', '#FFFFFF', 8) }),
  at(words('火星一号', 50, { colour: '#E0342A' }), -100, 30, { turn: -4 }),
);
const jar = stack(
  cel(roundRect(-30, -34, 60, 76, 14), '#CFEBD6'),
  cel(roundRect(-26, -48, 52, 18, 5), '#B8763A'),
  fill(ellipse(-12, 0, 7) + ellipse(10, 16, 7) + ellipse(12, -14, 6), '#FFD43B'),
);
const bun = cel('M-44,24Q-46,-34 0,-38Q46,-34 44,24z', '#FFFDF2', { shade: '#E8DFC8' });
const gum = stack(cel(ellipse(0, 0, 40), '#FF9AC0'), fill(ellipse(-14, -14, 9), '#FFFFFF'));
const plane = cel('M-46,10L46,-34L14,36L0,14z', '#FFFFFF', { inside: line('M46,-34L0,14', '#B9AFC6', 5) });
const sweater = cel('M-22,-34H22L46,-14L36,8L24,0V40H-24V0L-36,8L-46,-14z', '#E8605A', {
  inside: line('M-22,10H22M-22,24H22', '#FFE0A8', 6),
});
const chalk = cel(roundRect(-42, -12, 84, 24, 10), '#FFFFFF');
const P = (name: string) => prop(name, 84);

/** Out there, where no sockets are. */
const space = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#171A4A', '#43307E'])),
  fill(
    Array.from({ length: 70 }, (_, i) => ellipse((i * 151) % 1000, (i * 89) % 780, 2 + (i % 4))).join(''),
    '#FFF6D0',
  ),
  cel(ellipse(760, 250, 120), '#E0704A', {
    inside: fill(ellipse(710, 220, 30, 20) + ellipse(800, 290, 24, 16) + ellipse(760, 180, 14, 10), '#B84E38'),
  }),
  prop('ringed-planet', 120, { x: 190, y: 150 }),
  prop('crescent-moon', 70, { x: 470, y: 130 }),
);

/** Drawn on the box with felt pens: everything but a brake. */
const dashboard = stack(
  cel(roundRect(-190, -110, 380, 220, 16), '#D9A066', {
    inside: stack(line('M-190,70H190', '#B07E48', 5), fill(roundRect(-40, -112, 80, 20, 3), '#F2DDB0')),
  }),
  prop('joystick', 84, { x: -124, y: -34 }),
  prop('control-knobs', 84, { x: -20, y: -34 }),
  at(words('油门', 26, { colour: '#3D2436' }), -124, 44),
  at(words('音量', 26, { colour: '#3D2436' }), -20, 44),
  cel(ellipse(110, -34, 52), '#FFFDF2', { inside: line('M110,-34L144,-62', '#E0342A', 7) }),
  at(words('很快', 26, { colour: '#E0342A' }), 110, 44),
  at(words('刹车：没画', 26, { colour: '#3D2436' }), 0, 88),
);
/** The sky through the porthole: a road that forks at four stars. */
const stars = stack(
  cel(roundRect(-190, -120, 380, 240, 100), '#171A4A', {
    inside: stack(
      line('M0,120V40Q0,0 -110,-30M0,40Q10,0 110,-30M0,40V-60', '#8FA3E8', 9, { opacity: 0.7 }),
      fill([-150, -80, -20, 60, 140].map((x, i) => ellipse(x, ((i * 61) % 150) - 70, 3)).join(''), '#FFFFFF'),
    ),
  }),
  prop('full-moon', 62, { x: -124, y: -36 }),
  prop('star', 56, { x: -42, y: -74 }),
  prop('glowing-star', 60, { x: 44, y: -74 }),
  prop('sparkles', 56, { x: 126, y: -36 }),
  at(words('火星？', 30, { colour: '#FFFFFF' }), 0, 84),
);

export default pictures('f24286', {
  dashboard,
  stars,
  space,
  bg: scene(place('livingRoom', { weather: 'snow', things: 'furniture' })),
  role: rival('安静', { ...GIRL, pose: 'hips', look: 1 }, { head: ['smug', 'doubt', 'wink', 'shock'] }),
  boy: rival(
    'chengGuo',
    { pose: 'hold', look: -1 },
    { head: ['happy', 'shock', 'smug', 'scared'] },
    { pot: ['hair', false, at(potHat, 0, 4)] },
  ),
  ship,
  flames: stack([-150, -50, 50, 150].map((x) => prop('fire', 84, { x, turn: 180 }))),
  plug: P('electric-plug'),
  '1a': P('pot-of-food'),
  '1b': P('headphone'),
  '1c': P('television'),
  '1d': P('desktop-computer'),
  '2a': jar,
  '2b': P('light-bulb'),
  '2c': P('mobile-phone'),
  '2d': P('television'),
  '3a': bun,
  '3b': P('soft-ice-cream'),
  '3c': P('popcorn'),
  '3d': P('ice'),
  '4a': gum,
  '4b': P('electric-plug'),
  '4c': P('printer'),
  '4d': P('magnet'),
  '5a': sweater,
  '5b': P('bed'),
  '5c': P('shower'),
  '5d': P('light-bulb'),
  '6a': P('rooster'),
  '6b': P('mobile-phone'),
  '6c': P('television'),
  '6d': P('radio'),
  '7a': plane,
  '7b': P('telephone'),
  '7c': P('fax-machine'),
  '7d': P('mobile-phone'),
  '8a': P('accordion'),
  '8b': P('radio'),
  '8c': P('television'),
  '8d': P('video-game'),
  '9a': P('dumpling'),
  '9b': P('shallow-pan-of-food'),
  '9c': P('teapot'),
  '9d': P('cup-with-straw'),
  '10a': chalk,
  '10b': P('mobile-phone'),
  '10c': P('desktop-computer'),
  '10d': P('satellite-antenna'),
  '11a': slipper(80, C.blue),
  '11b': P('joystick'),
  '11c': P('control-knobs'),
  '11d': P('electric-plug'),
  '12a': P('full-moon'),
  '12b': P('star'),
  '12c': P('glowing-star'),
  '12d': P('sparkles'),
  '13a': P('teddy-bear'),
  '13b': P('robot'),
  '13c': P('cat-face'),
  '13d': P('tropical-fish'),
  banner: poster(
    '#E8704A',
    'night',
    [ship, 151, 122, { scale: 0.66 }],
    [head({ ...GIRL, mood: 'smug' }), 112, 60, { scale: 0.66 }],
    [head({ ...LOOKS.chengGuo, mood: 'happy' }), 188, 64, { scale: 0.62 }],
  ),
});
