/** A birthday in the peony garden, where everything has to be at its very best hour, and one lady is. */
import {
  anchors,
  at,
  basin,
  C,
  card,
  cel,
  changing,
  cloud,
  creature,
  crock,
  type Drawing,
  doorCurtain,
  drop,
  dyed,
  elderChair,
  ellipse,
  featherDuster,
  fill,
  hand,
  head,
  INK,
  LOOKS,
  line,
  live,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  potted,
  prop,
  roundRect,
  stack,
  steaming,
  tiledRoof,
  tree,
  turningClock,
  words,
} from '../../../../kit/index.ts';

const peony = (state: 'dry' | 'bloom' | 'bare') =>
  potted(
    onFeet(
      stack(
        prop('herb', 74, { y: 10 }),
        state === 'bare'
          ? prop('seedling', 30, { y: -20, line: 3 })
          : [
              [-30, -24, 54],
              [26, -34, 60],
              [0, -66, 56],
            ].map(([x, y, s]) =>
              state === 'bloom'
                ? prop('hibiscus', Number(s), { x: Number(x), y: Number(y) })
                : prop('wilted-flower', Number(s) * 0.8, { x: Number(x), y: Number(y), line: 3 }),
            ),
      ),
    ),
    { width: 92 },
  );
const bowl = (content: Drawing) => stack(content, basin(110));
const arch = (up: boolean) =>
  up
    ? stack(
        line('M-110,0V-110Q-110,-210 0,-210T110,-110V0', INK, 50),
        line('M-110,0V-110Q-110,-210 0,-210T110,-110V0', '#E8455E', 40),
        at(words('寿', 46, { colour: '#FFE08A' }), 0, -208),
      )
    : stack(
        line('M-120,0Q-90,-50 -50,-16T40,-22T120,0', INK, 46),
        line('M-120,0Q-90,-50 -50,-16T40,-22T120,0', '#C9546A', 36),
      );
const cake = stack(
  [0, 1, 2].map((i) =>
    cel(roundRect(-66 + i * 17, -32 - i * 36, 132 - i * 34, 38, 9), ['#FFC3D6', '#FFF6E3', '#FFB0C6'][i] ?? C.pink),
  ),
  prop('peach', 44, { y: -124, line: 3 }),
  prop('candle', 30, { x: 30, y: -96, line: 3 }),
);
const scrollOf = (done: number) =>
  stack(
    cel(roundRect(-62, -90, 124, 180, 3), '#FFFBEF'),
    cel(roundRect(-72, -100, 144, 15, 7), '#A8673A'),
    cel(roundRect(-72, 86, 144, 15, 7), '#A8673A'),
    done === 1 && line('M-20,60C-40,10 -20,-40 0,-56C24,-40 40,10 24,60', '#9A93A8', 6),
    done === 2 && [
      fill(roundRect(-50, -78, 100, 156, 3), '#FFE9C4'),
      at(
        person({
          as: 'immortal',
          age: 'old',
          mood: 'laugh',
          pose: 'hold',
          holds: [undefined, prop('peach', 90)],
          shadow: false,
        }),
        0,
        70,
        { scale: 0.36 },
      ),
    ],
  );
const eggs = (ripe: boolean) =>
  stack(
    [-34, 34].map((x) =>
      stack(
        cel(ellipse(x, 0, 28, 34), ripe ? '#BFE3E8' : '#E8F4F5'),
        ripe && [cel(ellipse(x, 2, 17), '#FF9A2E', { line: 3 }), at(drop(14, '#FF9A2E'), x + 4, 36)],
      ),
    ),
    !ripe && prop('salt', 50, { y: -34 }),
  );
/** The players' stage in the garden. */
const boards = stack(
  line('M-90,20V64M0,20V64M90,20V64', INK, 17),
  line('M-90,20V64M0,20V64M90,20V64', '#8A5A3C', 9),
  cel(roundRect(-112, -8, 224, 34, 5), '#B5824A', { inside: line('M-112,6H112', '#8A5A3C', 5) }),
);
const player = (look: PersonOptions) => at(person({ shadow: false, ...look }), 0, 0, { scale: 0.54 });
const ke: PersonOptions = LOOKS.xuKe;

/** Through the moon gate one sees the garden, and her in the middle of it. */
const gate = ownScreen(
  fill('M0,0H1000V1750H0z', '#8FDCF7'),
  at(cloud(), 380, 600),
  at(cloud(), 640, 660),
  fill('M150,860Q330,740 500,830T850,820V1200H150z', '#A8D8B0'),
  [260, 740].map((x) => at(tree({ size: 0.9, colour: '#FFB0CB' }), x, 930)),
  fill('M150,920H850V1200H150z', '#B9D98A'),
  fill('M380,1200Q430,980 470,920H530Q570,980 620,1200z', '#F3E3BC'),
  // The wall around a round hole.
  cel('M-20,470H1020V1160H-20zM500,510A300,300 0 1 0 501,510z', '#F7F0E4'),
  line(ellipse(500, 810, 300, 300), INK, 34),
  line(ellipse(500, 810, 300, 300), '#8E9BB4', 24),
  at(tiledRoof(1080, 64), 500, 484),
  fill('M-20,1140H1020V1750H-20z', '#D9CBB8'),
  Array.from({ length: 6 }, (_, k) => line(path`M${k * 200},1140L${k * 240 - 100},1750`, '#C4B49E', 5)),
);
const table = stack(
  cel('M-396,10H396L420,290H-420z', '#D8404F', { inside: line('M-400,46H400', '#FFD95E', 10) }),
  cel(roundRect(-412, -4, 824, 26, 10), '#E8606C'),
  at(words('寿', 90, { colour: '#FFD95E' }), 0, 168),
);
/** Both push the clock at her, on a pole that goes through their hands. */
const pushing: PersonOptions = { side: 'right', pose: 'give', mood: 'scared', shadow: false, legsDo: ['run', 'run'] };
const [gripX, gripY] = anchors({ ...ke, ...pushing }).rightHand;
const push = stack(
  line(path`M-200,${-gripY + 8}H${gripX + 150}`, INK, 22),
  line(path`M-200,${-gripY + 8}H${gripX + 150}`, '#C9A05A', 12),
  at(person({ ...LOOKS.yanLi, ...pushing, mood: 'angry' }), -158, 0),
  person({ ...ke, ...pushing }),
  at(turningClock('new', 190), gripX + 160, -gripY),
);

export default pictures('f24264', {
  bg: gate,
  table,
  seat: elderChair({ width: 170 }),
  rockery: stack(prop('rock', 104), prop('potted-plant', 40, { x: 30, y: -50, line: 3 })),
  wine: stack(
    crock(74),
    at(
      stack(cel(polygon([0, -24], [24, 0], [0, 24], [-24, 0]), C.red), words('酒', 22, { colour: '#FFE08A' })),
      0,
      -34,
    ),
  ),
  end: gate,
  stops: live('heManyi', { pose: 'sit', mood: 'smug', look: -1, armsDo: [{ to: [-150, 150] }, 'hips'] }),
  caught: creature('许可', push),
  banner: card.plain(
    card.ground('dots', '#F0A0B8'),
    [head({ ...LOOKS.heManyi, mood: 'smug' }), 116, 112, { scale: 0.9 }],
    [at(hand('open', { size: 1.1 }), 190, 120), 0, 0],
    [turningClock('new', 84), 256, 60],
  ),
  yan: live('yanLi', { pose: 'think', mood: 'doubt', look: 1 }),
  old: turningClock('old'),
  new: turningClock('new'),
  ...changing({
    1: [peony('dry'), peony('bare'), peony('bloom')],
    2: [
      bowl(line('M-34,-46Q0,-66 34,-46', '#D9C08A', 12)),
      stack(basin(110), prop('cat', 74, { x: 20, y: -70 })),
      steaming(prop('longevity-noodles', 118, { y: -20 })),
    ],
    3: [arch(false), doorCurtain({ width: 200, height: 170, colour: '#C9546A' }), arch(true)],
    4: [
      stack(prop('bird', 110), line('M44,20Q90,40 130,30', INK, 20), line('M44,20Q90,40 130,30', '#2FA88A', 11)),
      featherDuster(130),
      prop('peacock', 190),
    ],
    5: [
      stack(
        boards,
        at(player({ outfit: 'tee', mood: 'sleep' }), -38, 0),
        at(player({ sex: 'f', outfit: 'pyjamas', mood: 'sleep' }), 40, 0),
      ),
      stack(boards, prop('delivery-truck', 150, { y: -60 })),
      stack(
        boards,
        at(player({ as: 'general', pose: 'up' }), -44, 0),
        at(player({ sex: 'f', as: 'opera', pose: 'wave' }), 44, 0),
      ),
    ],
    6: [
      stack(
        cel(ellipse(0, 28, 60, 14), '#FFFFFF'),
        dyed(prop('peach', 66, { x: -20 }), '#A8E07A'),
        dyed(prop('peach', 56, { x: 28, y: 6 }), '#A8E07A'),
      ),
      stack(
        cel(ellipse(0, 28, 66, 15), '#FFFFFF'),
        prop('peach', 70, { x: -30 }),
        prop('peach', 70, { x: 30 }),
        prop('peach', 70, { y: -44 }),
      ),
      stack(cel(ellipse(0, 28, 60, 14), '#FFFFFF'), prop('cherry-blossom', 64)),
    ],
    7: [stack(cel('M-34,-34C-30,-60 30,-60 34,-34z', '#FFFFFF'), basin(96)), cake, prop('sheaf-of-rice', 100)],
    8: [
      live('xuKe', { pose: 'cheeks', mood: 'shock' }),
      live('xuKe', { pose: 'hug', mood: 'happy', hugs: prop('bouquet', 150) }),
      live('xuKe', { ...ke, outfit: 'pyjamas', mood: 'sleep', wears: [['sleepMask', '#9B78F0']] }),
    ],
    9: [scrollOf(1), scrollOf(2), scrollOf(0)],
    10: [eggs(false), eggs(true), prop('duck', 100)],
    11: [
      live('heManyi', { pose: 'sit', mood: 'doubt', armsDo: ['hold', 'hold'], holds: [undefined, prop('memo', 90)] }),
      live('heManyi', { pose: 'sit', armsDo: ['scold', undefined], mood: 'angry' }),
      live('heManyi', { pose: 'sit', armsDo: ['crossed', 'crossed'], mood: 'angry' }),
    ],
  }),
});
