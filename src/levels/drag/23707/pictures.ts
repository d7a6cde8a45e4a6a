/** The sofa from near: two mothers on it, one month of bargaining, and a bride who has had enough. */
import {
  at,
  basin,
  calendar,
  card,
  cel,
  changing,
  doorCurtain,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  ladle,
  line,
  live,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  sofa,
  springOnion,
  stack,
  WOOD,
} from '../../../../kit/index.ts';

const boat = stack(
  cel('M-330,-150C-360,-20 -300,0 -220,0H220C300,0 360,-20 330,-150C300,-96 -300,-96 -330,-150z', '#FFB52E', {
    inside: line('M-320,-70C-200,-30 200,-30 320,-70', '#FF8A2E', 12),
  }),
  [-1, 1].map((side) => line(path`M${side * 190},-62q${side * 30},22 ${side * 60},-8`, INK, 8)),
  prop('anchor', 60, { y: -32, line: 3 }),
);
const net = stack(
  cel(ellipse(0, -150, 30, 10), '#FFFFFF'),
  cel('M-28,-150C-40,-60 -86,-30 -96,0Q-48,16 0,0Q48,16 96,0C86,-30 40,-60 28,-150z', '#F3F8FF', {
    inside: line('M-20,-140Q-30,-60 -60,6M0,-142V4M20,-140Q30,-60 60,6', '#C9DCF2', 5),
  }),
);
const ticket = (turn: number) =>
  at(
    stack(
      cel(roundRect(-54, -30, 108, 60, 8), '#FFE9A8'),
      prop('passenger-ship', 44, { x: -20, line: 2 }),
      line('M24,-30v60', INK, 3, { dash: '6 6' }),
    ),
    0,
    0,
    { turn },
  );
const oar = stack(
  line('M0,70V-50', INK, 17),
  line('M0,70V-50', '#E9B878', 9),
  cel('M-20,-50Q-24,-112 0,-116Q24,-112 20,-50z', '#E8455E'),
);
/** So much talk of the sea that it comes. */
const sea = (colour: string) => {
  const crest = 'M-520,0Q-460,-26 -400,0T-280,0T-160,0T-40,0T80,0T200,0T320,0T440,0T560,0';
  return stack(fill(`${crest}V560H-520z`, colour, { opacity: 0.82 }), line(crest, '#FFFFFF', 8));
};
const apron: PersonOptions = { pose: 'sit', mood: 'smug', look: 1, outfit: 'apron', colour: '#35BDB2' };

export default pictures('f23707', {
  bg: scene(
    place('livingRoom.sofa', {
      size: 'full',
      time: 'day',
      without: ['sofa', 'cushionLeft', 'cushionRight', 'picture', 'lamp'],
      wall: '#F5C9D3',
    }),
  ),
  swell: sea('#6CC4E4'),
  surf: sea('#3FA3D2'),
  token: prop('red-envelope', 51),
  banner: card.plain(
    '#7CCBEA',
    [at(boat, 0, 0, { scale: 0.48 }), 150, 178],
    [head({ ...LOOKS.yanLi, mood: 'angry', look: 1 }), 88, 78, { scale: 0.62 }],
    [head({ ...LOOKS.heManyi, mood: 'angry', look: -1 }), 212, 78, { scale: 0.62 }],
  ),
  ke: live('xuKe', {
    pose: 'cheer',
    mood: 'smug',
    wears: [['sunhat', '#FFE9A8']],
    holds: [prop('red-envelope', 64), undefined],
  }),
  ...changing({
    1: [sofa({ width: 640, colour: '#8E6BD6' }), boat],
    2: [net, prop('tent', 170)],
    3: [
      live('yanLi', apron),
      live('yanLi', {
        ...apron,
        outfit: 'tee',
        legs: '#FFDCC2',
        mood: 'shock',
        wears: [['necklace', '#FF86AE'], 'flower'],
      }),
    ],
    4: [
      live('heManyi', { pose: 'sit', mood: 'smug', look: -1, shoes: 'socks' }),
      live('heManyi', {
        pose: 'sit',
        mood: 'shock',
        look: -1,
        boots: '#2FC27A',
        wears: ['flower', ['goggles', '#FFCB3D']],
      }),
    ],
    5: [ladle(130, 'spatula'), oar],
    6: [
      stack(prop('basket', 96), springOnion(70)),
      stack(prop('luggage', 118), at(springOnion(60), 10, -66, { turn: 20 })),
    ],
    7: [basin(110), stack(at(basin(130), 0, 0, { turn: 180 }), prop('ribbon', 50, { x: 40, y: 20, line: 3 }))],
    8: [stack(line('M0,-140V-40', INK, 5), prop('potted-plant', 100)), prop('palm-tree', 210)],
    9: [
      doorCurtain({ width: 120, height: 130, colour: '#E8705A' }),
      stack(
        line('M0,60V-110', INK, 15),
        line('M0,60V-110', WOOD.rail, 8),
        cel('M8,-104Q92,-30 8,34z', '#FFFFFF'),
        cel('M-8,-84Q-66,-30 -8,30z', '#FF86AE'),
      ),
    ],
    10: [calendar('8', '八月', 100), stack(ticket(-14), at(ticket(10), 14, 34))],
  }),
});
