/** The South Pole in its long night, where the Old Man of the South Pole has kept his word for a thousand years. */
import {
  at,
  banknote,
  buns,
  C,
  card,
  cel,
  centred,
  changing,
  type Drawing,
  ellipse,
  fill,
  frozen,
  glow,
  graded,
  guest,
  head,
  headOf,
  hotWaterBottle,
  INK,
  line,
  type PersonOptions,
  paperCut,
  path,
  pictures,
  pillow,
  place,
  polygon,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  steaming,
  stoneStool,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const ice = (thing: Drawing) => graded(thing, '#CFE3FF', '#7FA8E8', 0.2);
const dome = stack(
  cel('M-300,0C-300,-330 300,-330 300,0z', '#E8F4FF', {
    inside: line(
      'M-290,-80H290M-250,-160H250M-170,-230H170M-200,-80V0M-70,-80V0M70,-80V0M200,-80V0M-140,-160v80M0,-160v80M140,-160v80M-80,-230v70M80,-230v70',
      '#B4CFEA',
      6,
    ),
  }),
  cel('M-228,0C-224,-220 224,-220 228,0z', '#5F7FC8'),
);
const xian: PersonOptions = { age: 'old', as: 'immortal', wears: ['longBeard'] };
const penguin = (more?: Drawing) => stack(prop('penguin', 96), more);
const aurora = stack(
  ['#7FF0C8', '#9FE0F7', '#C9A8F0'].map((colour, i) =>
    fill(
      path`M${-230 + i * 34},${-10 + i * 26}C-90,${-110 + i * 26} 60,${20 + i * 26} ${240 - i * 20},${-50 + i * 26}C80,${70 + i * 26} -80,${-40 + i * 26} ${-230 + i * 34},${-10 + i * 26}z`,
      colour,
      { opacity: 0.75 },
    ),
  ),
);
const blanket = stack(
  cel(polygon([-120, -60], [110, -76], [130, 34], [-104, 50]), '#F0708F', {
    inside: stack(
      line('M-112,-24L116,-40M-108,12L122,-4', '#FFFFFF', 8),
      line('M-60,-70L-44,50M0,-74L14,44M60,-76L74,40', '#C94F70', 5),
    ),
  }),
  line('M118,30Q150,60 140,96', INK, 8),
  cel(roundRect(126, 90, 28, 24, 5), C.yellow, { line: 3 }),
);
const hole = (hot: boolean) =>
  stack(
    cel(ellipse(0, 0, 76, 24), hot ? '#FFB08A' : '#2F5F9A'),
    cel(ellipse(0, 2, 62, 17), hot ? '#8FE0F2' : '#1F3F7A', { line: 3 }),
    hot && [
      at(centred(headOf({ animal: 'penguin', mood: 'happy', wears: [['towel', '#FFFFFF']] })), -14, -26, {
        scale: 0.3,
      }),
      line('M36,-24q10,-14 0,-28M54,-20q10,-14 0,-28', '#FFFFFF', 6),
    ],
  );
const tableOf = (warm: boolean) =>
  warm
    ? stack(
        cel('M-84,-40H84L104,10H-104z', '#E8705A', {
          inside: line('M-60,-40L-76,10M0,-40V10M60,-40L76,10', '#C94F3F', 5),
        }),
        cel(roundRect(-66, -54, 132, 18, 6), WOOD.table),
        prop('tangerine', 30, { x: -20, y: -66, line: 3 }),
        prop('teapot', 40, { x: 26, y: -70, line: 3 }),
      )
    : stack(
        cel(polygon([-64, -38], [64, -38], [80, 6], [-80, 6]), '#CFEBFA', {
          inside: line('M-70,-22H70M-74,-8H74M-28,-38L-34,6M28,-38L34,6', '#8FB8E0', 4),
        }),
        cel(ellipse(-30, -28, 10, 6), '#FFFFFF', { line: 3 }),
        cel(ellipse(20, -16, 10, 6), '#5F7FB8', { line: 3 }),
      );
const whale = (hot: boolean) =>
  stack(
    hot
      ? [
          line('M6,-66V-112Q0,-146 -26,-140Q-44,-134 -46,-108M6,-112Q12,-146 38,-140Q56,-134 58,-108', '#FFC8A0', 11),
          line('M-30,-130q10,-14 0,-28M36,-130q10,-14 0,-28', '#FFFFFF', 6),
        ]
      : line('M6,-66V-112Q0,-146 -26,-140Q-44,-134 -46,-108M6,-112Q12,-146 38,-140Q56,-134 58,-108', '#9FE0FF', 9),
    prop('whale', 130),
  );

/** A red crown makes it a crane. */
const crane = stack(prop('swan', 104, { y: -98 }), cel('M-50,-146q4,-16 20,-12q10,4 8,14z', '#E8303F', { line: 3.5 }));

export default pictures('f24407', {
  bg: scene(place('hill', { size: 'full', time: 'night', weather: 'snowed', things: 'none' })),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('night', '#2F3F8F'),
    [aurora, 170, 46, { scale: 0.9 }],
    [head({ ...xian, mood: 'scared', skin: '#C9D6F5' }), 92, 112, { scale: 0.84 }],
    [penguin(), 226, 116],
  ),
  dome: dome,
  out: stack(
    [-46, 0, 46].map((x, i) =>
      at(
        penguin(
          i === 1
            ? prop('folding-hand-fan', 40, { x: 30, y: 10, line: 3 })
            : prop('sweat-droplets', 34, { x: 30, y: -50, line: 3 }),
        ),
        x * 1.7,
        0,
        { scale: 0.8 },
      ),
    ),
  ),
  ...changing({
    1: [
      stack(
        cel(roundRect(-78, -44, 156, 44, 5), '#CFEBFA', {
          inside: line('M-26,-44V0M26,-44V0M-80,-22H80', '#8FB8E0', 4),
        }),
        prop('snowflake', 30, { y: -56, line: 3 }),
      ),
      stack(
        cel(roundRect(-84, -44, 168, 44, 5), '#C9825C'),
        fill('M-14,0V-18Q0,-32 14,-18V0z', '#3D2436'),
        prop('fire', 24, { y: -10, line: 2 }),
        cel(roundRect(-84, -60, 168, 22, 8), '#E8455E'),
        at(pillow(50), -54, -70),
      ),
    ],
    2: [
      stack(cel('M-24,-36H24L16,20L8,4L0,34L-8,4L-16,20z', '#BFE8FF'), line('M-8,-24v24M8,-24v20', '#FFFFFF', 4)),
      stack(
        cel('M-42,-36Q0,-16 42,-36V-12Q0,10 -42,-12z', '#FFFFFF', {
          inside: line('M-36,-26l8,14M-20,-20l8,14M-4,-18l8,14M12,-20l8,14M26,-26l8,14', '#C9D3E8', 4),
        }),
        cel(roundRect(8, -8, 20, 46, 5), '#FFFFFF', { inside: line('M10,2l16,10M10,16l16,10', '#C9D3E8', 4) }),
      ),
    ],
    3: [
      at(
        stack(line('M0,80V-40', INK, 15), line('M0,80V-40', '#9FB8D8', 8), ice(prop('dragon-face', 52, { y: -60 }))),
        0,
        0,
      ),
      at(
        stack(
          glow(90, '#FF9A5A'),
          line('M0,80V-40', INK, 15),
          line('M0,80V-40', '#F08A3E', 8),
          prop('dragon-face', 56, { y: -60 }),
          prop('fire', 30, { x: 40, y: -60, line: 3 }),
        ),
        0,
        0,
      ),
    ],
    4: [
      stack(cel(ellipse(0, 24, 52, 13), '#E8F4FF'), frozen(prop('peach', 52))),
      steaming(
        stack(
          cel(ellipse(0, 24, 56, 13), '#FFFFFF'),
          [-28, 28, 0].map((x, i) =>
            stack(at(buns(1, 46), x, i > 1 ? -18 : 12), fill(ellipse(x, i > 1 ? -40 : -10, 12, 7), '#FF9FB2')),
          ),
        ),
      ),
    ],
    5: [
      stack(
        crane,
        line('M-10,-56V0M14,-56V0M-10,0h-14M14,0h14', INK, 11),
        line('M-10,-56V0M14,-56V0M-10,0h-14M14,0h14', '#F0A05A', 5),
      ),
      stack(
        crane,
        cel(polygon([-22, -60], [26, -60], [26, -10], [8, -10], [2, -36], [-4, -10], [-22, -10]), '#E8455E', {
          inside: line('M-22,-18h16M8,-18h18', '#FFFFFF', 5),
        }),
        line('M-14,-8V0h-14M18,-8V0h14', INK, 9),
      ),
    ],
    6: [
      graded(prop('deer', 120), '#FFFFFF', '#DCE8FF', 0.3),
      stack(
        graded(prop('deer', 120), '#FFFFFF', '#DCE8FF', 0.3),
        [
          [-44, -72, C.red],
          [-20, -84, C.blue],
          [6, -80, C.yellow],
        ].map(([x, y, colour]) =>
          cel(path`M${Number(x) - 8},${Number(y)}h18v16q8,0 8,8t-8,8h-18z`, String(colour), { line: 3 }),
        ),
      ),
    ],
    7: [
      ice(
        stack(
          cel(ellipse(0, 8, 34, 32), '#CFE8A8'),
          cel(ellipse(0, -36, 22, 21), '#CFE8A8'),
          line('M0,-56v-14', INK, 8),
        ),
      ),
      hotWaterBottle(96),
    ],
    8: [
      stack(
        cel('M-40,0V-60Q-40,-100 0,-100T40,-60V0z', '#1F2F6A'),
        line('M-60,-70q20,-10 40,0t40,0M-56,-40q20,-10 40,0t40,0', '#FFFFFF', 5),
      ),
      cel('M-46,0V-62Q-46,-106 0,-106T46,-62V0z', '#E8705A', {
        inside: stack(line('M-46,-70H46M-46,-36H46', '#FFD95E', 7), prop('hibiscus', 40, { y: -54, line: 2.5 })),
      }),
    ],
    9: [hole(false), hole(true)],
    10: [penguin(), penguin(steaming(prop('bowl-with-spoon', 46, { x: 40, y: 16 })))],
    11: [aurora, blanket],
    12: [tableOf(false), tableOf(true)],
    13: [ice(stoneStool()), prop('seal', 108)],
    14: [
      stack(cel(ellipse(0, 0, 34), '#DFF3FF'), line('M0,-30V30M-30,0H30M-21,-21L21,21M21,-21L-21,21', '#FFFFFF', 5)),
      stack(glow(70, '#FFC86A'), cel(ellipse(0, 0, 36), '#FFE0A0'), paperCut(58)),
    ],
    15: [
      guest('南极仙翁', { ...xian, skin: '#C9D6F5', pose: 'crossed', mood: 'scared' }),
      repaired(
        '南极仙翁',
        {
          age: 'old',
          hair: 'topknot',
          hairColour: 'white',
          outfit: 'winter',
          colour: '#E8455E',
          wears: ['longBeard', ['earmuffs', '#FFCB3D']],
          pose: 'hips',
          mood: 'happy',
        },
        {},
        { shou: ['lap', words('寿', 54, { colour: '#FFE08A' })] },
      ),
    ],
    16: [whale(false), whale(true)],
  }),
});
