/** The early market in the twelfth month: forty years of ice lollies, and no reason to stop. */
import {
  at,
  banknote,
  basin,
  C,
  card,
  cel,
  changing,
  crowd,
  dyed,
  ellipse,
  fill,
  guest,
  head,
  INK,
  line,
  person,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  stack,
  stall,
  steamers,
  steaming,
  WOOD,
  wellingtons,
} from '../../../../kit/index.ts';

const theCounter = stack(
  line('M-180,-120V-330M180,-120V-330', INK, 17),
  line('M-180,-120V-330M180,-120V-330', WOOD.rail, 9),
  cel(roundRect(-200, -124, 400, 26, 6), '#C98A4E'),
  cel(roundRect(-188, -100, 376, 100, 4), '#4FB3F0', {
    inside: stack(
      [-130, -50, 30, 110].map((x) =>
        prop('ph:popsicle', 46, { x, y: -50, tint: '#FFC3D6', second: '#FFFFFF', line: 1 }),
      ),
    ),
  }),
);
const freezer = stack(
  cel(roundRect(-70, -104, 140, 104, 10), '#DDF2FB', { inside: line('M-72,-70H72', '#8FC6E0', 6) }),
  cel(roundRect(-62, -116, 124, 18, 6), '#8FD0EE'),
  prop('snowflake', 44, { y: -36, line: 3 }),
);
const steamer = steamers({ width: 150, count: 4 });
const parasol = stack(
  line('M0,0V-120', INK, 13),
  line('M0,0V-120', '#FFFFFF', 6),
  cel(
    'M-190,-110Q-150,-190 0,-196T190,-110Q142,-130 95,-110Q48,-130 0,-110Q-48,-130 -95,-110Q-142,-130 -190,-110z',
    '#7CCBF5',
    { inside: line('M-95,-110Q-70,-170 0,-196M95,-110Q70,-170 0,-196', '#FFFFFF', 8) },
  ),
);
const felt = stack(
  cel(
    'M-210,-60L-150,-180H150L210,-60V-20Q180,-40 150,-20T90,-20T30,-20T-30,-20T-90,-20T-150,-20T-210,-20z',
    '#B8504A',
    { inside: line('M-200,-60H200', '#E8B04A', 10) },
  ),
  [-120, 0, 120].map((x) => prop('red-paper-lantern', 50, { x, y: 10, line: 3 })),
);
const crusher = stack(
  cel(roundRect(-40, -30, 80, 50, 8), '#4FB3F0'),
  line('M0,-30V-74M0,-74H40', INK, 12),
  line('M0,-74H40', '#C9D3E2', 5),
  cel(ellipse(44, -74, 9), C.red, { line: 3 }),
  cel(roundRect(-20, -56, 40, 28, 4), '#E8F8FF'),
  prop('shaved-ice', 46, { y: 40 }),
);
const popper = stack(
  cel('M-56,-20C-60,-76 60,-76 56,-20C50,20 -50,20 -56,-20z', '#3A3550'),
  line('M-70,-24H-92M70,-24H98V0', INK, 11),
  prop('fire', 50, { y: 34 }),
  prop('popcorn', 56, { x: 66, y: -76 }),
);
const pad = (wool: boolean) =>
  wool
    ? steaming(
        stack(
          cel('M-72,-26H56Q70,-24 76,-8L88,12Q88,28 70,28H-86Q-104,28 -102,12L-88,-10Q-84,-26 -72,-26z', '#E8705A', {
            inside: line('M-100,14H88', '#C8503F', 6),
          }),
          [-46, 4, 52].map((x, i) => prop(i === 1 ? 'hibiscus' : 'blossom', 32, { x, y: -6, line: 2.5 })),
        ),
      )
    : cel(polygon([-70, -16], [54, -16], [74, 14], [-88, 14]), '#CFE0A0', {
        inside: line('M-76,-6H60M-82,4H66M-40,-16L-50,14M0,-16L-4,14M34,-16L42,14', '#A8BF70', 4),
      });
const horn = (warm: boolean) =>
  stack(
    cel(polygon([-44, -14], [30, -44], [30, 44], [-44, 14]), warm ? C.orange : '#A8C8E0'),
    cel(ellipse(30, 0, 14, 44), warm ? '#FFD95E' : '#D8ECF8'),
    warm
      ? prop('musical-notes', 60, { x: 76, y: -30 })
      : [line('M10,40v22M24,44v30M38,40v18', '#FFFFFF', 8), prop('snowflake', 30, { x: -10, line: 3 })],
  );

export default pictures('f24298', {
  bg: scene(place('stalls.market', { size: 'full', time: 'dawn', weather: 'snow', things: 'none' })),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('dots', '#4F8FC9'),
    [steaming(prop('ph:popsicle', 140, { tint: '#FF86AE', second: '#FFC3D6' })), 196, 112, { turn: 14 }],
    [
      head({ age: 'old', sex: 'f', hair: 'bun', wears: [['earmuffs', '#E8455E']], mood: 'happy' }),
      76,
      114,
      { scale: 0.76 },
    ],
  ),
  counter: theCounter,
  nai: guest('卖冰棍的奶奶', {
    sex: 'f',
    age: 'old',
    hair: 'bun',
    outfit: 'winter',
    colour: '#E86A8C',
    pose: 'wave',
    mood: 'happy',
  }),
  ye: guest('卖冰棍的爷爷', {
    age: 'old',
    hair: 'crew',
    outfit: 'winter',
    colour: '#5F8FA8',
    pose: 'hold',
    mood: 'calm',
    holds: [undefined, prop('ph:popsicle', 84, { tint: '#FF9B2E', second: '#FFD9A0' })],
  }),
  /** Everybody stands at the buns next door. */
  next: stack(
    at(stall({ width: 250, colour: '#E8A04F', cloth: '#FFF6E3' }), 0, 0),
    at(steaming(steamers({ width: 84, count: 4 })), -58, -104),
    at(steaming(steamers({ width: 84, count: 2 })), 48, -104),
    crowd(4, 11, { wears: [['scarf', '#3F8FD0']] }).map((who, i) =>
      at(person({ ...who, mood: 'happy', look: -1, shadow: false }), [-70, 6, 82, 160][i] ?? 0, 40 + (i % 2) * 12, {
        scale: 0.56,
      }),
    ),
  ),
  queue: stack(
    crowd(9, 4, { wears: [['scarf', '#E8455E']] }).map((who, i) =>
      at(person({ ...who, mood: 'happy', shadow: false }), -336 + i * 84, (i % 2) * 16, { scale: 0.46 }),
    ),
  ),
  ...changing({
    1: [freezer, steaming(steamer)],
    2: [
      stack(prop('shaved-ice', 74)),
      steaming(stack(basin(84), cel(ellipse(0, -24, 33, 9), '#A83A3A', { line: 2.5 }))),
    ],
    3: [parasol, felt],
    4: [
      stack(
        cel('M-40,-20C-44,-66 44,-66 40,-20Q0,14 -40,-20z', '#D9C07A', {
          inside: line('M0,-56V-4M-24,-48L-6,-4M24,-48L6,-4', '#A8904A', 4),
        }),
        cel(roundRect(-6, -8, 12, 46, 5), '#A8904A'),
      ),
      stack(
        line('M-30,-30Q0,-84 30,-30', INK, 8),
        cel('M-44,-30H44Q50,20 0,24T-44,-30z', '#E09A3A'),
        cel(ellipse(0, -30, 44, 14), '#F0B85A', {
          inside: fill([-20, 0, 20].map((x) => ellipse(x, -30, 5)).join(''), '#D8503F'),
        }),
      ),
    ],
    5: [crusher, popper],
    6: [
      stack(dyed(prop('shaved-ice', 74), '#C98AC9')),
      steaming(
        stack(
          prop('chestnut', 50, { x: -18 }),
          prop('chestnut', 50, { x: 22, y: 4 }),
          prop('chestnut', 44, { y: -28 }),
        ),
      ),
    ],
    7: [pad(false), pad(true)],
    8: [
      prop('straw-sandals', 74),
      stack(
        wellingtons(100, '#A85A3C'),
        [
          [-25, -66],
          [17, -57],
        ].map(([x = 0, y = 0]) => cel(roundRect(x - 20, y, 40, 20, 9), '#FFFFFF')),
      ),
    ],
    9: [horn(false), horn(true)],
  }),
});
