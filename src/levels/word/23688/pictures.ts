/** A pavilion in the middle of a lake at six: one echo, two artists. */

import {
  cel,
  ellipse,
  fill,
  gradient,
  head,
  line,
  note,
  onFeet,
  ownScene,
  type PersonOptions,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
  stoneStool,
} from '../../../../kit/index.ts';

const OLD: PersonOptions = { age: 'old', hair: 'receding', outfit: 'vest', colour: '#7FB069', wears: ['beard'] };
const GIRL: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  hairColour: 'brown',
  outfit: 'hoodie',
  colour: '#FF8A5C',
  wears: ['headphones'],
};
const cage = stack(
  line('M0,-76V-96', '#3D2436', 7),
  cel('M-46,50V-20C-46,-64 -24,-78 0,-78C24,-78 46,-64 46,-20V50z', '#FFF2CC'),
  prop('bird', 62, { y: 14, line: 3.5 }),
  line('M-30,50V-50M-15,50V-72M15,50V-72M30,50V-50', '#B8763A', 5),
  cel(roundRect(-54, 46, 108, 18, 6), '#B8763A'),
);
const lake = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#CFE3EE', '#F7EAD2'])),
  fill('M0,330Q160,250 330,320T680,300T1000,330V420H0z', '#A8C7BE'),
  fill('M0,400H1000V640H0z', gradient(['#8FC3D6', '#BFE0E6'])),
  line('M80,450h80M760,470h110M300,500h60M620,540h90M120,570h90', '#FFFFFF', 6, { opacity: 0.8 }),
  fill(ellipse(200, 410, 240, 20) + ellipse(780, 430, 280, 22), '#FFFFFF', { opacity: 0.6 }),
  cel('M-20,610H1020V800H-20z', '#D9B58A', { inside: line('M0,660H1000M0,722H1000', '#B8905F', 6) }),
  [150, 850].map((x) => cel(roundRect(x - 22, 130, 44, 490, 6), '#C8503F')),
  cel('M-40,170Q500,70 1040,170L1040,30H-40z', '#4F7F6E'),
);
/** Who comes to listen, in this order. */
const GUESTS = ['duck', 'baby-chick', 'swan', 'frog', 'fish', 'turtle', 'chipmunk', 'otter', 'owl'];
/** What comes from the other bank when the sound is not liked. */
const THROWN = [
  'hiking-boot',
  'chestnut',
  'tomato',
  'thong-sandal',
  'fish',
  'chestnut',
  'running-shoe',
  'tomato',
  'carrot',
];

export default pictures('f23688', {
  bg: lake,
  rail: stack(
    line('M-330,-44H330M-330,-4H330', '#3D2436', 20),
    line('M-330,-44H330M-330,-4H330', '#C8503F', 11),
    line([-300, -180, -60, 60, 180, 300].map((x) => `M${x},-44V14`).join(''), '#C8503F', 10),
  ),
  boat: cel('M-120,-30H120Q104,34 70,36H-70Q-104,34 -120,-30z', '#B8763A', {
    inside: line('M-112,-10H112', '#E2B070', 7),
  }),
  boy: rival('管理员', {
    hair: 'crew',
    outfit: 'worker',
    colour: '#5A7FB0',
    mood: 'doubt',
    pose: 'hold',
    wears: [['cap', '#5A7FB0']],
    holds: [prop('broom', 130), undefined],
    shadow: false,
  }),
  oldMan: rival(
    '祝大爷',
    { ...OLD, pose: 'sit', armsDo: ['hips', 'sit'], look: 1 },
    { head: ['doubt', 'smug', 'angry', 'happy', 'shock', 'sad'] },
  ),
  stool: stoneStool(),
  girl: rival(
    '闻笛',
    { ...GIRL, pose: 'hold', look: -1, holds: [prop('trumpet', 110), undefined] },
    { head: ['smug', 'wink', 'happy', 'shock'] },
  ),
  ...Object.fromEntries(GUESTS.map((guest, i) => [`guest${i + 1}`, onFeet(prop(guest, i === 2 ? 96 : 72))])),
  ...Object.fromEntries(THROWN.map((thing, i) => [`lies${i + 1}`, prop(thing, 56)])),
  thrown: prop('hiking-boot', 84),
  notes: prop('musical-notes', 84),
  does1: note(['留座'], { width: 96, height: 58 }),
  does2: prop('musical-notes', 66),
  does3: stack(prop('headphone', 74), prop('musical-note', 34, { x: 38, y: -34 })),
  does4: prop('musical-note', 66),
  does5: prop('red-heart', 62),
  does6: prop('ticket', 80),
  does7: prop('umbrella', 96, { y: -20 }),
  does8: stack(prop('memo', 74), prop('musical-note', 30, { x: -8, y: -4 })),
  does9: prop('trumpet', 92, { flip: true }),
  rain: line(
    Array.from({ length: 60 }, (_, i) => `M${(i * 97) % 760},${(i * 61) % 430}l-9,30`).join(''),
    '#FFFFFF',
    5,
    { opacity: 0.8 },
  ),
  cage,
  head1: head(OLD),
  head2: head(GIRL),
  banner: poster('#8FC3D6', 'rays', [cage, 90, 108, { scale: 1.15 }], [prop('trumpet', 140), 212, 92, { flip: true }]),
});
