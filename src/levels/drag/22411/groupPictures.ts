/** Fourteen people in one photograph. Whatever breaks off at a frame's edge goes on next door. */
import {
  at,
  bust,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  INK,
  LOOKS,
  line,
  type PersonOptions,
  path,
  prop,
  rod,
  roundRect,
  silhouette,
  stack,
  words,
} from '../../../../kit/index.ts';
import { PLACES, WINDOW } from './places.ts';

const who = (id: keyof typeof PLACES, name: keyof typeof LOOKS, more: PersonOptions): Drawing => {
  const [x, y] = PLACES[id] ?? [0, 0];
  return at(bust({ ...LOOKS[name], ...more }, 74), x, y + 102, { scale: 0.8 });
};
const SKIN = '#FBCBA6';
/** An arm from a shoulder to whatever it has business with. */
const arm = (way: string, [x, y]: readonly [number, number], sleeve: string): Drawing => {
  const [, left = '0', top = '0'] = /^M([-\d]+),([-\d]+)/.exec(way) ?? [];
  return stack(
    rod(way, sleeve, 25),
    // It grows out of the coat.
    fill(ellipse(Number(left), Number(top), 17), sleeve),
    cel(ellipse(x, y, 16), SKIN),
  );
};
const away = { to: 'lap', goes: 'behind' } as const;

const scarf =
  'M-262,-176Q-180,-150 -90,-172T90,-172Q180,-152 268,-172Q352,-120 300,-20Q262,40 272,34Q350,80 312,180Q296,230 270,234';
const BACKDROP = stack(
  fill(path`M-360,-340H360V480H-360z`, '#BFE6F7'),
  fill('M-360,-60Q-200,-140 -40,-70T360,-90V480H-360z', '#CDE8A8'),
  fill('M-360,130Q-120,70 120,120T360,110V480H-360z', '#A9D98C'),
);

/** They sit in rows, each before the step of the next one. */
const step = (y: number): Drawing =>
  stack(
    cel(path`M-350,${y}H350v22H-350z`, '#C98F55'),
    fill(path`M-350,${y + 24}H350v9H-350z`, '#3D2436', { opacity: 0.14 }),
  );

const THIEF = who('27', 'thief', { mood: 'shy', look: -1, armsDo: [undefined, away] });
/** His hand on its way home. */
const POCKETED = arm('M-64,440Q0,470 44,440', [52, 436], '#4A4466');
/** One for six. */
const SCARF = [rod(scarf, C.red, 24), line(scarf, '#FFE9C9', 5, { dash: '4 34' })];
/** What reaches from one frame into another. */
const LIMBS: readonly Drawing[] = [
  // His tail is a moustache.
  rod('M-134,196Q-176,160 -206,196T-262,186Q-284,176 -306,190', '#FFB02E', 14),
  // Around grandma's shoulders.
  arm('M-226,-158Q-190,-128 -136,-150', [-128, -152], SKIN),
  // She feeds him, from one floor up.
  arm('M-52,-160Q-34,-110 -72,-62', [-74, -52], '#A779C2'),
  at(prop('dumpling', 44, { line: 3 }), -86, -22),
  // By the ear.
  arm('M-226,44Q-176,56 -158,0', [-156, -10], '#35A79C'),
  // By the collar.
  arm('M50,46Q0,78 -46,52', [-52, 48], '#FFD23D'),
  // A dinner for the neighbour.
  arm('M226,46Q190,70 164,48', [158, 44], '#8A6AE0'),
  at(prop('takeout-box', 62, { line: 3.5 }), 146, 20),
  // Rabbit ears for his mother.
  arm('M-300,240Q-356,160 -318,20', [-316, 8], '#FFD23D'),
  rod('M-322,-4L-334,-42M-310,-4L-302,-42', SKIN, 10),
  // The rent.
  arm('M50,246Q14,180 36,84', [36, 76], '#5CC94C'),
  stack(cel(roundRect(-2, 24, 66, 50, 4), '#FFF6E3', { line: 4 }), at(words('房租', 24, { colour: C.red }), 31, 49)),
  // She listens to a heart that is in the purse.
  line('M262,214Q220,270 176,236T116,240', INK, 9),
  cel(ellipse(112, 240, 14), '#C9D3E2', { line: 4 }),
  POCKETED,
  arm('M128,446Q160,420 146,376', [144, 366], '#B5835A'),
  prop('magnifying-glass-tilted-left', 66, { x: 130, y: 334, flip: true }),
];
/** From back to front. */
const PARTS: readonly Drawing[] = [
  BACKDROP,
  who('14', 'grandpa', { mood: 'happy', armsDo: [undefined, away] }),
  who('12', 'grandma', { mood: 'laugh', armsDo: [undefined, away] }),
  who('16', 'heManyi', { mood: 'smug', look: -1 }),
  who('19', 'boss', { mood: 'laugh', armsDo: [away, undefined] }),
  step(-142),
  ...SCARF,
  who('10', 'yanLi', { mood: 'angry', look: 1, armsDo: [undefined, away] }),
  who('3', 'chengNuo', { mood: 'dizzy' }),
  who('5', 'xuKe', { mood: 'wink', armsDo: [away, undefined] }),
  who('23', 'rider', { mood: 'happy', armsDo: [away, undefined] }),
  step(58),
  who('8', 'chengGuo', { mood: 'smug', look: 1, armsDo: [away, away] }),
  at(prop('cat', 150), -84, 190, { flip: true }),
  who('21', 'landlady', { mood: 'smug', armsDo: [away, undefined] }),
  who('25', 'doctor', { mood: 'calm', look: -1, armsDo: [away, undefined] }),
  step(258),
  THIEF,
  who('28', 'duanAn', { mood: 'doubt', look: 1, armsDo: [undefined, away] }),
  ...LIMBS,
];

const meets = (one: Drawing, x: number, y: number): boolean => {
  const [w, h] = WINDOW;
  return one.x < x + w / 2 && one.x + one.width > x - w / 2 && one.y < y + h / 2 && one.y + one.height > y - h / 2;
};

/** What the others have in an empty frame: sleeves without arms, a scarf without a neck. */
export const leftIn = (id: string): Drawing => {
  const [x, y] = PLACES[id] ?? [0, 0];
  return at(stack([...SCARF, ...LIMBS].filter((one) => meets(one, x, y))), -x, -y);
};

/** What is seen of it in one frame. */
export function seenIn(id: string): Drawing {
  const [x, y] = PLACES[id] ?? [0, 0];
  const [w, h] = WINDOW;
  const seen = stack(PARTS.filter((one) => meets(one, x, y)));
  return stack(
    clipTo(at(seen, -x, -y), roundRect(-w / 2, -h / 2, w, h, 4)),
    rod(roundRect(4 - w / 2, 4 - h / 2, w - 8, h - 8, 4), '#E0A25E', 7, { line: 4 }),
  );
}

const EDGE = 'M-356,-332H356V262H178V462H-178V262H-356z';
/** Without any frames it is one, and one of them has just left it. */
export const whole = stack(
  cel(EDGE, '#FFFFFF', { shade: '#FFFFFF' }),
  clipTo(
    stack(
      PARTS.flatMap((one) => {
        if (one === THIEF) return at(silhouette(one, '#F4FBEA'), 0, 0, { opacity: 0.75 });
        return one === POCKETED ? [] : one;
      }),
    ),
    'M-344,-320H344V250H166V450H-166V250H-344z',
  ),
);

/** 段安's other arm, out of the picture and after him. */
export const grab = arm('M116,432Q170,540 250,532', [262, 530], '#B5835A');
