/** A crossing at half past five: a broken heel, a rented car, and a whole street with an opinion. */
import {
  acting,
  at,
  card,
  cel,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  note,
  pictures,
  place,
  priceTag,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const street = (time: 'day' | 'evening' = 'evening') =>
  place('street', { time, things: 'furniture', without: ['car', 'tree', 'lamp'] });
const car = at(prop('automobile', 460), 0, 0, { flip: true });
const dent = line('M-26,-20Q-4,-6 -20,10Q-2,14 -12,30', '#7A1420', 7);
const hole = stack(
  cel(ellipse(0, 0, 62, 18), '#5A5270', { line: 4 }),
  fill(ellipse(4, 4, 48, 11), '#3D2F45'),
  line('M-62,-4l-20,-8M60,-6l22,-6M40,14l14,10', '#3D2436', 4),
);
const heel = stack(prop('high-heeled-shoe', 70), at(line('M0,0L0,22', '#A8242F', 9), 40, 30, { turn: 40 }));
const camera = stack(
  line('M0,40V300', '#5A5270', 14),
  line('M0,42H-54', '#5A5270', 10),
  cel(roundRect(-96, 18, 66, 40, 8), '#FFFFFF'),
  cel(ellipse(-98, 38, 14), '#3D2436', { line: 4 }),
  cel(ellipse(-40, 30, 5), '#E0453A', { line: 2 }),
);
const bill = (size: number) =>
  at(note(['鞋跟手术', '八元整', '家属签字'], { width: 200, height: 220, turn: -4 }), 0, 0, { scale: size });
const view = stack(
  line('M-360,-240V-330H-270M360,-240V-330H270M-360,180V270H-270M360,180V270H270', '#FFFFFF', 9),
  cel(ellipse(-300, -290, 12), '#E0453A', { line: 3 }),
  at(words('17:30 回放', 28, { colour: '#FFFFFF', ink: '#3D2436', line: 5 }), -200, -288),
);
const light = stack(
  cel(roundRect(-22, -60, 44, 120, 10), '#43365C'),
  cel(ellipse(0, -36, 14), '#FF4A4A', { line: 3 }),
  cel(ellipse(0, 0, 14), '#6B5A4A', { line: 3 }),
  cel(ellipse(0, 36, 14), '#4A6B4F', { line: 3 }),
);
export default pictures('f21789', {
  bgscene1: scene(street(), put(car, 640, 560)),
  bgscene2: scene(street('day'), put(car, 640, 560)),
  bgsix: scene(street('evening')),
  nuoMum: live('yanLi', { mood: 'angry', pose: 'hips', look: 1 }),
  granny: live('grandma', { mood: 'calm', pose: 'floor', look: 1 }),
  rich: live('jiaHao', { mood: 'smug', pose: 'give', look: -1, holds: [prop('flying-money', 60), undefined] }),
  caller: live('jiaHao', { mood: 'happy', pose: 'phone', holds: [undefined, prop('mobile-phone', 44)] }),
  walker: acting('grandma', { mood: 'calm', wears: ['glasses'] }, { walk: 'walk', fall: 'fall' }),
  poor: live('jiaHao', { mood: 'sad', pose: 'hold', holds: [heel, undefined], outfit: 'tee', colour: '#FF86AE' }),
  happyGran: live('grandma', { mood: 'happy', pose: 'give', holds: [undefined, prop('probing-cane', 100)] }),
  camera,
  bill: bill(0.24),
  bigBill: bill(2),
  view,
  dent,
  light,
  16: prop('wheel', 86),
  17: bill(0.42),
  18: light,
  19: hole,
  20: at(prop('probing-cane', 130, { turn: 40 }), 0, 0),
  21: at(head({ ...LOOKS.yanLi, mood: 'angry' }), 0, 0, { scale: 0.52 }),
  22: prop('mobile-phone', 74),
  23: stack(fill(ellipse(0, 0, 17, 12), '#C9303F'), fill(ellipse(14, 8, 6), '#C9303F')),
  24: stack(cel(ellipse(0, 0, 44), '#E0303F'), dent),
  25: hole,
  banner: card.rivals(
    '#F2B44C',
    head({ ...LOOKS.yanLi, mood: 'angry', look: 1 }),
    head({ ...LOOKS.jiaHao, mood: 'smug', look: -1 }),
    stack(at(heel, 0, -14, { scale: 1.25 }), at(priceTag('8元'), 10, 56, { scale: 1.1 })),
  ),
});
