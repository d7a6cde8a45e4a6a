/** The night office of the other side: no mirror on any wall, and one mosquito. */
import {
  at,
  bench,
  C,
  card,
  cel,
  ellipse,
  fill,
  glow,
  head,
  LOOKS,
  line,
  mosquito,
  path,
  picture,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const bulge = stack(
  [-42, 42].map((x) => cel(ellipse(x, -6, 27, 25), '#D5D0EC', { line: 4 })),
  [-42, 42].map((x) => fill(ellipse(x - 6, -14, 9, 6), '#FFFFFF', { opacity: 0.8 })),
);
const fangs = stack([-13, 13].map((x) => cel(path`M${x - 8},-6H${x + 8}L${x},34z`, '#FFFFFF', { line: 3.5 })));
const buttons = (straight: boolean) =>
  stack(
    line(straight ? 'M0,-34V40' : 'M-10,-34L14,40', '#5E6FB8', 5),
    [-22, 0, 22].map((y, i) => cel(ellipse(straight ? 0 : ([14, -14, 16][i] ?? 0), y, 8), C.yellow, { line: 3 })),
  );
const badge = stack(cel(roundRect(-34, -34, 68, 68, 6), '#2F3F77'), prop('owl', 48, { line: 3 }));
const jaw = cel('M-38,-14Q-34,24 0,26Q34,24 38,-14Q20,-2 0,-2Q-20,-2 -38,-14z', '#D5D0EC', {
  inside: line('M-18,0v7M-6,3v7M6,3v7M18,0v7', '#FFFFFF', 5),
});
const ribbon = stack(
  line('M-96,-60C-20,-20 60,-50 84,-10S-60,30 -84,50S40,90 96,76', '#3D2436', 26),
  line('M-96,-60C-20,-20 60,-50 84,-10S-60,30 -84,50S40,90 96,76', '#9BE0D2', 17),
);
const hungry = mosquito(92);
/** It has had the dumpling. */
const full = stack(at(hungry, 0, -24), cel(ellipse(6, 26, 36), '#FFFFFF', { shade: '#D9D3EC' }));
const print = stack(
  cel(roundRect(-190, -160, 380, 330, 8), '#FFFFFF'),
  fill(roundRect(-168, -138, 336, 240, 4), '#5B5A9E'),
  at(bench({ width: 250 }), 0, 92),
  at(full, 0, -18),
  line('M-6,6q8,10 18,0', '#3D2436', 5),
  at(words('优秀员工', 34), 0, 136),
);

export default pictures('f24380', {
  bg: scene(
    place('office', { size: 'full', time: 'night', wall: '#7A74B8', floor: '#5F5A94' }),
    put(picture('ghost', { width: 150, height: 150 }), 770, 690),
  ),
  fang: repaired(
    '新同事',
    {
      sex: 'f',
      hair: 'twin',
      hairColour: '#5B4A8E',
      skin: '#CFE6DA',
      outfit: 'fairy',
      colour: '#C7B6F0',
      mood: 'doubt',
      shadow: false,
    },
    { head: [{ turns: 'left', mood: 'angry' }], rightArm: ['cheer'] },
    {
      buttons: ['chest', buttons(false), buttons(true)],
      fangs: ['mouth', false, fangs],
    },
  ),
  old: repaired(
    '老同事',
    { age: 'old', skin: '#D5D0EC', outfit: 'official', wears: ['officialHat', 'goatee'], mood: 'calm', shadow: false },
    { leftArm: ['shrug'], head: [{ face: { mouth: 'wail', eyes: 'wide' } }] },
    {
      cheeks: ['mouth', at(bulge, 0, -12), false],
    },
  ),
  bai: repaired(
    'ghost',
    { mood: 'shy' },
    { head: ['scared'] },
    {
      lamp: ['belly', stack(glow(150, '#FFE08A'), prop('light-bulb', 56)), false],
      blush: ['face', fill(ellipse(-36, 20, 22, 15) + ellipse(36, 20, 22, 15), '#FF6F86', { opacity: 0.85 }), false],
    },
  ),
  badge,
  jaw,
  ribbon,
  mosquito: hungry,
  full,
  puff: stack(cel(ellipse(0, 8, 40, 26), '#FFFFFF'), cel(roundRect(-12, -34, 24, 28, 8), '#F58FB4')),
  print,
  banner: card.plain(
    card.ground('night', '#3F3A80'),
    [head({ ...LOOKS.ghost, mood: 'shock', look: 1 }), 76, 104, { scale: 1.16 }],
    [
      stack(
        cel(ellipse(0, 0, 74, 84), C.yellow),
        cel(ellipse(0, 0, 58, 68), '#BFE8F7'),
        line('M-34,26L20,-40M-14,40L34,-18', '#FFFFFF', 9, { opacity: 0.7 }),
      ),
      222,
      90,
    ],
    [hungry, 222, 92],
  ),
});
