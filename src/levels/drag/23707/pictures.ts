/** One sofa from near: two mothers pull at one basket, a month of bargaining on the wall, and a bride who has had enough. */
import {
  aquarium,
  at,
  basin,
  C,
  calendar,
  card,
  cast,
  cel,
  changing,
  creature,
  doorCurtain,
  electricFan,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  ladle,
  line,
  live,
  mosquito,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  sofa,
  springOnion,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * The hull comes in two halves so that the last scene can put people between them: the back, then
 * the figures, then the front over their legs. Both halves share an origin and must be placed at
 * the same spot. The marks on the front are mirrored by side, starting at -200 and 200.
 */
const dinghy = (part: 'back' | 'front') =>
  part === 'back'
    ? cel('M-330,-168C-372,-30 -300,0 -220,0H220C300,0 372,-30 330,-168C290,-206 -290,-206 -330,-168z', '#E8862E')
    : stack(
        cel('M-330,-150C-376,-20 -300,26 -220,26H220C300,26 376,-20 330,-150C300,-84 -300,-84 -330,-150z', '#FFA03A', {
          inside: line('M-326,-76C-200,-22 200,-22 326,-76', '#FF7F2A', 12),
        }),
        [-1, 1].map((side) => line(path`M${side * 200},-58q${side * 30},22 ${side * 60},-8`, INK, 8)),
        prop('anchor', 60, { y: -22, line: 3 }),
      );
/**
 * Both halves closed up, for the places where nobody sits inside: the changed sofa and the banner.
 */
const boat = stack(dinghy('back'), dinghy('front'));
/**
 * The meshes are fifteen diagonals each way, 28 apart. Those running right start at -330 and end
 * with 62, and the others mirror them. They all drop 300 from y -260 and overrun the net, so they
 * rely on inside to be trimmed to its shape.
 */
const net = stack(
  line('M0,-660V-250', INK, 5),
  cel(ellipse(0, -246, 40, 12), '#FFFFFF'),
  // Meshes, and somebody who does not fit through them.
  cel('M-38,-246C-44,-110 -86,-40 -100,10Q-50,26 0,10Q50,26 100,10C86,-40 44,-110 38,-246z', '#F3F8FF', {
    inside: line(
      Array.from(
        { length: 15 },
        (_, i) => path`M${i * 28 - 330},${-260}l300,300M${330 - i * 28},${-260}l-300,300`,
      ).join(''),
      '#9FBBDD',
      3,
    ),
  }),
  line('M0,-234Q-4,-100 -14,12M0,-234Q8,-100 14,12', '#6F8FB8', 4),
  at(mosquito(76), 78, -196),
);
/**
 * Centred on 0, 0, so that turn tilts it about its middle.
 */
const ticket = (turn: number) =>
  at(
    stack(
      cel(roundRect(-54, -30, 108, 60, 8), '#FFE9A8'),
      prop('passenger-ship', 44, { x: -20, line: 2 }),
      line('M24,-30v60', INK, 3, { dash: '6 6' }),
    ),
    0,
    0,
    { turn },
  );
/**
 * The second ticket is shifted by 14, 34 and tilted the other way, which leaves part of the first
 * one visible beneath it.
 */
const tickets = stack(ticket(-14), at(ticket(10), 14, 34));
/**
 * The shaft is drawn twice, ink at 17 and wood at 9, for a rim of 4 on each side. The blade comes
 * last and covers the shaft's upper end at -50.
 */
const oar = stack(
  line('M0,80V-50', INK, 17),
  line('M0,80V-50', '#E9B878', 9),
  cel('M-22,-50Q-26,-122 0,-126Q26,-122 22,-50z', '#E8455E'),
);
/**
 * The crown follows the brim so that it hides the brim's far edge, while the front edge stays
 * visible down to y 20. The ribbon goes on last.
 */
const hat = stack(
  cel(ellipse(0, 0, 84, 20), '#FFE9A8'),
  cel('M-46,-4Q-44,-58 0,-58Q44,-58 46,-4Q0,10 -46,-4z', '#FFE9A8'),
  line('M-45,-12Q0,4 45,-12', '#E8455E', 12),
);
/**
 * Grows upwards from the foot of the mast at 0. With a height of 300 the white sail starts at -286
 * and the pink one at -270, and the bulges scale along. The lower corners stay at -40 whatever the
 * height, so at 70 the pink sail would have no height left.
 */
const sail = (height: number) =>
  stack(
    line(path`M0,0V${-height}`, INK, 15),
    line(path`M0,0V${-height}`, WOOD.rail, 8),
    cel(path`M10,${-height + 14}Q${height * 0.5},${-height * 0.42} 10,-40z`, '#FFFFFF'),
    cel(path`M-10,${-height + 30}Q${-height * 0.36},${-height * 0.42} -10,-40z`, '#FF86AE'),
    cel(path`M0,${-height}l46,-14l-46,-16z`, C.red),
  );
/**
 * Part of the background, so it cannot change during play. The red header repeats the panel's
 * corner radius of 14 at the top and is cut straight at -24, which keeps it flush with the white
 * panel beneath. The two sums beside the sign are separate sprites and have to be moved along with
 * the board.
 */
const board = stack(
  line('M-120,-70L0,-130L120,-70', INK, 5),
  cel(roundRect(-190, -74, 380, 164, 14), '#FFFFFF'),
  cel('M-190,-24V-60Q-190,-74 -176,-74H176Q190,-74 190,-60V-24z', '#E8455E'),
  at(words('彩礼谈判 第31天', 32, { colour: '#FFFFFF' }), 0, -48),
  at(words('≠', 48), 0, 32),
);
/**
 * The plate has no outline, so on the white board only the figures stand out.
 */
const sum = (text: string, colour: string) =>
  stack(fill(roundRect(-70, -40, 140, 80, 8), '#FFFFFF'), words(text, 50, { colour }));

/** Leaves of a skirt, over the lap of who sits. */
const grass = [-3, -2, -1, 0, 1, 2, 3].map((i) =>
  cel(path`M${i * 13 - 9},-128h18l${i * 7 + 4},${74 - i * i * 3}l-13,14l-13,-14z`, i % 2 ? '#5FB84E' : '#8BD16A', {
    line: 4,
  }),
);

/** Both hands of both are on the handle. */
const pulls = (side: 1 | -1): PersonOptions => ({
  pose: 'sit',
  look: side,
  mood: 'angry',
  armsDo: side > 0 ? [{ to: [92, 150] }, { to: [118, 172] }] : [{ to: [-118, 172] }, { to: [-92, 150] }],
});
/** A leg each. */
const hauls = (side: 1 | -1): PersonOptions => ({
  armsDo: side > 0 ? ['hips', { to: [122, 250] }] : [{ to: [-122, 250] }, 'hips'],
});
/**
 * The base for three pictures of the same woman: in the room before the change, after it, and at
 * sea. The later ones spread this first and then override it, so the tee replaces the apron, and
 * hauls replaces the arms from pulls while the sitting pose, the look and the angry mood remain.
 */
const left: PersonOptions = { ...pulls(1), outfit: 'apron', colour: '#35BDB2' };

/**
 * The keys are the names used by scene.ts. The water in the basin is its own picture, bath,
 * because the water rule hides it while the basin stays and later turns into the hat. The waves
 * serve twice, as the flood in the room and as the sea at the end; their crest is nine arcs of 120
 * from -520 to 560, written out once for the fill and once for the white line, so edit both. The
 * grass skirt is repeated over the figure in 3 and in grabs, since it is a drawing laid on top and
 * not part of her outfit.
 */
export default pictures('f23707', {
  bg: scene(
    place('livingRoom.sofa', {
      size: 'full',
      time: 'day',
      without: ['sofa', 'cushionLeft', 'cushionRight', 'picture', 'lamp'],
      wall: '#F5C9D3',
    }),
    put(
      stack(cel(roundRect(-92, -360, 184, 360, 6), WOOD.rail), cel(roundRect(-74, -342, 148, 342, 4), '#7A4A5C')),
      410,
      967,
    ),
    put(board, 490, 516),
  ),
  high: sum('8万8', '#E8455E'),
  low: sum('6万6', '#1E9A8C'),
  sea: scene(place('beach', { size: 'full', time: 'day', things: 'none' })),
  waves: stack(
    fill('M-520,0Q-460,-26 -400,0T-280,0T-160,0T-40,0T80,0T200,0T320,0T440,0T560,0V560H-520z', '#3FA3D2', {
      opacity: 0.9,
    }),
    line('M-520,0Q-460,-26 -400,0T-280,0T-160,0T-40,0T80,0T200,0T320,0T440,0T560,0', '#FFFFFF', 8),
  ),
  token: prop('red-envelope', 51),
  banner: card.plain(
    '#7CCBEA',
    [at(boat, 0, 0, { scale: 0.48 }), 150, 178],
    [head({ ...LOOKS.yanLi, mood: 'angry', look: 1 }), 88, 78, { scale: 0.62 }],
    [head({ ...LOOKS.heManyi, mood: 'angry', look: -1 }), 212, 78, { scale: 0.62 }],
  ),
  ke: live('xuKe', {
    pose: 'hold',
    mood: 'smug',
    look: -1,
    wears: [['sunhat', '#FFE9A8']],
    holds: [prop('red-envelope', 64), undefined],
  }),
  fan: electricFan(190),
  breeze: line('M-50,-34q26,-18 50,0t50,0M-50,0q26,-18 50,0t50,0M-50,34q26,-18 50,0t50,0', '#FFFFFF', 8),
  /** What somebody has washed in. */
  bath: stack(fill(ellipse(0, 0, 50, 11), '#8FD8F5'), fill(ellipse(-14, -2, 16, 3), '#FFFFFF')),
  fish: stack(
    cel(roundRect(-62, -12, 124, 20, 6), WOOD.rail),
    line('M-44,8L-52,120M44,8L52,120', INK, 15),
    line('M-44,8L-52,120M44,8L52,120', WOOD.rail, 7),
    at(aquarium(108, [prop('tropical-fish', 50)]), 0, -62),
  ),
  stand: stack(
    line('M-30,0L-40,150M30,0L40,150', INK, 15),
    line('M-30,0L-40,150M30,0L40,150', WOOD.rail, 7),
    cel(roundRect(-50, -10, 100, 20, 6), WOOD.rail),
  ),
  ...changing({
    1: [sofa({ width: 640, colour: '#8E6BD6' }), boat],
    2: [net, prop('tent', 190)],
    3: [
      live('yanLi', left),
      creature(
        '严丽',
        stack(
          cast('yanLi', { ...left, outfit: 'tee', legs: '#FFDCC2', wears: [['necklace', '#FF86AE'], 'flower'] }),
          at(stack(grass), 0, 0),
        ),
      ),
    ],
    4: [
      live('heManyi', { ...pulls(-1), shoes: 'socks' }),
      live('heManyi', { ...pulls(-1), boots: '#2FC27A', wears: ['flower', ['goggles', '#FFCB3D']] }),
    ],
    5: [ladle(150, 'spatula'), oar],
    6: [
      stack(at(springOnion(80), 20, -30, { turn: 16 }), prop('basket', 124)),
      stack(at(springOnion(70), 20, -70, { turn: 20 }), prop('luggage', 140)),
    ],
    7: [basin(120), hat],
    8: [prop('potted-plant', 120), prop('palm-tree', 190)],
    9: [doorCurtain({ width: 150, height: 250, colour: '#E8705A' }), sail(300)],
    10: [calendar('8', '八月', 100), tickets],
  }),
  // Out at sea they go on: whose leg of the long johns it is, and the wind is in them.
  boatBack: dinghy('back'),
  boatFront: dinghy('front'),
  mast: stack(line('M0,0V-640', INK, 17), line('M0,0V-640', WOOD.rail, 9), cel('M0,-640l56,-16l-56,-20z', C.yellow)),
  grabs: creature(
    '严丽',
    stack(
      cast('yanLi', {
        ...left,
        ...hauls(1),
        outfit: 'tee',
        legs: '#FFDCC2',
        wears: [['necklace', '#FF86AE'], 'flower'],
      }),
      stack(grass),
    ),
  ),
  grips: live('heManyi', {
    ...pulls(-1),
    ...hauls(-1),
    wears: ['flower', ['goggles', '#FFCB3D']],
  }),
  johns: stack(
    cel(
      'M-96,-350Q0,-326 96,-350C160,-260 184,-140 160,-6L78,0C76,-80 50,-150 0,-176C-50,-150 -76,-80 -78,0L-160,-6C-184,-140 -160,-260 -96,-350z',
      '#E8344A',
      { inside: line('M0,-340Q14,-250 0,-176M-70,-220Q-104,-170 -112,-90M70,-220Q104,-170 112,-90', '#B9203A', 7) },
    ),
    cel('M-96,-350Q0,-326 96,-350L90,-388Q0,-366 -90,-388z', '#FF8A96'),
    cel('M-164,-10L-74,-4V26L-160,22zM164,-10L74,-4V26L160,22z', '#FF8A96'),
    at(cel(roundRect(-26, -24, 52, 48, 6), '#FFCB3D', { line: 5 }), 52, -274, { turn: 8 }),
  ),
  bride: live('xuKe', {
    mood: 'laugh',
    look: 1,
    wears: [['sunhat', '#FFE9A8']],
    armsDo: ['hips', 'wave'],
  }),
  groom: live('chengNuo', { mood: 'laugh', look: 1, armsDo: [undefined, 'wave'] }),
  // He does not dare to sit down.
  nuo: live('chengNuo', { mood: 'scared', look: 1, pose: 'cheeks' }),
});
