/** The night desk of a hospital, hungry for an hour and ten calls. */
import {
  at,
  bust,
  cel,
  creature,
  type Drawing,
  ellipse,
  faceOf,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  ownScreen,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  standing,
  words,
} from '../../../../kit/index.ts';

/** Where he is, beside each answer. */
const WHERE: readonly Drawing[] = [
  prop('ewe', 58),
  prop('red-paper-lantern', 54),
  prop('elevator', 52),
  prop('locomotive', 54),
  prop('duck', 54),
  prop('barber-pole', 52),
  prop('cloud-with-lightning', 56),
  faceOf('duanAn', 'sleep'),
  prop('school', 52),
  prop('door', 52),
];

/** Lights are on where she waits. */
const hospital = stack(
  cel(roundRect(-110, -300, 220, 300, 8), '#DDEBEE'),
  [-70, 0, 70].map((x) => [-196, -132].map((y) => cel(roundRect(x - 22, y, 44, 40, 4), '#FFE08A', { line: 4 }))),
  fill('M-12,-282H12V-262H32V-238H12V-218H-12V-238H-32V-262H-12z', '#2FA8A0'),
);

export default pictures('f23358', {
  bg: scene(place('clinic.surgery', { size: 'full', time: 'night', things: 'none' })),
  gallery: scene(
    place('road.fields', { time: 'night', things: 'none' }),
    put(fill('M0,0H1000V60H0z', '#4E4A86'), 0, 466),
    put(line('M0,0H1000', '#8F89C9', 6, { dash: '44 30' }), 0, 492),
    put(hospital, 880, 470),
  ),
  doctor: rival('doctor', { look: -1, pose: 'phone' }, { head: ['calm', 'doubt', 'sad', 'sick', 'happy'] }),
  rider: creature(
    '马尚',
    stack(
      at(bust({ ...LOOKS.rider, mood: 'scared', look: 1, shadow: false }, 60), 0, 0),
      prop('motor-scooter', 130, { y: 20, flip: true }),
    ),
  ),
  ...Object.fromEntries(WHERE.map((where, i) => [`${i + 1}b`, where])),
  /** The duty room, and in its door whoever said ten times that he was there. */
  visit: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#7C83C0', '#B9BCE0'])),
    Array.from({ length: 8 }, (_, i) => line(path`M0,${440 + i * 90}H1000`, '#8F96CE', 4)),
    fill('M0,1150H1000V1750H0z', '#6E74A8'),
    line('M0,1150H1000', '#3D2436', 7),
    cel(roundRect(420, 520, 380, 636, 10), '#8A5B4A'),
    fill('M446,546H774V1150H446z', gradient(['#1F2560', '#3F4A8E'])),
    fill(ellipse(700, 640, 34), '#FFF0B8'),
    cel('M774,546L860,510V1190L774,1150z', '#A8705A'),
    cel(ellipse(838, 880, 12), '#F2C14E', { line: 4 }),
    cel(roundRect(150, 560, 200, 150, 8), '#FFFFFF'),
    at(words('急诊', 64, { colour: '#E8455E' }), 250, 638),
    fill('M446,1150H774L900,1344H380z', '#FFE9A8', { opacity: 0.3 }),
  ),
  /** Everything he said was true: barber, wedding, barrier, sheep, lake and thunder. */
  comes: creature(
    '马尚',
    person({
      ...LOOKS.rider,
      mood: 'laugh',
      look: -1,
      shadow: false,
      armsDo: [{ to: [-96, 120] }, { to: [104, 210] }],
      holds: [undefined, prop('takeaway', 110, { y: 40 })],
      bears: { chest: at(stack(prop('rosette', 70)), 0, 4) },
    }),
  ),
  followed: stack(
    rod('M560,1110Q510,1190 430,1190', '#C98A4E', 6),
    prop('duck', 110, { x: 512, y: 712 }),
    prop('cloud-with-lightning-and-rain', 150, { x: 716, y: 742 }),
    at(
      cel(roundRect(-150, -14, 300, 28, 6), '#FFFFFF', {
        inside: fill('M-110,-14h40v28h-40zM-30,-14h40v28h-40zM50,-14h40v28h-40z', '#E8455E'),
      }),
      424,
      990,
      { turn: -86 },
    ),
  ),
  examines: creature(
    '梅诗',
    person({
      ...LOOKS.doctor,
      mood: 'doubt',
      look: 1,
      shadow: false,
      leans: 12,
      armsDo: ['hips', { to: [110, 170] }],
      holds: [undefined, prop('stethoscope', 100, { x: 20, y: 30 })],
    }),
  ),
  patient: creature('羊', standing('ewe', 250)),
  banner: poster(
    '#6FA86A',
    'stripes',
    [head({ ...LOOKS.rider, mood: 'scared' }), 151, 96],
    [prop('ewe', 92), 50, 120],
    [prop('ewe', 92, { flip: true }), 254, 120],
    [prop('mobile-phone', 60), 200, 70],
  ),
});
