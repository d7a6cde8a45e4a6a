/** New Year's Eve in a yard with galleries: before each door lies what its giver would have liked to have. */
import {
  armchair,
  at,
  box,
  bust,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gift,
  gradient,
  headOf,
  INK,
  LOOKS,
  ladle,
  light,
  line,
  live,
  type Mood,
  note,
  ownScreen,
  path,
  pictures,
  plaque,
  portrait,
  prop,
  rod,
  roundRect,
  shade,
  stack,
  standIn,
  tapeRoll,
  tower,
  whistle,
  words,
} from '../../../../kit/index.ts';
import { DOORS, FLOORS } from './doors.ts';

const sticker = (text: string, colour: string) => plaque(text, 22, { ink: colour, line: 4 });
const stamp = stack(
  cel(roundRect(-9, -34, 18, 30, 6), '#9A5F3C'),
  cel(roundRect(-30, -8, 60, 34, 5), '#E0453A'),
  at(words('批准', 21, { colour: '#FFFFFF' }), 0, 9),
);
const blown = stack(prop('collision', 64), prop('test-tube', 42));
const full = stack(cel(roundRect(-24, -30, 48, 60, 3), '#FFFFFF', { line: 4 }), prop('fluent:hundred-points', 34));

/** By id: whose it would like to be, the present, its paper, and what shows that somebody has tried it out. */
const GIFTS: Readonly<
  Record<string, readonly [who: keyof typeof LOOKS, thing: Drawing, paper: string, trace?: Drawing]>
> = {
  1: ['grandma', prop('pot-of-food', 60), '#E0453A', cel('M-34,2V16q5,8 9,0V8q5,6 9,0V2z', '#F2B75A', { line: 3 })],
  2: [
    'grandpa',
    tapeRoll(56),
    '#3F86D0',
    stack(fill('M-46,6H46V18H-46z', '#E8C48A'), fill('M-30,-4H-18V40H-30z', '#E8C48A')),
  ],
  4: ['yanLi', whistle(60), '#4E9A6A', at(words('3 2 1', 24, { colour: '#FFFFFF' }), 0, 20)],
  5: ['xuKe', stamp, '#9B78F0', at(words('准', 26, { colour: '#E0453A' }), 26, 20)],
  6: ['chengNuo', prop('headphone', 60), '#F2A03D', prop('ph:backpack', 30, { x: -26, y: 18 })],
  7: ['chengGuo', blown, '#35BDB2', fill('M20,40q4,-18 12,-16t16,-14V42H20z', '#3D2436')],
  8: ['heManyi', prop('mirror', 60), '#E36AA0', prop('kiss-mark', 30, { x: -26, y: 18, line: 2 })],
  9: ['boss', prop('alarm-clock', 60), '#2F4B9B', prop('necktie', 34, { x: 26, y: 18, line: 2 })],
  10: ['landlady', prop('abacus', 60), '#55A845'],
  11: ['rider', prop('watch', 60), '#9B78F0', line('M-46,30L46,12M-44,38L46,20', INK, 5, { dash: '7 5' })],
  12: ['doctor', sticker('别搜了', '#E0453A'), '#2FA9B8', prop('adhesive-bandage', 34, { x: 26, y: 20, line: 3 })],
  13: ['duanAn', prop('magnifying-glass-tilted-left', 60), '#C08A2E'],
  14: ['teacher', full, '#E36AA0', line('M-38,22l8,8 14,-18', '#E0453A', 5)],
};
const almost = note(['还差', '一点'], { width: 66, height: 72, size: 26 });
const late = note(['迟到'], { width: 62, height: 70 });
/** What each of them has, and what it is no good without. Three pairs have the same: what sticks to the parcel decides. */
const LACKING: Readonly<Record<string, Drawing>> = {
  1: ladle(90),
  2: prop('broken-heart', 62),
  4: prop('drum', 66),
  5: almost,
  6: prop('drum', 66),
  7: prop('fire-extinguisher', 66),
  8: prop('lipstick', 66),
  9: late,
  10: prop('money-with-wings', 70),
  11: late,
  12: prop('mobile-phone', 66),
  13: prop('footprints', 62),
  14: almost,
};
const parcel = (thing: Drawing, colour: string, trace?: Drawing) =>
  stack(
    at(fit(thing, 80, 80), 0, -40),
    cel(roundRect(-46, -4, 92, 44, 5), colour, { inside: fill(roundRect(-8, -4, 16, 44, 0), light(colour, 0.6)) }),
    trace,
  );

const W = 116;
const H = 142;
const frame = stack(
  cel(roundRect(-W / 2, -H / 2, W, H, 6), '#5F578F'),
  fill(roundRect(-W / 2 + 9, -H / 2 + 9, W - 18, H - 9, 3), INK),
);
/** Shut, with light under it; everybody sleeps. */
const shut = (colour: string) =>
  stack(
    frame,
    cel(roundRect(-49, -62, 98, 124, 3), colour, {
      line: 4,
      inside: stack(line('M0,-62V62', INK, 4), line('M-40,-50H-8V50H-40zM8,-50H40V50H8z', shade(colour, 0.25), 4)),
    }),
    fill('M-49,63H49V71H-49z', '#FFE08A'),
  );
/** All asleep: nothing but the presents has a colour of its own. */
const PAINTS = ['#4B4585', '#443E7A'];
/** Open in the morning, and somebody who has got what was wanted all the time. */
const open = (who: Drawing) =>
  framed(
    stack(frame, fill(roundRect(-49, -62, 98, 133, 3), gradient(['#FFE9B0', '#FFC978'])), at(who, 0, 71)),
    -W / 2,
    -H / 2,
    W,
    H,
  );
const MOODS: readonly Mood[] = ['love', 'smug', 'laugh', 'wink', 'happy', 'love', 'smug', 'happy'];
const glad = (who: keyof typeof LOOKS, thing: Drawing, i: number) => {
  const hugs = at(thing, 0, 0, { scale: 116 / Math.max(thing.width, thing.height) });
  const look = { ...LOOKS[who], mood: MOODS[i % 8] ?? 'happy', tilt: i % 2 ? 6 : -6, pose: 'hug', hugs } as const;
  return open(at(bust(look, 116), 0, 0, { scale: 0.5 }));
};

/** The house round the yard, by night or on the morning after. */
const yard = (isMorning: boolean): Drawing => {
  const [sky, wall, wood, snow, ground] = isMorning
    ? ['#FFD9B0', '#F2DDBE', '#A8583C', '#FFFFFF', '#EAF2FA']
    : ['#211C4A', '#38326A', '#2B2556', '#A9B2E2', '#5D63A6'];
  const foot = FLOORS.map((y) => -y + H / 2);
  return stack(
    fill('M-500,-620H500V620H-500z', sky),
    fill('M-500,-372H500V200H-500z', wall),
    cel('M-520,-352L-470,-420H470L520,-352z', '#4F5B7E'),
    cel('M-520,-366Q-480,-372 -466,-424H466Q480,-372 520,-366Q380,-342 240,-364T-60,-360T-320,-358T-520,-366z', snow, {
      line: 4,
    }),
    // Floors of the galleries, with snow on their edges
    foot.map((y) =>
      stack(
        cel(roundRect(-510, y, 1020, 22, 3), wood, { line: 4.5 }),
        cel(
          path`M-510,${y + 4}V${y - 3}H510V${y + 4}q-60,12 -120,2t-130,4t-140,-4t-130,4t-150,-4t-160,4t-190,-6z`,
          snow,
          { line: 0 },
        ),
      ),
    ),
    // The yard
    fill(path`M-500,${(foot[2] ?? 0) + 20}H500V620H-500z`, ground),
    line(path`M-500,${(foot[2] ?? 0) + 22}H500`, INK, 5),
    // Bare feet have gone to and fro all night.
    isMorning &&
      Array.from({ length: 44 }, (_, i) => {
        const [x, y] = [(i % 2 ? 1 : -1) * (190 + ((i * 53) % 190)), (foot[2] ?? 0) + 46 + ((i * 67) % 330)];
        return fill(ellipse(x, y, 8, 5) + ellipse(x + 16, y + 12, 8, 5), '#A9BEDA');
      }),
    // The stairs come down the middle.
    cel(path`M-62,${foot[1] ?? 0}H62L236,520H-236z`, isMorning ? '#C9B7A8' : '#6A659F', { line: 5 }),
    Array.from({ length: 13 }, (_, i) => {
      const y = (foot[1] ?? 0) + 16 + i * (18 + i * 2.4);
      const half = 62 + (174 * (y - (foot[1] ?? 0))) / (520 - (foot[1] ?? 0));
      return stack(line(path`M${-half},${y}H${half}`, INK, 4), line(path`M${-half + 6},${y + 5}H${half - 6}`, snow, 5));
    }),
    [-1, 1].map((s) =>
      stack(
        rod(path`M${s * 66},${(foot[1] ?? 0) - 40}L${s * 206},420`, '#B5503C', 9),
        [0.08, 0.4, 0.75].map((k) =>
          rod(path`M${s * (66 + 140 * k)},${(foot[1] ?? 0) - 40 + (460 - (foot[1] ?? 0)) * k}v46`, '#B5503C', 7),
        ),
      ),
    ),
    DOORS.map(([, [x, y]], i) => at(shut(PAINTS[i % 2] ?? INK), x, -y)),
    // Above the stairs it goes on into the dark.
    cel(path`M-56,${foot[1] ?? 0}v-84q0,-66 56,-66t56,66v84z`, isMorning ? '#8F6A5A' : '#FFE9A0', { line: 5 }),
    // Somebody has left the light on up there.
    !isMorning && fill(path`M-56,${foot[1] ?? 0}H56L236,520H-236z`, '#FFE9A0', { opacity: 0.55 }),
  );
};

const RED_PLAID = line(
  'M-150,-230L-190,40M-70,-250L-84,60M10,-254L14,60M90,-244L112,50M-220,-160Q0,-200 220,-150M-230,-80Q0,-120 230,-70M-230,0Q0,-40 230,10',
  '#FFB8C0',
  12,
);
const PARCELS = ['#3F86D0', '#E0453A', '#4E9A6A', '#F2A03D', '#9B78F0', '#35BDB2', '#E36AA0'];
/** Whoever carried everything to its own door has fallen asleep, her feet in warm water. */
const after = ownScreen(
  gradient(['#FFB98A', '#FFE6C2']),
  cel(roundRect(300, 470, 400, 620, 10), '#7A3B2E', { line: 7 }),
  fill(roundRect(322, 492, 356, 600, 4), gradient(['#FFE9B0', '#FFC978'])),
  fill('M0,1030Q260,1010 500,1034T1000,1022V1750H0z', '#EAF2FA'),
  line('M0,1030Q260,1010 500,1034T1000,1022', INK, 6),
  // Fourteen, and she carried each of them.
  [232, 768].map((x) =>
    at(tower(PARCELS.map((colour, i) => gift({ width: 158 - i * 15, colour }))), x, 1070, { scale: 0.72 }),
  ),
  // Her way, to and fro.
  fill(
    Array.from({ length: 26 }, (_, i) => {
      const [x, y] = [((i * 173) % 960) + 20, 1070 + ((i * 71) % 260)];
      return ellipse(x, y, 13, 8) + ellipse(x + 26, y + 18, 13, 8);
    }).join(''),
    '#B4C8E2',
  ),
);
/** Wrapped up to the chin, and taped in by somebody who knows how. */
const quilt = stack(
  cel(
    'M-60,-172Q0,-140 60,-172Q128,-160 136,-92L146,-34Q182,-30 178,10L164,62Q80,44 0,56Q-80,44 -164,62L-178,10Q-182,-30 -146,-34L-136,-92Q-128,-160 -60,-172z',
    '#E8455E',
    {
      line: 7,
      inside: RED_PLAID,
    },
  ),
  // Her arms, and the edge of her lap.
  line(
    'M-96,-104Q-104,-50 -92,-24M96,-104Q104,-50 92,-24M-146,-34Q-110,-20 -92,-24M146,-34Q110,-20 92,-24M-4,20Q4,34 0,54',
    '#A82A40',
    8,
  ),
  // All of them delivered.
  at(note(['签收', '14家'], { width: 130, height: 128, turn: -6 }), 0, -52),
  at(cel('M-34,-11l6,7 -6,7 6,8H34l-6,-7 6,-8 -6,-7z', '#E8C48A', { line: 4 }), -6, -114, { turn: -10 }),
);
const footBath = stack(
  line('M-70,-96q-16,-22 0,-44t0,-44M70,-96q16,-22 0,-44t0,-44', '#FFFFFF', 10, { opacity: 0.9 }),
  cel(ellipse(0, -74, 134, 30), '#9CDCF2', { line: 6 }),
  [-40, 40].map((x) =>
    stack(cel(roundRect(x - 24, -150, 48, 76, 20), '#F4DDE4'), fill(ellipse(x, -74, 34, 9), '#D6F3FB')),
  ),
  cel('M-136,-74Q-130,26 -96,40H96Q130,26 136,-74Q90,-42 0,-42Q-90,-42 -136,-74z', '#F2A03D', {
    line: 7,
    inside: line('M-128,-12Q0,24 128,-12', '#C97A22', 8),
  }),
);
const towel = cel('M-38,-12Q0,-24 38,-12V92H-38z', '#FFFFFF', {
  inside: line('M-40,66H40M-40,78H40', '#5FC9BE', 6),
});
/** What a peaceful sleeper blows. */
const bubble = stack(
  fill(ellipse(18, 30, 15), '#BFE6F7', { opacity: 0.85 }),
  line(ellipse(18, 30, 15), '#5FA8D0', 4),
  fill(ellipse(13, 25, 4), '#FFFFFF'),
);

/** She delivers. */
const CAP = ['cap', '#E0453A'] as const;

export default pictures('f23248', {
  wall: framed(yard(false), -500, -620, 1000, 1240),
  dawn: framed(yard(true), -500, -620, 1000, 1240),
  /** On tiptoe down the stairs, behind all that she carries. */
  hem: live('ghost', {
    wears: [CAP],
    mood: 'scared',
    look: 1,
    pose: 'hug',
    hugs: stack(at(gift({ width: 150 }), 0, 60), at(gift({ width: 116, colour: '#35BDB2' }), -8, -40, { turn: -5 })),
  }),
  /** And more on his head. */
  load: stack(
    at(gift({ width: 90, colour: '#F2A03D' }), 0, 0, { turn: 4 }),
    at(gift({ width: 62, colour: '#9B78F0' }), 5, -50, { turn: -7 }),
  ),
  lots: stack(
    [-14, -2, 10].map((x, i) => rod(path`M${x},-50l${(i - 1) * 8},-40`, '#F2D9A0', 9)),
    cel('M-28,-60H28L24,0H-24z', '#B5503C', { inside: at(words('签', 30, { colour: '#FFE08A' }), 0, -28) }),
  ),
  ...Object.fromEntries(Object.entries(GIFTS).map(([id, [who]]) => [id, portrait(LOOKS[who], LACKING[id])])),
  ...Object.fromEntries(Object.entries(GIFTS).map(([id, [who, thing]], i) => [`done${id}`, glad(who, thing, i)])),
  ...Object.fromEntries(
    Object.entries(GIFTS).map(([id, [, thing, paper, trace]]) => [`clue${id}`, parcel(thing, paper, trace)]),
  ),
  15: standIn(prop('cat', 120)),
  clue15: at(stack(box({ width: 92, open: true }), line('M-16,-26l8,8M6,-30l-3,10M22,-22l-9,6', '#F2A03D', 4)), 0, 14),
  done15: framed(stack(prop('cat', 84, { y: -8 }), at(box({ width: 104 }), 0, 71)), -W / 2, -H / 2, W, H),
  3: portrait(LOOKS.zhongLi),
  zhongLi: live('zhongLi', { mood: 'doubt', look: -1, armsDo: ['think', 'hips'] }),
  after,
  sleeps: live('ghost', {
    mood: 'sleep',
    wears: [CAP],
    skin: '#F4DDE4',
    tilt: -10,
    pose: 'sit',
    shadow: false,
    bears: { face: stack(fill(ellipse(-36, 20, 13, 9) + ellipse(36, 20, 13, 9), '#FF9AA8'), bubble) },
  }),
  chair: armchair({ colour: '#5E8FB0' }),
  quilt,
  footBath,
  /** Who pours on, and who has the towel ready. */
  pours: live('grandma', {
    mood: 'happy',
    look: 1,
    armsDo: ['hips', { to: [116, 158] }],
    holds: [
      undefined,
      stack(
        line('M84,18Q104,26 106,74', '#7CCBF5', 11),
        line('M84,18Q104,26 106,74', '#D6F3FB', 4),
        prop('teapot', 104, { x: 34, turn: 26, flip: true }),
      ),
    ],
  }),
  dries: live('grandpa', {
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-116, 226] }, 'hips'],
    holds: [towel, undefined],
  }),
  banner: card.plain(
    '#2B2357',
    [at(centred(headOf({ ...LOOKS.chengNuo, mood: 'doubt', look: 1 })), 0, 0), 92, 104, { scale: 1.1 }],
    [tapeRoll(128), 214, 90],
    [prop('ribbon', 76), 214, 30],
  ),
});
