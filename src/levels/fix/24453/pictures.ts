/** A yard of used cars at half past five: one car, four colours, and for once his own. */
import {
  at,
  card,
  cel,
  ellipse,
  fill,
  guest,
  hand,
  line,
  live,
  type PersonOptions,
  pictures,
  priceTag,
  prop,
  repaired,
  roundRect,
  sparrow,
  stack,
  words,
} from '../../../../kit/index.ts';
import { car, openDoor, returnBox, shutDoor, tyres, yard } from './carPictures.ts';

const dent = stack(
  cel('M-44,-6L-24,-34L4,-24L34,-32L46,2L26,30L-8,22L-34,30z', '#D99A22', { line: 4 }),
  line('M-24,-34L-6,0L34,-32M-6,0L-34,30M-6,0L26,30M-6,0L46,2', '#9C6A14', 5),
);
const bow = (long = 92) => stack(line(`M-20,30L-34,${long}M20,30L34,${long}`, '#C8283E', 19), prop('ribbon', 124));
const flower = (size: number) =>
  stack(
    cel(
      Array.from({ length: 8 }, (_, i) =>
        ellipse(Math.cos((i * Math.PI) / 4) * size * 0.3, Math.sin((i * Math.PI) / 4) * size * 0.3, size * 0.2),
      ).join(''),
      '#FF4B5C',
    ),
    cel(ellipse(0, 0, size * 0.18), '#FFCB3D', { line: 4 }),
  );
/** She lies under the car, her feet towards us. */
const soles = stack(
  line('M-34,-70L-38,-6M34,-70L38,-6', '#3D2436', 62),
  line('M-34,-70L-38,-6M34,-70L38,-6', '#4F7FC4', 52),
  [-42, 42].map((x) =>
    at(
      cel(roundRect(-30, -58, 60, 108, 28), '#8A5A3C', {
        inside: line('M-18,-36H18M-20,-20H20M-20,-4H20M-16,26H16', '#5E3A26', 7),
      }),
      x,
      14,
      { turn: x / 3 },
    ),
  ),
);
const MECHANIC = {
  sex: 'f',
  hair: 'tail',
  outfit: 'dungarees',
  colour: '#FFFFFF',
  legs: '#4F7FC4',
  shoes: '#8A5A3C',
  wears: [['headband', '#E8455E']],
  mood: 'smug',
  pose: 'sit',
} satisfies PersonOptions;
const eats = {
  armsDo: [{ to: [-14, 186] }, { to: [26, 216] }],
  holds: [prop('steaming-bowl', 92)],
  look: 1,
} satisfies PersonOptions;
const GIVES = { mood: 'calm', turns: 'right', armsDo: [undefined, { to: [158, 232] }] } satisfies PersonOptions;
const shadow = (x: number, y: number, path: string) => at(fill(path, '#4A2A50', { opacity: 0.4 }), x, y);

export default pictures('f24453', {
  bg: yard({ sky: '#FFC48A', low: '#FFD9A0', ground: '#B98F93', sun: [300, 640, 70], hour: 5.5, horizon: 760 }),
  /** Six o'clock: the sun is down to the roofs, and everything points to where somebody should be coming from. */
  six: yard(
    { sky: '#F2785C', low: '#FFA05C', ground: '#8E6478', sun: [330, 760, 230], hour: 6, horizon: 830 },
    at(returnBox, 640, 1276, { scale: 1.2 }),
    shadow(606, 1226, 'M-30,0L330,-60V20L30,16z'),
    at(stack(car, shutDoor, at(bow(), 40, -300)), 330, 1170, { scale: 0.92 }),
  ),
  place: returnBox,
  car,
  door: openDoor,
  shut: shutDoor,
  dent,
  print: hand('open', { size: 0.62, skin: '#3F3550' }),
  bow: bow(),
  flower: flower(100),
  tyres: tyres(2),
  sparrow: sparrow(),
  jia: repaired(
    'jiaHao',
    { mood: 'happy' },
    { head: ['right'] },
    {
      tag: ['leftHand', at(priceTag('99'), -38, 26, { scale: 0.8 }), false],
      flower: ['chest', false, at(flower(84), 0, 6)],
    },
  ),
  ma: repaired('rider', { mood: 'laugh', pose: 'sit' }, { rightArm: [{ to: [112, 186] }] }),
  legs: soles,
  master: repaired(
    '女师傅',
    { ...MECHANIC, holds: [undefined, prop('wrench', 70)] },
    {},
    { strap: ['pocket', at(line('M-14,-26Q26,-4 20,40', '#3F6FB4', 15), 6, 14), false] },
  ),
  waits: live('jiaHao', {
    ...GIVES,
    holds: [undefined, at(prop('key', 88, { turn: 235 }), 30, 12)],
    bears: { chest: flower(84) },
  }),
  maEats: live('rider', { ...eats, mood: 'calm', pose: 'sit' }),
  masterEats: guest('女师傅', { ...MECHANIC, ...eats, mood: 'calm' }),
  plate: stack(cel(roundRect(-56, -20, 112, 40, 6), '#3F74D0'), words('真的', 28, { colour: '#FFFFFF' })),
  pump: stack(
    line('M0,-90V-30M-34,-92H34', '#3D2436', 13),
    line('M0,-90V-30M-32,-92H32', '#C9CEDF', 6),
    cel(roundRect(-16, -40, 32, 92, 8), '#FF9B2E'),
    cel(roundRect(-44, 50, 88, 16, 6), '#5A4668'),
    line('M16,40Q70,40 66,-10', '#3D2436', 8),
  ),
  banner: card.plain(
    card.ground('plain', '#FFD98A'),
    [stack(car, shutDoor), 151, 186, { scale: 0.46 }],
    [stack(line('M-14,30L-30,80M14,30L30,80', '#C8283E', 16), flower(120)), 151, 58],
  ),
});
