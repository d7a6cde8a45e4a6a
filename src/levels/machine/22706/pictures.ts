/** A misty morning after the harvest: the announcer looks for a pig that stands before him with his glasses on. */

import {
  at,
  cel,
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

/** What one sees of a pig, one word after the other: its colour, a bed, a ride, music, an empty bowl, and somebody's glasses. */
const PIGS: readonly Drawing[] = [
  prop('pig', 164, { y: -74 }),
  stack(
    cel(roundRect(-66, -92, 16, 92, 6), '#A8673A'),
    cel(roundRect(-50, -64, 60, 34, 14), '#FFFFFF'),
    at(prop('pig-face', 72), -14, -78, { turn: -20 }),
    cel('M-58,-46Q0,-66 62,-42V-6H-58z', '#FF8FB0', { inside: line('M-60,-30Q0,-46 64,-26', '#FFFFFF', 6) }),
    at(words('Z z', 32, { colour: '#5F8FE0' }), 36, -98),
  ),
  stack(prop('duck', 104, { y: -48 }), prop('pig', 86, { x: 6, y: -112 })),
  stack(prop('pig', 112, { x: 10, y: -58 }), prop('drum', 72, { x: -34, y: -32 })),
  stack(
    prop('pig', 140, { x: 34, y: -66 }),
    cel('M-116,-36H-44Q-46,-2 -66,-2H-94Q-114,-2 -116,-36z', '#8FD0F2', {
      inside: fill('M-120,-22H-40V-14H-120z', '#FFFFFF'),
    }),
    cel(ellipse(-80, -36, 36, 8), '#5A86A8', { line: 4 }),
    at(words('咕噜', 30, { colour: '#E8503A' }), 30, -140),
  ),
  stack(prop('pig', 164, { x: 0, y: -74 }), prop('glasses', 78, { x: -43, y: -84, turn: 2 })),
];
/** The fog leaves the pig, and takes what it is doing. */
const fog = stack(
  [
    [-46, -30, 38],
    [44, -28, 40],
    [0, -42, 42],
    [-14, -16, 36],
    [26, -12, 34],
  ].map(([x = 0, y = 0, r = 0]) => fill(ellipse(x * 0.9, y * 0.9, r * 0.86, r * 0.6), '#F4F2FC', { opacity: 0.3 })),
);
/** Round head, dark grip: nobody drinks out of it. */
const microphone = at(
  stack(
    cel('M-11,-20H11L8,52H-8z', '#3D3550'),
    cel(ellipse(0, -40, 26), '#C9CEDF', {
      inside: line('M-26,-40H26M0,-66V-14M-18,-58L18,-22M18,-58L-18,-22', '#8A8FA8', 4),
    }),
    cel(roundRect(-15, -22, 30, 12, 4), '#E8503A', { line: 4 }),
  ),
  0,
  0,
  { turn: -28 },
);
/** From the side, his glasses on, and something between the teeth. */
const PIG = '#FFC3B4';
const DEEP = '#F59A97';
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

export default pictures('f22706', {
  bg: scene(
    place('village', { size: 'full', time: 'day' }),
    put(fill('M0,0H1000V1750H0z', '#DAD8F0', { opacity: 0.16 }), 0, 0),
  ),
  /** The announcer, who sees nothing without his glasses, behind the wall where the pigs are. */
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
        armsDo: [undefined, { to: [70, 214] }],
        holds: [undefined, microphone],
      }),
      -236,
      130,
      { scale: 0.82 },
    ),
    wall,
  ),
  pole: stack(rod('M0,-20V260', '#A8673A', 13), prop('loudspeaker', 96, { y: -40, turn: 8 })),
  ...Object.fromEntries(
    PIGS.flatMap((seen, i) => [
      [`fog${i + 1}`, stack(seen, fog)],
      [`seen${i + 1}`, seen],
    ]),
  ),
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
            sex: 'f',
            hair: 'curly',
            outfit: 'flowered',
            mood: 'smug',
            look: 1,
            armsDo: [undefined, { to: [64, 236] }],
            holds: [undefined, prop('mobile-phone', 76, { turn: 12 })],
          },
        ],
        [
          622,
          1046,
          1,
          { outfit: 'vest', hair: 'short', wears: ['strawHat'], mood: 'laugh', armsDo: ['cheeks', 'hips'] },
        ],
        [
          800,
          1096,
          0.92,
          {
            sex: 'f',
            age: 'old',
            hair: 'bun',
            outfit: 'granny',
            mood: 'shock',
            look: -1,
            armsDo: [{ to: [-70, 226] }, undefined],
            holds: [prop('steaming-bowl', 96, { y: -16 }), undefined],
          },
        ],
      ] satisfies [number, number, number, PersonOptions][]
    ).map(([x, y, scale, look]) => at(person({ shadow: false, ...look }), x, y, { scale })),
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
    holds: [undefined, microphone],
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
