/** An old photo studio: mother at twenty-six beside daughter at twenty-six, and one drawer for both. */
import {
  at,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  portrait,
  prop,
  rod,
  roundRect,
  stack,
  standIn,
  words,
} from '../../../../kit/index.ts';

/**
 * Faces and worn things are drawn in the same small head units and enlarged by this one factor. A
 * lens centred at x = 19 lands at 51.3, over the eye enlarged with it. Scaling only one side would
 * pull the things off the face.
 */
const SIZE = 2.7;
/**
 * Gives each worn thing the same 420 by 470 box around the head's origin, so layers fit on a face
 * without offsets of their own. The box is a close fit: the waves of 14 reach 74 sideways and 83
 * up, which is about 200 of 210 and 224 of 235 after scaling.
 */
const layer = (...parts: (Drawing | false)[]) =>
  framed(at(stack(...parts), 0, 0, { scale: SIZE }), -210, -235, 420, 470);
/**
 * Takes the path for one side and adds its mirror image across x = 0, so what is passed in should
 * be half of the thing. Inside, the parameter hides the imported `path` tag.
 */
const both = (path: string, colour: string, width = 2.2) =>
  stack(cel(path, colour, { line: width }), at(cel(path, colour, { line: width }), 0, 0, { flip: true }));
/**
 * Joins all the circles into one path, so they share a single fill.
 */
const dots = (colour: string, ...places: readonly (readonly [number, number])[]) =>
  fill(places.map(([x, y]) => ellipse(x, y, 2.6)).join(''), colour);
/**
 * Outline for things in head units; the enlargement by 2.7 brings it to about 6.
 */
const thin = { line: 2.2 };
/**
 * Used for the daughter's own hair and for the hair pieces in WORN. The last of mother's faces
 * gets it too, so her perm ends up matching the waves she puts on.
 */
const HAIR = '#6B4034';
/**
 * Mother's hair at the start, as the default in faceOf, and again in the closing picture. The
 * faces in between pass darker tones of their own.
 */
const GREY = '#D5CFDD';
/**
 * Thing 23 by itself and also a part of 20, so a change here shows in both. Red and dots are the
 * same as on the band, which makes the two a matching pair.
 */
const scarf = stack(
  cel('M-24,30Q0,46 24,30L27,41Q0,58 -27,41z', '#E8455E', thin),
  cel('M14,46L30,70L10,66L4,50z', '#E8455E', thin),
  dots('#FFFFFF', [-16, 42], [-4, 47], [9, 46], [18, 60]),
);
/**
 * Stands alone as 21 and together with the scarf as 20.
 */
const band = stack(
  cel('M-47,-26C-50,-64 50,-64 47,-26L42,-36C36,-54 -36,-54 -42,-36z', '#E8455E', thin),
  dots('#FFFFFF', [-38, -42], [-24, -52], [-8, -56], [8, -56], [24, -52], [38, -42]),
);
/**
 * Stands alone as 12 and together with the glasses as 11.
 */
const hat = stack(
  cel('M-42,-36Q-40,-70 0,-70Q40,-70 42,-36L62,-17Q0,-36 -62,-17z', '#8FB87A', thin),
  line('M-42,-38Q0,-50 42,-38', '#6E9A5C', 3),
);
/**
 * Strokes only, with no filled lenses, so the eyes behind stay visible. This is thing 8 and also a
 * part of 11.
 */
const frames = line(
  `${ellipse(-19, -5, 15)}${ellipse(19, -5, 15)}M-4,-6Q0,-10 4,-6M-34,-8L-46,-12M34,-8L46,-12`,
  '#3D2436',
  2.6,
);
/**
 * Drawn around its own middle and not in place on the head, because it is used twice: moved up to
 * the bun in 7, and enlarged 2.2 times by itself on the card.
 */
const hairpin = stack(
  rod('M-30,9L28,-9', '#B9793F', 3.6, { line: 1.8 }),
  cel(ellipse(32, -10, 6), '#5CC9A0', { line: 1.8 }),
);
/**
 * Keyed by piece number and drawn in head units, with the origin in the middle of the face and
 * clothes ending at y = 71. One entry feeds both the card and the `on` layer, so adding a number
 * here creates both pictures. Entries 11 and 20 show a finished pair, while 12 and 21 hold only
 * the part that their cards show. The curls of 19 are kept apart from the waves of 14, and
 * index.ts brings them in through `shows`.
 */
const WORN: Record<number, Drawing> = {
  // Large waves, all around her face.
  14: stack(
    cel(
      [
        [-58, 38, 11],
        [-61, 20, 13],
        [-60, -1, 14],
        [-56, -25, 17],
        [-43, -46, 18],
        [-22, -60, 18],
        [2, -65, 18],
        [25, -59, 18],
        [44, -45, 18],
        [56, -25, 17],
        [60, -1, 14],
        [61, 20, 13],
        [58, 38, 11],
      ]
        .map(([x = 0, y = 0, r = 0]) => ellipse(x, y, r))
        .join(''),
      HAIR,
      thin,
    ),
    cel('M-51,-10C-64,-88 64,-88 51,-10Q44,-32 22,-34Q6,-34 -8,-42Q-20,-26 -51,-10z', HAIR, thin),
    line('M-36,-40Q-20,-58 0,-54M14,-52Q32,-50 40,-34M-62,8Q-54,14 -60,24M62,8Q54,14 60,24', '#9A6A58', 2.8),
  ),
  19: both('M-44,-34C-78,-16 -56,8 -70,30C-64,58 -44,56 -38,38C-52,22 -40,2 -44,-34z', HAIR),
  // Pushed up into the hair, and the label stays on the glass.
  15: stack(
    line('M-46,-30L-34,-40M46,-30L34,-40M-5,-42Q0,-46 5,-42', '#3D2436', 3.4),
    both('M4,-46Q20,-52 35,-45Q36,-24 21,-24Q7,-25 4,-46z', '#6B4FA0'),
    fill(ellipse(25, -38, 6.5, 4.5), '#FFFFFF'),
    line('M22,-38h6', '#E0445A', 1.8),
  ),
  16: cel('M-12,23Q-6,17 0,21Q6,17 12,23Q0,35 -12,23z', '#D9203F', { line: 1.8 }),
  17: both('M-58,71V50Q-56,36 -34,35L-15,42V71z', '#7E5AA8'),
  18: stack([-1, 1].map((side) => cel(ellipse(side * 50, 13, 6), '#FFFFFF', thin))),
  21: band,
  20: stack(band, scarf, at(prop('sparkles', 16, { line: 0 }), 44, -50)),
  22: stack(
    cel('M-54,71Q-52,40 -14,35L0,48L14,35Q52,40 54,71z', '#FFD24A', thin),
    [
      [-24, 54],
      [-10, 64],
      [12, 62],
      [25, 50],
    ].map(([x = 0, y = 0]) => prop('hibiscus', 11, { x, y, line: 0 })),
  ),
  23: scarf,
  // A cassette, and the wire goes up to one ear.
  24: stack(
    line('M-26,50C-26,30 -56,36 -51,6', '#3D2436', 2.2),
    cel(ellipse(-51, 0, 6, 8), '#F2893A', thin),
    cel(roundRect(-40, 47, 30, 21, 3), '#F5F0FF', thin),
    fill(roundRect(-36, 51, 22, 10, 2), '#5B4A72'),
    fill(ellipse(-31, 56, 3.4) + ellipse(-19, 56, 3.4), '#FFFFFF'),
  ),
  1: cel(
    'M-38,-34Q-32,-52 0,-52Q32,-52 38,-34L31,-23L25,-35L18,-22L11,-35L3,-22L-4,-35L-11,-22L-18,-35L-25,-22L-31,-34z',
    HAIR,
    { line: 1.8 },
  ),
  2: stack(
    rod('M-50,-6C-56,-80 56,-80 50,-6', '#5FC9BE', 5, { line: 2 }),
    [-1, 1].map((side) => cel(roundRect(side * 51 - 8, -16, 16, 28, 7), '#5FC9BE', thin)),
  ),
  3: stack(
    cel('M-54,71Q-52,39 -16,34Q0,50 16,34Q52,39 54,71z', '#A9C8F2', thin),
    line('M-8,46V62M8,46V60', '#FFFFFF', 2.6),
  ),
  4: cel('M-10,23Q-5,18 0,21Q5,18 10,23Q0,33 -10,23z', '#F59AA8', { line: 1.8 }),
  5: stack(prop('star', 15, { x: -30, y: 12, line: 1.4 }), prop('red-heart', 11, { x: 31, y: 14, line: 1.4 })),
  // What looks oldest is newest: a waistcoat with knots, and a hairpin.
  6: stack(
    both('M-44,71Q-43,45 -22,38L-3,71z', '#B5303A'),
    [-1, 1].map((side) => line(path`M${side * 22},40L${side * 5},70`, '#FFD88A', 2.4)),
    line('M-14,64H14', '#FFD88A', 3),
    [-14, 0, 14].map((x) => cel(ellipse(x, 64, x ? 4 : 3.2), '#FFD23F', { line: 1.4 })),
  ),
  7: stack(
    cel(ellipse(24, -64, 19, 16), HAIR, thin),
    line('M14,-68Q24,-76 34,-68', '#9A6A58', 2.6),
    at(hairpin, 24, -62),
  ),
  8: frames,
  12: hat,
  11: stack(frames, hat, at(prop('sparkles', 16, { line: 0 }), 44, -54)),
};
/** 许可 wears hers long and straight, whatever comes on top of it. */
const long = cel('M-50,-20C-56,-78 56,-78 50,-20C53,10 55,40 54,70H-54C-55,40 -53,10 -50,-20z', HAIR, thin);
/** 妈 has hers in a grey perm. */
const permOf = (colour: string) =>
  cel(
    [
      [-50, -22, 17],
      [-54, -4, 13],
      [-40, -44, 17],
      [-20, -58, 16],
      [2, -62, 16],
      [23, -57, 16],
      [41, -43, 17],
      [51, -22, 17],
      [54, -4, 13],
    ]
      .map(([x = 0, y = 0, r = 0]) => ellipse(x * 0.92, y, r * 0.9))
      .join(''),
    colour,
    thin,
  );
/** Thirty years of laughing. */
const wrinkles = line(
  'M-43,-9l-7,-5M-43,-4h-8M43,-9l7,-5M43,-4h8M-22,8Q-28,14 -25,22M22,8Q28,14 25,22M-11,-29Q0,-32 11,-29M-8,-24Q0,-26 8,-24',
  '#D08A72',
  2.2,
);
/**
 * Builds the head from back to front: the hair behind, a bald portrait, the plain cloth over the
 * chest, wrinkles, and last the hair over the forehead. Hair has to be split this way because one
 * part lies behind the face and the other before it. `more` is spread last, so it can override the
 * portrait's defaults. `grey` and `isOld` matter only for mother; with `daughter` set they are
 * ignored.
 */
const faceOf = (more: PersonOptions, daughter: boolean, grey = GREY, isOld = true) =>
  at(
    stack(
      daughter ? long : permOf(grey),
      portrait({ sex: 'f', hair: 'none', outfit: 'tee', colour: '#FFFFFF', ...more }),
      // What photographers lend to those who are still to be dressed.
      cel('M-13,34C-34,37 -50,44 -53,72H53C50,44 34,37 13,34Q0,44 -13,34z', daughter ? '#FBE3EC' : '#EFE3CC', {
        line: 2.2,
        inside: line(
          'M-30,46Q-34,58 -33,72M30,46Q34,58 33,72M-10,50V72M10,50V72',
          daughter ? '#EBC0D0' : '#D6C3A0',
          2.4,
        ),
      }),
      !daughter && isOld && wrinkles,
      daughter
        ? stack(
            cel('M-49,-14C-60,-84 60,-84 49,-14C40,-38 22,-46 8,-48C-14,-44 -38,-36 -49,-14z', HAIR, thin),
            line('M-30,-56Q-16,-66 4,-66', '#9A6A58', 5),
          )
        : stack(
            cel(
              'M-49,-14C-62,-86 62,-86 49,-14Q38,-18 37,-30Q24,-26 20,-37Q8,-30 0,-39Q-10,-30 -20,-37Q-26,-26 -37,-30Q-38,-18 -49,-14z',
              grey,
              thin,
            ),
            line('M-34,-42q4,-12 14,-10M-10,-52q8,-10 17,-4M18,-50q12,-3 15,8', '#A9A0B6', 2.6),
          ),
    ),
    0,
    0,
    { scale: SIZE },
  );

/**
 * The opening of a frame, centred on the origin, so its edges lie at 153 and 233. Frame, backdrop
 * and ledge all derive from these two numbers.
 */
const [W, H] = [306, 466];
/**
 * Serves as the backdrop's fill, as its clip and as the outline drawn over the cut edge, so the
 * three coincide. Within this module the name hides the browser's global.
 */
const window = roundRect(-W / 2, -H / 2, W, H, 8);
/** What the photographer's father has painted. */
const backdrops = {
  old: stack(
    fill(window, '#E8C28E'),
    cel('M-160,60Q-90,10 -20,50T160,30V290H-160z', '#8FB08A', { line: 0 }),
    cel('M-160,130Q-60,90 40,130T160,120V290H-160z', '#6F9A7E', { line: 0 }),
    fill(ellipse(96, -180, 32), '#F2734E'),
  ),
  now: stack(
    fill(window, '#F7B6CF'),
    fill(path`M-160,40H160V290H-160z`, '#F59ABC'),
    line(roundRect(-92, -220, 184, 54, 27), '#FFFFFF', 8),
    at(words('打卡', 34, { colour: '#FFFFFF' }), 0, -193),
  ),
};
/**
 * The width stays 236 whatever is written. Six characters at size 28 take about 168, so a much
 * longer caption would need a smaller size.
 */
const plate = (text: string): Drawing =>
  stack(cel(roundRect(-118, -24, 236, 48, 8), '#F7D27A', { line: 5 }), words(text, 28, { colour: '#7A4632' }));
/**
 * The border adds 26 on each side, making the frame 358 wide. The corner knobs sit at 166 and 246,
 * in the middle of that border. With the frames hung at -184 and 184 the borders leave a gap of
 * 10, and the knobs of radius 18 just meet at x = 0, so a wider border or bigger knobs would make
 * the frames overlap. The outline comes after the clipped backdrop to cover its edge.
 */
const gilded = (when: keyof typeof backdrops): Drawing =>
  stack(
    cel(roundRect(-W / 2 - 26, -H / 2 - 26, W + 52, H + 52, 20), '#E8B44A', {
      line: 6,
      inside: line(roundRect(-W / 2 - 13, -H / 2 - 13, W + 26, H + 26, 12), '#B9822E', 6),
    }),
    [-1, 1].map((x) =>
      [-1, 1].map((y) => cel(ellipse((x * (W + 26)) / 2, (y * (H + 26)) / 2, 18), '#F7D27A', { line: 5 })),
    ),
    clipTo(backdrops[when], window),
    line(window, '#3D2436', 5),
  );
/**
 * Seventeen stripes 60 apart, from -480 to 480, which fills the width of 1000 evenly. The closing
 * picture repeats them shifted by 500, because its origin is at the left edge.
 */
const wallpaper = stack(
  fill('M-500,-560H500V560H-500z', '#3F6F78'),
  line(Array.from({ length: 17 }, (_, i) => path`M${i * 60 - 480},-560V560`).join(''), '#4A7E87', 14),
);

/** What is too small or too far apart to be recognised on a card. */
const LOOSE: Record<number, Drawing> = {
  5: stack(prop('star', 60, { x: -22 }), prop('red-heart', 44, { x: 30, y: 8 })),
  7: at(hairpin, 0, 0, { scale: 2.2 }),
  18: stack(
    [-26, 26].map((x) =>
      stack(
        cel(roundRect(x - 8, -46, 16, 36, 7), '#F2C14E', { line: 3.5 }),
        cel(ellipse(x, 6, 20), '#EFE3F2', { inside: fill(ellipse(x - 6, -1, 7, 6), '#FFFFFF') }),
      ),
    ),
  ),
  24: stack(
    rod('M-34,-22C-34,-66 34,-66 34,-22', '#8E97AE', 5, { line: 2.5 }),
    [-34, 34].map((x) => cel(ellipse(x, -20, 12, 15), '#F2893A')),
    line('M34,-6Q44,14 30,22', '#3D2436', 4),
    cel(roundRect(-40, 2, 72, 48, 7), '#F5F0FF'),
    fill(roundRect(-30, 12, 52, 22, 4), '#5B4A72'),
    fill(ellipse(-17, 23, 8) + ellipse(9, 23, 8), '#FFFFFF'),
  ),
};
/** What one would take for the other's still has its price on it. */
const PRICES: Readonly<Record<number, string>> = {
  15: '3元',
  4: '129元',
  6: '899元',
  7: '扫码',
};
/**
 * Picks the card's drawing: a version from LOOSE if there is one, otherwise the worn thing at
 * double size. The numbers 11 and 20 are swapped for 12 and 21 first, since their worn drawings
 * already include the partner. So icon(11) shows the hat alone, and its layer on11 shows hat and
 * glasses. Without an entry in PRICES no label is added.
 */
const icon = (id: number) => {
  const price = PRICES[id];
  return stack(
    standIn(LOOSE[id] ?? at(WORN[id === 11 ? 12 : id === 20 ? 21 : id] ?? stack(), 0, 0, { scale: 2 }), 106, 96),
    price &&
      at(
        stack(cel(roundRect(-38, -14, 76, 28, 5), '#FFFFFF', { line: 3.5 }), words(price, 21, { colour: '#E0445A' })),
        30,
        -34,
        { turn: -5 },
      ),
  );
};

/** The lower edges of both frames, and what is written there. */
const MIDDLE = -30;
/**
 * Made for exactly two captions, since the index only chooses between left and right. The bar
 * covers the same 26 units below the opening as the lower border in `gilded`, and shares MIDDLE
 * with the wall, so it lies right on the frames. Being a picture apart from the wall, it can be
 * placed separately. The plates are shifted 14 outwards.
 */
const ledge = (texts: readonly [string, string]): Drawing =>
  stack(
    texts.map((text, i) =>
      at(
        stack(
          cel(roundRect(-W / 2 - 8, H / 2, W + 16, 26, 4), '#E8B44A', { line: 6 }),
          at(plate(text), i ? 14 : -14, H / 2 + 16),
        ),
        i ? 184 : -184,
        MIDDLE,
      ),
    ),
  );

/**
 * Spread first in `shooter`, so the back view and the arms are added to this look.
 */
const MASTER: PersonOptions = { hair: 'receding', outfit: 'shirt', colour: '#FFCB3D' };
/** Seen from behind: the box before his eye, and both of them small on its pane. */
const shooter = stack(
  at(prop('sparkles', 70), 96, -440),
  cel(roundRect(-96, -420, 192, 130, 14), '#B9793F', { inside: line('M-96,-398H96', '#8A5A3C', 8) }),
  cel(roundRect(52, -452, 64, 32, 6), '#B8C2CC'),
  person({
    ...MASTER,
    back: true,
    shadow: false,
    armsDo: [{ to: [-104, 316] }, { to: [104, 316] }],
  }),
);
/** Only for the card: each has helped herself to the other's things. */
const dressed = (daughter: boolean, ids: readonly number[]) =>
  stack(
    faceOf(
      daughter ? { face: { eyes: 'half', mouth: 'small', brow: 8, lift: 4 }, look: -1 } : { mood: 'laugh' },
      daughter,
    ),
    ids.map((id) => at(WORN[id] ?? stack(), 0, 0, { scale: SIZE })),
  );
/**
 * The order of the numbers is the order of painting: 19 comes first so that the waves of 14 lie
 * over its curls, and the scarf 23 follows the blouse 22. Mother comes second and overlaps her
 * daughter where the two heads touch.
 */
const cheeks = stack(
  at(dressed(true, [19, 17, 22, 23, 18, 16, 14, 15]), 122, 16, { turn: -6 }),
  at(dressed(false, [3, 6, 5, 8, 12, 2]), -112, 10, { turn: 10 }),
);
/** A skateboard in the air, and where it has jumped from. */
const deck = stack(
  line('M-190,130Q-150,90 -140,60M-60,140Q-40,110 -36,80M90,136Q90,110 84,84', '#FFFFFF', 8),
  [-96, 96].map((x) => stack(cel(ellipse(x, 26, 24), '#FFCB3D'), fill(ellipse(x, 26, 8), '#3D2436'))),
  cel('M-190,-22Q-170,-8 -140,-8H140Q170,-8 190,-22L196,-4Q176,14 142,14H-142Q-176,14 -196,-4z', '#FF6B8F', {
    shade: '#C8456F',
  }),
);

/**
 * Every number in WORN yields two pictures: 16 gives the card '16' and the layer 'on16'. Mother
 * and daughter have four faces each, numbered from 0, because `ages` in index.ts moves on after
 * every third counted thing: nine things in its runs call it, and 9 / 3 = 3 is the last face. From
 * mother2 on the wrinkles are left out. The wall is drawn around the origin, but `younger` counts
 * from the upper left corner of its own screen, so the same frames stand there at 314 and 686.
 */
export default pictures('f23590', {
  ledge: ledge(['当年，二十六', '现在，二十六']),
  shoots: clipTo(shooter, 'M-300,-600H300V-120H-300z'),
  /** Out of her frame on a skateboard, and her daughter tells her to mind her knees. */
  younger: ownScreen(
    fill('M0,0H1000V1750H0z', '#3F6F78'),
    line(
      [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16].map((i) => path`M${i * 60 + 20},0V1250`).join(''),
      '#4A7E87',
      14,
    ),
    at(gilded('old'), 314, 740, { scale: 0.97 }),
    at(gilded('now'), 686, 740, { scale: 0.97 }),
    fill('M0,1220H1000V1750H0z', '#B9793F'),
    line('M0,1220H1000', '#3D2436', 7),
    line('M0,1290H1000M0,1350H1000', '#9A5F2E', 6),
  ),
  skates: guest('何曼仪', {
    sex: 'f',
    hair: 'curly',
    hairColour: GREY,
    outfit: 'hoodie',
    colour: '#A9C8F2',
    legs: '#3D5FA8',
    wears: ['glasses', ['sunhat', '#8FB87A'], ['earmuffs', '#5FC9BE']],
    bears: { face: stack(wrinkles, at(WORN[5] ?? stack(), 0, 6)) },
    pose: 'ride',
    armsDo: ['shrug', undefined],
    mood: 'laugh',
    shadow: false,
  }),
  deck,
  heeds: guest('女儿', {
    sex: 'f',
    hair: 'long',
    hairColour: HAIR,
    outfit: 'flowered',
    colour: '#FFD24A',
    wears: [
      ['headband', '#E8455E'],
      ['scarf', '#E8455E'],
    ],
    bears: { face: at(WORN[16] ?? stack(), 0, -8, { scale: 1.3 }) },
    mood: 'scared',
    face: { mouth: 'small' },
    look: 1,
    armsDo: ['hold', 'shrug'],
    holds: [prop('handbag', 80, { y: 36 }), undefined],
  }),
  // Sixty, and younger with all that she puts on.
  mother0: faceOf({ mood: 'wink', face: { mouth: 'small' } }, false),
  mother1: faceOf({ mood: 'calm', face: { mouth: 'small' } }, false, '#B09AA0'),
  mother2: faceOf({ mood: 'smug', face: { mouth: 'small' }, look: 1 }, false, '#8A6558', false),
  mother3: faceOf({ mood: 'happy', face: { mouth: 'small' } }, false, HAIR, false),
  daughter0: faceOf({ mood: 'doubt', face: { mouth: 'small' } }, true),
  daughter1: faceOf({ mood: 'calm', face: { mouth: 'small' }, look: -1 }, true),
  daughter2: faceOf({ mood: 'shock', face: { mouth: 'small' }, look: -1 }, true),
  daughter3: faceOf({ mood: 'love', face: { mouth: 'small' }, look: -1 }, true),
  mirror: stack(
    cel(ellipse(0, 0, 34, 44), '#E8B44A'),
    cel(ellipse(0, 0, 24, 34), '#CDEBFA', { line: 4 }),
    line('M-10,4L8,-16', '#FFFFFF', 6),
  ),
  wall: framed(
    stack(wallpaper, at(gilded('old'), -184, MIDDLE), at(gilded('now'), 184, MIDDLE)),
    -500,
    -560,
    1000,
    1120,
  ),
  ...Object.fromEntries(Object.keys(WORN).map((id) => [id, icon(Number(id))])),
  ...Object.fromEntries(Object.entries(WORN).map(([id, worn]) => [`on${id}`, layer(worn)])),
  banner: card.plain(card.ground('rays', '#3F8F98'), [cheeks, 152, 98, { scale: 0.47 }]),
});
