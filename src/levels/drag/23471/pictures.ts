/** The company's dragon boat, seen from a bridge: fifteen who beat something, and one paddle. */
import {
  at,
  basin,
  bin,
  bust,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  INK,
  LOOKS,
  line,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  portrait,
  priceTag,
  prop,
  rod,
  roundRect,
  stack,
  washboard,
} from '../../../../kit/index.ts';
import { BOW, SEATS } from './seats.ts';

/**
 * Seen from above with y growing downwards: the stern is at -372, the blunt bow at 262. It is used
 * twice, as a wide white stroke for the foam and as the red hull itself.
 */
const HULL =
  'M0,-372C150,-372 290,-250 300,-60C310,90 250,190 90,262H-90C-250,190 -310,90 -300,-60C-290,-250 -150,-372 0,-372z';
/**
 * The same outline drawn in by 22 at stern, sides and bow, which leaves the red rim. If HULL
 * changes shape, this has to follow, or the rim becomes uneven.
 */
const DECK =
  'M0,-350C136,-350 268,-240 278,-60C288,80 230,176 80,240H-80C-230,176 -288,80 -278,-60C-268,-240 -136,-350 0,-350z';
/**
 * Upper edges of the four benches, 92 apart. The seats come from seats.ts, so moving a bench does
 * not move anybody.
 */
const THWARTS = [-128, -36, 56, 148];

/** The dragon's head from the front, as it looks up at whoever stands on the bridge. */
const dragon = (isDizzy = false): Drawing => {
  // Awake, the pupil sits 4 above the middle of the eye, which makes it look up. Dizzy, a spiral
  // takes its place.
  const eye = (x: number) =>
    stack(
      cel(ellipse(x, -40, 30, 32), '#FFFFFF', { line: 5 }),
      isDizzy
        ? line(path`M${x},-40q8,-8 12,2t-12,12t-18,-12t16,-20t26,14`, INK, 5)
        : stack(fill(ellipse(x, -44, 14, 17), INK), fill(ellipse(x + 5, -50, 5, 6), '#FFFFFF')),
    );
  // Mane and horns come first, so the face covers their roots. Pairs are mirrored through s, -1
  // for the left and 1 for the right: one horn ends at -100, the other at 100. The whiskers point
  // up to -6 as a rule and droop to 80 when it is dizzy.
  return stack(
    // Mane, horns, whiskers
    cel(
      'M-130,-10L-168,-44L-128,-54L-150,-96L-100,-84L-92,-122L-48,-96L0,-128L48,-96L92,-122L100,-84L150,-96L128,-54L168,-44L130,-10z',
      '#F2A93B',
    ),
    [-1, 1].map((s) =>
      rod(path`M${s * 58},-84Q${s * 66},-132 ${s * 100},-142M${s * 74},-118L${s * 58},-146`, '#FFE9B0', 13),
    ),
    cel('M-104,-20C-110,-110 110,-110 104,-20C140,10 128,74 60,84H-60C-128,74 -140,10 -104,-20z', '#3FAE6A', {
      inside: stack(
        fill('M-130,34Q0,4 130,34V100H-130z', '#FFE3A8'),
        [-26, 0, 26].map((x) => line(path`M${x - 10},-84q10,12 20,0`, '#2C8A50', 5)),
      ),
    }),
    eye(-44),
    eye(44),
    isDizzy ? line('M-84,-84L-30,-78M84,-84L30,-78', INK, 8) : line('M-82,-72L-24,-86M82,-72L24,-86', INK, 9),
    [-1, 1].map((s) =>
      cel(ellipse(s * 30, 20, 22, 16), '#2F9A5A', { line: 4.5, inside: fill(ellipse(s * 30, 24, 9, 7), INK) }),
    ),
    isDizzy
      ? stack(
          cel('M-44,54Q-20,40 0,54T44,54L30,72H-30z', '#B02F3E', { line: 5 }),
          cel('M-16,62H20V92Q2,108 -16,92z', '#FF8FA0', { line: 4.5 }),
        )
      : cel('M-72,46Q0,70 72,46Q50,80 0,80T-72,46z', '#B02F3E', {
          line: 5,
          inside: fill('M-60,40h18l-9,22zM42,40h18l-9,22zM-12,50h24l-12,18z', '#FFFFFF'),
        }),
    [-1, 1].map((s) => rod(path`M${s * 96},36Q${s * 150},30 ${s * 170},${isDizzy ? 80 : -6}`, '#F2A93B', 8)),
  );
};
/**
 * The order counts: foam, tail, hull, then the deck. The white stroke is 40 wide along the hull's
 * edge, so about half of it sticks out from under the hull. Planks and benches are drawn too wide
 * on purpose and cut to DECK. The deck's ink line follows outside the clip, which would otherwise
 * cut away its outer half.
 */
const boat = stack(
  // Water along both sides, and the wave before the bow.
  line(HULL, '#FFFFFF', 40, { opacity: 0.45 }),
  line(
    'M-130,262Q-270,300 -440,450M130,262Q270,300 440,450M-170,300Q-270,350 -370,470M170,300Q270,350 370,470',
    '#FFFFFF',
    11,
    {
      opacity: 0.7,
    },
  ),
  // The tail at the stern.
  rod('M-60,-330Q-150,-420 -232,-350T-300,-262', '#3FAE6A', 30),
  cel('M-318,-276L-262,-262L-276,-196L-302,-226L-334,-204z', '#F2A93B', { line: 5 }),
  cel(HULL, '#D9423A', { line: 7 }),
  clipTo(
    stack(
      fill('M-320,-380H320V280H-320z', '#E8B26A'),
      line([-220, -132, -44, 44, 132, 220].map((x) => path`M${x},-380V280`).join(''), '#CB9150', 4),
      THWARTS.map((y) => cel(roundRect(-310, y, 620, 22, 6), '#A8683A', { line: 4.5 })),
      cel('M-320,212H320V290H-320z', '#A8683A', { line: 4.5 }),
    ),
    DECK,
  ),
  line(DECK, INK, 5),
);

/** What each beats, and what in their hands tells why; who beats is seen with the one arm up, then the other. */
const seat = (thing: Drawing, side = 62) => fit(thing, side, side * 0.9);
/**
 * Keyed by the person's id, like TEAM. Fit brings everything into 62 by about 56, except the
 * keyboard at 70 and the three drums at 84, which need more width. There is no 15, as he has the
 * paddle.
 */
const drums: Readonly<Record<string, Drawing>> = {
  1: seat(basin(90)),
  2: seat(stack(cel(roundRect(-28, -28, 56, 56, 6), '#3F6FC8'), prop('cookie', 40))),
  3: seat(bin({ width: 70 })),
  4: seat(prop('pot-of-food', 60)),
  5: seat(prop('luggage', 60)),
  6: seat(prop('watermelon', 60)),
  7: seat(prop('keyboard', 70), 70),
  8: seat(prop('radio', 60)),
  9: seat(prop('bucket', 60)),
  10: seat(prop('rescue-workers-helmet', 60)),
  11: seat(washboard(70)),
  12: seat(stack([-27, -9, 9, 27].map((x) => cel(roundRect(x - 8, -26, 16, 52, 6), '#F1EEF7', { line: 4 })))),
  13: seat(prop('lunch-box', 66)),
  14: seat(stack(prop('drum', 60), prop('drum', 42, { x: -40, y: 12 }), prop('drum', 42, { x: 40, y: 12 })), 84),
};
/** Longer than he is, and over the side. */
const paddle = stack(
  rod('M-34,8L126,-54', '#C98A54', 12),
  cel('M112,-62L170,-96Q204,-110 214,-84T186,-42L126,-36z', '#E0A765', {
    line: 5,
    inside: line('M130,-54L184,-74', '#C98A54', 5),
  }),
);
/**
 * Adds the life jacket after whatever is worn already, so 9 has the towel first and then the
 * jacket. It returns a new look and leaves the one in TEAM as it was.
 */
const vest = (look: PersonOptions): PersonOptions => ({
  ...look,
  wears: [...(look.wears ?? []), ['lifeJacket', '#FF8A3D']],
});
/**
 * What is held belongs to the drum of the same id: 2 holds a glass of milk, and biscuits are what
 * gets beaten. The zongzi of 15 is seen in his portrait alone, since he rows with empty hands
 * later on.
 */
const TEAM: Readonly<Record<string, readonly [look: PersonOptions, beater: Drawing]>> = {
  1: [{ sex: 'f', hair: 'twin', mood: 'sleep' }, prop('thong-sandal', 78)],
  2: [{ hair: 'curly', weight: 0.7, mood: 'happy' }, prop('glass-of-milk', 60)],
  3: [{ hair: 'receding', skin: 'tan', wears: ['moustache'], mood: 'doubt' }, prop('banana', 62)],
  4: [{ as: 'cook', sex: 'f', mood: 'laugh' }, prop('salt', 62)],
  5: [{ hair: 'short', wears: ['sunglasses'], mood: 'calm' }, prop('airplane', 60)],
  6: [{ sex: 'f', hair: 'bob', mood: 'wink' }, prop('spoon', 60)],
  7: [{ hair: 'fringe', wears: ['glasses'], mood: 'dizzy' }, prop('hot-beverage', 60)],
  8: [{ age: 'old', hair: 'crew', wears: ['police'], mood: 'calm' }, prop('battery', 60)],
  9: [{ hair: 'spiky', wears: [['towel', '#9FD0F0']], mood: 'talk' }, prop('automobile', 64)],
  10: [{ hair: 'crew', strong: true, wears: ['beard'], mood: 'smug' }, prop('adhesive-bandage', 60)],
  11: [{ age: 'teen', hair: 'mohawk', mood: 'shy' }, prop('socks', 60)],
  12: [{ sex: 'f', hair: 'long', hairColour: 'chestnut', wears: ['earmuffs'], mood: 'scared' }, prop('scarf', 60)],
  13: [{ sex: 'f', hair: 'bun', hairColour: 'red', mood: 'love' }, prop('egg', 56)],
  14: [{ ...LOOKS.jiaHao, mood: 'smug' }, priceTag('每分钟')],
  15: [{ ...LOOKS.rider, mood: 'shock' }, prop('zongzi', 62)],
};
/**
 * The picture of somebody at work in the boat, for any id in TEAM. What is beaten is not part of
 * it: that is laid over the crew separately.
 */
const beating = (id: string): Drawing => {
  // An unknown id gets a bare look and nothing to hold, instead of failing.
  const [look, beater] = TEAM[id] ?? [{}, undefined];
  // Odd ids raise the first arm, even ids the second, so the crew does not look copied.
  const isLeft = Number(id) % 2 === 1;
  // The resting hand, brought across towards the middle. Arm targets count upwards from the bust's
  // base, unlike the drawing around them.
  const low = [isLeft ? 44 : -44, 150] as const;
  // The raised hand. Scaled by 0.6 and set down at 71, a height of 262 ends near -86, still
  // beneath the clip's upper edge at -101. Raise it much further and the beater is cut off.
  const high = [isLeft ? -106 : 106, 262] as const;
  // Enlarged by 15 percent, so that it can still be made out after the bust is scaled down.
  const large = beater && at(beater, 0, 0, { scale: 1.15 });
  // Both hands meet in front of him, where the paddle is laid over the picture afterwards.
  const rower: PersonOptions = { armsDo: [{ to: [-30, 150] }, { to: [40, 140] }] };
  // The beater has to stand at the same index as the raised arm: first for the left, second for
  // the right. The body leans 6 degrees, with the sign following that side.
  const drummer: PersonOptions = isLeft
    ? { armsDo: [{ to: high }, { to: low }], holds: [large, undefined], tilt: -6 }
    : { armsDo: [{ to: low }, { to: high }], holds: [undefined, large], tilt: 6 };
  // Mood comes last because it must override the one in the look. So 15 cries instead of being
  // shocked, and 12, who was scared, laughs now; the rest keep their mood.
  const body = bust(
    {
      ...vest(look),
      ...(id === '15' ? rower : drummer),
      mood: id === '15' ? 'cry' : look.mood === 'scared' ? 'laugh' : look.mood,
    },
    70,
  );
  // Room for tall hats and for what is swung.
  return framed(clipTo(at(body, 0, 71, { scale: 0.6 }), 'M-100,-101H100V71H-100z'), -100, -101, 200, 202);
};
/**
 * He beats with both sticks, and the large drum is drawn after him, so it stands in front. The
 * frame of 168 by 142 is centred on the origin. The same drawing serves as picture 35 and, a
 * little smaller, in the layer over the crew.
 */
const boss = framed(
  stack(
    at(
      bust(
        {
          ...LOOKS.boss,
          mood: 'laugh',
          armsDo: [{ to: [-104, 290] }, { to: [96, 250] }],
          holds: [
            at(rod('M0,0V-60', '#E0A765', 9), 0, 0, { turn: 20 }),
            at(rod('M0,0V-60', '#E0A765', 9), 0, 0, { turn: -30 }),
          ],
        },
        70,
      ),
      0,
      50,
      { scale: 0.62 },
    ),
    prop('drum', 84, { y: 36 }),
  ),
  -84,
  -71,
  168,
  142,
);

/**
 * The ripples look scattered but are reckoned from i, so the river is the same at every drawing.
 * Ripple 1 starts at x -183, 211 below the top; ripple 3 at x -509, 633 below it when the height
 * allows. Their number grows with the height: 36 for 1240, 51 for 1750.
 */
const river = (top: number, height: number) =>
  stack(
    fill(path`M-700,${top}h1400v${height}h-1400z`, gradient(['#63C6EA', '#3E93C9'])),
    line(
      Array.from(
        { length: Math.round(height / 34) },
        (_, i) => path`M${((i * 337) % 1000) - 520},${top + ((i * 211) % height)}q18,-14 36,0t36,0`,
      ).join(''),
      '#BFE8F7',
      5,
      { opacity: 0.8 },
    ),
  );
/** What lies before everybody in the boat, once the last one has come. */
const before = stack(
  SEATS.map(([id, [x, y]]) => (id === '15' ? at(paddle, x, 54 - y) : drums[id] && at(drums[id], x, 54 - y))),
  at(dragon(true), 0, BOW[1] + 24),
  SEATS.map(([id, [x, y]]) => id === '35' && at(boss, x, -y, { scale: 0.95 })),
);
/**
 * A spiral, the track of a boat with one paddle. It starts at 120,0, the next point is 121,11, and
 * the radius grows by 1.55 a point to about 769. At 0.09 radians a point one round takes about 70
 * points, which sets the rings some 108 apart, and 420 points make six rounds. The factor 1.05
 * stretches it slightly in height.
 */
const wake = Array.from({ length: 420 }, (_, i) => {
  const [turn, far] = [i * 0.09, 120 + i * 1.55];
  return `${i ? 'L' : 'M'}${Math.round(Math.cos(turn) * far)},${Math.round(Math.sin(turn) * far * 1.05)}`;
}).join('');
/** A duck on the water, and what it has won. */
const afloat = (width: number, medal?: string) =>
  stack(
    clipTo(prop('duck', width), path`M${-width},${-width}H${width}V${width * 0.29}H${-width}z`),
    medal && prop(medal, width * 0.46, { x: -width * 0.06, y: width * 0.14 }),
    line(
      path`M${-width * 0.5},${width * 0.3}q${width * 0.13},${-width * 0.1} ${width * 0.26},0t${width * 0.26},0t${width * 0.26},0t${width * 0.26},0`,
      '#FFFFFF',
      7,
    ),
  );

/**
 * Plain ids are the portraits with what is held, done and the id is the same person at work, and
 * clue and the id is what that person beats. Clue15 is added by hand, because drums has no 15.
 * Crew and drums are two layers, so that people can sit between the boat and the things before
 * them. The river for adrift is 1400 wide around 500 and so stands 200 over on either side of the
 * 1000.
 */
export default pictures('f23471', {
  wall: framed(stack(river(-620, 1240), boat), -500, -620, 1000, 1240),
  dragon: at(dragon(), 0, 0, { scale: 0.9 }),
  duck: afloat(92),
  // A life jacket waits on every seat.
  nobody: prop('safety-vest', 88, { y: 6 }),
  35: boss,
  ...Object.fromEntries(Object.entries(TEAM).map(([id, [look, beater]]) => [id, portrait(vest(look), beater)])),
  ...Object.fromEntries(Object.keys(TEAM).map((id) => [`done${id}`, beating(id)])),
  ...Object.fromEntries(Object.entries(drums).map(([id, drum]) => [`clue${id}`, at(drum, 0, 0, { scale: 1.16 })])),
  clue15: paddle,
  adrift: ownScreen(at(river(0, 1750), 500, 0), at(line(wake, '#FFFFFF', 22, { opacity: 0.75 }), 500, 850)),
  crew: boat,
  drums: before,
  first: afloat(170, '1st-place-medal'),
  second: afloat(170, '2nd-place-medal'),
  third: afloat(170, '3rd-place-medal'),
  banner: card.plain(
    '#4FB0DC',
    [at(line(wake, '#FFFFFF', 22, { opacity: 0.7 }), 0, 0), 150, 100, { scale: 0.4 }],
    [dragon(true), 150, 112, { scale: 0.95 }],
    [prop('drum', 70), 42, 150, { turn: -14 }],
    [prop('drum', 70), 258, 150, { turn: 14 }],
  ),
});
