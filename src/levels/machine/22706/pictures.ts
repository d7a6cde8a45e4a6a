/** A misty morning after the harvest: the announcer looks for a pig that stands before him with his glasses on. */

import {
  at,
  cel,
  cloud,
  creature,
  type Drawing,
  effect,
  ellipse,
  fill,
  groundShadow,
  guest,
  INK,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';
import { SPELLING } from '../../../../src/levels/machine/22706/texts.ts';
import { partsOf } from '../22703/pictures.ts';

/** As pink as the loudspeaker says. */
const PIG = '#FFB4CB';
const DEEP = '#F58DAE';
/** What he will wear at the end, too. */
const spectacles = stack(
  line('M-10,0H10', '#6B3F2A', 7),
  [-26, 26].map((x) =>
    stack(cel(ellipse(x, 0, 21), '#E6F6FF', { line: 6, ink: '#6B3F2A' }), fill(ellipse(x - 3, 3, 7), INK)),
  ),
);
const sleeper = stack(
  cel('M-30,-18L-34,-44L-8,-32zM30,-18L34,-44L8,-32z', DEEP),
  cel(ellipse(0, 0, 40, 34), PIG, { inside: fill(ellipse(-26, 10, 8, 6), '#FF8FA0', { opacity: 0.7 }) }),
  line('M-26,-6Q-18,2 -10,-6M10,-6Q18,2 26,-6', INK, 5),
  cel(ellipse(0, 12, 15, 11), DEEP, { line: 4 }),
  fill([ellipse(-5, 12, 2.5, 4), ellipse(5, 12, 2.5, 4)].join(''), '#7A3A4A'),
);
/** From the front, with whatever it wears over its body, and eyes of its own. */
const facing = (eyes: Drawing, coat?: Drawing): Drawing =>
  stack(
    [-44, 44].map((x) => cel(roundRect(x - 19, -34, 38, 34, 8), DEEP)),
    cel('M-84,-20C-104,-96 -60,-124 0,-124C60,-124 104,-96 84,-20Q0,2 -84,-20z', PIG, {
      ...(coat && { inside: coat }),
    }),
    [-1, 1].map((side) => cel(path`M${side * 30},-150L${side * 74},-186L${side * 80},-128z`, DEEP)),
    cel(ellipse(0, -108, 80, 58), PIG, {
      inside: fill([ellipse(-58, -92, 14, 10), ellipse(58, -92, 14, 10)].join(''), '#FF8FA0', { opacity: 0.7 }),
    }),
    eyes,
    cel(ellipse(0, -90, 31, 22), DEEP),
    fill([ellipse(-11, -90, 5, 8), ellipse(11, -90, 5, 8)].join(''), '#7A3A4A'),
  );
const dots = fill([ellipse(-34, -122, 8, 10), ellipse(34, -122, 8, 10)].join(''), INK);
/** What one sees of a pig, one word after the other. What looks out of the fog says the opposite: a green back, shoes that stand, a cock's comb, a beater, chopsticks in a bowl, eyes. */
const PIGS: readonly Drawing[] = [
  stack(
    facing(dots),
    cel(ellipse(0, -62, 17, 12), '#7A3A4A', { line: 4 }),
    // It has been through a whole field of them.
    prop('leafy-green', 92, { x: -54, y: -154, turn: 40 }),
    prop('leafy-green', 126, { x: 22, y: -170, turn: 64 }),
    [-46, 46].map((x) => prop('leafy-green', 68, { x, y: -20, turn: 50 })),
    prop('musical-notes', 50, { x: -106, y: -148, turn: -12 }),
    prop('microphone', 84, { x: -72, y: -50, turn: 24 }),
  ),
  stack(
    cel(roundRect(-92, -112, 18, 98, 6), '#A8673A'),
    cel(roundRect(74, -62, 16, 48, 6), '#A8673A'),
    cel(roundRect(-76, -84, 62, 38, 14), '#FFFFFF'),
    at(sleeper, -38, -84, { turn: -12 }),
    cel('M-78,-58Q0,-84 80,-54V-18H-78z', '#8FB8F2', { inside: line('M-80,-40Q0,-62 84,-36', '#FFFFFF', 6) }),
    at(words('Z z', 34, { colour: '#5F8FE0' }), 42, -78),
    [-82, 82].map((x) => cel(path`M${x - 12},-20H${x + 10}V-4H${x - 26}Q${x - 28},-14 ${x - 12},-16z`, '#E8503A')),
  ),
  stack(
    prop('duck', 118, { y: -54 }),
    prop('pig', 80, { tint: PIG, x: 10, y: -118 }),
    cel('M-24,-146Q-34,-166 -20,-166Q-16,-178 -6,-168Q6,-176 6,-160Q14,-152 4,-144z', '#E8503A', { line: 4 }),
  ),
  stack(
    prop('pig', 116, { tint: PIG, x: 26, y: -60 }),
    rod('M-22,-70L14,-136', '#E8B46A', 8),
    cel(ellipse(18, -144, 16), '#FFF6E3', { line: 5 }),
    // From the front it might be a gong.
    cel(ellipse(-42, -48, 48), '#E0584F', { inside: line(ellipse(-42, -48, 41), '#FFE08A', 6, { dash: '2 18' }) }),
    cel(ellipse(-42, -48, 35), '#FFE9B8', { line: 4 }),
    at(words('咚', 34, { colour: '#A8673A' }), -42, -48),
  ),
  stack(
    prop('pig', 132, { tint: PIG, x: 36, y: -64 }),
    rod('M-70,-36L-44,-150M-84,-36L-72,-152', '#C98A4E', 5, { line: 3 }),
    cel('M-122,-40H-38Q-40,-2 -62,-2H-98Q-120,-2 -122,-40z', '#8FD0F2', {
      inside: fill('M-126,-24H-34V-16H-126z', '#FFFFFF'),
    }),
    cel(ellipse(-80, -40, 42, 10), '#5A86A8', { line: 4 }),
    // So many are empty, and one hears what for.
    [0, 1, 2].map((i) =>
      cel(
        path`M92,${-6 - i * 16}H138Q136,${8 - i * 16} 124,${10 - i * 16}H106Q94,${8 - i * 16} 92,${-6 - i * 16}z`,
        '#FFFFFF',
        { line: 4 },
      ),
    ),
    at(words('咕噜', 32, { colour: '#E8503A', ink: '#FFFFFF', line: 7 }), 44, -46),
  ),
  // Two eyes look out of the fog; the glasses have slid down into it.
  stack(facing(dots), at(spectacles, 0, -84, { scale: 1.2 })),
  // Whose it is, one sees by the family likeness.
  stack(
    facing(
      stack(
        [-1, 1].map((side) =>
          stack(
            cel(
              path`M${side * 62},-146Q${side * 104},-150 ${side * 96},-112Q${side * 98},-84 ${side * 76},-84Q${side * 84},-116 ${side * 62},-146z`,
              '#FFFFFF',
            ),
            cel(ellipse(side * 32, -120, 14), '#FFFFFF', {
              line: 4,
              inside: fill(path`M${side * 32 - 16},-136h32v15h-32z`, DEEP),
            }),
            fill(ellipse(side * 32 - 5, -116, 5.5), INK),
            line(path`M${side * 16},-138L${side * 50},-146`, '#E8E4F2', 10),
          ),
        ),
        line('M-14,-158Q0,-166 16,-158M-10,-150Q2,-156 14,-150', DEEP, 4),
      ),
      fill('M-100,-130H-52Q-40,-50 0,-50Q40,-50 52,-130H100V10H-100z', '#FFFFFF'),
    ),
    prop('ear-of-corn', 84, { x: 76, y: -44, turn: -20 }),
  ),
];
/** Those that are seen from the front are taller. */
const FACING = [0, 5, 6];
/** From the side, his glasses on, and something between the teeth. */
const homePig = stack(
  [-96, 116].map((x) => cel(path`M${x - 30},-110H${x + 34}L${x + 28},0H${x - 26}z`, DEEP)),
  rod('M214,-216Q262,-250 244,-276T214,-262T252,-300', DEEP, 12),
  cel('M-150,-190Q-140,-330 40,-332Q222,-330 226,-186Q226,-64 60,-62H-60Q-146,-66 -150,-190z', PIG, {
    inside: stack(
      fill(ellipse(150, -250, 34, 24), DEEP, { opacity: 0.5 }),
      fill(ellipse(60, -130, 46, 26), DEEP, { opacity: 0.5 }),
    ),
  }),
  [-46, 166].map((x) =>
    stack(
      cel(path`M${x - 34},-108H${x + 34}L${x + 30},0H${x - 30}z`, PIG, {
        inside: fill(path`M${x - 34},-22H${x + 34}V0H${x - 34}z`, '#8A5A63'),
      }),
      fill(path`M${x - 30},-116H${x + 30}V-98H${x - 30}z`, PIG),
    ),
  ),
  // The lower jaw, open as far as a vest is thick.
  cel('M-236,-146Q-226,-100 -166,-104L-120,-150z', DEEP),
  cel('M-84,-300Q-70,-360 -20,-372Q0,-320 -32,-268z', DEEP),
  cel(
    'M-250,-176Q-232,-218 -216,-244Q-190,-316 -116,-312Q-40,-304 -40,-222Q-44,-134 -128,-136Q-190,-142 -246,-146z',
    PIG,
    {
      inside: fill(ellipse(-108, -178, 26, 16), '#FF8FA0', { opacity: 0.7 }),
    },
  ),
  cel('M-262,-216Q-238,-220 -234,-180Q-234,-144 -258,-142Q-282,-150 -282,-180Q-280,-212 -262,-216z', DEEP),
  fill([ellipse(-264, -192, 5, 9), ellipse(-264, -166, 5, 9)].join(''), '#7A3A4A'),
  cel('M-130,-296Q-150,-352 -116,-380Q-70,-350 -74,-290z', DEEP),
  // It has his hair, too.
  cel('M-74,-290Q-10,-300 -18,-236Q-16,-186 -56,-184Q-36,-240 -74,-290z', '#FFFFFF'),
  rod('M-232,-276L-200,-270M-178,-284L-138,-278', '#FFFFFF', 11, { line: 4 }),
  line('M-128,-240L-72,-262', INK, 9),
  [
    [-212, -238, 24],
    [-156, -238, 32],
  ].map(([x = 0, y = 0, r = 0]) =>
    stack(
      cel(ellipse(x, y, r), '#E6F6FF', { line: 8, ink: '#6B3F2A' }),
      fill(ellipse(x - 6, y + 4, r * 0.36), INK),
      line(path`M${x - r + 4},${y - 8}H${x + r - 4}`, INK, 6),
    ),
  ),
);
/** What carries a bowl on a round back: a cloth, tied under the belly. */
const tray = stack(
  rod('M24,-300Q4,-180 30,-66M116,-300Q140,-180 112,-66', '#E8503A', 11, { line: 4 }),
  cel('M-4,-326Q70,-346 144,-324L152,-236Q70,-258 -12,-238z', '#E8605A', {
    inside: line('M-8,-262Q70,-280 150,-258', '#FFE9A0', 9),
  }),
);
/** The whole village has brought its breakfast along. */
const wall = stack(
  cel(roundRect(-390, 0, 780, 250, 8), '#E9D3B4', {
    inside: [40, 92, 144, 196]
      .map((y, i) =>
        line(
          path`M-390,${y}H390M${-480 + (i % 2) * 60},${y}v52M${-240 + (i % 2) * 60},${y}v52M${(i % 2) * 60},${y}v52M${240 + (i % 2) * 60},${y}v52M${440 + (i % 2) * 60},${y}v52`,
          '#C9AE8A',
          5,
        ),
      )
      .reduce((a, b) => stack(a, b)),
  }),
  cel(roundRect(-396, -16, 792, 34, 8), '#B5654A'),
);

const AUNT: PersonOptions = { sex: 'f', hair: 'curly', outfit: 'flowered', mood: 'smug', look: 1, shadow: false };
const HATTED: PersonOptions = { outfit: 'vest', hair: 'short', wears: ['strawHat'], mood: 'laugh', shadow: false };
const GRANNY: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', mood: 'shock', shadow: false };
/** She has heard 竹 for 猪. */
const bamboo = at(
  stack(
    rod('M0,60V-340', '#7DB85A', 21),
    [-290, -232, -176, -120, -60, 10].map((y) => line(path`M-10,${y}H10`, '#3F7A3A', 6)),
    cel(
      'M8,-232Q36,-262 60,-248Q44,-222 8,-232zM-8,-290Q-36,-322 -62,-306Q-44,-280 -8,-290zM8,-318Q30,-356 62,-346Q50,-314 8,-318z',
      '#8FCB5E',
      { line: 4 },
    ),
  ),
  0,
  0,
  { turn: 24 },
);

export default pictures('f22706', {
  bg: scene(
    place('village', { size: 'full', time: 'day' }),
    put(fill('M0,0H1000V1750H0z', '#DAD8F0', { opacity: 0.16 }), 0, 0),
  ),
  /** The announcer, who sees nothing without his glasses and speaks into a corn cob, behind the wall where the pigs are. */
  wall: stack(
    at(
      person({
        age: 'old',
        hair: 'receding',
        hairColour: 'white',
        outfit: 'vest',
        mood: 'doubt',
        look: 1,
        shadow: false,
        armsDo: [undefined, { to: [66, 206] }],
        holds: [undefined, prop('ear-of-corn', 88, { x: -12, y: -34, turn: -52 })],
      }),
      -206,
      186,
      { scale: 1.12 },
    ),
    wall,
  ),
  aunt: guest('王婶', { ...AUNT, armsDo: [{ to: [-56, 236], goes: 'behind' }, undefined], holds: [bamboo, undefined] }),
  hatted: guest('张叔', { ...HATTED, mood: 'talk', look: 1 }),
  granny: guest('李奶奶', { ...GRANNY, mood: 'doubt', look: 1 }),
  pole: stack(rod('M0,-20V260', '#A8673A', 13), prop('loudspeaker', 96, { y: -40, turn: 8 })),
  ...Object.fromEntries(PIGS.map((pig, i) => [`pig${i + 1}`, at(pig, 0, 0, { scale: FACING.includes(i) ? 0.9 : 1 })])),
  puff: cloud('#F8F6FF'),
  found: scene(place('village', { size: 'full', time: 'day' })),
  /** One films it, one cannot any more, one has brought her breakfast, and the child has the best seat. */
  village: stack(
    (
      [
        [
          300,
          1080,
          0.92,
          {
            ...AUNT,
            armsDo: [{ to: [-56, 236], goes: 'behind' }, { to: [64, 236] }],
            holds: [bamboo, prop('mobile-phone', 76, { turn: 12 })],
          },
        ],
        [622, 1046, 1, { ...HATTED, armsDo: ['cheeks', 'hips'] }],
        [
          800,
          1096,
          0.92,
          {
            ...GRANNY,
            look: -1,
            armsDo: [{ to: [-70, 226] }, undefined],
            holds: [prop('steaming-bowl', 96, { y: -16 }), undefined],
          },
        ],
      ] satisfies [number, number, number, PersonOptions][]
    ).map(([x, y, scale, look]) => at(person(look), x, y, { scale })),
    at(wall, 500, 884),
    at(
      person({
        age: 'child',
        hair: 'crew',
        outfit: 'vest',
        pose: 'sit',
        mood: 'happy',
        look: -1,
        shadow: false,
        holds: [undefined, prop('bowl-with-spoon', 90)],
        armsDo: [undefined, { to: [60, 170] }],
      }),
      470,
      940,
      { scale: 0.8 },
    ),
    // What his heels have ploughed, until they left the ground.
    line('M176,1322Q260,1306 420,1318M190,1338Q280,1324 400,1336', '#B99A62', 9),
    fill(ellipse(430, 1326, 96, 12), '#8A6A3A', { opacity: 0.4 }),
  ),
  /** She has come to fetch him: the bowl on her back is his. */
  pig: creature(
    '猪',
    stack(at(groundShadow(420), 0, 0), homePig, tray, prop('steaming-bowl', 150, { x: 70, y: -376 })),
  ),
  uncle: guest('广播的大爷', {
    age: 'old',
    hair: 'receding',
    hairColour: 'white',
    outfit: 'vest',
    mood: 'shock',
    look: 1,
    armsDo: [{ to: [-96, 336] }, { to: [66, 250] }],
    legsDo: [{ to: [-50, 20] }, { to: [60, 40] }],
    holds: [undefined, prop('ear-of-corn', 110, { y: -26, turn: -28 })],
    shadow: false,
  }),
  /** His vest, as far as it goes. */
  vest: stack(
    cel('M-70,-52Q0,-16 84,18Q96,34 84,52Q20,40 -22,56Q-50,70 -96,44z', '#FFFFFF', {
      inside: line('M-70,-24Q0,6 84,26M-84,10Q0,10 84,34M-70,44Q0,20 84,42', '#BDB4DA', 4.5),
    }),
  ),
  ...partsOf(SPELLING.radicals),
  effect: effect('sparks'),
  banner: poster(
    '#BFE3D6',
    'dots',
    [homePig, 238, 188, { scale: 0.5 }],
    [prop('loudspeaker', 88, { turn: 14, flip: true }), 46, 48],
  ),
});
