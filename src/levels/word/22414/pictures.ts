/** Two people under one mosquito net, both fast asleep if you ask them. */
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
  mosquito,
  note,
  ownScene,
  path,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  slipper,
  stack,
} from '../../../../kit/index.ts';

const yard = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#1E2356', '#4B5AA0'])),
  fill(
    Array.from({ length: 60 }, (_, i) => ellipse((i * 151) % 1000, (i * 67) % 420, 2 + (i % 3))).join(''),
    '#FFF6D0',
  ),
  prop('crescent-moon', 90, { x: 850, y: 170 }),
  cel('M-20,470Q180,400 360,450T760,430T1020,460V800H-20z', '#2F5A66'),
  cel('M60,620H940V800H60z', '#C9A85A', {
    inside: line(Array.from({ length: 12 }, (_, i) => `M${100 + i * 74},624V790`).join(''), '#9A7A3A', 7),
  }),
  [320, 690].map((x) => cel(roundRect(x - 140, 410, 280, 190, 44), '#F4F2FA', { shade: '#CFCBE6' })),
);
const net = stack(
  fill('M0,-300C-260,-250 -420,-120 -440,330H440C420,-120 260,-250 0,-300z', '#FFFFFF', { opacity: 0.13 }),
  line(
    'M0,-300C-260,-250 -420,-120 -440,330M0,-300C260,-250 420,-120 440,330M0,-300C-120,-200 -180,0 -190,330M0,-300C120,-200 180,0 190,330M0,-300V330',
    '#FFFFFF',
    4,
    { opacity: 0.4 },
  ),
);

/** One stroke for each time it went past. */
const tally = stack(
  cel(roundRect(-62, -40, 124, 80, 5), '#FFF6E3'),
  line('M-46,-22V18M-36,-22V18M-26,-22V18M-6,-22V18M4,-22V18M14,-22V18M32,-22V18M42,-22V18M52,-22V18', '#E0342A', 5),
);

export default pictures('f22414', {
  bg: yard,
  girl: rival(
    'xuKe',
    { outfit: 'pyjamas', colour: '#FFD9A0', shadow: false },
    {
      whole: ['hold sleep', 'hips doubt', 'point smug', 'think doubt', 'wave happy'],
    },
  ),
  boy: rival(
    'chengNuo',
    { outfit: 'pyjamas', colour: '#8FC9E8', shadow: false },
    {
      whole: [
        { pose: 'hold', mood: 'wink' },
        { pose: 'hold', mood: 'sleep', holds: [undefined, at(note(['呼噜'], { width: 110, height: 72 }), 0, -30)] },
        { pose: 'stand', armsDo: ['up'], mood: 'sleep', holds: [slipper(96, '#FF86AE'), undefined] },
        { pose: 'eat', mood: 'happy', holds: [undefined, prop('watermelon', 92)] },
        { pose: 'hold', mood: 'laugh', holds: [undefined, prop('mobile-phone', 84)] },
        { pose: 'hips', armsDo: ['up'], mood: 'sad', holds: [prop('running-shoe', 100), undefined] },
        { pose: 'hips', armsDo: ['up'], mood: 'sleep', holds: [prop('boxing-glove', 96), undefined] },
        { pose: 'stand', armsDo: ['give'], mood: 'scared', holds: [prop('flashlight', 96), undefined] },
        { pose: 'hold', mood: 'shy', holds: [undefined, at(tally, 0, -34)] },
        { pose: 'up', mood: 'happy' },
      ],
    },
  ),
  quilt: cel(path`M-430,-70Q-220,-104 0,-72T430,-70V130H-430z`, '#E8608A', {
    inside: fill(
      Array.from({ length: 24 }, (_, i) => ellipse(-400 + (i % 12) * 74, i < 12 ? -14 : 46, 13)).join(''),
      '#FFD9E6',
    ),
  }),
  net,
  clip: prop('ribbon', 56),
  wenzi: creature('蚊子', mosquito(96)),
  hand: prop('raised-hand', 110),
  head1: head(LOOKS.xuKe),
  head2: head(LOOKS.chengNuo),
  banner: poster(
    '#2F3A86',
    'night',
    [mosquito(150), 151, 80],
    [head({ ...LOOKS.xuKe, mood: 'sleep' }), 52, 140, { scale: 0.74 }],
    [head({ ...LOOKS.chengNuo, mood: 'sleep' }), 252, 140, { scale: 0.74 }],
  ),
});
