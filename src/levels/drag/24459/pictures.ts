/** The waiting hall before the little New Year, seen from the gallery: ten cannot stop doing one thing, and eighteen only wait. */
import {
  anchors,
  at,
  C,
  card,
  cel,
  centred,
  clipTo,
  creature,
  crock,
  crowd,
  type Drawing,
  ellipse,
  fill,
  glow,
  graded,
  head,
  headOf,
  INK,
  lightCone,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  redGate,
  roundRect,
  stack,
  steaming,
  stool,
  tapeMeasure,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * An act is a function of the look, so that one scene can be drawn twice, in the clothes of today
 * and in those of old. What the person does stays the same, and only the dress gives him away.
 */
type Act = (look: PersonOptions) => Drawing;

/**
 * The look is spread after `shadow: false`, so a caller can still ask for a shadow. Figures drawn
 * with `person` directly do not get this default and have to switch the shadow off themselves.
 */
const who = (look: PersonOptions, x = 0) => at(person({ shadow: false, ...look }), x, 0);
/** Everybody travels with the same bag. */
const luggage = stack(
  line('M-26,-78Q-26,-112 0,-112T26,-78', INK, 11),
  line('M-26,-78Q-26,-112 0,-112T26,-78', '#D0524A', 5),
  cel(roundRect(-56, -84, 112, 84, 12), '#F7F3EA'),
  [-40, 0, 40].map((x) => line(`M${x},-78V-6`, '#D0524A', 9)),
  [-58, -28].map((y) => line(`M-50,${y}H50`, '#4F7FC9', 8)),
);
/**
 * The post is drawn twice, 15 wide in ink and then 7 wide in grey, which leaves an outline of 4 on
 * each side; the order cannot be turned round. The board reaches from -214 to -142 and so covers
 * the top 8 of the post, and the words stand at its mid-height, -178.
 */
const homeSign = stack(
  line('M0,0V-150', INK, 15),
  line('M0,0V-150', '#C9D3E2', 7),
  cel('M-62,-214H44L76,-178L44,-142H-62z', '#5CA86A'),
  at(words('回家', 40, { colour: '#FFFFFF' }), -8, -178),
);
/**
 * The origin lies on the shaft, not at its end, so the spade is placed by a point where it can be
 * held. The blade points up, with its tip near -190. For `yu` it is turned by 180 at scale 1.3:
 * the tip comes to about -252 + 247 = -5, just at his feet.
 */
const spade = stack(
  line('M0,90V-120', INK, 17),
  line('M0,90V-120', WOOD.rail, 9),
  cel('M-26,-120H26V-176Q0,-204 -26,-176z', '#C9D3E2'),
);
/**
 * The keys are the ids that the rules place, and each entry holds the name, the act, today's look
 * and the old one, in this order. Acts spread the look first and then set the pose, so a pose in a
 * look would have no effect. Where an act adds something to wear, as 110 does with the backpack,
 * it has to copy `look.wears` into the new list, or the hat would be lost. An age that belongs to
 * the act stands in the act; 106 keeps it in both looks instead.
 */
const acts: Record<number, readonly [name: string, act: Act, now: PersonOptions, then: PersonOptions]> = {
  101: [
    '大禹',
    (look) =>
      stack(
        at(homeSign, 120, 0),
        at(who({ ...look, pose: 'run', look: -1 }), -40, 0, { flip: true }),
        at(spade, -104, -230, { turn: -34 }),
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
    { hair: 'topknot', outfit: 'scholar' },
  ],
  103: [
    '曹冲',
    (look) =>
      stack(
        at(who({ ...look, age: 'child', pose: 'point' }), -110, 0),
        cel(ellipse(70, -20, 140, 34), '#7CCBF5'),
        prop('canoe', 240, { x: 70, y: -56 }),
        prop('luggage', 130, { x: 70, y: -130 }),
      ),
    { hair: 'spiky', outfit: 'winter', colour: '#E8A04F' },
    { hair: 'topknot', outfit: 'scholar', colour: '#E8A04F' },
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
        prop('goose', 220, { x: 140, y: -110 }),
      ),
    { hair: 'wavy', outfit: 'coat', colour: '#5F7F9A' },
    { hair: 'topknot', outfit: 'scholar', wears: ['goatee'] },
  ],
  108: [
    '祖冲之',
    (look) =>
      stack(
        who({ ...look, pose: 'squat', look: 1 }, -50),
        prop('steaming-bowl', 170, { x: 122, y: -98 }),
        cel(roundRect(40, -48, 170, 32, 4), '#FFF6E3', {
          inside: line([68, 90, 112, 134, 156, 178].map((x) => `M${x},-48v15`).join(''), INK, 5),
        }),
        at(tapeMeasure(140), 62, -36),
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
        at(crock(210, '#5F7FA8'), 100, 0),
        who({ ...look, age: 'child', pose: 'bar', mood: 'angry', holds: [prop('rock', 70), undefined] }, -50),
      ),
    { hair: 'crew', outfit: 'winter', colour: '#E8455E' },
    { hair: 'topknot', outfit: 'scholar', colour: '#5FA86A' },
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
/**
 * The plate grows with the name and stays centred: 62 for each character and 24 for the margins,
 * starting half of that to the left. Two characters give a width of 148 from -74, three give 210
 * from -105. The letters are 58 high, so a larger size needs a larger step than 62.
 */
const tag = (name: string) =>
  stack(
    cel(roundRect(-name.length * 31 - 12, -38, name.length * 62 + 24, 76, 14), '#B8324A'),
    words(name, 58, { colour: '#FFE9A8' }),
  );
/**
 * `Object.entries` turns the ids into strings and puts them in ascending order, whatever the order
 * above. That is why the lists below hold strings: a number in them would not be found by
 * `includes`.
 */
const rows = Object.entries(acts);
/** Their names hang lower, as they do: who kneels, and children whom nobody covers. */
const KNEELS = ['108', '112'];
/**
 * Being drawn as a child does not put an id in here by itself: 102 is a child too, but is not
 * listed and keeps the full height.
 */
const CHILDREN = ['103', '111'];
/**
 * The height is measured before `small` shrinks the whole figure: 452 ends up at about 316, 350 at
 * 245 and 330 at 231. Children are asked for first, so an id in both lists would get 330. The
 * caller negates the result, since up is negative in a drawing.
 */
const tagHeight = (id: string) => (CHILDREN.includes(id) ? 330 : KNEELS.includes(id) ? 350 : 452);
/** They are shown half as large. */
const small = (drawing: Drawing) => at(drawing, 0, 0, { scale: 0.7 });
/**
 * The line hangs from the tip at (180,-320) down to -110, and `end` is drawn with its own origin
 * at that point. Whatever is passed in must therefore start at (0,0) and go down from there, as
 * the hook does, or it will float beside the line.
 */
const rod = (end: Drawing) =>
  stack(
    line('M50,-210L180,-320', INK, 14),
    line('M50,-210L180,-320', '#5F7FA8', 6),
    line('M180,-320V-110', INK, 4),
    at(end, 180, -110),
  );

/** Who only waits; the first four nearly do what the famous ones do. */
const waiting = crowd(18, 11).map((look, i) => {
  // The winter coat overrides whatever outfit `crowd` picked, and `more` comes last, so each scene
  // below can still set its own pose, age or clothes over both.
  const one = (more: PersonOptions) => who({ ...look, outfit: 'winter', ...more });
  // These are functions and not drawings, so for each passenger at most one of the four is built.
  // They stand inside the loop because they need `one`, which carries this passenger's look. Their
  // place in the list decides who does it: the first belongs to passenger 1.
  const some: readonly (() => Drawing)[] = [
    () =>
      stack(
        at(luggage, 0, 0, { scale: 1.1 }),
        at(one({ age: 'old', hair: 'curly', hairColour: 'white', wears: [['cap', '#4F7FC9']], pose: 'sit' }), 0, -84),
        rod(line('M0,0v26q0,20 -18,14', '#C9D3E2', 7)),
        at(prop('fish', 70), 150, -46),
        cel('M140,-60H220L208,0H152z', '#4FB3F0'),
      ),
    () =>
      stack(
        at(lightCone(150, { width: 130 }), 96, -300, { turn: 150 }),
        one({ pose: 'hold', age: 'adult', tilt: 8, holds: [undefined, prop('open-book', 110)] }),
        at(prop('mobile-phone', 70), 96, -300, { turn: 30 }),
      ),
    () =>
      stack(
        at(one({ pose: 'shrug', age: 'adult', mood: 'doubt' }), -70, 0),
        cel(roundRect(20, -26, 150, 26, 8), '#8E9BD0'),
        at(luggage, 95, -24),
        at(luggage, 95, -104),
      ),
    () => stack(at(one({ pose: 'run', age: 'adult', mood: 'laugh' }), -40, 0), prop('duck', 120, { x: 120, y: -60 })),
  ];
  // Whoever only travels stands in the queue, far behind.
  const queues = () => stack(at(luggage, -70, 0), one({ side: 'right', mood: i % 3 ? 'calm' : 'sleep' }));
  // From `i` = 4 on there is no entry in `some`, the call gives undefined, and the passenger joins
  // the queue. Only those in the queue are toned by `graded`, so the four with a scene keep their
  // full colours. In the queue the multiples of 3 sleep: `i` 6, 9, 12 and 15, which are passengers
  // 7, 10, 13 and 16.
  return creature(`乘客${i + 1}`, small(some[i]?.() ?? graded(queues(), '#B9A9BE', '#A795AC', 0.3)));
});

/** As many seats as the hall is wide, and the feet of a row of people stand before them. */
const seats = (y: number, size: number) =>
  at(
    stack(
      line('M-560,-20H560', INK, 17),
      line('M-560,-20H560', '#C9D3E2', 8),
      Array.from({ length: 11 }, (_, i) =>
        stack(
          cel(roundRect(i * 100 - 546, -108, 92, 62, 14), '#8C93B4', { line: 4 }),
          cel(roundRect(i * 100 - 550, -52, 100, 24, 10), '#A3A9C6', { line: 4 }),
        ),
      ),
      [-500, -200, 100, 400].map((x) => line(path`M${x},-16V8`, INK, 12)),
    ),
    500,
    y,
    { scale: size },
  );
/** Behind the glass waits the train, under the board the barrier. */
const hall = ownScene(
  fill('M0,0H1000V780H0z', '#D9C6C2'),
  cel(roundRect(-20, 124, 1040, 96, 4), '#BFE3F5'),
  cel(roundRect(60, 136, 900, 76, 20), '#3F8F6A', { inside: fill('M40,190H980V200H40z', '#FFD95E') }),
  Array.from({ length: 10 }, (_, i) => cel(roundRect(86 + i * 86, 148, 56, 32, 7), '#FFF0B8', { line: 3 })),
  [0, 250, 500, 750, 1000].map((x) =>
    stack(line(path`M${x},124V220`, INK, 17), line(path`M${x},124V220`, '#FFFFFF', 9)),
  ),
  cel('M-20,220H1020V800H-20z', '#C9ABA0'),
  Array.from({ length: 7 }, (_, i) => line(path`M${i * 170 - 10},224L${i * 230 - 190},780`, '#BA998F', 5)),
  cel(roundRect(200, 70, 600, 50, 10), '#3A3752'),
  at(words('远方 准点　诗 晚点　回家 快了', 28, { colour: '#FFD95E' }), 500, 95),
  seats(392, 0.86),
  // The lamp over the way out.
  fill(ellipse(500, 700, 330, 96), '#FFE7B4'),
);

/** The train has stopped at his own gate for the third time. */
const home = ownScreen(
  fill('M0,0H1000V1750H0z', '#27386F'),
  [
    [210, 520],
    [330, 640],
    [160, 700],
    [420, 500],
    [90, 590],
  ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 5, 5), '#FFF2B8')),
  fill('M0,1130Q260,1080 1000,1140V1750H0z', '#C9D6F2'),
  at(glow(250, '#FFD98A'), 230, 960),
  at(redGate({ leaf: 'open', text: '大禹家' }), 236, 1150),
  fill('M0,1400H1000V1750H0z', '#8C7B86'),
  cel('M450,560H1100V1330H450Q420,1330 420,1290V620Q420,560 450,560z', '#3F8F6A'),
  fill('M424,1180H1000V1216H424z', '#FFD95E'),
  cel(roundRect(466, 760, 392, 534, 16), '#FFE3A8'),
  cel(roundRect(466, 616, 392, 100, 16), '#FFE3A8'),
  [520, 700, 880].map((x) =>
    at(stack(cel(ellipse(0, 0, 52, 52), '#5A5670'), cel(ellipse(0, 0, 20, 20), '#C9D3E2')), x + 30, 1350),
  ),
  line('M0,1402H1000', INK, 14),
  line('M0,1402H1000', '#C9D3E2', 6),
);

/**
 * Takes the fourth part of the entry, his old clothes, so he looks the same at his gate as in the
 * hall. Without an entry 101, `yu` would be undefined, and spreading that adds nothing: he would
 * be drawn as a plain person, with no error to tell of it.
 */
const [, , , yu] = acts[101] ?? [];
/** From the side, leaning into it. */
const braced: PersonOptions = { side: 'left', pose: 'give', legsDo: ['run', 'run'], shadow: false };
/** He stands like a post. */
const rooted: PersonOptions = { ...braced, legsDo: ['stand', 'stand'] };
/**
 * Asks where his right hand is, so that the shaft of the spade passes through it. The options have
 * to be the same as those he is drawn with below; another pose or side given in one place only
 * would leave the spade beside his hand. Just x is taken, as the height is set by hand.
 */
const [gripX] = anchors({ ...yu, ...rooted }).rightHand;
/**
 * They stand 112 apart, the first on the right: x 224, 112 and 0. Each later one is painted over
 * the one before, and a fourth would come at -112. `braced` is spread after the look, so a pose
 * given here would be lost.
 */
const pushes: readonly PersonOptions[] = [
  { hair: 'spiky', outfit: 'hoodie', colour: '#5CC94C', mood: 'laugh' },
  { hair: 'crew', outfit: 'hoodie', colour: '#4F7FC9', mood: 'angry' },
  { sex: 'f', hair: 'bun', outfit: 'hoodie', colour: '#E8A04F', mood: 'angry' },
];

/**
 * Each famous traveller gets three pictures out of his row: the head under the bare id, `now` with
 * the id for today's clothes, and `old` with the id for the old ones. Bag and act sit at the same
 * place in both figures, so changing from one to the other alters only dress, mood and name tag.
 * The old figure is happy unless its look says otherwise, though an act with a mood of its own,
 * such as 111, still wins. Behind the train window `clipTo` cuts whole figures down to a strip 92
 * high, so their places are chosen by what shows there.
 */
export default pictures('f24459', {
  bg: hall,
  home,
  // He has planted his spade before the door and holds on to it.
  yu: creature(
    '大禹',
    stack(at(spade, gripX, -252, { turn: 180, scale: 1.3 }), person({ ...yu, ...rooted, mood: 'doubt' })),
  ),
  pushers: creature('全车', stack(pushes.map((look, i) => at(person({ ...look, ...braced }), 224 - i * 112, 0)))),
  lookers: creature(
    '窗口',
    clipTo(
      stack(
        at(person({ sex: 'f', hair: 'curly', outfit: 'winter', pose: 'cheer', mood: 'laugh' }), -118, 168, {
          scale: 0.66,
        }),
        at(person({ age: 'old', outfit: 'winter', pose: 'point', mood: 'angry' }), 0, 174, { scale: 0.66 }),
        at(person({ age: 'child', outfit: 'winter', pose: 'wave', mood: 'laugh' }), 118, 104, { scale: 0.66 }),
      ),
      roundRect(-190, -96, 380, 92, 12),
    ),
  ),
  wife: creature(
    '妻子',
    person({
      sex: 'f',
      hair: 'bun',
      outfit: 'scholar',
      colour: '#E88A9A',
      wears: ['hairpins'],
      mood: 'happy',
      look: 1,
      shadow: false,
      pose: 'hold',
      holds: [undefined, prop('steaming-bowl', 100)],
    }),
  ),
  son: creature(
    '启',
    person({
      age: 'child',
      hair: 'topknot',
      outfit: 'scholar',
      colour: '#5FA86A',
      mood: 'laugh',
      look: 1,
      shadow: false,
      pose: 'wave',
    }),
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
  ...Object.fromEntries(
    rows.flatMap(([id, [name, act, now, then]]) => [
      [`now${id}`, creature(`旅客${id}`, small(stack(at(luggage, -74, 0), act(now))))],
      [
        `old${id}`,
        creature(
          name,
          small(
            stack(at(luggage, -74, 0), act({ ...then, mood: then.mood ?? 'happy' }), at(tag(name), 0, -tagHeight(id))),
          ),
        ),
      ],
    ]),
  ),
  ...Object.fromEntries(waiting.map((one, i) => [`ren${i + 1}`, one])),
});
