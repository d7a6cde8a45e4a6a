/** A long winter street, one lamp after the other, and slippers that keep up. */
import {
  C,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  ownScene,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  slipper,
  stack,
} from '../../../../kit/index.ts';

const lampAt = (x: number) =>
  stack(
    fill(ellipse(x, 330, 120, 150), '#FFE9A0', { opacity: 0.25 }),
    line(`M${x},560V200`, '#3D2436', 16),
    line(`M${x},560V200`, '#5A5F86', 8),
    cel(ellipse(x, 190, 34, 28), '#FFE9A0'),
  );
const houses = stack(
  Array.from({ length: 11 }, (_, i) => {
    const [x, top] = [i * 170, 190 + ((i * 67) % 130)];
    return stack(
      cel(`M${x},${top}H${x + 164}V570H${x}z`, ['#6A5A9A', '#5A6FA8', '#8A5F8F', '#4F7F8F'][i % 4] ?? '#6A5A9A', {
        shift: [0, 0],
      }),
      cel(`M${x - 6},${top}H${x + 170}L${x + 150},${top - 36}H${x + 14}z`, '#F4F8FF'),
      fill(
        roundRect(x + 26, top + 50, 42, 50, 3) + roundRect(x + 96, top + 50, 42, 50, 3),
        i % 3 ? '#FFE08A' : '#4A4276',
      ),
    );
  }),
  [120, 460, 800, 1140, 1480, 1800].map(lampAt),
);
const street = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#1F2558', '#4A4F92'])),
  cel('M-20,560H1020V800H-20z', '#E8EEFA', { shade: '#C3CDE6' }),
  fill(
    Array.from({ length: 70 }, (_, i) => ellipse((i * 139) % 1000, (i * 83) % 760, 3 + (i % 3))).join(''),
    '#FFFFFF',
  ),
);

export default pictures('f3055', {
  bg: street,
  street: houses,
  node_mon: rival(
    'grandma',
    { look: 1, shoes: '#FF86AE' },
    {
      whole: [
        'cover sad',
        'ears doubt',
        'point doubt',
        'run happy',
        'salute doubt',
        { pose: 'give', mood: 'happy', holds: [undefined, prop('roasted-sweet-potato', 84)] },
        'think happy',
        'cheeks sad',
        'point calm',
        { pose: 'give', mood: 'love', holds: [undefined, prop('red-envelope', 76)] },
      ],
    },
  ),
  node_girl: rival(
    'zhongLi',
    { look: -1, holds: [undefined, prop('shopping-bags', 90)] },
    {
      whole: [
        { pose: 'hug', mood: 'happy', hugs: prop('canned-food', 96), holds: [undefined, undefined] },
        { pose: 'give', mood: 'happy', holds: [prop('takeaway', 76), prop('shopping-bags', 90)] },
        'point laugh',
        { pose: 'bow', mood: 'sick', holds: [prop('shopping-bags', 90), prop('shopping-bags', 90)] },
        'cover happy',
        { pose: 'give', mood: 'laugh', holds: [prop('roasted-sweet-potato', 76), prop('shopping-bags', 90)] },
        'salute happy',
        { pose: 'give', mood: 'shy', holds: [prop('steaming-bowl', 80), prop('shopping-bags', 90)] },
        'wave happy',
        'run shock',
      ],
    },
  ),
  packet: prop('red-envelope', 100),
  arrow: stack(cel(ellipse(0, 0, 54), '#FFFFFF'), cel('M-30,-12H4V-32L36,0L4,32V12H-30z', '#FF8A3C')),
  potato: prop('roasted-sweet-potato', 84),
  head1: head(LOOKS.grandma),
  head2: head(LOOKS.zhongLi),
  banner: poster(
    '#2F3A7E',
    'night',
    [lampAt(0), 250, 10, { scale: 0.34 }],
    [head({ ...LOOKS.grandma, mood: 'happy' }), 100, 84, { scale: 0.95 }],
    [slipper(70, C.pink), 76, 158],
    [slipper(70, C.blue), 150, 162],
    [prop('red-envelope', 84), 206, 96],
  ),
});
