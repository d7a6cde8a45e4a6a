/** Lantern night in a small northern town: one is pushed to the head of the dance, and two hundred copy her. */

import {
  at,
  card,
  cel,
  cottage,
  crowd,
  type Drawing,
  distant,
  ellipse,
  fill,
  INK,
  LOOKS,
  lantern,
  line,
  live,
  note,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rival,
  roundRect,
  small,
  snowy,
  specks,
  stack,
  theirs,
} from '../../../../kit/index.ts';
import { dressed, wardrobe as w } from '../24434/pictures.ts';
import { bend, COPYING, DANCING, type Dancer } from './street.ts';

/** Knees together, arms round themselves: nobody has dressed for this yet. */
const SCARED: PersonOptions = { armsDo: [{ to: [40, 188] }, { to: [-40, 200] }], look: -1 };
const PEOPLE: readonly PersonOptions[] = crowd(60, 5, { shadow: false });

/** What it comes to: one foot slips up into the night, the fan opens, the mouth too. */
const SLIPPING: PersonOptions = {
  mood: 'shock',
  outfit: 'flowered',
  colour: '#E0342A',
  legs: '#3F5FA8',
  wears: [['bobble', '#E8605A']],
  armsDo: ['up', 'up'],
  legsDo: [undefined, 'trip'],
  leans: -16,
  holds: [prop('flashlight', 74), prop('folding-hand-fan', 120)],
  shadow: false,
};
const slipping = ({ hair, sex, age, hairColour }: PersonOptions): PersonOptions => ({
  ...SLIPPING,
  hair,
  sex,
  age,
  hairColour,
});

/** What would do for her alone, and better than the other: a roof for the head, a top that shines, a seat, and a gong. */
const roof = stack(
  cel('M-112,22Q-92,-58 0,-64Q92,-58 112,22Q84,4 56,22Q28,4 0,22Q-28,4 -56,22Q-84,4 -112,22z', '#FFD43B', {
    inside: stack(
      fill('M-56,22Q-50,-40 0,-64Q-4,-20 0,22Q-28,4 -56,22zM56,22Q84,4 112,22Q92,-58 0,-64Q46,-40 56,22z', '#E0342A'),
      line('M0,-64Q-50,-40 -56,22M0,-64V22M0,-64Q50,-40 56,22', INK, 4),
    ),
  }),
  cel(ellipse(0, -68, 8), '#FFF6E3', { line: 4 }),
);
const BANDS = '#F4F7FF';
const safety = cel('M-34,-52H-14L0,-26L14,-52H34L46,-14V52H-46V-14z', '#D6F23A', {
  inside: stack(
    line('M-50,8H50M-50,32H50', BANDS, 11),
    line('M-24,-56V4M24,-56V4', BANDS, 10),
    line('M0,-26V52', INK, 4),
  ),
});
const seat = stack(
  line('M-36,44L34,-14M36,44L-34,-14', INK, 15),
  line('M-36,44L34,-14M36,44L-34,-14', '#B8763A', 7),
  cel(roundRect(-48, -30, 96, 22, 8), '#4FA872'),
);
const candle = prop('candle', 96);
const gong = stack(
  line('M-26,-34Q0,-74 26,-34', '#C7362F', 6),
  cel(ellipse(0, 0, 48), '#F2B632'),
  line(ellipse(0, 0, 34), '#B87A1E', 5),
  fill(ellipse(0, 0, 13), '#FFE08A'),
);
/** Bare arms, and the bands go round the belly. */
const SHINING: PersonOptions = {
  outfit: 'tee',
  colour: '#D6F23A',
  legs: '#9ED8C6',
  bears: { belly: line('M-60,-14H60M-60,14H60', BANDS, 13) },
};
const OWN = { hat: roof, top: SHINING, lap: seat, left: [w.torch, at(candle, 0, -62)] } as const;

/** Lights up for a good choice, and is blown out by a wrong one. */
const waiting = lantern({ size: 66, colour: '#7C82B8' });
const lit = stack(
  fill(ellipse(0, 36, 74, 66), '#FFE08A', { opacity: 0.34 }),
  lantern({ size: 72 }),
  fill(ellipse(0, 40, 16, 14), '#FFF3B8'),
);
const blownOut = stack(
  lantern({ size: 66, colour: '#3D3A5C' }),
  line('M-26,12L26,64M26,12L-26,64', '#FFFFFF', 19),
  line('M-26,12L26,64M26,12L-26,64', '#FF4D5E', 11),
);

/** Lanterns along a string from one eave to the other. */
const garland = (y: number, count: number, size: number): Drawing =>
  stack(
    line(path`M-20,${y}Q500,${y + 60} 1020,${y}`, '#8E2436', 6),
    Array.from({ length: count }, (_, i) => {
      const t = (i + 0.5) / count;
      return at(lantern({ size }), t * 1000, y + 120 * t * (1 - t));
    }),
  );
/** Trodden snow from here to the last house: a band through these places, as wide as they are near. */
const trodden = (places: readonly Dancer[], width: number): Drawing => {
  const side = (sign: number) => places.map(([x, y, size]) => [x, y + sign * size * width] as const);
  const along = (points: readonly (readonly [number, number])[]) =>
    points.map(([x, y], i) => {
      const [nx, ny] = points[i + 1] ?? [x, y];
      return path`Q${x},${y} ${(x + nx) / 2},${(y + ny) / 2}`;
    });
  const [upper, lower] = [side(-1), side(1).reverse()];
  const [x0, y0] = upper[0] ?? [0, 0];
  const [x1, y1] = lower[0] ?? [0, 0];
  return fill([path`M${x0},${y0}`, ...along(upper), path`L${x1},${y1}`, ...along(lower), 'z'].join(''), '#F4F1FF');
};

export default pictures('f24433', {
  bg: ownScene(
    '#2F3A86',
    specks(50, 1000, 330, { colour: '#F4F7FF' }),
    fill('M0,330Q240,220 520,300T1000,270V480H0z', '#5B68B8'),
    at(snowy(cottage({ width: 200, height: 120, time: 'night' })), 880, 410, { scale: 0.8 }),
    at(snowy(cottage({ width: 200, height: 120, time: 'night' })), 690, 400, { scale: 0.6 }),
    fill('M0,440Q500,380 1000,420V780H0z', '#BECBF2'),
    trodden([[-60, 770, 1.2], [420, 740, 1.1], ...COPYING, [480, 425, 0.12]], 56),
    at(snowy(cottage({ width: 430, height: 270, time: 'night' })), 270, 500),
    garland(108, 0, 0),
  ),
  granny: rival(
    'grandma',
    { look: -1, armsDo: [{ to: theirs(LOOKS.xuKe, 'rightShoulder', [-150, 0], 1.05) }, undefined] },
    { head: ['happy', 'smug', 'laugh', 'wink', 'happy', 'laugh', 'angry'] },
  ),
  nvSk: dressed(SCARED, ['scared', 'shock', 'smug', 'happy'], [w.glitter, w.boots], [w.fan, gong], 'xuKe', OWN),
  ...Object.fromEntries(
    COPYING.map(([, , size], i) => {
      const { hair, sex, age, hairColour }: PersonOptions = i ? (PEOPLE[i] ?? {}) : LOOKS.chengNuo;
      const look = { ...SCARED, hair, sex, age, hairColour };
      const faces = ['scared', 'shock', 'smug', 'happy'] as const;
      return [
        `copy${i + 1}`,
        distant(dressed(look, faces, [w.glitter, w.boots], [w.fan, gong], `队员${i + 1}`, OWN), size),
      ];
    }),
  ),
  waiting,
  lit,
  blownOut,
  snowman: onFeet(prop('snowman', 120)),
  smoke: stack(
    [
      [-50, 10],
      [50, 10],
      [0, -40],
      [0, 40],
    ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 56, 48), '#FFF0D0')),
  ),
  '1a': w.woolHat,
  '1b': at(roof, 0, 10, { scale: 0.78 }),
  '2a': w.padded,
  '2b': safety,
  '3a': w.trousers,
  '3b': seat,
  '4a': w.glitter,
  '4b': w.boots,
  '5a': w.torch,
  '5b': candle,
  '6a': w.fan,
  '6b': gong,

  /** Round both bends and up to the last house: they all do it. */
  street: ownScreen(
    fill('M0,0H1000V1750H0z', '#2F3A86'),
    at(specks(60, 1000, 420, { colour: '#F4F7FF' }), 0, 400),
    fill('M0,620Q240,520 520,590T1000,560V900H0z', '#5B68B8'),
    fill('M0,660Q500,600 1000,640V1750H0z', '#BECBF2'),
    trodden([[-90, 1330, 1], ...Array.from({ length: 24 }, (_, i) => bend(0.03 + i * 0.04))], 66),
    at(snowy(cottage({ width: 200, height: 120, time: 'night' })), 640, 664, { scale: 0.7 }),
    // Even who had only learned to stand.
    at(prop('snowman', 140), 212, 770, { turn: -24 }),
    [...DANCING].reverse().map(([x, y, size], i) => at(small(person(slipping(PEOPLE[i] ?? {})), size), x, y)),
    at(garland(0, 6, 62), 0, 440),
  ),
  slips: live('xuKe', { ...SLIPPING, shadow: true }),
  gleam: prop('sparkles', 70),
  writes: live('grandma', { mood: 'laugh', look: -1, shows: note(['第一步', '滑'], { width: 130, height: 120 }) }),
  banner: card.plain(
    card.ground('night', '#2F3A86'),
    [fill('M-200,0Q0,-40 200,0V200H-200z', '#F4F1FF'), 150, 150],
    [small(person(slipping(PEOPLE[3] ?? {})), 0.24), 268, 150],
    [small(person(slipping(PEOPLE[4] ?? {})), 0.32), 222, 172],
    [small(person(slipping(LOOKS.xuKe)), 0.54), 120, 226],
  ),
});
