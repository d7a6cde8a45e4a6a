/** A rooftop with nine quilts under half a thunderstorm. */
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
  note,
  ownScene,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const CLERK: PersonOptions = {
  hair: 'spiky',
  hairColour: 'blue',
  skin: '#BFD3F5',
  outfit: 'suit',
  colour: '#5560A8',
  shadow: false,
};
const quilt = (colour: string, dots: string) =>
  stack(
    cel(path`M-42,-76H42V70Q0,80 -42,70z`, colour, {
      inside: fill([-50, -14, 22, 58].map((y, i) => ellipse(i % 2 ? 18 : -18, y, 11)).join(''), dots),
    }),
    cel(roundRect(-34, -90, 12, 26, 4), C.yellow, { line: 3 }),
    cel(roundRect(22, -90, 12, 26, 4), C.yellow, { line: 3 }),
  );
const cloud = stack(
  cel(
    'M-150,20C-170,-30 -110,-50 -80,-30C-60,-70 20,-70 40,-34C80,-56 150,-30 140,18C130,56 -130,56 -150,20z',
    '#8C93BE',
  ),
);
const roof = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#8FD3F2', '#D6F0F8'])),
  fill('M440,0H1000V520Q700,540 560,420Q420,260 440,0z', '#56608F'),
  fill('M520,0H1000V420Q760,420 660,300Q540,180 520,0z', '#434C78'),
  fill(
    Array.from({ length: 12 }, (_, i) => `M${i * 86},600v${-90 - ((i * 61) % 120)}h74v300h-74z`).join(''),
    '#9FB8D6',
  ),
  cel('M-20,590H1020V800H-20z', '#D9C4B0', {
    inside: line('M0,650H1000M0,716H1000M200,650V716M520,650V716M840,650V716M360,716V790M700,716V790', '#BFA68E', 5),
  }),
  line('M20,386Q500,404 980,386', '#3D2436', 6),
  cel(roundRect(26, 360, 20, 260, 4), '#9AA0B8'),
  cel(roundRect(952, 360, 20, 260, 4), '#9AA0B8'),
);
const pillow = cel('M-56,-40Q0,-30 56,-40Q48,0 56,40Q0,30 -56,40Q-48,0 -56,-40z', '#F4F2FA', { shade: '#CFCBE6' });
const bolt = cel('M14,-80L-40,10H-4L-18,80L42,-20H6L34,-80z', '#FFD43B');

export default pictures('f22519', {
  bg: roof,
  girl: rival(
    'yanLi',
    { look: 1 },
    {
      whole: [
        { pose: 'give', mood: 'doubt', holds: [undefined, prop('coat', 100)] },
        { pose: 'hug', mood: 'happy', hugs: pillow },
        { pose: 'give', mood: 'sad', holds: [undefined, prop('lotion-bottle', 76)] },
        { pose: 'give', mood: 'happy', holds: [undefined, prop('steaming-bowl', 84)] },
        'cover calm',
        'point smug',
        { pose: 'phone', mood: 'doubt', holds: [undefined, prop('mobile-phone', 54)] },
        'hips doubt',
        { pose: 'hug', mood: 'love', hugs: at(quilt('#FF86AE', '#FFF6E3'), 0, 10) },
      ],
    },
  ),
  boy: rival(
    '雷公',
    { ...CLERK, look: -1 },
    {
      whole: [
        { pose: 'hold', mood: 'doubt', holds: [undefined, note(['三点一刻'], { width: 86, height: 64 })] },
        'point smug',
        { pose: 'give', mood: 'sad', holds: [prop('drum', 76), undefined] },
        'cheeks shy',
        { pose: 'up', mood: 'calm', holds: [at(bolt, 0, -30, { scale: 0.8 }), undefined] },
        'crossed smug',
        'hips smug',
        { pose: 'hold', mood: 'doubt', holds: [undefined, prop('newspaper', 90)] },
        'cover cry',
      ],
    },
  ),
  cloud,
  bolt,
  quilt0: quilt('#FF86AE', '#FFF6E3'),
  quilt1: quilt('#FFC94D', '#E8605A'),
  quilt2: quilt('#6FC9B0', '#FFF6E3'),
  head1: head(LOOKS.yanLi),
  head2: head(CLERK),
  banner: poster(
    '#56608F',
    'rays',
    [quilt('#FF86AE', '#FFF6E3'), 50, 100],
    [quilt('#FFC94D', '#E8605A'), 142, 100],
    [head(CLERK), 236, 92],
    [cloud, 236, 150, { scale: 0.5 }],
  ),
});
