/** After the cloudburst: forty-five brown figures on a brown field, and nobody's wife is sure. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  drop,
  ellipse,
  fill,
  fit,
  framed,
  headOf,
  LOOKS,
  line,
  onSurface,
  type PersonOptions,
  pictures,
  portrait,
  prop,
  stack,
} from '../../../../kit/index.ts';

const MUD = '#9A6B45';
const TEAMS: readonly (readonly [ids: readonly number[], sign: Drawing, look: PersonOptions, colour: string])[] = [
  [[1, 2, 3, 4, 5], at(centred(headOf({ as: 'cook' })), 0, 0, { scale: 0.5 }), { wears: ['chef'] }, '#F1F1F6'],
  [[6, 7, 8, 9, 10], prop('hair-pick', 70), {}, '#F08AB5'],
  [[11, 12, 13, 14, 15], prop('fish', 70), { wears: ['bambooHat'] }, '#4FA3D9'],
  [[16, 17, 18, 20, 21], prop('envelope', 70), {}, '#4E9A6A'],
  [[51, 23, 24, 25, 26], prop('hammer', 70), {}, '#E0903F'],
  [[27, 28, 29, 30, 31], prop('hibiscus', 70), { wears: ['flower'] }, '#E8455E'],
  [[32, 33, 34, 35, 36], prop('yarn', 70), { age: 'old', sex: 'f', hair: 'bun' }, '#9B78F0'],
  [[37, 38, 39, 40, 41], prop('postal-horn', 70), {}, '#F2C14E'],
  [[42, 43, 44, 45, 46], prop('honey-pot', 70), {}, '#F7A43A'],
];
const SIGNS = TEAMS.map(([, sign]) => sign);
const HAIRS = ['short', 'spiky', 'crew', 'fringe', 'curly'] as const;
const MOODS = ['laugh', 'dizzy', 'smug', 'doubt', 'happy'] as const;
const player = (team: number, i: number, clean: boolean) => {
  const [, , look, colour] = TEAMS[team] ?? [[], stack(), {}, C.blue];
  const sex = team === 6 || (team + i) % 3 === 0 ? 'f' : 'm';
  const one = portrait({
    sex,
    hair: sex === 'f' && team !== 6 ? (['bob', 'tail', 'twin', 'bun', 'long'] as const)[i] : HAIRS[(i + team) % 5],
    skin: (i + team) % 4 ? 'light' : 'tan',
    outfit: 'sport',
    colour,
    mood: MOODS[(i * 2 + team) % 5],
    ...look,
  });
  const seen = clean ? one : onSurface(one, fill('M-70,-80H70V80H-70z', MUD, { opacity: 0.74 }));
  const mark = team === 0 || team === 2 || team === 5 ? undefined : fit(SIGNS[team] ?? stack(), 52, 52);
  return framed(stack(seen, mark && at(mark, 34, 44)), one.x, one.y, one.width, one.height);
};
const field = stack(
  fill('M-700,-700H700V700H-700z', '#8FB45E'),
  Array.from({ length: 46 }, (_, i) =>
    fill(
      ellipse(((i * 367) % 1300) - 650, ((i * 541) % 1300) - 650, 60 + ((i * 13) % 60), 26 + ((i * 7) % 20)),
      i % 3 ? '#9A7048' : '#B08658',
      { opacity: 0.8 },
    ),
  ),
  line('M-640,-560H640V560H-640zM0,-560V560', '#F4F4E6', 9, { opacity: 0.75 }),
  line(ellipse(0, 0, 190), '#F4F4E6', 9, { opacity: 0.75 }),
);
const camp = (i: number) =>
  at(
    stack(
      fill(ellipse(0, 0, 172, 168), '#FFF6E3', { opacity: 0.5 }),
      line(ellipse(0, 0, 172, 168), TEAMS[i]?.[3] ?? C.blue, 8),
      Array.from({ length: 5 }, (_, k) =>
        at(
          line(ellipse(0, 0, 38, 40), '#6B4A32', 4, { dash: '9 8' }),
          Math.cos((k * 72 - 90) * (Math.PI / 180)) * 118,
          Math.sin((k * 72 - 90) * (Math.PI / 180)) * 118,
        ),
      ),
      cel(ellipse(0, 0, 48), TEAMS[i]?.[3] ?? C.blue),
      fit(SIGNS[i] ?? stack(), 66, 66),
    ),
    ((i % 3) - 1) * 372,
    (Math.floor(i / 3) - 1) * 372,
  );

/** What they have kicked all afternoon, open. */
const pomelo = stack(
  cel(ellipse(0, 0, 150), '#C9D95A', { line: 6 }),
  fill(ellipse(0, 0, 128), '#FFF6E3'),
  Array.from({ length: 9 }, (_, i) =>
    at(cel('M0,-16Q-46,-70 -30,-106Q0,-126 30,-106Q46,-70 0,-16z', '#F7A8A0', { line: 4 }), 0, 0, { turn: i * 40 }),
  ),
);

/** A whole team under water. */
const shower = stack(
  fill(ellipse(0, 0, 168, 164), '#9FDCF7', { opacity: 0.55 }),
  Array.from({ length: 16 }, (_, i) => at(drop(20 + (i % 3) * 8), ((i * 97) % 290) - 145, ((i * 61) % 270) - 135)),
);

export default pictures('f22783', {
  shower,
  pomelo,
  // Footprints, and the ball on its way.
  pass: stack(
    [6, 34, 62, 90, 118].map((x, i) => fill(ellipse(x, i % 2 ? 7 : -7, 9, 5), '#5A3B26')),
    line('M0,0H126', '#FFFFFF', 5, { dash: '12 12', opacity: 0.8 }),
  ),
  wall: framed(
    stack(
      field,
      TEAMS.map((_, i) => camp(i)),
    ),
    -570,
    -570,
    1140,
    1140,
  ),
  referee: portrait({ ...LOOKS.rider, mood: 'shock' }, prop('soccer-ball', 56)),
  keeper1: portrait(
    { hair: 'crew', outfit: 'sport', colour: '#5CC94C', wears: ['mud'], mood: 'dizzy' },
    prop('gloves', 56),
  ),
  keeper2: portrait(
    { hair: 'fringe', outfit: 'sport', colour: '#FFCB3D', wears: ['mud'], mood: 'sleep' },
    prop('gloves', 56),
  ),
  ...Object.fromEntries(TEAMS.flatMap(([ids], team) => ids.map((id, i) => [id, player(team, i, false)]))),
  ...Object.fromEntries(TEAMS.flatMap(([ids], team) => ids.map((id, i) => [`done${id}`, player(team, i, true)]))),
  banner: card.row('#B08658', player(4, 1, false), player(4, 2, true), { place: 2, count: 3, y: 106 }),
});
