/** A bus stop in the rain: two stone lions on duty, three hundred years after their gate has gone. */
import {
  at,
  bin,
  C,
  card,
  cel,
  changing,
  creature,
  type Drawing,
  drop,
  dyed,
  ellipse,
  fill,
  guest,
  head,
  INK,
  line,
  live,
  lotusLeaf,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  puddle,
  put,
  rod,
  roundRect,
  scene,
  shine,
  stack,
  steeringWheel,
  stoneLion,
  waitingSeats,
  words,
} from '../../../../kit/index.ts';

/** Sandstone: warm against the rain. */
const STONE = '#E8C793';
/**
 * The scale works from the origin, so a lion of any size stays on the same spot. `ball` tells the
 * pair apart: with it he is the grandfather, without it she is the grandmother.
 */
const lionOf = (ball: boolean, scale: number) => at(stoneLion({ ball, colour: STONE }), 0, 0, { scale });
/** Three hundred years of it. */
const weeping = [-1, 1].map((side) =>
  cel(
    path`M${side * 24},-178Q${side * 24 - 13},-148 ${side * 24},-142Q${side * 24 + 13},-148 ${side * 24},-178z`,
    '#7CD3FF',
    { line: 3.5 },
  ),
);
/**
 * Shared by the closed gate and the two opened leaves, so that they are plainly the same doors.
 */
const LEAF = '#C8342F';
/**
 * Stands on y 0, 300 wide and 290 high. `inside` is painted over the full red board, so it has to
 * stay smaller: the panels used here are 256 by 262, which leaves posts of 22 and a lintel of 28.
 * The name board comes last and lies over both.
 */
const frameOf = (inside: Drawing) =>
  stack(
    cel(roundRect(-150, -290, 300, 290, 4), '#8A2A24'),
    inside,
    at(stack(cel(roundRect(-60, -22, 120, 44, 6), '#2F4F8A'), words('平安', 32, { colour: '#FFE08A' })), 0, -286),
  );
/**
 * A single panel; the dark line down the middle makes two leaves of it. Six columns by four rows
 * give 24 studs, joined into one path so that they need just one fill.
 */
const theGate = frameOf(
  cel(roundRect(-128, -262, 256, 262, 4), LEAF, {
    inside: stack(
      line('M0,-262V0', '#8E1F22', 8),
      fill(
        [-98, -62, -28, 28, 62, 98].flatMap((x) => [-210, -166, -74, -34].map((y) => ellipse(x, y, 9))).join(''),
        '#FFD25A',
      ),
      cel(ellipse(-22, -120, 13), '#FFD25A'),
      cel(ellipse(22, -120, 13), '#FFD25A'),
    ),
  }),
);
/** Behind the gate there is what is before it: a stop, and rain. */
const openGate = frameOf(
  stack(
    cel(roundRect(-128, -262, 256, 262, 4), '#9FB4D4', {
      inside: stack(
        fill('M-130,-60H130V0H-130z', '#7C86B4'),
        fill('M-130,-150h50v90h-50zM-70,-180h44v120h-44zM60,-170h60v110h-60z', '#8CA0C6'),
        line(
          'M-90,-240l-8,40M-40,-200l-8,40M30,-240l-8,40M90,-210l-8,40M-70,-120l-8,40M60,-110l-8,40M0,-150l-8,40',
          '#E6F2FF',
          5,
        ),
        rod('M48,-40V-170', '#C9D3E2', 6),
        cel(roundRect(10, -214, 76, 56, 9), C.blue),
        prop('bus', 38, { x: 48, y: -186, line: 3 }),
      ),
    }),
    [-1, 1].map((side) =>
      cel(path`M${side * 128},-262L${side * 158},-250V10L${side * 128},0z`, LEAF, {
        inside: fill([-200, -150, -70, -30].map((y) => ellipse(side * 143, y, 7)).join(''), '#FFD25A'),
      }),
    ),
  ),
);
/**
 * The plate comes after the pole and hides its upper 24, from -170 to -146. The foot is at the
 * origin, like that of the gate which takes its place as thing 1.
 */
const stopSign = stack(
  rod('M0,0V-170', '#C9D3E2', 7),
  cel(roundRect(-46, -216, 92, 70, 10), C.blue),
  prop('bus', 46, { y: -182, line: 3 }),
);
/**
 * Both states of thing 3: `false` is the leaking shelter, `true` the tiled roof, which also covers
 * the gate in `duty`. The tile lines start 27 apart at the ridge and end 38 apart at the eaves, so
 * they fan out: the first runs from -216 to -304, the ninth stays upright at 0, and the last runs
 * from 216 to 304.
 */
const roof = (tiles: boolean) =>
  tiles
    ? stack(
        cel('M-350,0Q-300,-70 -230,-110H230Q300,-70 350,0Q240,-24 0,-24T-350,0z', '#F0A83A', {
          inside: line(
            Array.from({ length: 17 }, (_, i) => path`M${-216 + i * 27},-110L${-304 + i * 38},-4`).join(''),
            '#C9802A',
            7,
          ),
        }),
        cel(roundRect(-244, -128, 488, 24, 10), '#D98A2E'),
        [-1, 1].map((side) =>
          cel(
            path`M${side * 226},-112q${side * 40},-10 ${side * 34},-44q${side * -30},10 ${side * -50},30z`,
            '#D98A2E',
          ),
        ),
      )
    : stack(
        cel('M-300,-24Q0,-70 300,-24V0Q0,-44 -300,0z', '#7FB8C9', {
          inside: fill([ellipse(-130, -34, 30, 10), ellipse(110, -36, 24, 9)].join(''), '#4F7F92'),
        }),
        [-130, 0, 110].map((x) => at(drop(26), x, 24)),
      );
/** We sit behind the wheel. */
const FRAME = path`M0,0H1000V1750H0z${roundRect(140, 436, 720, 830, 46)}`;
/**
 * `FRAME` holds the whole page and the window in one path, and `evenodd` turns the inner outline
 * into a hole whichever way it is drawn. Without it the window could be filled and the street
 * hidden. The spread keeps whatever else `fill` returns and replaces only its `svg`. The dashboard
 * begins at 1262, 4 above the lower edge of the window, so no gap opens between them.
 */
const cabin = stack(
  { ...fill(FRAME, '#3E4468'), svg: `<path d="${FRAME}" fill="#3E4468" fill-rule="evenodd"/>` },
  line(roundRect(140, 436, 720, 830, 46), INK, 12),
  cel('M60,1262H940V1760H60z', '#565E8A', { inside: line('M60,1290H940', '#6E78A8', 9) }),
  at(steeringWheel(), 500, 1460),
);
/** What the wiper has left on the upper glass: a fifth of its arcs, whose middle is far below. */
const smear = line(
  [0, 1, 2, 3, 4, 5]
    .map((i) => {
      // Radius and both ends in degrees, for six arcs. They lie 33 apart with a stroke of 23, so
      // 10 of clear glass stays between them. The remainders make the ends ragged but the same
      // each time: arc 0 runs from -3.6 to 3.6, arc 1 from -2.9 to 1.2. `from` never exceeds -1.5
      // and `to` never falls below 1.2, so every arc crosses the middle.
      const [r, from, to] = [960 + i * 33, -3.6 + ((i * 5) % 4) * 0.7, 3.6 - ((i * 3) % 4) * 0.8];
      // Turns are counted from straight up, positive to the right, hence sine for x and minus
      // cosine for y. With radius 960, a turn of -3.6 gives about -60 and -958.
      const end = (turn: number) => {
        // `Math.sin` and `Math.cos` want radians.
        const a = (turn * Math.PI) / 180;
        return path`${r * Math.sin(a)},${-r * Math.cos(a)}`;
      };
      // The flags `0 1` choose the short way round, clockwise. That fits because `from` is always
      // the smaller turn and the span is 7.2 degrees at most; the other sweep would bend the arc
      // downwards.
      return path`M${end(from)}A${r},${r} 0 0 1 ${end(to)}`;
    })
    .join(''),
  '#E4EEFB',
  23,
  { opacity: 0.26 },
);
/** The driver sees it all from behind, and in the end he sees it. */
const mirror = (mood: PersonOptions['mood']) => {
  // One outline used twice: first as the glass with the driver in it, then as the dark rim on top,
  // which tidies the edge where his head meets it. The white glints come last and lie over his
  // face.
  const glass = roundRect(-104, -40, 208, 80, 26);
  const driver = head({ hair: 'receding', mood, wears: [['cap', '#2F4F8A']] });
  return stack(
    rod('M0,-40V-66', '#4A4763', 11),
    cel(glass, '#C9DDF2', { inside: at(driver, 0, -6, { scale: 0.92 }) }),
    line(glass, '#4A4763', 10),
    line('M-84,14L-60,-22M-66,22L-46,-8', '#FFFFFF', 6, { opacity: 0.8 }),
  );
};
/** They could walk round it. */
const QUEUE: readonly PersonOptions[] = [
  {
    hair: 'crew',
    outfit: 'shirt',
    colour: C.teal,
    mood: 'doubt',
    armsDo: ['hips', 'up'],
    holds: [undefined, prop('umbrella', 150, { y: -60 })],
  },
  { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', mood: 'happy', pose: 'hold' },
  { hair: 'spiky', outfit: 'hoodie', colour: C.orange, mood: 'sleep', pose: 'crossed' },
];
/**
 * Drawn upright with the hub at the origin, so turning it about that point swings it like a real
 * wiper. Each `wipe` in `index.ts` swings to 70 degrees, hides a smear and swings back to 0.
 */
const wiper = stack(
  rod('M0,0L-16,-250', '#8E9BBE', 7),
  line('M-22,-120L-12,-350', INK, 13),
  cel(ellipse(0, 0, 17), '#6E6A8C'),
);
/**
 * The origin lies at the lower edge, so the cap is put on a head by giving the height of the brow.
 * The brim has to follow the crown, whose lower outline it covers.
 */
const cap = stack(
  cel('M-62,0C-66,-50 66,-50 62,0Q0,16 -62,0z', '#2F4F8A'),
  cel(path`M-56,-2Q0,22 56,-2Q50,24 0,26Q-50,24 -56,-2z`, '#1F2F5A'),
  cel(ellipse(0, -20, 12), '#FFD25A', { line: 4 }),
);
/** Punched by hand, so to speak. */
const ticket = stack(
  cel('M-48,-27H56V27H-48Q-26,20 -38,9Q-20,2 -34,-6Q-22,-16 -48,-27z', '#FFF6C4'),
  at(words('车票', 31), 14, 0),
);

/**
 * Both states of thing 4 stand on y 0 and have a body up to -140, so the change does not make it
 * jump. The board on legs comes first; its legs reach 4 behind the board, which hides their ends.
 */
const screen = (isWall: boolean) =>
  isWall
    ? stack(
        cel(roundRect(-66, -140, 132, 140, 4), '#F3EEF0'),
        cel(polygon([-82, -138], [-60, -172], [60, -172], [82, -138]), '#5F6F8A'),
        cel(roundRect(-46, -118, 92, 92, 4), '#D8303F'),
        at(words('福', 60, { colour: '#FFE08A' }), 0, -72),
      )
    : stack(
        line('M-40,0V-40M40,0V-40', INK, 12),
        cel(roundRect(-60, -140, 120, 104, 5), '#FFFFFF'),
        fill(roundRect(-50, -130, 100, 84, 3), '#FFB0C6'),
        prop('bubble-tea', 64, { y: -88, line: 3 }),
      );
/**
 * The bars come after the posts and run across them. They end at 88 on either side, just within
 * the outer posts, whose edges are at 89.
 */
const rails = stack(
  [-80, -28, 28, 80].map((x) =>
    stack(cel(roundRect(x - 9, -74, 18, 74, 4), '#FFFFFF'), cel(ellipse(x, -80, 11), '#FFFFFF')),
  ),
  cel(roundRect(-88, -58, 176, 12, 4), '#F3F0FA'),
  cel(roundRect(-88, -30, 176, 12, 4), '#F3F0FA'),
);
/**
 * The ribbon's control point is at 40, so its lowest point is half of that, 20, and the ball
 * centred at 24 sits over it. The tails begin at 44, inside the ball, whose lower edge is at 50,
 * so they do not come loose.
 */
const sash = stack(
  line('M-60,0Q0,40 60,0', '#B81F30', 13),
  cel(ellipse(0, 24, 26), '#E0303F', { inside: line('M-14,24h28M0,10v28M-10,14l20,20M10,14l-20,20', '#A81F30', 4) }),
  cel(polygon([-12, 44], [-2, 44], [-10, 84], [-24, 80]), '#E0303F'),
  cel(polygon([2, 44], [12, 44], [24, 80], [10, 84]), '#E0303F'),
);
/**
 * The upper board begins at -54 and ends at -38, overlapping the body by 6, and juts out 8 at each
 * end. It lies flat on y 0, where the seats stood before.
 */
const threshold = stack(
  cel(roundRect(-146, -44, 292, 44, 4), '#A8342E'),
  cel(roundRect(-154, -54, 308, 16, 4), '#C8442F'),
);

/**
 * Ties the drawings to their names. In `lights`, seven shrinking ellipses at 0.11 add up to about
 * 0.56 in the middle and fade outwards. The rain in `duty` is scattered by remainders, so it falls
 * alike each time: streak 4 starts at x 130 + 844 % 760 = 214. `queue` is reversed so that the
 * nearest person is painted last, over the smaller ones behind. `tears` has the scale of the lion
 * in `nai`, 1.06, which keeps the drops under her eyes, and stays separate because run 1 hides it.
 * `changing` pairs before and after for things 1 to 10.
 */
export default pictures('f24306', {
  bg: scene(place('busStop', { size: 'full', time: 'day', weather: 'rain', things: 'none' })),
  props: rod('M-222,-190V110M222,-190V110M296,-190V76', '#8E9BBE', 8),
  lights: stack(
    [-206, 206].map((x) =>
      Array.from({ length: 7 }, (_, i) =>
        fill(ellipse(x, 90, 200 - i * 14, 230 - i * 16), '#FFE9A8', { opacity: 0.11 }),
      ),
    ),
  ),
  cabin,
  smear,
  mirror: mirror('doubt'),
  blade: wiper,
  route: stack(cel(roundRect(-70, -30, 140, 60, 10), '#2B2D4A'), at(words('9路', 42, { colour: '#FFB04A' }), 0, 1)),
  /** A gate without a wall, and everybody queues for it. */
  duty: scene(
    place('busStop', { size: 'full', time: 'evening', things: 'none' }),
    put(shine(420, '#FFC46A', 0.7), 600, 800),
    put(openGate, 600, 1090, { scale: 1.4 }),
    put(roof(true), 600, 664),
    put(prop('red-paper-lantern', 110), 362, 734),
    put(prop('red-paper-lantern', 110), 838, 734),
    put(
      line(
        Array.from({ length: 46 }, (_, i) => path`M${130 + ((i * 211) % 760)},${230 + ((i * 137) % 1090)}l-8,40`).join(
          '',
        ),
        '#FFFFFF',
        5,
        { opacity: 0.7 },
      ),
      0,
      0,
    ),
  ),
  inspector: creature(
    '石狮子奶奶',
    stack(
      lionOf(false, 1),
      at(cap, 0, -214, { scale: 0.94 }),
      cel('M-24,-146Q0,-134 24,-146L20,-122Q0,-112 -20,-122z', '#4A2438', { line: 4 }),
      at(ticket, 40, -124, { turn: 6, scale: 0.7 }),
      cel('M-16,-143h12l-6,13zM4,-143h12l-6,13z', '#FFFFFF', { line: 3 }),
    ),
  ),
  first: guest('乘客甲', {
    sex: 'f',
    hair: 'bob',
    outfit: 'raincoat',
    colour: C.yellow,
    mood: 'angry',
    look: -1,
    armsDo: [{ to: [-122, 256] }, { to: [-106, 234] }],
  }),
  queue: stack(
    QUEUE.map((who, i) =>
      at(stack(person({ ...who, shadow: false, look: -1 })), 0 + i * 92, -i * 34, { scale: 0.74 - i * 0.06 }),
    ).reverse(),
  ),
  token: stack(
    cel('M0,22C-40,-2 -32,-26 -14,-24Q-4,-22 0,-12Q4,-22 14,-24C32,-26 40,-2 0,22z', '#FF5C6A', { line: 4 }),
    at(words('捐', 17, { colour: '#FFFFFF' }), 0, -3),
  ),
  banner: card.plain(
    card.ground('floor', '#6F8FA8'),
    [stopSign, 152, 236, { scale: 0.94 }],
    [lionOf(true, 0.82), 70, 216],
    [lionOf(false, 0.82), 234, 216],
    [prop('watch', 52, { turn: 12 }), 88, 148],
    [drop(24), 40, 34],
    [drop(20), 118, 26],
    [drop(24), 262, 22],
  ),
  tears: at(stack(weeping), 0, 0, { scale: 1.06 }),
  nai: creature('石狮子奶奶', stack(lionOf(false, 1.06), prop('hibiscus', 46, { x: -44, y: -226, line: 3 }))),
  fang: live('landlady', {
    wears: [['rainHood', '#FFCB3D']],
    outfit: 'raincoat',
    pose: 'hold',
    mood: 'happy',
    holds: [undefined, prop('money-pouch', 80)],
  }),
  ...changing({
    1: [stopSign, theGate],
    2: [
      stack(
        cel(roundRect(-32, -74, 64, 74, 5), '#8F9AAE', { inside: line('M-14,-74V0M8,-74V0', '#6F7A90', 5) }),
        prop('closed-umbrella', 84, { x: 4, y: -86 }),
      ),
      stack(
        prop('lotus', 84, { y: -92 }),
        at(lotusLeaf({ width: 70 }), 46, -76),
        cel('M-56,-66H56Q64,-10 34,0H-34Q-64,-10 -56,-66z', '#5F8FB8', { inside: line('M-56,-48H56', '#FFFFFF', 6) }),
      ),
    ],
    3: [roof(false), roof(true)],
    4: [screen(false), screen(true)],
    5: [
      bin({ width: 74 }),
      stack(
        cel(ellipse(0, -56, 54), '#B4B8CE'),
        line(ellipse(0, -56, 38), '#8E94B0', 6),
        dyed(prop('dragon', 50, { y: -56, line: 2 }), '#C9CEE4'),
        cel(roundRect(-60, -14, 120, 18, 4), '#9AA1BE'),
      ),
    ],
    6: [
      stack(
        prop('construction', 90),
        prop('ph:traffic-cone', 66, { x: 62, y: 10, tint: '#FF8A2E', second: '#FFFFFF' }),
      ),
      rails,
    ],
    7: [
      stack(puddle(170, '#A8815A'), prop('footprints', 44, { line: 0 })),
      stack(
        [0, 1, 2].flatMap((i) =>
          [0, 1].map((tier) =>
            cel(
              polygon(
                [-104 + i * 70 - tier * 8, -26 + tier * 24],
                [-40 + i * 70 - tier * 8, -26 + tier * 24],
                [-44 + i * 70 - tier * 8, -4 + tier * 24],
                [-112 + i * 70 - tier * 8, -4 + tier * 24],
              ),
              tier ? '#9FB0C4' : '#8FA2B8',
              { line: 3 },
            ),
          ),
        ),
      ),
    ],
    8: [
      creature(
        '石狮子爷爷',
        stack(
          lionOf(true, 1.06),
          at(
            stack(
              cel('M-40,-20Q0,10 40,-20L34,34Q0,50 -30,30z', '#FFFFFF', {
                inside: line('M-20,0l30,20M10,-6l-16,30', '#D8DCE8', 4),
              }),
              line('M-40,-20l-14,-14M40,-20l14,-14', INK, 5),
            ),
            0,
            -104,
          ),
        ),
      ),
      creature('石狮子爷爷', stack(lionOf(true, 1.06), at(sash, 0, -116))),
    ],
    9: [at(waitingSeats({ count: 2 }), 0, 0, { scale: 0.84 }), threshold],
    10: [
      stack(
        cel(roundRect(-26, -64, 52, 128, 14), '#4A4763'),
        [-40, 0, 40].map((y) => cel(ellipse(0, y, 15), '#6F6A84', { line: 3 })),
        line('M14,-54l-18,20l16,8', '#C9D3E2', 4),
      ),
      stack(
        line('M-250,-90V-40M250,-90V-40', INK, 5),
        [-250, 250].map((x) => prop('red-paper-lantern', 116, { x })),
      ),
    ],
  }),
});
