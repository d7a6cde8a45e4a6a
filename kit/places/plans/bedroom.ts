/** The bedroom: whole, its bed and its wardrobe from near, a child's, and one fit for a princess. */

import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  mix,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WALL,
  WOOD,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** A bedroom with a wardrobe: the classic place to hide somebody. */
const bedroom: Plan = {
  wall: WALL.lilac,
  pattern: 'dots',
  floor: '#E3B48A',
  accent: C.purple,
  // This must run while the place's setting is in force, because lampsBurn reads it to light the
  // lamp. The glow is listed apart at the lamp's x of 530, so moving the lamp does not take it
  // along. Lamp and clock have their feet at -54, the top of a bedside cabinet 104 high that
  // stands at 50; a change of its height must change them too. The wardrobe knows only two states:
  // 'ajar' opens it as fully as 'open'.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: { window: at(F.window({ width: 176, height: 176, curtain: accent }), 520, -300) },
    furniture: {
      wardrobe: at(
        F.wardrobe({ width: 210, height: 372, colour: '#8E9BD0', open: leaf('wardrobe') !== 'shut' }),
        866,
        44,
      ),
      bed: at(F.bed({ width: 430, colour: '#FF9A8B' }), 262, 74),
      bedside: at(F.cabinet({ width: 104, height: 104, rows: 2, colour: WOOD.cabinet }), 546, 50),
      lamp: at(F.tableLamp({ on: lampsBurn() }), 530, -54),
      rug: at(F.rug({ width: 520, height: 112, colour: '#FFB9CC' }), 490, 178),
    },
    things: {
      wedding: at(
        F.picture('couple-with-heart', { width: 120, height: 100, frame: '#FFD27A', paper: '#FFE3EA' }),
        214,
        -316,
      ),
      mirror: at(F.mirror({ width: 92, height: 124 }), 694, -296),
      clock: onTop('alarm-clock', 44, 576, -54),
      bear: onTop('teddy-bear', 72, 128, -86),
      phone: onTop('mobile-phone', 40, 330, -88, { turn: 62 }),
      suitcase: onTop('luggage', 86, 822, -342),
      hat: onTop('top-hat', 64, 912, -342),
      dress: hung('dress', 92, 742, -150),
      shoes: onFloor('high-heeled-shoe', 62, 690, 92),
      trainer: onFloor('running-shoe', 58, 156, 116, { flip: true }),
      sock: onFloor('socks', 52, 404, 132, { turn: 70 }),
      feet: onTop('mans-shoe', 56, 306, 62, { flip: true }),
      cat: onFloor('cat', 92, 172, 200),
      yarn: onFloor('yarn', 54, 270, 214),
      lipstick: onFloor('lipstick', 50, 768, 142, { turn: 80 }),
      basket: onFloor('basket', 92, 930, 146),
      shirt: onTop('t-shirt', 70, 928, 92, { turn: 12 }),
      letter: onFloor('love-letter', 58, 610, 236, { turn: -10 }),
      plant: onFloor('potted-plant', 116, 56, 216),
      moon: at(
        F.picture('crescent-moon', { width: 84, height: 92, frame: '#8E9BD0', paper: '#6C5FB8', turn: -5 }),
        70,
        -300,
      ),
      ball: onFloor('yo-yo', 48, 844, 236),
    },
    lights: [at(glow(130), 530, -120)],
  }),
};

/** The head of the bed from its foot: `count` pillows, and a 'cover' before everybody. Heads lie right with feet at y 840. */
const bed: Plan = {
  wall: WALL.lilac,
  pattern: 'dots',
  floor: '#E3B48A',
  accent: '#7C9CE8',
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, count = 2 }) => {
    // The pillows share the 800 from x 100 to 900. Two get 400 each, with their middles at 300 and
    // 700; four get 200 each, from 200 to 800. With a count of 0 no pillow is made, and the step
    // is never used.
    const step = 800 / count;
    // The outline is built around the pillow's own middle and keeps its corners 22 inside its
    // share: with a step of 400 they lie at -178 and 178. The step must stay above 44, or the
    // corners cross, so this shape holds up to a count of 18.
    const pillow = (i: number) =>
      at(
        cel(
          path`M${-step / 2 + 22},-62Q0,-86 ${step / 2 - 22},-62Q${step / 2 - 4},0 ${step / 2 - 22},66Q0,84 ${-step / 2 + 22},66Q${-step / 2 + 4},0 ${-step / 2 + 22},-62z`,
          '#FFFDF8',
          {
            shade: '#D9D3EC',
            inside: line(path`M${-step * 0.2},30q${step * 0.2},-16 ${step * 0.4},0`, '#E3DDF0', 6),
          },
        ),
        100 + (i + 0.5) * step,
        -12,
      );
    // Multiples and remainders scatter the dots the same way on every drawing, between x 90 and
    // 949 and y 160 and 289. Dot 1 lies at 353, 231 and dot 2 at 616, 172.
    const dots = Array.from({ length: 16 }, (_, i) => ellipse(90 + ((i * 263) % 860), 160 + ((i * 71) % 130), 11)).join(
      '',
    );
    // Board and sheet are in the back, pillows in the furniture, and the cover in front, so a
    // sleeper comes between pillow and cover. The pillows are named from 1: with a count of 2,
    // `without: ['pillow3']` throws. The cover overshoots the frame by 10 on either side and 20
    // below, so that its outline shows only along the upper edge. Feet and toys in near come after
    // it and lie on top.
    return {
      back: [
        wall(frame, colour, pattern),
        floor(frame, boards),
        cel(
          path`M60,${frame.down}V-170Q60,-230 120,-230Q500,-290 880,-230Q940,-230 940,-170V${frame.down}z`,
          WOOD.rail,
          {
            inside: line('M110,200V-166Q500,-250 890,-166V200', shade(WOOD.rail, 0.26), 7),
          },
        ),
        fill(path`M76,-40H924V${frame.down}H76z`, '#FFF9EE'),
      ],
      furniture: Object.fromEntries(Array.from({ length: count }, (_, i) => [`pillow${i + 1}`, pillow(i)])),
      things: {
        clock: hung('alarm-clock', 62, 966, -90),
        lamp: at(F.picture('crescent-moon', { width: 110, height: 96, frame: '#8E9BD0', paper: '#6C5FB8' }), 500, -380),
        bear: onTop('teddy-bear', 74, 500, 40),
        moth: hung('butterfly', 48, 690, -340),
        feather: hung('feather', 44, 330, -130),
        mosquito: hung('mosquito', 50, 300, -350),
        cat: onTop('cat', 84, 820, -240),
        sheep: hung('ewe', 70, 170, -400),
        sheepFar: hung('ewe', 56, 270, -440),
        phone: hung('mobile-phone', 42, 640, 70, { turn: 60 }),
        sock: hung('socks', 48, 150, 80),
        book: hung('open-book', 60, 380, 76, { turn: -10 }),
        earplug: hung('headphone', 54, 40, -90),
        glass: hung('glass-of-milk', 48, 30, 20),
        spider: hung('spider', 46, 880, -400),
        dream: hung('thought-balloon', 90, 780, -380),
        biscuit: hung('cookie', 42, 560, 86),
        mouse: onTop('mouse', 48, 220, -214),
      },
      front: {
        cover: stack(
          cel(path`M-10,104Q250,66 500,96T1010,100V${frame.down + 20}H-10z`, accent, {
            shift: [0, -10],
            inside: stack(
              fill(dots, '#FFFFFF', { opacity: 0.35 }),
              fill('M-10,90Q250,56 500,84T1010,86V140Q750,120 500,138T-10,146z', light(accent, 0.62)),
            ),
          }),
          line('M-6,148Q250,112 500,140T1006,142', shade(accent, 0.3), 5),
        ),
      },
      near: {
        foot: onTop('foot', 60, 610, 236),
        footRight: onTop('foot', 60, 690, 240, { flip: true }),
        ball: onTop('yarn', 50, 300, 232),
        letter: hung('love-letter', 50, 440, 200, { turn: -8 }),
        remote: hung('video-game', 58, 860, 210, { turn: 10 }),
        banana: hung('banana', 48, 120, 214),
      },
      lights: [at(glow(330, '#FFD9A0'), 500, -180)],
    };
  },
};

/** A wardrobe that fills the room; its 'doors' are shut, `ajar` by a hand's breadth, or open, before whoever stands among the coats. */
const wardrobe: Plan = {
  wall: WALL.lilac,
  pattern: 'dots',
  floor: '#E3B48A',
  accent: '#8E9BD0',
  // The cupboard is made in two halves: the hollow and its coats are furniture, the doors are
  // front. Whoever is added to the scene without being put behind something thus stands before the
  // coats and behind the doors.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => {
    // The box is 620 wide and 610 high, with its middle at x 500. Only the cupboard and its doors
    // follow all four numbers; the coats' x and the things on the roof, at y -462, are written out
    // and have to be changed along with them.
    const [top, foot, left, right] = [-460, 150, 190, 810];
    // Distance of each door's free edge from the middle, so the opening is twice as wide: 'ajar'
    // leaves 92, from 454 to 546, and 'open' 540, from 230 to 770. Without an option the doors
    // stand ajar.
    const gap = { shut: 0, ajar: 46, open: 270 }[leaf('doors', 'ajar')];
    const door = (side: 1 | -1) => {
      // a is the free edge and b the hinged one, 14 inside the cupboard's side. The right door
      // runs from 500 to 796 when shut, from 546 when ajar and from 770 when open.
      const [a, b] = [500 + side * gap, side < 0 ? left + 14 : right - 14];
      // The free edge grows by this much above and below, which makes the door seem to swing
      // toward the viewer: 0 when shut, 18.4 when ajar, and at most 22 when open.
      const slant = gap ? Math.min(22, gap * 0.4) : 0;
      // An open door is only 26 wide. Panels take 52 less than the door and would get a negative
      // width, so they are drawn only above 90.
      const width = Math.abs(b - a);
      // Panels start 26 from the door's left edge, which is b on the left door but a on the right
      // one. Ajar, the right door's panels go from 572 to 770, again 26 short of the hinge.
      const inner = side < 0 ? b + 26 : a + 26;
      return stack(
        cel(path`M${a},${top + 34 - slant}L${b},${top + 34}V${foot - 24}L${a},${foot - 24 + slant}z`, accent, {
          shift: [-6, -4],
        }),
        width > 90 &&
          line(
            roundRect(inner, top + 66, width - 52, 250, 12) + roundRect(inner, top + 344, width - 52, 190, 12),
            shade(accent, 0.32),
            5,
          ),
        cel(ellipse(a + side * 24, -120, 11), '#FFD95E'),
      );
    };
    // Seven coats from x 246 to 750. Each is 84 wide below the shoulders, the same as the step, so
    // they touch without a gap and fill the hollow from 204 to 792. Another colour in the list
    // would hang outside the cupboard.
    const coats = [C.red, '#5B7FD0', '#7CCB8E', '#E9E2F5', C.purple, C.yellow, '#8E5A4A'].map((tint, i) => {
      const x = 246 + i * 84;
      // Uneven but repeatable lengths from 210 up to less than 300: the first three are 210, 263
      // and 226.
      const length = 210 + ((i * 53) % 90);
      // The hanger starts at the height of the rail, top + 66, and ends 2 below the coat's upper
      // edge, which is painted over it, so no gap shows.
      return stack(
        line(path`M${x},${top + 66}v24`, INK, 5),
        cel(path`M${x - 10},${top + 88}h20l32,24v${length}h-84v${-length}z`, tint, {
          inside: line(path`M${x},${top + 110}v${length}`, shade(tint, 0.3), 5),
        }),
      );
    });
    // The hollow has to come before the coats, or it would paint over them. The eyes at x 500 are
    // in the middle of the gap and can be seen when the doors are ajar; shut doors cover them.
    return {
      back: [wall(frame, colour, pattern), floor(frame, boards)],
      furniture: {
        hollow: stack(
          cel(roundRect(left, top, right - left, foot - top, 16), accent),
          cel(roundRect(left + 18, top + 34, right - left - 36, foot - top - 60, 8), mix(accent, '#2B2357', 0.62), {
            line: 4,
            shift: [0, 20],
          }),
          rod(path`M${left + 20},${top + 66}H${right - 20}`, '#C9D3E2', 8),
        ),
        coats: stack(coats),
      },
      things: {
        shoes: onTop('high-heeled-shoe', 62, 300, 120),
        boot: onTop('womans-boot', 74, 700, 120),
        box: at(F.carton({ width: 120, height: 70 }), 620, 122),
        eyes: hung('eyes', 62, 500, -110),
        suitcase: onTop('luggage', 92, 320, -462),
        hat: onTop('top-hat', 70, 640, -462),
        cat: onTop('cat', 80, 740, -462),
        umbrella: onFloor('closed-umbrella', 130, 90, 120, { turn: 10 }),
        mirror: at(F.tallMirror({ height: 300 }), 912, 110),
        slippers: onFloor('thong-sandal', 58, 350, 214),
        sock: onFloor('socks', 52, 560, 222),
        dress: hung('dress', 100, 96, -220),
        bear: onFloor('teddy-bear', 80, 110, 216),
        phone: onFloor('mobile-phone', 44, 460, 236, { turn: 70 }),
        tie: hung('necktie', 62, 900, -330),
        letter: onFloor('love-letter', 54, 660, 230, { turn: -8 }),
        rose: onFloor('rose', 54, 760, 236, { turn: 80 }),
        moth: hung('butterfly', 50, 130, -380),
        key: onFloor('key', 44, 250, 236),
        mothball: onFloor('pill', 42, 840, 220),
        vacuum: onFloor('broom', 150, 160, 90, { turn: 8 }),
        ring: onFloor('ring', 40, 920, 236),
      },
      front: { doors: stack(door(-1), door(1)) },
      lights: [at(glow(250), 500, -400)],
    };
  },
};

/** A child's room: a low bed, a tent of sheets that opens ('tent'), a town on the rug. */
const child: Plan = {
  wall: '#CFE6F7',
  pattern: 'dots',
  floor: '#E9C08F',
  accent: '#FF9F6B',
  // The tent is shut by default, and 'ajar' counts as open because sheetTent takes only a yes or
  // no. The six goods match the three columns and two rows of the shelf. The lamp's glow shares
  // the tent's x of 812 but is not bound to it, so a moved tent leaves its light behind.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: { window: at(F.window({ width: 176, height: 170, curtain: accent }), 470, -300) },
    furniture: {
      bed: at(F.bed({ width: 340, colour: '#8FCFA0' }), 196, 70),
      shelf: at(
        F.pigeonholes({
          columns: 3,
          rows: 2,
          cell: [80, 76],
          colour: '#F0B25C',
          goods: ['teddy-bear', 'robot', 'drum', 'locomotive', 'unicorn', 'yo-yo'].map((name) => on(name, 52)),
        }),
        500,
        36,
      ),
      tent: at(sheetTent(accent, leaf('tent') !== 'shut'), 812, 90),
      rug: at(townRug(), 480, 186),
    },
    things: {
      planets: at(F.bunting(380, 30), 470, -466),
      rocket: at(F.picture('rocket', { width: 92, height: 96, frame: C.purple, turn: -5 }), 190, -330),
      height: at(F.poster('我 98 厘米', { width: 130, height: 42, colour: C.teal }), 680, -330),
      moon: hung('crescent-moon', 70, 860, -400),
      star: hung('star', 40, 780, -430),
      cat: onTop('cat', 70, 430, -128),
      globe: onTop('globe-showing-americas', 60, 560, -128),
      bear: onTop('bear', 70, 290, -30),
      monster: onFloor('alien-monster', 56, 120, 60),
      car: onFloor('automobile', 66, 400, 190),
      police: onFloor('oncoming-police-car', 50, 540, 196),
      ball: onFloor('basketball', 56, 660, 150),
      trex: onFloor('t-rex', 96, 80, 206),
      crayons: onFloor('crayon', 44, 300, 236, { turn: 30 }),
      crown: onFloor('crown', 46, 220, 150),
      duck: onFloor('duck', 50, 640, 236),
      kite: onFloor('kite', 70, 940, 236),
      sock: onFloor('socks', 44, 160, 246),
      sandwich: onFloor('sandwich', 42, 730, 226),
      skates: onFloor('roller-skate', 52, 360, 130),
      horse: onFloor('carousel-horse', 96, 944, 100),
      snail: onFloor('snail', 42, 820, 246),
      flag: hung('triangular-flag', 60, 812, -220),
    },
    lights: [at(glow(200), 812, -60)],
  }),
};

/** Two chairs, a broom and a sheet: a tent. */
function sheetTent(colour: string, open: boolean): Drawing {
  // All measures start from the middle of the tent's foot, so at() can stand it anywhere. The
  // poles are painted first and rise to -220, over the sheet's top at -206, so only their tips
  // show above it. An open tent gets a dark entrance over the sheet, a shut one a dashed seam from
  // the same height.
  const stripes = fill('M-100,-96L-126,10H-90L-74,-150zM40,-180L70,10H108L74,-130z', light(colour, 0.5));
  return stack(
    line('M-6,-220L-20,0M6,-220L20,0', INK, 16),
    cel('M0,-206Q70,-110 136,4Q70,18 0,6T-136,4Q-70,-110 0,-206z', colour, { inside: stripes }),
    open
      ? cel('M0,-150Q34,-80 56,6H-56Q-34,-80 0,-150z', '#4A3A78', { line: 4, shift: [0, 12] })
      : line('M0,-150V6', shade(colour, 0.4), 6, { dash: '3 12' }),
  );
}

/** A rug with roads for small cars. */
function townRug(): Drawing {
  // One path is drawn twice, 24 wide in grey and then 3 wide in dashed white, which keeps the
  // markings in the middle of the road when its course is changed. The origin is the rug's middle,
  // unlike things that stand on their foot.
  const roads = 'M-230,10Q-120,-40 0,0T230,-10M-60,-50Q-40,20 -90,56M110,-50Q90,0 130,50';
  return stack(
    cel('M-240,-56H240L280,56H-280z', '#9ADB7A', {
      line: 4,
      shift: [0, -5],
      inside: stack(line(roads, '#8A86A8', 24), line(roads, '#FFFFFF', 3, { dash: '12 12' })),
    }),
  );
}

/** A bed with four posts and 'curtains' (open unless `shut`), fit for a princess or a pea. */
const fourPoster: Plan = {
  wall: '#E3D0F0',
  pattern: 'diamond',
  floor: '#C98F7A',
  accent: '#C9568A',
  // The curtains get the leaf's state as it is, so 'ajar' stays a state of its own here instead of
  // being turned into open or shut.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => {
    // A post is centred on x and ends at y 110. Its gilded cap overlaps the upper 10 of the post
    // and is painted last, so it hides the joint.
    const post = (x: number) =>
      stack(
        cel(roundRect(x - 13, -346, 26, 456, 9), WOOD.rail),
        cel(roundRect(x - 20, -356, 40, 20, 8), '#FFD95E', { line: 4 }),
      );
    // Bed and cover are two pieces with the same foot and width, so somebody put behind 'cover'
    // lies between them; move both or neither. Posts at 256 and 744 stand just outside the bed,
    // which is 440 wide, and the curtains, 490 wide and painted after them, reach from 255 to 745
    // and cover the inner half of each.
    return {
      back: [wall(frame, colour, pattern), floor(frame, boards)],
      fixed: { window: at(F.window({ width: 130, height: 190, curtain: '#FFD27A' }), 120, -290) },
      furniture: {
        chest: onFloor('treasure-chest', 110, 130, 64),
        mirror: at(F.tallMirror({ height: 310 }), 900, 60),
        bed: at(F.doubleBed({ width: 440 }), 500, 116),
        cover: at(F.bedCover({ width: 440, colour: accent }), 500, 116),
        posts: stack(post(256), post(744)),
        curtains: at(
          F.stageCurtain({ width: 490, height: 390, colour: accent, leaf: leaf('curtains', 'open') }),
          500,
          96,
        ),
      },
      things: {
        crown: onTop('crown', 58, 500, -318),
        frog: onTop('frog', 54, 590, -66),
        pea: hung('pea-pod', 46, 420, 90),
        cat: onTop('cat', 74, 130, -30),
        portrait: at(F.picture('princess', { width: 100, height: 110, frame: '#FFCB3D' }), 890, -350),
        candle: onTop('candle', 56, 812, 20),
        slippers: onFloor('ballet-shoes', 52, 300, 156),
        rose: onFloor('rose', 52, 400, 168, { turn: 80 }),
        apple: onFloor('red-apple', 42, 620, 166),
        ring: onFloor('ring', 38, 690, 176),
        letter: onFloor('love-letter', 48, 560, 206, { turn: -8 }),
        harp: onFloor('violin', 100, 220, 196, { turn: 12 }),
        dragon: onFloor('dragon-face', 66, 70, 190),
        sword: onFloor('dagger', 70, 780, 190, { turn: 160 }),
        unicorn: onFloor('unicorn', 70, 944, 190),
        mouse: onFloor('mouse', 42, 470, 236),
        shoe: onFloor('high-heeled-shoe', 50, 850, 236),
        pumpkin: onFloor('jack-o-lantern', 62, 150, 244),
        book: onFloor('open-book', 54, 330, 240),
        cherry: onFloor('cherries', 40, 640, 240),
      },
      lights: [at(glow(300, '#FFC8A0'), 500, -220)],
    };
  },
};

/**
 * The keys with a dot need their quotes and are full names for place: `place('bedroom.bed')` finds
 * the near view, while 'bed' alone is only a piece's name in some of these rooms.
 */
export default {
  bedroom,
  'bedroom.bed': bed,
  'bedroom.wardrobe': wardrobe,
  'bedroom.child': child,
  'bedroom.fourPoster': fourPoster,
};
