/** The lane on the first day of the holidays: the same puddle, with a rope around it. */
import {
  at,
  bandaged,
  C,
  card,
  cat,
  cel,
  chair,
  changing,
  type Drawing,
  drop,
  ellipse,
  fill,
  glowing,
  guest,
  heap,
  INK,
  LOOKS,
  line,
  live,
  onSurface,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  puddle,
  rod,
  ropeBarrier,
  roundRect,
  rug,
  scene,
  specks,
  stack,
  stageCurtain,
  stoneLion,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/** Of the sights, in their order. */
const NAMES = [
  '天空之镜',
  '巷口斜塔',
  '彩虹长廊',
  '镇巷神兽',
  '抽象壁画',
  '小巷瀑布',
  '天外来石',
  '每日演出',
  '贵宾雅座',
  '黄金海滩',
  '火焰山',
  '世界尽头',
];
/** A sign to be hung up. */
const board = (name: string) =>
  stack(
    line('M-60,-28L0,-50L60,-28', INK, 4),
    cel(roundRect(-100, -32, 200, 70, 12), '#8A4A2E'),
    at(words(name, 44, { colour: '#FFE9A8' }), 0, 3),
  );
/**
 * The plate grows with the name, 26 for each character and 16 to spare: four characters give 120,
 * from -60 to 60. The boards above keep a fixed width of 200, and there four characters of size 44
 * take up about 176.
 */
const sign = (name: string) =>
  stack(
    cel(roundRect(-name.length * 13 - 8, -18, name.length * 26 + 16, 36, 8), '#8A4A2E'),
    words(name, 25, { colour: '#FFE9A8' }),
  );
/** A sight is a thing behind a rope from which its new name hangs; what is high up bears it on its upper edge. */
const sight = (thing: Drawing, name: string, isHung = false) => {
  // The box around the drawing: y is its upper edge, and y + height its lower one.
  const { x, y, width, height } = thing;
  // The middle of the box and not the origin. A box from -60 with a width of 160 has its middle at
  // 20, so whatever sticks out on one side draws the rope and the sign along with it.
  const middle = x + width / 2;
  // A hung sign sits 12 below the upper edge; being 36 high, it reaches from 6 above that edge to
  // 30 below it. On the ground the rope stands 28 under the thing and the sign 4 under it, drawn
  // last so that it hangs in front of the rope. Sights 3 and 12 do without this helper: the
  // washing places its own sign, and the post at the end already bears the name.
  return isHung
    ? stack(thing, at(sign(name), middle, y + 12))
    : stack(
        thing,
        at(ropeBarrier({ width: 186 }), middle, y + height + 28, { scale: 0.7 }),
        at(sign(name), middle, y + height + 4),
      );
};
/**
 * The look is spread after the shadow, so one that asks for a shadow still gets it. The scale has
 * no default, because it sets how big the sight seems: 0.25 beside the puddle, 0.42 at the pole.
 */
const tourist = (look: PersonOptions, x: number, y: number, scale: number) =>
  at(person({ shadow: false, ...look }), x, y, { scale });
/** From one side of the lane to the other. */
const johns = (colours: string[]) =>
  stack(
    line('M-430,-40Q0,52 430,-40', INK, 5),
    colours.map((colour, i) => {
      // Spaced 66 apart around the middle, however many there are: three hang at -66, 0 and 66,
      // four at -99, -33, 33 and 99.
      const x = (i - (colours.length - 1) / 2) * 66;
      // Follows the sag of the rope. The rope's lowest point is at 6, which is also where a
      // garment at x 0 hangs; at x 99 the sum gives about 3, and the rope is there at about 3.6.
      // If the curve of the rope changes, 6 and 3300 have to change with it.
      return at(cel('M-22,0h44l7,100h-22l-7,-58l-7,58h-22z', colour), x, 6 - (x * x) / 3300);
    }),
  );
/**
 * The foot is at the origin and the top at -270. Sight 2 turns it by 9 both before and after, so
 * the pole itself never moves and only the name and the tourist are new.
 */
const pole = stack(
  cel(roundRect(-9, -270, 18, 270, 6), '#B58A62'),
  cel(roundRect(-54, -250, 108, 12, 5), '#8A6242'),
  cel(roundRect(-40, -214, 80, 10, 5), '#8A6242'),
);
/**
 * The hose leaves the box at -30, goes down to 52 and ends 14 further left, at -44. The drop of
 * sight 6 hangs under that point, and the waterfall starts there too, from -56 to -32 at y 52.
 * Whoever moves the hose has to move both.
 */
const pipe = stack(
  cel(roundRect(-64, -50, 128, 76, 10), '#F4F5FB', { inside: line('M-44,-30h40M-44,-14h40M-44,2h40', '#C9D3E2', 4) }),
  cel(ellipse(34, -12, 24), '#C9D3E2', { line: 3 }),
  line('M-30,26v26h-14', INK, 7),
);
/**
 * The nest is drawn first, the body sits on it, and the head comes last to cover the neck. Sight 8
 * uses the same hen before and after: the curtain goes behind her, and the egg lies at the right
 * rim of the nest.
 */
const hen = stack(
  cel('M-66,46Q-62,24 0,24T66,46Q40,66 0,66T-66,46z', '#E8B85A', {
    inside: line('M-50,44l18,10M-14,40l12,16M24,40l-8,16M52,42l-14,12', '#B98A2E', 4),
  }),
  cel('M-44,36C-50,-10 -10,-14 14,-8Q40,-34 62,-34Q50,10 44,36Q0,48 -44,36z', '#FFFFFF', {
    inside: line('M0,6Q20,22 36,2', '#D9D3E2', 5),
  }),
  prop('chicken', 74, { x: -30, y: -34 }),
);
/** Plaster that has come off, and what somebody has nailed over it. */
const patched = stack(
  cel('M-74,-44L-30,-62L12,-50L64,-60L78,-8L60,34L18,52L-34,60L-64,32L-84,-6z', '#C9826A', {
    line: 4,
    inside: line(
      'M-90,-34H90M-90,-8H90M-90,18H90M-90,44H90M-50,-60v26M0,-60v26M44,-60v26M-26,-34v26M22,-34v26M-50,-8v26M0,-8v26M44,-8v26M-26,18v26M22,18v26',
      '#E8C2B0',
      5,
    ),
  }),
  at(cel(roundRect(-58, -11, 116, 22, 3), '#D9B06A', { line: 4 }), 0, -16, { turn: 16 }),
  at(cel(roundRect(-58, -11, 116, 22, 3), '#C99A58', { line: 4 }), 2, 18, { turn: -12 }),
);
/**
 * One colour for the seat, the woven back and the broken ends around the hole, so that the torn
 * canes look like part of the same chair.
 */
const CANE = '#D9A650';
/** Woven across, so that nobody takes it for cloth. */
const wicker = stack(
  chair({ width: 92, colour: CANE }),
  cel(roundRect(-48, -222, 96, 122, 34), CANE, {
    inside: line(
      Array.from({ length: 13 }, (_, i) => `M${-168 + i * 20},-100l120,-124M${-72 + i * 20},-100l-120,-124`).join(''),
      '#8F5F2A',
      4,
    ),
  }),
);
/** Somebody went through it; the canes stand out. */
const burst = stack(
  cel('M-20,-182L-4,-172L14,-184L26,-158L14,-134L-8,-128L-26,-146z', '#5A3D22', { line: 4 }),
  rod('M-22,-150Q-60,-150 -62,-178M20,-172Q44,-196 64,-180M10,-132Q34,-118 60,-138', CANE, 5, { line: 4 }),
);
/**
 * The legs are drawn twice, in ink at 15 and in grey at 8, which leaves an outline of 3.5 on both
 * sides. The seat comes last and hides their upper ends at -92. The feet stand on y 0, like the
 * foot of the post beside it in sight 12.
 */
const foldingChair = stack(
  line('M-44,0L36,-92M44,0L-36,-92', INK, 15),
  line('M-44,0L36,-92M44,0L-36,-92', '#C9D3E2', 8),
  cel(roundRect(-52, -104, 104, 22, 8), '#4FB3F0'),
);
/**
 * The plate allows 34 for each character and 20 to spare, so four characters make it 156 wide. It
 * spans -222 to -166 with the words on its middle line, -194. The pole ends at -170, just behind
 * the plate, so no gap shows. The words are white, which calls for a strong colour behind them.
 * The globe that goes with it sits at -250, above the plate.
 */
const post = (text: string, colour: string) =>
  stack(
    line('M0,0V-170', INK, 15),
    line('M0,0V-170', WOOD.rail, 8),
    cel(roundRect(-text.length * 17 - 10, -222, text.length * 34 + 20, 56, 8), colour),
    at(words(text, 32, { colour: '#FFFFFF' }), 0, -194),
  );

/** Slabs of paving, broken. */
const EDGE = 'l70,-8l34,18l90,-10l40,-14l74,14l60,10l82,-18l66,10l40,14l90,-12l70,-12l54,20l80,-14l70,12l120,-10';
/** Over the lane, between the houses. */
const welcome = stack(
  line('M-430,-30Q0,40 430,-30', INK, 5),
  cel('M-206,-4Q0,20 206,-4V66Q0,92 -206,66z', C.red),
  at(words('国家5A景区', 44, { colour: '#FFE9A8' }), -32, 40),
  at(words('（自评）', 24, { colour: '#FFE9A8' }), 144, 46),
);
/**
 * The stick goes on 20 below the origin, so that some of it shows under the hand. The cloth runs
 * from 4 to 104 and the word stands on its middle, 54. The landlady holds the same flag in the
 * lane and on the banner, lowered by 20 each time.
 */
const flag = stack(
  line('M0,20V-110', INK, 12),
  line('M0,20V-110', WOOD.rail, 6),
  cel('M4,-108Q34,-120 60,-106T104,-104V-58Q70,-50 50,-62T4,-60z', C.yellow),
  at(words('导游', 26, { colour: C.red }), 54, -84),
);
/**
 * Drawn around the origin, with the two lines of text placed by hand at -18 and 12; the landlady's
 * picture then shifts it by -8 and 58 into her hand.
 */
const bill = stack(
  cel(roundRect(-52, -40, 104, 80, 5), '#FFFFFF'),
  at(words('一晚', 26), 0, -18),
  at(words('¥880', 30, { colour: C.red }), 0, 12),
);

/**
 * Place in NAMES joins everything: the fifth name, 抽象壁画, becomes sign5, index.ts lets sight 5 want
 * sign5, and entry 5 of the pairs below shows the plain thing first and the named sight second. A
 * new order in NAMES would hang wrong names. The sights spell their names out again, so a new name
 * has to be written in both places. Day and dusk leave out the same parts of the lane and differ
 * only in the hour, so nothing jumps at the cut that closes the level.
 */
export default pictures('f23407', {
  bg: scene(
    place('lane.between', {
      size: 'full',
      time: 'day',
      without: ['chairLeft', 'chairRight', 'line1', 'line2', 'line3'],
    }),
  ),
  ...Object.fromEntries(NAMES.map((name, i) => [`sign${i + 1}`, board(name)])),
  banner: card.plain(
    card.ground('floor', '#8FD0E8'),
    [puddle(230, '#BFEBFF'), 118, 136],
    [prop('cloud', 60, { line: 2 }), 96, 134],
    [at(ropeBarrier({ width: 220 }), 0, 0, { scale: 0.8 }), 96, 168],
    [
      person({
        ...LOOKS.landlady,
        mood: 'smug',
        look: -1,
        shadow: false,
        armsDo: [{ to: [-112, 206] }, 'up'],
        holds: [undefined, at(flag, 0, 20)],
      }),
      216,
      290,
      { scale: 0.68 },
    ],
    [at(sign('天空之镜'), 0, 0, { scale: 1.1 }), 96, 160],
  ),
  dusk: scene(
    place('lane.between', {
      size: 'full',
      time: 'evening',
      without: ['chairLeft', 'chairRight', 'line1', 'line2', 'line3'],
    }),
  ),
  // She shows her puddle to the world.
  fang: live('landlady', {
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-104, 206] }, 'up'],
    holds: [undefined, at(flag, 0, 20)],
  }),
  bills: live('landlady', {
    mood: 'smug',
    look: -1,
    holds: [at(bill, -8, 58), prop('steaming-bowl', 92, { y: -34 })],
    armsDo: ['give', { to: [98, 250] }],
  }),
  endPost: stack(post('世界尽头', '#2F4F9F'), prop('globe-showing-asia-australia', 64, { y: -250 })),
  // The paving breaks off, and beyond it there is nothing but stars.
  universe: stack(
    cel(`M-520,-30${EDGE}V700H-520z`, '#8F7F9E'),
    cel(`M-520,6${EDGE}V700H-520z`, '#1F2760', {
      inside: stack(
        fill(ellipse(-40, 190, 420, 60), '#3A3F8F'),
        fill(ellipse(60, 200, 300, 32), '#5A55B0'),
        specks(70, 1000, 330, { colour: '#FFF2B8' }),
      ),
    }),
    at(specks(60, 1000, 240, { colour: '#FFF2B8' }), -500, 50),
    prop('ringed-planet', 150, { x: -270, y: 130, line: 4 }),
    prop('crescent-moon', 84, { x: 296, y: 150, line: 4 }),
    prop('rocket', 70, { x: 170, y: 96, turn: 10, line: 3.5 }),
    // What he has lost.
    prop('thong-sandal', 56, { x: 20, y: 206, turn: 40, line: 3.5 }),
  ),
  chair: foldingChair,
  welcome,
  lion: stoneLion(),
  well: stack(
    cel('M-54,0L-46,-60H46L54,0z', '#A9AFC8', { inside: line('M-50,-30H50M-16,-60v30M20,-30v30', '#858CA8', 5) }),
    cel(ellipse(0, -60, 52, 19), '#C3C8DC'),
    // It shows the sky as well as any puddle does.
    cel(ellipse(0, -60, 38, 12), '#7CCBFF', { line: 4, inside: fill(ellipse(8, -59, 16, 5), '#FFFFFF') }),
  ),
  last: guest('游客', { as: 'summer', pose: 'sit', mood: 'shock', shadow: false, look: 1 }),
  ...changing({
    1: [
      stack(puddle(180), fill(ellipse(26, 6, 30, 7) + ellipse(14, 2, 13, 9) + ellipse(34, 1, 15, 11), '#FFFFFF')),
      sight(
        stack(
          puddle(200, '#7CCBF5'),
          prop('cloud', 46, { x: -40, line: 2 }),
          prop('sun', 40, { x: 36, y: -2, line: 2 }),
          tourist({ sex: 'f', as: 'summer', pose: 'cheer', mood: 'happy' }, 88, 4, 0.25),
        ),
        '天空之镜',
      ),
    ],
    2: [
      at(pole, 0, 0, { turn: 9 }),
      sight(
        stack(
          at(pole, 0, 0, { turn: 9 }),
          tourist({ hair: 'curly', outfit: 'checked', wears: ['backpack'], pose: 'bar', mood: 'laugh' }, 78, 0, 0.42),
        ),
        '巷口斜塔',
        true,
      ),
    ],
    3: [
      johns(['#A9A3B8', '#8F8AA3', '#A9A3B8']),
      stack(
        johns([C.red, C.orange, C.yellow, C.green]),
        at(johns([C.blue, C.purple, C.pink]), 0, 60),
        at(sign('彩虹长廊'), 0, 2),
      ),
    ],
    4: [
      cat('curl'),
      sight(
        stack(
          cel(roundRect(-90, 0, 180, 46, 8), '#C3BCD2'),
          prop('cat', 120, { y: -56 }),
          prop('crown', 44, { x: -30, y: -120 }),
        ),
        '镇巷神兽',
      ),
    ],
    5: [
      patched,
      sight(
        stack(
          cel(roundRect(-88, -68, 176, 136, 6), '#FFCB3D'),
          onSurface(patched, fill([ellipse(-30, -16, 20, 12), ellipse(30, 10, 24, 14)].join(''), C.blue)),
          fill(ellipse(10, -26, 12), C.red),
        ),
        '抽象壁画',
        true,
      ),
    ],
    6: [
      stack(pipe, at(drop(20), -44, 70)),
      sight(
        stack(
          pipe,
          fill('M-56,52q12,-8 24,0l14,110h-52z', '#8FD8F5', { opacity: 0.9 }),
          prop('rainbow', 90, { x: 20, y: 100 }),
          prop('umbrella-with-rain-drops', 60, { x: -40, y: 150 }),
        ),
        '小巷瀑布',
        true,
      ),
    ],
    7: [
      prop('rock', 74),
      sight(stack(glowing(prop('rock', 70), '#B98CFF'), prop('ringed-planet', 44, { x: 56, y: -48 })), '天外来石'),
    ],
    8: [
      hen,
      sight(
        stack(at(stageCurtain({ width: 240, height: 170 }), 0, -100), hen, prop('egg', 40, { x: 70, y: 40 })),
        '每日演出',
        true,
      ),
    ],
    9: [
      at(stack(wicker, burst), 0, 0, { turn: 14 }),
      sight(
        stack(
          rug({ width: 170, height: 40, colour: '#D8303F' }),
          bandaged(wicker),
          prop('telescope', 74, { x: 56, y: -110 }),
        ),
        '贵宾雅座',
      ),
    ],
    10: [
      stack(
        heap({ width: 150, colour: '#E0A03C' }),
        prop('fallen-leaf', 44, { x: -20, y: -40 }),
        prop('maple-leaf', 40, { x: 30, y: -26 }),
      ),
      sight(
        stack(
          heap({ width: 170, colour: '#FFD95E' }),
          prop('beach-with-umbrella', 110, { y: -56 }),
          prop('ring-buoy', 44, { x: 62, y: -20 }),
        ),
        '黄金海滩',
        true,
      ),
    ],
    11: [
      stack(
        cel(ellipse(0, 0, 66, 26), '#D9B06A'),
        [-34, -8, 18, 40].map((x, i) => prop('hot-pepper', 44, { x, y: -12 + (i % 2) * 8, line: 3 })),
      ),
      sight(
        stack(
          prop('fire', 110, { y: -60 }),
          cel(ellipse(0, 0, 66, 26), '#D9B06A'),
          [-34, -8, 18, 40].map((x, i) => prop('hot-pepper', 44, { x, y: -12 + (i % 2) * 8, line: 3 })),
        ),
        '火焰山',
      ),
    ],
    12: [
      stack(at(post('此路不通', '#C9503F'), -84, 0), at(foldingChair, 40, 0)),
      stack(
        at(post('世界尽头', '#2F4F9F'), -84, 0),
        at(foldingChair, 40, 0),
        prop('globe-showing-asia-australia', 54, { x: -84, y: -250 }),
        at(ropeBarrier({ width: 186 }), 0, 16, { scale: 0.7 }),
      ),
    ],
  }),
});
