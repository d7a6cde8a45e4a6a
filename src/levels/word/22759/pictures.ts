/** Two balconies across a lane on a windy morning; between them a sock and good manners. */
import {
  cel,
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
  stack,
} from '../../../../kit/index.ts';

const sock = cel('M-20,-50H22V10Q26,30 50,36Q66,46 54,60H6Q-22,58 -20,20z', '#FF86AE', {
  inside: line('M-20,-30H22M-20,-10H22', '#FFF6E3', 9),
});
const lane = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#8FD3F2', '#E8F7FA'])),
  fill(
    Array.from({ length: 9 }, (_, i) => `M${330 + i * 40},780v${-200 - ((i * 71) % 190)}h36v500h-36z`).join(''),
    '#B9D3E2',
  ),
  cel('M-20,-20H330V800H-20z', '#F2B98F', { shift: [0, 0] }),
  cel('M670,-20H1020V800H670z', '#B8A4D9', { shift: [0, 0] }),
  [130, 870].map((x) =>
    stack(
      cel(roundRect(x - 90, 190, 180, 430, 8), '#FFF6E3'),
      fill(roundRect(x - 74, 206, 148, 414, 4), '#7FB8CF'),
      line(`M${x},206V620`, '#FFF6E3', 9),
    ),
  ),
  line('M300,250Q500,290 700,250', '#3D2436', 5),
  line('M380,150q40,-20 80,0t80,0M560,330q30,-16 60,0t60,0M400,560q30,-16 60,0t60,0', '#FFFFFF', 8),
  prop('t-shirt', 80, { x: 600, y: 300 }),
);

export default pictures('f22759', {
  bg: lane,
  nv1: rival(
    'heManyi',
    { look: 1 },
    {
      whole: [
        'point happy',
        'wave laugh',
        'think smug',
        'shrug doubt',
        'hips smug',
        'cover happy',
        'wave happy',
        { pose: 'give', mood: 'love', holds: [undefined, prop('teapot', 84)] },
      ],
    },
  ),
  nv2: rival(
    'yanLi',
    { look: -1 },
    {
      whole: [
        'point laugh',
        'cover happy',
        'wave happy',
        'up laugh',
        'salute shy',
        'cheeks love',
        'bar happy',
        { pose: 'give', mood: 'laugh', holds: [prop('teacup-without-handle', 60), undefined] },
      ],
    },
  ),
  rail: stack(
    line([-130, -90, -50, -10, 30, 70, 110].map((x) => `M${x},-40V70`).join(''), '#3D2436', 14),
    cel(roundRect(-170, -56, 340, 24, 8), '#FFFFFF'),
    cel(roundRect(-170, 60, 340, 30, 6), '#D9C4B0'),
    prop('potted-plant', 70, { x: -120, y: -84 }),
  ),
  sock,
  peg: cel(roundRect(-12, -40, 24, 80, 6), '#FFC94D'),
  banner: poster(
    '#8FD3F2',
    'plain',
    [line('M0,40Q151,80 302,40', '#3D2436', 5), 0, 0],
    [sock, 146, 108, { scale: 1.15, turn: 12 }],
    [head({ ...LOOKS.yanLi, mood: 'happy' }), 262, 126, { scale: 0.74 }],
    [head({ ...LOOKS.heManyi, mood: 'happy' }), 42, 126, { scale: 0.74 }],
  ),
});
