/** The steps of the old house in July, and one pullover for three. */
import {
  at,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  hand,
  headOf,
  LOOKS,
  line,
  live,
  path,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const WOOL = '#E8555F';
const hearts = [-170, -60, 60, 170].map((x) =>
  at(fill('M0,10C-22,-8 -10,-24 0,-10C10,-24 22,-8 0,10z', '#FFE3B8'), x, 54, { scale: 1.1 }),
);
const knit = (hem: number) =>
  stack(
    cel(
      path`M-236,-4Q-276,4 -290,46L-316,176L-262,190L-248,104V${hem}H248V104L262,190L316,176L290,46Q276,4 236,-4z`,
      WOOL,
      {
        inside: stack(
          fill(path`M-330,78H330v14H-330zM-330,104H330v8H-330z`, '#FFE3B8'),
          hearts,
          line(path`M-244,${hem - 22}H244`, '#B93A48', 5),
          line(Array.from({ length: 24 }, (_, i) => path`M${-230 + i * 20},${hem - 20}v18`).join(''), '#B93A48', 4),
        ),
      },
    ),
    [-180, 0, 180].map((x) =>
      cel(ellipse(x, 2, 52, 17), '#C8404E', { inside: line(path`M${x - 40},2Q${x},16 ${x + 40},2`, '#9E2F3E', 4) }),
    ),
  );
const cuffed = (what: Drawing) => stack(what, cel(roundRect(-40, -22, 26, 44, 8), '#C8404E'));
const trousers = stack(
  cel('M-92,-60H92L100,70H56L48,-6L24,70H-24L-44,-6L-56,70H-100z', '#4F7FC4', {
    inside: line('M-90,-40H90', '#35589A', 5),
  }),
);
const hot = { skin: '#FF9077', face: { eyes: 'half', mouth: 'wavy', signs: ['sweat'] } } as const;

export default pictures('f24297', {
  bg: scene(place('lane.door', { size: 'full', signs: ['9号'] })),
  ma: repaired('rider', { mood: 'happy' }, { head: [hot] }),
  zhong: repaired(
    'zhongLi',
    { mood: 'smug' },
    { head: [hot] },
    {
      sweat: ['hair', prop('sweat-droplets', 60, { y: 26 }), false],
    },
  ),
  shi: repaired(
    'thief',
    { mood: 'smug' },
    { head: ['sad'] },
    {
      mess: [
        'hair',
        cel(
          'M-52,30L-70,-4L-44,2L-48,-34L-22,-14L-10,-48L8,-16L32,-44L36,-10L66,-24L52,6L74,22L50,32Q0,8 -52,30z',
          '#43304A',
        ),
        false,
      ],
    },
  ),
  knit: knit(112),
  knit2: knit(186),
  hand1: cuffed(hand('open', { size: 0.8, skin: 'tan' })),
  hand2: cuffed(hand('paw', { size: 0.8 })),
  love: prop('heart-hands', 76),
  ketchup: fill('M-24,-8Q-16,-22 0,-14Q18,-24 26,-6Q32,8 16,12Q14,34 6,14Q-10,22 -14,10Q-32,10 -24,-8z', '#C8202E'),
  scarf: prop('scarf', 110),
  yarn: stack(
    line(
      'M-250,-6C-180,-40 -120,30 -50,-4S60,-40 120,0S230,26 280,-14M-220,14C-150,30 -60,-20 20,16S180,-16 240,18',
      '#3D2436',
      15,
    ),
    line(
      'M-250,-6C-180,-40 -120,30 -50,-4S60,-40 120,0S230,26 280,-14M-220,14C-150,30 -60,-20 20,16S180,-16 240,18',
      WOOL,
      7,
    ),
    prop('yarn', 78, { x: 262, y: 10 }),
  ),
  granny: live('grandma', { mood: 'happy', pose: 'hug', hugs: trousers }),
  banner: card.plain(
    card.ground('dots', '#7CCBEA'),
    [centred(headOf({ ...LOOKS.rider, ...hot })), 68, 62, { scale: 0.86 }],
    [centred(headOf({ ...LOOKS.zhongLi, ...hot })), 151, 58, { scale: 0.86 }],
    [centred(headOf({ ...LOOKS.thief, mood: 'sad' })), 234, 62, { scale: 0.86 }],
    [knit(220), 151, 116, { scale: 0.5 }],
  ),
});
