/** The door of No. 9 in the early morning, and footprints in what was smooth last night. */
import {
  at,
  cel,
  creature,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  onFeet,
  ownScene,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const paw = (colour: string, size = 1) =>
  at(
    fill(
      ellipse(0, 12, 22, 18) +
        ellipse(-24, -10, 9, 11) +
        ellipse(-9, -22, 9, 11) +
        ellipse(9, -22, 9, 11) +
        ellipse(24, -10, 9, 11),
      colour,
    ),
    0,
    0,
    { scale: size },
  );
const shoe = fill(ellipse(0, -14, 13, 22) + ellipse(0, 24, 10, 12), '#8E94A6');
const yard = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#F7D9A8', '#F2B98F'])),
  line(Array.from({ length: 9 }, (_, i) => `M0,${60 + i * 56}H1000`).join(''), '#E0A070', 4, { opacity: 0.6 }),
  cel(roundRect(396, 150, 208, 350, 8), '#7A4632'),
  cel(roundRect(412, 166, 176, 334, 4), '#3F8A8C'),
  cel(roundRect(452, 196, 96, 54, 8), '#FFF6E3'),
  at(words('9号', 34), 500, 223),
  [130, 870].map((x) =>
    stack(
      cel(roundRect(x - 76, 210, 152, 150, 6), '#FFF6E3'),
      fill(roundRect(x - 62, 224, 124, 122, 3), '#BFE6F8'),
      line(`M${x},224V346M${x - 62},284H${x + 62}`, '#FFF6E3', 9),
    ),
  ),
  [60, 930].map((x) => onFeet(prop('potted-plant', 110, { x, y: 470 }))),
  cel('M-20,500H1020V800H-20z', '#C3C7D3', { shade: '#A9AEBE' }),
);

const trowel = stack(
  line('M0,8V-30', '#3D2436', 20),
  line('M0,8V-30', '#C98A4E', 11),
  cel('M-36,-34Q0,-50 36,-34L0,-112z', '#A9B4CE'),
);

export default pictures('f23685', {
  bg: yard,
  panguan: creature('经理', prop('cat', 150)),
  nan: rival(
    'rider',
    { look: 1 },
    {
      whole: [
        { mood: 'angry', pose: 'point' },
        { mood: 'doubt', pose: 'hips' },
        { mood: 'shock', pose: 'think' },
        { mood: 'happy', pose: 'hold', holds: [undefined, trowel] },
      ],
    },
  ),
  nv: rival(
    'teacher',
    { look: -1 },
    {
      whole: [
        { mood: 'angry', pose: 'hips' },
        { mood: 'happy', pose: 'hold', holds: [trowel, undefined] },
      ],
    },
  ),
  paw: stack(
    line('M0,-80V0', '#3D2436', 50),
    line('M0,-80V0', '#F2A65A', 38),
    cel(ellipse(0, 16, 38, 34), '#F2A65A'),
    paw('#FF8FA0', 0.8),
  ),
  shoe,
  print: paw('#8E94A6'),
  mark: paw('#EEF0F6'),
  head1: head(LOOKS.rider),
  head2: head(LOOKS.teacher),
  banner: poster(
    '#C3C7D3',
    'plain',
    [stack(head(LOOKS.rider), at(paw('#7A5A6A'), 10, 6)), 86, 98, { scale: 1.02 }],
    [stack(head(LOOKS.teacher), at(paw('#7A5A6A'), -8, 6)), 216, 98, { scale: 1.02 }],
  ),
});
