/** A clothes shop in the coldest week of the year, photographing July. */
import {
  at,
  bag,
  C,
  card,
  cel,
  ellipse,
  feet,
  fill,
  guest,
  line,
  pictures,
  place,
  prop,
  puddle,
  repaired,
  roundRect,
  scene,
  sofa,
  stack,
} from '../../../../kit/index.ts';

const summer = { wears: ['sunglasses'] } as const;
const couch = sofa({ width: 320, colour: '#FFCB3D' });
const curtain = stack(
  cel(roundRect(-78, -310, 156, 20, 8), '#8A5A3C'),
  cel('M-70,-292H70V-44Q46,-30 24,-44T-24,-44T-70,-44z', '#E8657F', {
    inside: line('M-36,-290V-46M0,-290V-46M36,-290V-46', '#B8405E', 6),
  }),
);
const warm = stack(
  cel('M-44,-8H44L40,22H-40z', '#B9B0C6', { inside: line('M-26,-6v26M-8,-6v26M10,-6v26M28,-6v26', '#8A8099', 4) }),
);
const hem = cel('M-40,-10H40L46,26Q20,14 6,30Q-14,12 -44,28z', '#FFFFFF', {
  inside: line('M-16,-4v18M14,-4v18', '#CFC6E0', 4),
});
const pale = fill(ellipse(-34, 16, 22, 16) + ellipse(34, 16, 22, 16) + ellipse(0, -26, 32, 14), '#FFFFFF', {
  opacity: 0.85,
});
const nose = fill(ellipse(0, 4, 13, 11), '#FF4B5C');
const wind = line('M-30,-30q10,10 0,20t0,20M-46,-20q8,8 0,16t0,16M30,-30q-10,10 0,20t0,20', '#3D7FE0', 5);
const pile = stack(
  [C.red, C.teal, C.yellow, C.purple, C.orange].map((colour, i) =>
    cel(roundRect(-60 + (i % 2) * 6, 30 - i * 22, 120, 28, 10), colour),
  ),
);

export default pictures('f23864', {
  bg: scene(place('smallShop.clothes', { size: 'full', weather: 'snow', without: ['curtain'] })),
  curtain,
  feet: feet({ outfit: 'suit', shadow: false }, 60),
  buyer: guest('顾客', { hair: 'crew', outfit: 'winter', colour: '#5A7A9E', mood: 'happy' }),
  buyer2: guest('顾客', { hair: 'crew', outfit: 'winter', colour: '#5A7A9E', mood: 'laugh', pose: 'hug', hugs: pile }),
  couch,
  jia: repaired(
    'jiaHao',
    { outfit: 'kid', colour: '#FF86AE', mood: 'smug' },
    { head: ['left'], rightArm: [{}, { pose: 'phone', holds: prop('camera', 66) }] },
    { vest: ['belly', warm, false] },
  ),
  jiaSits: repaired(
    'jiaHao',
    {
      outfit: 'kid',
      colour: '#FF86AE',
      mood: 'laugh',
      pose: 'sit',
      ...summer,
    },
    { head: ['left'], rightArm: [{}, { pose: 'phone', holds: prop('camera', 66) }] },
    { vest: ['belly', warm, false], wind: ['lap', at(wind, 0, 56), false] },
  ),
  zhong: repaired(
    'zhongLi',
    { outfit: 'tee', colour: '#FFCB3D', legs: '#4FB3F0', mood: 'happy' },
    { body: [{ outfit: 'winter', colour: '#7A5AA8' }, {}], rightArm: ['give'] },
  ),
  mei: repaired(
    'doctor',
    { outfit: 'dress', colour: '#5CD0C0', wears: ['strawHat'], mood: 'happy' },
    {},
    {
      pale: ['face', pale, false],
      nose: ['face', at(nose, 0, 10), false],
      hem: ['lap', at(hem, 0, -6), false],
    },
  ),
  bag: bag({ width: 104, colour: '#E8A04F' }),
  lotion: prop('lotion-bottle', 92),
  water: stack(
    puddle(170),
    prop('snowflake', 34, { x: -30, line: 3 }),
    prop('snowflake', 26, { x: 30, y: 4, line: 3 }),
  ),
  mop: stack(
    line('M30,-110L-10,40', '#8A5A3C', 13),
    cel('M-60,34H34L44,84Q20,74 6,88Q-12,74 -30,88Q-48,74 -68,84z', '#E8E4F4', {
      inside: line('M-40,40v36M-14,40v40M12,40v36', '#B9B0C6', 4),
    }),
  ),
  banner: card.plain(
    card.ground('plain', '#8FC7E8'),
    [prop('snowflake', 60), 50, 40],
    [prop('snowflake', 46), 258, 130],
    [prop('snowflake', 40), 252, 36],
    [prop('shorts', 96), 151, 136],
    [prop('sunglasses', 120), 151, 56],
    [line('M-70,0q-16,14 0,28t0,28M70,0q16,14 0,28t0,28', '#FFFFFF', 9), 151, 100],
  ),
});
