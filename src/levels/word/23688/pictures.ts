/** A pavilion in the middle of a lake at six: one echo, two artists. */
import {
  cel,
  ellipse,
  fill,
  gradient,
  head,
  line,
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
  [60, 940].map((x) => cel(roundRect(x - 24, 130, 48, 500, 6), '#C8503F')),
  cel('M-40,150Q500,40 1040,150L1040,30H-40z', '#4F7F6E'),
  line('M84,560H916M84,600H916', '#C8503F', 14),
);

export default pictures('f23688', {
  bg: lake,
  boy: rival('管理员', {
    hair: 'crew',
    outfit: 'worker',
    colour: '#5A7FB0',
    mood: 'doubt',
    pose: 'crossed',
    wears: [['cap', '#5A7FB0']],
  }),
  oldMan: rival('祝大爷', { ...OLD, mood: 'doubt', pose: 'sit', armsDo: ['hips', 'sit'], look: 1 }),
  stool: stoneStool(),
  girl: rival('闻笛', { ...GIRL, mood: 'smug', pose: 'hold', look: -1, holds: [prop('trumpet', 110), undefined] }),
  cage,
  broom: prop('broom', 140),
  head1: head(OLD),
  head2: head(GIRL),
  banner: poster('#8FC3D6', 'rays', [cage, 90, 108, { scale: 1.15 }], [prop('trumpet', 140), 212, 92, { flip: true }]),
});
