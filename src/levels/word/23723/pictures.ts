/** The doctor's bus in the lane; the queue outside has one story. */
import {
  C,
  cel,
  ellipse,
  fill,
  gradient,
  hand,
  head,
  LOOKS,
  line,
  path,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
  underWay,
} from '../../../../kit/index.ts';

const glass = stack(
  cel(roundRect(-96, -180, 192, 360, 8), '#9AA6C4'),
  fill(roundRect(-82, -166, 164, 332, 4), gradient(['#D6F3FF', '#A8DCF0'])),
  line('M-60,-60L20,-150M-60,0L60,-130', '#FFFFFF', 10, { opacity: 0.8 }),
  cel(roundRect(58, -10, 12, 66, 6), C.yellow, { line: 3.5 }),
);
const nose = stack(fill(ellipse(0, 0, 13, 17), '#8FAFC4'), fill(ellipse(-5, 6, 3, 4) + ellipse(5, 6, 3, 4), '#5F7F98'));

export default pictures('f23723', {
  ...underWay('bg', 'bus', { time: 'evening' }),
  board: glass,
  nose,
  plaster: prop('adhesive-bandage', 66),
  boy: rival('doctor', { pose: 'crossed', look: 1 }, { head: ['doubt', 'shock', 'smug', 'scared'] }),
  ren1: rival('rider', { mood: 'dizzy', pose: 'hold', holds: [prop('steaming-bowl', 90), undefined] }),
  ren2: rival('duanAn', { mood: 'dizzy', pose: 'think' }),
  ren3: rival('boss', { mood: 'dizzy', pose: 'shrug' }),
  ren4: rival('jiaHao', { mood: 'dizzy', pose: 'give', holds: [undefined, prop('sunglasses', 70, { turn: 40 })] }),
  ren5: rival('grandpa', { mood: 'dizzy', pose: 'hold', holds: [prop('chair', 100, { turn: 16 }), undefined] }),
  ren6: rival('teacher', { mood: 'dizzy', pose: 'cover' }),
  ren7: rival('landlady', { mood: 'dizzy', pose: 'hold', holds: [undefined, prop('ledger', 84)] }),
  ren8: rival('thief', { mood: 'shy', pose: 'hold', holds: [prop('sponge', 64), undefined] }),
  men: stack(
    glass,
    cel(path`M-116,-20Q0,-50 116,-20V150Q0,182 -116,150z`, '#E8605A', {
      inside: line('M-110,30Q0,4 110,30M-110,90Q0,66 110,90', '#FFD9A0', 10),
    }),
  ),
  head1: head(LOOKS.doctor),
  head2: head(LOOKS.thief),
  banner: poster(
    '#7FC3DC',
    'plain',
    [head({ ...LOOKS.rider, mood: 'dizzy' }), 151, 92, { scale: 1.26 }],
    [cel(ellipse(0, 0, 30, 19), '#F0A58A'), 151, 116],
    [hand('open', { size: 1 }), 34, 138, { turn: -34 }],
    [hand('open', { size: 1 }), 268, 138, { turn: 34, flip: true }],
    [fill('M30,190L150,-10H196L76,190zM150,190L270,-10H288L168,190z', '#FFFFFF', { opacity: 0.42 }), 0, 0],
    [line('M8,-10V190M294,-10V190', '#5A7F96', 14), 0, 0],
  ),
});
