/** The waiting hall before the little New Year: ten who cannot stop doing one thing, and eighteen who only wait. */
import {
  arm,
  at,
  C,
  card,
  cel,
  centred,
  creature,
  crock,
  crowd,
  type Drawing,
  ellipse,
  glow,
  graded,
  head,
  headOf,
  INK,
  lightCone,
  line,
  onFeet,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  steaming,
  stool,
  tapeMeasure,
  WOOD,
  words,
} from '../../../../kit/index.ts';

type Act = (look: PersonOptions) => Drawing;

const who = (look: PersonOptions, x = 0) => at(person({ shadow: false, ...look }), x, 0);
const house = stack(glow(110, '#FFD98A'), prop('house', 190));
const acts: Record<number, readonly [name: string, act: Act, now: PersonOptions, then: PersonOptions]> = {
  101: [
    '大禹',
    (look) =>
      stack(
        at(house, -150, -96),
        who({ ...look, pose: 'run', look: 1 }),
        at(
          stack(
            line('M0,90V-120', INK, 17),
            line('M0,90V-120', WOOD.rail, 9),
            cel('M-26,-120H26V-176Q0,-204 -26,-176z', '#C9D3E2'),
          ),
          66,
          -230,
          { turn: 34 },
        ),
      ),
    { hair: 'crew', outfit: 'worker', skin: 'tan', boots: '#5C8F4E' },
    { hair: 'topknot', outfit: 'monk', colour: '#A8734E', skin: 'tan', wears: ['bambooHat', 'beard'] },
  ],
  102: [
    '孔融',
    (look) =>
      stack(
        who({ ...look, age: 'child', pose: 'hold', holds: [undefined, prop('pear', 44)] }),
        cel(ellipse(110, -76, 74, 18), '#FFFFFF'),
        [66, 110, 154].map((x) => prop('pear', 84, { x, y: -120 })),
      ),
    { hair: 'fringe', outfit: 'winter', colour: '#5CC94C' },
    { hair: 'twin', outfit: 'scholar' },
  ],
  103: [
    '曹冲',
    (look) =>
      stack(
        at(who({ ...look, age: 'child', pose: 'point' }), -110, 0),
        cel(ellipse(70, -20, 140, 34), '#7CCBF5'),
        prop('canoe', 190, { x: 70, y: -50 }),
        prop('luggage', 130, { x: 70, y: -130 }),
      ),
    { hair: 'spiky', outfit: 'winter', colour: '#E8A04F' },
    { hair: 'topknot', outfit: 'hanfu' },
  ],
  104: [
    '姜太公',
    (look) =>
      stack(
        at(stool({ width: 120 }), 0, 0),
        at(who({ ...look, age: 'old', pose: 'sit' }), 0, -70),
        line('M50,-210L190,-330', INK, 14),
        line('M50,-210L190,-330', '#C9A05A', 6),
        line('M190,-330V-110', INK, 4),
        line('M190,-112v26', '#C9D3E2', 7),
        at(cel('M-46,-60H46L34,0H-34z', C.red), 190, 0),
        steaming(at(cel(ellipse(0, 0, 46, 12), '#FFE08A'), 190, -60)),
      ),
    { hair: 'bald', outfit: 'winter', colour: '#8E6BD6', wears: ['beard'] },
    { hair: 'topknot', hairColour: 'white', outfit: 'robe', colour: '#B98A4E', wears: ['longBeard', 'bambooHat'] },
  ],
  106: [
    '匡衡',
    (look) =>
      stack(
        at(lightCone(230, { width: 170 }), 170, -250, { turn: 172 }),
        who({ ...look, pose: 'hold', tilt: 10, holds: [undefined, prop('open-book', 120)] }, -40),
        at(person({ shadow: false, sex: 'f', hair: 'tail', outfit: 'winter', pose: 'give', look: -1 }), 170, 0),
        prop('flashlight', 80, { x: 150, y: -200, flip: true }),
      ),
    { age: 'teen', hair: 'crew', outfit: 'winter', colour: '#4FB3F0' },
    { age: 'teen', hair: 'topknot', outfit: 'scholar', colour: '#C9B48A' },
  ],
  107: [
    '王羲之',
    (look) =>
      stack(
        who({ ...look, pose: 'run', mood: 'laugh', holds: [undefined, prop('paintbrush', 90)] }, -50),
        prop('goose', 160, { x: 130, y: -90 }),
      ),
    { hair: 'wavy', outfit: 'coat', colour: '#5F7F9A' },
    { hair: 'topknot', outfit: 'scholar', wears: ['goatee'] },
  ],
  108: [
    '祖冲之',
    (look) =>
      stack(
        who({ ...look, pose: 'squat', look: 1 }, -50),
        prop('steaming-bowl', 130, { x: 110, y: -70 }),
        at(tapeMeasure(130), 110, -20),
      ),
    { hair: 'fringe', outfit: 'winter', colour: '#35BDB2', wears: ['glasses'] },
    { hair: 'topknot', outfit: 'official', wears: ['officialHat', 'goatee'] },
  ],
  110: [
    '徐霞客',
    (look) =>
      stack(
        who({ ...look, pose: 'wave', wears: [...(look.wears ?? []), 'backpack'] }),
        prop('world-map', 170, { x: -100, y: -150 }),
      ),
    { hair: 'short', hairColour: 'brown', outfit: 'checked', wears: [['cap', '#5CC94C']] },
    { hair: 'topknot', outfit: 'swordsman', wears: ['bambooHat'] },
  ],
  111: [
    '司马光',
    (look) =>
      stack(
        at(crock(210, '#5F7FA8'), 80, 0),
        who({ ...look, age: 'child', pose: 'bar', mood: 'angry', holds: [prop('rock', 70), undefined] }, -50),
      ),
    { hair: 'crew', outfit: 'winter', colour: '#E8455E' },
    { hair: 'twin', outfit: 'hanfu', colour: '#5FA86A' },
  ],
  112: [
    '鲁班',
    (look) =>
      stack(
        who({ ...look, pose: 'kneel', holds: [undefined, prop('hammer', 100)] }, -60),
        prop('luggage', 170, { x: 100, y: -90, turn: 60 }),
        prop('carpentry-saw', 90, { x: 20, y: -20 }),
      ),
    { hair: 'receding', outfit: 'winter', colour: '#A8734E', wears: ['moustache'] },
    { hair: 'topknot', outfit: 'monk', colour: '#8A9A6A', wears: ['beard', ['headband', '#C9503F']] },
  ],
};
const tag = (name: string) =>
  stack(
    cel(roundRect(-name.length * 31 - 12, -38, name.length * 62 + 24, 76, 14), '#B8324A'),
    words(name, 58, { colour: '#FFE9A8' }),
  );
/** Names hang before the people, above the rail of the gallery. */
const TAGS: Record<string, readonly [x: number, y: number]> = {
  102: [-30, -104],
  103: [-110, -44],
  106: [-40, -110],
  107: [-50, -110],
  108: [-50, -44],
  110: [0, -110],
  111: [-50, -44],
  112: [-60, -44],
};
const rows = Object.entries(acts);
const waiting = crowd(18, 11);

/** The whole train helps. */
const push = stack(
  [C.red, C.yellow, C.green].map((sleeve, i) =>
    at(arm('open', { sleeve, size: 0.44, length: 250 }), (i % 2) * 10, i * 32 - 32, { flip: true, turn: i * 5 - 5 }),
  ),
);

export default pictures('f24459', {
  push,
  bg: scene(
    place('station.hall', { time: 'evening', festive: true, without: ['seats1', 'seats2', 'rope', 'gate', 'board'] }),
  ),
  gallery: stack(
    line('M-520,-30H520', INK, 12),
    line('M-520,-30H520', C.teal, 5),
    line(Array.from({ length: 11 }, (_, i) => path`M${i * 100 - 500},-26V0`).join(''), INK, 7),
    cel(roundRect(-520, 0, 1040, 46, 4), '#4A4763'),
    at(words('远方 准点　　诗 晚点　　回家 快了', 27, { colour: '#FFD95E' }), 0, 23),
  ),
  banner: card.plain(
    '#C8503F',
    [
      head({ age: 'old', hair: 'topknot', hairColour: 'white', wears: ['longBeard', 'bambooHat'], mood: 'calm' }),
      96,
      116,
      { scale: 0.74 },
    ],
    [line('M0,60L110,-50V40', INK, 7), 150, 80],
    [prop('steaming-bowl', 84), 252, 140],
  ),
  ...Object.fromEntries(rows.map(([id, [, , , then]]) => [id, centred(headOf({ ...then, mood: 'calm' }))])),
  ...Object.fromEntries(rows.map(([id, [, act, now]]) => [`now${id}`, onFeet(act(now))])),
  ...Object.fromEntries(
    rows.map(([id, [name, act, , then]]) => {
      const drawing = act({ ...then, mood: then.mood ?? 'happy' });
      return [`old${id}`, creature(name, stack(drawing, at(tag(name), ...(TAGS[id] ?? [0, -44]))))];
    }),
  ),
  ...Object.fromEntries(
    waiting.map((look, i) => [
      `ren${i + 1}`,
      onFeet(
        graded(
          person({
            ...look,
            outfit: 'winter',
            pose: (['stand', 'phone', 'hold', 'think', 'shrug', 'sit'] as const)[i % 6],
            shadow: false,
          }),
          '#F8E4C4',
          '#B39A8C',
          0.5,
        ),
      ),
    ]),
  ),
});
