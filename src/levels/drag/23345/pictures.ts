/** The heroes who save the world every night meet for the first time, over one large hotpot. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  graded,
  LOOKS,
  ladle,
  light,
  line,
  live,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  place,
  portrait,
  prop,
  put,
  rigOf,
  roundRect,
  scene,
  stack,
  steaming,
  thermos,
  words,
} from '../../../../kit/index.ts';
import { HEIGHT, heightOf } from './index.ts';
import { HEROES as NAMES } from './texts.ts';

/**
 * One colour for each table, in the order of the tables. Scarf, chair, picture frame and
 * tablecloth all take theirs from here, which is how a person is matched to a table.
 */
const TEAMS = ['#E0453A', '#3F86D0', '#4E9A4A', '#8E5FD0', '#E0A52E'];
/**
 * Counts heroes from 0, five to a colour: 0 to 4 get the first, 24 the fifth. `tableOf` in
 * index.ts counts from 1 and agrees, as hero 7 is at table 2 there and has index 6 and the second
 * colour here.
 */
const scarfOf = (i: number): string => TEAMS[Math.floor(i / 5)] ?? C.red;
/**
 * The position is the identity: entry i is hero i + 1, sits on the chair with `NAMES[i]` and is
 * `BY_NIGHT[i]` in the game. An entry put in or moved shifts the scarves, names and night pictures
 * of those after it, so the three lists change together.
 */
const HEROES: readonly (readonly [thing: Drawing, look: PersonOptions])[] = [
  [prop('package', 70), { outfit: 'delivery', mood: 'happy' }],
  [prop('teddy-bear', 70), { sex: 'f', hair: 'tail', outfit: 'apron', colour: '#FF9AB5', mood: 'calm' }],
  [prop('meat-skewer', 70), { hair: 'crew', skin: 'tan', outfit: 'vest', wears: ['soot'], mood: 'laugh' }],
  [prop('kitchen-knife', 70), { as: 'cook', strong: true, mood: 'smug' }],
  [prop('gloves', 70), { as: 'cleaner', sex: 'f', mood: 'happy' }],
  [ladle(90), { sex: 'f', hair: 'bun', outfit: 'chef', weight: 0.8, mood: 'laugh' }],
  [prop('herb', 70), { age: 'old', hair: 'bald', outfit: 'tang', wears: ['longBeard', 'glasses'], mood: 'doubt' }],
  [prop('light-bulb', 70), { as: 'builder', mood: 'shock' }],
  [prop('spoon', 70), { sex: 'f', hair: 'curly', hairColour: 'blonde', outfit: 'flowered', mood: 'wink' }],
  [prop('flashlight', 70), { hair: 'fringe', outfit: 'hoodie', wears: ['headphones'], mood: 'calm' }],
  [prop('taxi', 74), { hair: 'short', outfit: 'shirt', colour: '#FFD24A', wears: ['moustache'], mood: 'dizzy' }],
  [prop('flashlight', 70), { as: 'guard', mood: 'sleep' }],
  [prop('glasses', 70), { sex: 'f', hair: 'bob', outfit: 'suit', face: { eyes: 'half' } }],
  [prop('telescope', 70), { hair: 'curly', outfit: 'checked', wears: ['beard'], mood: 'shy' }],
  [prop('kite', 70), { age: 'child', hair: 'spiky', outfit: 'sport', mood: 'laugh' }],
  [thermos(100), { as: 'nurse', sex: 'f', mood: 'happy' }],
  [prop('alarm-clock', 70), { sex: 'f', hair: 'long', outfit: 'shirt', wears: ['glasses'], mood: 'angry' }],
  [
    prop('pencil', 70),
    { sex: 'f', hair: 'bun', hairColour: 'chestnut', outfit: 'suit', colour: '#6FA3C4', mood: 'talk' },
  ],
  [prop('baby-bottle', 70), { hair: 'receding', outfit: 'tee', mood: 'dizzy' }],
  [
    prop('magnifying-glass-tilted-left', 70),
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', wears: ['moustache'], mood: 'calm' },
  ],
  [prop('fishing-pole', 76), { as: 'fisherman', mood: 'calm' }],
  [
    prop('high-heeled-shoe', 70),
    { sex: 'f', hair: 'wavy', outfit: 'dress', colour: '#E8455E', wears: ['flower'], mood: 'smug' },
  ],
  [prop('leafy-green', 70), { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'apron', mood: 'laugh' }],
  [prop('bicycle-bell', 70), { as: 'summer', skin: 'tan', mood: 'happy' }],
  [prop('bowl-with-spoon', 70), { ...LOOKS.yanLi, mood: 'smug' }],
];
/** Who they are at night. */
const BY_NIGHT: readonly PersonOptions[] = [
  { as: 'warrior' },
  { as: 'king' },
  { as: 'swordsman' },
  { as: 'hero', strong: true },
  { as: 'angel' },
  { as: 'nurse', sex: 'f' },
  { as: 'witch' },
  { as: 'immortal' },
  { as: 'empress' },
  { as: 'monk', wears: ['halo'] },
  { as: 'swordsman' },
  { as: 'thief' },
  { as: 'pirate' },
  { wears: ['hat', 'sunglasses'], outfit: 'coat' },
  { as: 'hero', hair: 'mohawk' },
  { animal: 'ox', strong: true },
  { as: 'devil' },
  { as: 'witch' },
  { as: 'opera' },
  { as: 'emperor' },
  { as: 'immortal' },
  { as: 'thief' },
  { as: 'general' },
  { animal: 'dinosaur' },
  { as: 'empress' },
];
/** Their picture in the game looks over the shoulder of whoever sits down before it. */
const persona = (i: number) => {
  // The same grouping by five as in `scarfOf`, so the frame has the colour of the scarf.
  const colour = TEAMS[Math.floor(i / 5)] ?? C.red;
  // One outline is used three times: as the dark ground, as the clip and as the coloured border.
  const frame = roundRect(-88, -168, 176, 210, 16);
  // The glow reaches 96 to either side and the frame just 88, so the clip is needed to keep it
  // inside. The border comes last and covers the cut edge. The mood by odd and even is a default,
  // which an entry of `BY_NIGHT` with its own mood would replace.
  return stack(
    cel(frame, '#2B2350', { line: 5 }),
    clipTo(
      stack(
        fill(ellipse(0, -76, 96, 96), light(colour, 0.2), { opacity: 0.75 }),
        at(portrait({ mood: i % 2 ? 'angry' : 'smug', ...BY_NIGHT[i] }), 0, -48, { scale: 1.3 }),
      ),
      frame,
    ),
    line(frame, colour, 7),
  );
};
/**
 * Drawn once for both `chat` and the banner, so a change shows in the two of them.
 */
const avatar = person({
  strong: true,
  hair: 'spiky',
  outfit: 'armour',
  mood: 'smug',
  wears: ['crown', ['cape', '#E0453A']],
  armsDo: ['hips', 'cheer'],
  holds: [undefined, at(prop('dagger', 200, { turn: 135 }), 0, -70)],
  shadow: false,
});
/**
 * The back of a chair with the name on it, exported as `clue1` to `clue25`. `NAMES` is the
 * `HEROES` of texts.ts, renamed on import because this file has a list of that name.
 */
const chair = (i: number) => {
  const colour = TEAMS[Math.floor(i / 5)] ?? C.red;
  // The name gets a width of 158 on a board of 172, which leaves 7 at each end.
  return stack(
    cel(roundRect(-86, -26, 172, 52, 10), colour, { line: 4.5 }),
    words(NAMES[i]?.[0] ?? '', 33, { colour: '#FFFFFF', line: 6, width: 158 }),
  );
};
/**
 * The glass stands on y 0, so it is placed by its foot, on the five tables as well as on `long`.
 */
const juice = stack(cel('M-17,-44H17L12,0H-12z', '#FFFFFF', { inside: fill('M-17,-34H17L12,0H-12z', '#9B3F7A') }));
/** What each team has ordered. */
const ORDERED = ['pot-of-food', 'steaming-bowl', 'dumpling', 'bubble-tea', 'shortcake'];
/**
 * `row` counts from 0, here and in `heightOf`. index.ts passes the number of the table just
 * filled, counted from 1, and so arrives at the next one: after table 1 it asks for row 1, the
 * second.
 */
const table = (row: number) => {
  const colour = TEAMS[row] ?? C.red;
  // `heightOf` grows upwards while drawings grow downwards, hence the minus. Row 0 lands at y
  // -1100 near the top, row 1 at -460 and row 4 at 1460. The map in index.ts moves by the same
  // function, so tables and view stay together.
  return at(
    stack(
      cel('M-434,-10V236q31,26 62,0t62,0t62,0t62,0t62,0t62,0t62,0t62,0t62,0t62,0t62,0t62,0t62,0t62,0V-10z', colour, {
        line: 5,
      }),
      cel(roundRect(-434, -58, 868, 84, 30), light(colour, 0.55), { line: 5 }),
      at(steaming(onFeet(prop(ORDERED[row] ?? '', 150))), 0, 110),
      [-346, -110, 110, 346].map((x, i) => at(juice, x, i % 2 ? 0 : 12)),
    ),
    0,
    -heightOf(row),
  );
};
/**
 * Painted 10 larger on every side than the frame cut from it below: 460 against 450 across, 1790
 * against half of `HEIGHT`, 1780. A greater `HEIGHT` needs a taller wall here, or the ends stay
 * bare. The stripes run from -448 to 448 in steps of 56.
 */
const room = stack(
  fill(path`M-460,-1790H460V1790H-460z`, '#F7DDB5'),
  line(Array.from({ length: 17 }, (_, i) => `M${i * 56 - 448},-1790V1790`).join(''), '#F2CFA0', 14),
  [0, 1, 2, 3, 4].map((row) => table(row)),
);

/** Who stands to attention, from the door to us: left, right, left, right. */
const GUARD = [[4], [18], [12], [7], [5], [15], [3], [11]] as const;

/**
 * Keys are built from i + 1, so hero 1 has the pictures `1`, `clue1` and `back1`; `131` is the
 * leader whom index.ts shows from the start. `GUARD` counts from 0, so its first entry, 4, is hero
 * 5. Scarves are added to what somebody wears already, not put in its place. In `chat` the blanket
 * follows the figures and hides their lower part. `hem` begins at 1204, while the cloth of `long`
 * ends at 1206, so the two overlap without a gap.
 */
export default pictures('f23345', {
  wall: framed(room, -450, -HEIGHT / 2, 900, HEIGHT),
  feast: stack(
    cel(ellipse(0, 0, 300, 66), '#E0453A', { line: 6 }),
    steaming(prop('pot-of-food', 130, { x: 180, y: -30 })),
    prop('bubble-tea', 70, { x: -170, y: -30 }),
    prop('open-book', 64, { x: 0, y: 14, line: 3 }),
  ),
  cable: stack(
    line('M4,0H126', '#1B2F6B', 16),
    line('M4,0H126', '#35D0FF', 8),
    line('M10,0H126', '#FFFFFF', 4, { dash: '4 16' }),
  ),
  // How it came about.
  chat: scene(
    place('bedroom.child', { time: 'night', things: 'none' }),
    // Who he is in there.
    put(graded(avatar, '#D8D4FF', '#5A54B0', 0.3), 312, 640, { scale: 1.36 }),
    put(
      person({
        ...LOOKS.chengGuo,
        outfit: 'pyjamas',
        wears: ['crown'],
        mood: 'smug',
        look: 1,
        armsDo: ['hips', { to: [74, 196] }],
        holds: [undefined, phone([], { height: 110 })],
        shadow: false,
      }),
      330,
      790,
      { scale: 1.05 },
    ),
    put(
      cel('M-40,0Q160,-50 340,-20T1040,-10V200H-40z', '#5B8FE0', {
        inside: stack(
          [0, 1, 2, 3, 4, 5, 6, 7].map((k) => prop('star', 40, { x: k * 130 + 40, y: 40 + (k % 2) * 46, line: 0 })),
        ),
      }),
      0,
      650,
    ),
    put(
      phone(['明晚都来我家', '会长，几点', '六点前，我妈查作业', '……'], {
        height: 590,
        from: '拯救世界群',
        hour: '21:58',
      }),
      694,
      400,
    ),
  ),
  // The vice-leader, whose name nobody has ever dared to ask.
  dinner: ownScreen(
    fill('M0,0H1000V980H0z', '#F7DDB5'),
    line(Array.from({ length: 20 }, (_, i) => path`M${i * 56},0V980`).join(''), '#F2CFA0', 14),
    fill('M0,980H1000V1750H0z', '#C98A5E'),
    line('M0,980H1000M0,1060H1000M0,1180H1000M0,1320H1000', '#B5754A', 6),
    cel(roundRect(352, 500, 296, 486, 8), '#8A5A3C'),
    fill('M376,524H624V982H376z', '#FFF3C4'),
    fill('M376,982H624L760,1200H240z', '#FFF3C4', { opacity: 0.45 }),
  ),
  mother: live('yanLi', {
    mood: 'angry',
    look: 0,
    armsDo: [{ to: [-92, 260] }, { to: [88, 250] }],
    holds: [ladle(150), at(note(['作业'], { width: 96, height: 120 }), 44, -66)],
    shadow: false,
  }),
  ...Object.fromEntries(
    GUARD.map(([hero], i) => [
      `guard${i}`,
      rigOf(
        person({
          ...HEROES[hero]?.[1],
          wears: [...(HEROES[hero]?.[1].wears ?? []), ['scarf', scarfOf(hero)]],
          mood: i % 3 ? 'scared' : 'shock',
          look: i % 2 ? -1 : 1,
          armsDo: i % 2 ? ['salute', undefined] : [undefined, 'salute'],
          shadow: false,
        }),
        { idle: 'breathe' },
      ),
    ]),
  ),
  long: stack(
    cel('M424,1010H576L724,1206H276z', '#E0453A', {
      inside: line('M452,1010L330,1206M548,1010L670,1206', '#F07A6E', 6),
    }),
    at(steaming(onFeet(prop('pot-of-food', 130))), 500, 1150),
    [
      [396, 1170],
      [612, 1176],
      [452, 1050],
      [548, 1052],
    ].map(([x = 0, y = 0]) => at(juice, x, y)),
  ),
  hem: stack(cel('M270,1204H730V1240q-23,24 -46,0t-46,0t-46,0t-46,0t-46,0t-46,0t-46,0t-46,0t-46,0t-46,0z', '#C8364A')),
  leader: live('chengGuo', { wears: ['crown'], mood: 'scared', pose: 'floor', hugs: undefined, shadow: false }),
  131: portrait({ ...LOOKS.chengGuo, wears: ['crown'], mood: 'smug' }),
  ...Object.fromEntries(
    HEROES.map(([thing, look], i) => [
      i + 1,
      portrait({ ...look, wears: [...(look.wears ?? []), ['scarf', scarfOf(i)]] }, thing),
    ]),
  ),
  ...Object.fromEntries(
    HEROES.flatMap((_, i) => [
      [`clue${i + 1}`, chair(i)],
      [`back${i + 1}`, persona(i)],
    ]),
  ),
  banner: card.plain(
    card.ground('rays', '#3A2F7A'),
    [avatar, 112, 318, { scale: 0.78 }],
    [
      person({ ...LOOKS.chengGuo, wears: ['crown'], mood: 'smug', look: -1, pose: 'hips', shadow: false }),
      244,
      228,
      { scale: 0.46 },
    ],
  ),
});
