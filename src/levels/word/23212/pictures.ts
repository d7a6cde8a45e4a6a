/** Two desk neighbours over a chalk line, seen from as near as the silkworm is. */
import {
  cel,
  ellipse,
  fill,
  head,
  LOOKS,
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

const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'bun', outfit: 'school' };
const desk = stack(
  cel(path`M-520,-92H520V90H-520z`, '#E2A45C', {
    inside: line('M-500,-52H-120M60,-20H440M-420,20H-60M140,48H500', '#C98A4E', 6),
  }),
  line('M10,-88V84', '#FFFFFF', 12, { dash: '26 9' }),
  prop('leafy-green', 92, { x: -330, y: -30 }),
  prop('herb', 80, { x: 330, y: -24 }),
  prop('pencil', 70, { x: -210, y: 34 }),
  prop('straight-ruler', 96, { x: 214, y: 36 }),
);
const worm = (asleep = false) =>
  stack(
    [5, 4, 3, 2, 1].map((i) => cel(ellipse(i * 34 - 84, (i % 2) * -7, 31, 27), i % 2 ? '#FFFDF2' : '#F0ECDA')),
    cel(ellipse(-88, -10, 33, 31), '#FFFDF2'),
    fill(ellipse(-102, -14, 5, 7) + ellipse(-82, -14, 5, 7), '#3D2436'),
    fill(ellipse(-112, -2, 7, 4) + ellipse(-70, -2, 7, 4), '#FF9AA8'),
    line('M-98,0q6,6 12,0', '#3D2436', 4),
    asleep && prop('zzz', 40, { x: -100, y: -60 }),
  );

export default pictures('f23212', {
  bg: scene(place('classroom', { things: 'furniture', without: [], view: 'garden', signs: ['自习', '请安静'] })),
  boy: rival(
    'chengGuo',
    { look: 1 },
    {
      whole: [
        'crossed smug',
        'point angry',
        'shrug calm',
        { pose: 'up', mood: 'smug', holds: [undefined, prop('leafy-green', 70)] },
        'think wink',
        { pose: 'up', mood: 'happy', holds: [prop('leafy-green', 60), prop('herb', 60)] },
        'cheeks doubt',
        'up happy',
        'cover shock',
      ],
    },
  ),
  girl: rival(
    '安静',
    { ...GIRL, look: -1 },
    {
      whole: [
        { pose: 'up', mood: 'angry', holds: [prop('herb', 60), undefined] },
        'hips smug',
        'crossed doubt',
        { pose: 'up', mood: 'smug', holds: [prop('herb', 60), undefined] },
        'cheeks shock',
        'give wink',
        'salute scared',
        'point happy',
        'up laugh',
        'cover calm',
      ],
    },
  ),
  desk,
  worm: rigOf(onFeet(worm()), { idle: 'breathe' }),
  cocoon: stack(
    cel(ellipse(0, 0, 62, 40), '#FFFDF2', {
      inside: line('M-46,-14Q0,-34 46,-10M-54,6Q0,-12 54,10M-40,24Q4,8 44,24', '#DDD6BE', 4),
    }),
  ),
  chalk: cel(roundRect(-30, -10, 60, 20, 8), '#FFFFFF'),
  head1: head(LOOKS.chengGuo),
  head2: head(GIRL),
  banner: poster(
    '#7FB069',
    'plain',
    [line('M0,0V200', '#FFFFFF', 12, { dash: '26 9' }), 151, 0],
    [worm(), 160, 110, { scale: 1.15 }],
    [prop('leafy-green', 70), 40, 50],
    [prop('herb', 70), 262, 54],
  ),
});
