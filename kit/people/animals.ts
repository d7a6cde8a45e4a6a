/** Heads and tails of animals that stand on two legs; eyes, brows and moods are those of people. Origin in the head's middle. */
import { C, cel, type Drawing, ellipse, fill, INK, light, line, path, rod, shade, stack } from '../draw/index.ts';
import type { Mouth } from './moods.ts';

/**
 * Parts are functions of the beast itself, so that one helper, such as `pointed`, can serve
 * several animals in their own colours. Negative y is up.
 */
export interface Beast {
  /** Fur, skin or feathers. */
  coat: string;
  /** Muzzle and what else is light. */
  pale?: string;
  /** Its own outline, where the eyes stand out. */
  skull?: string;
  /** Behind the head. */
  ears?: (beast: Beast) => Drawing;
  /** On the head, below eyes and mouth. */
  marks?: (beast: Beast) => Drawing;
  /** Above the mouth; moves with the look. */
  nose?: (beast: Beast) => Drawing;
  /** Takes the mouth's place; open while it speaks. */
  beak?: string;
  /** Over everything: horns, a comb, a mane's tips. */
  top?: (beast: Beast) => Drawing;
  /** Eyes that much higher than a person's. */
  eyesUp?: number;
  /** Behind the body, from the hips; its origin. */
  tail?: (beast: Beast) => Drawing;
}

/**
 * Crown at y -62, chin at 56, about 126 wide. Ears, muzzles and horns below are placed by these
 * numbers and would have to move with them.
 */
export const BEAST_SKULL = 'M-63,-4C-64,-46 -36,-62 0,-62C36,-62 64,-46 63,-4C62,32 36,56 0,56C-36,56 -62,32 -63,-4z';
/** With two bumps for eyes. */
const POP_EYED =
  'M-66,4C-67,-20 -58,-32 -57,-46C-58,-86 -10,-86 -5,-52Q0,-50 5,-52C10,-86 58,-86 57,-46C58,-32 67,-20 66,4C64,36 36,56 0,56C-36,56 -64,36 -66,4z';
/**
 * Makes a pair: the maker multiplies its x values by the side, -1 or 1, and leaves y alone.
 */
const both = (make: (side: number) => Drawing): Drawing => stack(make(-1), make(1));

/**
 * The inner disc has 0.56 of the radius and sits 2 lower: the bear's ears of 22 get one of about
 * 12. Without `pale` it is a lighter coat.
 */
const round = (x: number, y: number, r: number) => (beast: Beast) =>
  both((d) =>
    stack(
      cel(ellipse(d * x, y, r), beast.coat),
      fill(ellipse(d * x, y + 2, r * 0.56), beast.pale ?? light(beast.coat)),
    ),
  );
/**
 * The tips at y -98 stand 36 above the crown of the usual skull.
 */
const pointed = ({ coat, pale = light(coat) }: Beast) =>
  both((d) =>
    stack(
      cel(path`M${d * 14},-50Q${d * 34},-88 ${d * 58},-98Q${d * 68},-62 ${d * 62},-22z`, coat),
      fill(path`M${d * 32},-54Q${d * 42},-74 ${d * 54},-82Q${d * 58},-60 ${d * 56},-40z`, pale),
    ),
  );
/**
 * Takes the measures first and the beast later, so `marks: muzzle(29, 21)` is already a part. That
 * one spans y 12 to 54, just short of the chin.
 */
const muzzle =
  (w: number, h: number, y = 33) =>
  ({ coat, pale = light(coat) }: Beast) =>
    fill(ellipse(0, y, w, h), pale);
/**
 * Runs out to x ±72 and down to y 70, wider than the skull, so it ends at the head's edge only
 * where it is clipped to it.
 */
const cheeks = ({ pale = '#FFFFFF' }: Beast) => fill('M-72,2C-44,6 -20,10 0,30C20,10 44,6 72,2V70H-72z', pale);
/**
 * The highlight grows with the nose: for width 10 it sits at (-3, 17), up and to the left.
 */
const button =
  (colour = INK, w = 10, y = 20) =>
  () =>
    stack(
      fill(ellipse(0, y, w, w * 0.76), colour),
      fill(ellipse(-w * 0.3, y - w * 0.3, w * 0.28, w * 0.18), '#FFFFFF', { opacity: 0.8 }),
    );
const whiskers = () => line('M-34,28l-34,-5M-34,36l-33,5M34,28l34,-5M34,36l33,5', INK, 3);
/**
 * Three stripes come down from the crown and two point inwards from either side.
 */
const stripes = (colour: string) =>
  line('M0,-62v22M-18,-60l4,17M18,-60l-4,17M-64,-4l18,3M-62,14l16,0M64,-4l-18,3M62,14l-16,0', colour, 7);
/**
 * Shapes are path text, so `+` joins both holes into one path with one fill.
 */
const snout = (colour: string) => () =>
  stack(
    cel(ellipse(0, 23, 21, 14), colour, { line: 3.5 }),
    fill(ellipse(-7, 23, 3.4, 5) + ellipse(7, 23, 3.4, 5), shade(colour, 0.6)),
  );
const nostrils = ({ coat }: Beast) => fill(ellipse(-9, 18, 3.4) + ellipse(9, 18, 3.4), shade(coat, 0.6));

/**
 * The light patch reaches up to y -120, past the tail's end at -104, and is therefore handed over
 * as `inside` instead of being stacked on top.
 */
const brush = ({ coat, pale = '#FFFFFF' }: Beast) =>
  cel('M0,0C26,14 74,6 84,-36C90,-66 78,-92 66,-104C50,-90 40,-60 20,-44C8,-34 -4,-18 0,0z', coat, {
    inside: fill('M40,-78Q70,-76 96,-70L80,-120H50z', pale),
  });
const thin = ({ coat }: Beast) => {
  const way = 'M0,0C40,12 74,-4 62,-44C56,-66 72,-80 84,-76';
  // The path is an open middle line that gets its thickness of 14 here; the other tails are closed
  // outlines.
  return rod(way, coat, 14);
};
/**
 * Prefers `pale`, so the rabbit's tail is as pink as the insides of its ears.
 */
const stub = ({ coat, pale }: Beast) => cel(ellipse(18, -8, 19), pale ?? coat);
const heavy = ({ coat }: Beast) =>
  stack(
    cel('M-6,-44C40,-40 62,-6 118,10C80,34 20,30 -6,24z', coat),
    fill('M30,-27l10,-13 9,17zM56,-12l11,-11 7,15z', shade(coat, 0.35)),
  );
const plume = ({ coat }: Beast) =>
  cel('M0,0C24,2 60,-8 66,-48C56,-40 50,-44 48,-56C40,-44 30,-46 26,-60C14,-46 0,-30 0,0z', coat);

/**
 * Has to end at (56, 22) with a single `z`: the sheep's `top` cuts that letter off and draws on
 * from there.
 */
const WOOL =
  'M-56,22C-80,20 -86,-6 -72,-18C-86,-38 -68,-62 -50,-58C-48,-82 -18,-90 -6,-76C8,-92 40,-86 46,-62C68,-66 86,-40 72,-20C88,-6 80,20 56,22z';

/**
 * `satisfies` checks the entries but keeps their names, which `AnimalName` is made from. The frog
 * and the crocodile pair `POP_EYED` with `eyesUp`; change the two together, or the eyes leave
 * their bumps.
 */
export const ANIMALS = {
  bear: {
    coat: '#A8734A',
    pale: '#F0D2A8',
    ears: round(47, -47, 22),
    marks: muzzle(29, 21),
    nose: button(),
    tail: stub,
  },
  panda: {
    coat: '#FFFFFF',
    pale: '#4A4058',
    // The dark colour is written out here, in `marks` and in `pale`; keep the three alike.
    ears: () => both((d) => cel(ellipse(d * 48, -48, 22), '#4A4058')),
    marks: () =>
      fill(
        'M-42,-12Q-14,-16 -8,10Q-10,30 -28,28Q-48,22 -42,-12zM42,-12Q14,-16 8,10Q10,30 28,28Q48,22 42,-12z',
        '#4A4058',
      ),
    nose: button(),
  },
  fox: { coat: '#F0853C', pale: '#FFF6E8', ears: pointed, marks: cheeks, nose: button(), tail: brush },
  wolf: { coat: '#8B93B0', pale: '#F1F0FA', ears: pointed, marks: cheeks, nose: button(), tail: brush },
  cat: {
    coat: '#F5A04A',
    pale: '#FFF0D6',
    ears: pointed,
    // The two discs overlap by 12 in the middle and lie over the stripes.
    marks: ({ coat, pale = '' }: Beast) =>
      stack(stripes(shade(coat, 0.2)), fill(ellipse(-11, 35, 17, 14) + ellipse(11, 35, 17, 14), pale)),
    nose: () => stack(whiskers(), fill('M-7,17Q0,14 7,17Q4,25 0,25Q-4,25 -7,17z', '#E8667E')),
    tail: thin,
  },
  tiger: {
    coat: '#F59A3C',
    pale: '#FFF3DC',
    ears: round(46, -48, 20),
    // `stripes` draws at once, while `muzzle` returns a part that still needs the beast; hence the
    // second call.
    marks: (beast: Beast) => stack(stripes('#5A3A3C'), muzzle(30, 20, 36)(beast)),
    nose: () => stack(whiskers(), button('#E8667E', 9)()),
    tail: thin,
  },
  lion: {
    coat: '#F5BE58',
    pale: '#FFF0D0',
    // Twelve discs in steps of 0.524, a twelfth of a full turn in radians, close the ring. Centres
    // lie about 32 apart with a radius of 28, so neighbours overlap. As `ears`, the mane stays
    // behind the head.
    ears: () =>
      cel(
        Array.from({ length: 12 }, (_, i) => ellipse(Math.cos(i * 0.524) * 62, -4 + Math.sin(i * 0.524) * 58, 28)).join(
          '',
        ),
        '#C9743A',
      ),
    marks: muzzle(30, 19, 36),
    nose: button('#8A4A3C', 10),
    tail: thin,
  },
  dog: {
    coat: '#E0A868',
    pale: '#FFF3DF',
    marks: muzzle(32, 24, 34),
    nose: button(),
    // Hanging ears must cover the sides of the face, so they are a `top` and not `ears`.
    top: ({ coat }: Beast) =>
      both((d) =>
        cel(
          path`M${d * 40},-56C${d * 74},-66 ${d * 92},-20 ${d * 80},20C${d * 62},26 ${d * 54},-8 ${d * 40},-56z`,
          shade(coat, 0.3),
        ),
      ),
    tail: thin,
  },
  rabbit: {
    coat: '#FFFFFF',
    pale: '#FFC3D0',
    // The ears end near y -146, which makes this head far taller than the others: leave room for
    // it in a frame.
    ears: ({ coat, pale = '' }: Beast) =>
      both((d) =>
        stack(
          cel(
            path`M${d * 10},-50C${d * 2},-110 ${d * 20},-148 ${d * 36},-146C${d * 54},-140 ${d * 54},-90 ${d * 44},-46z`,
            coat,
          ),
          fill(
            path`M${d * 22},-60C${d * 18},-100 ${d * 26},-128 ${d * 35},-128C${d * 44},-122 ${d * 42},-90 ${d * 36},-60z`,
            pale,
          ),
        ),
      ),
    nose: () => stack(whiskers(), fill(ellipse(0, 21, 7, 5), '#F0829A')),
    tail: stub,
  },
  mouse: {
    coat: '#B9B4CE',
    pale: '#F7B8CB',
    ears: round(54, -46, 31),
    nose: () => stack(whiskers(), fill(ellipse(0, 21, 8, 6), '#F0829A')),
    tail: thin,
  },
  squirrel: {
    coat: '#C9733C',
    pale: '#FFEBD0',
    ears: pointed,
    marks: muzzle(36, 24, 36),
    nose: button(INK, 8),
    tail: (beast: Beast) =>
      cel('M0,10C70,20 100,-40 86,-110C80,-150 40,-160 28,-132C20,-110 44,-100 40,-70C36,-40 0,-40 0,10z', beast.coat),
  },
  pig: {
    coat: '#FFB8C6',
    ears: ({ coat }: Beast) =>
      both((d) =>
        cel(path`M${d * 16},-52Q${d * 34},-84 ${d * 66},-78Q${d * 66},-46 ${d * 52},-28z`, shade(coat, 0.12)),
      ),
    nose: snout('#FF94AA'),
  },
  sheep: {
    coat: '#FFE3CC',
    pale: '#FFFAF0',
    ears: () => both((d) => cel(ellipse(d * 70, 0, 20, 12), '#F0C4A4')),
    nose: button('#B5765C', 8),
    // Goes on from the wool's open end along a curly lower edge back to (-56, 22), which leaves
    // the face free.
    top: ({ pale = '' }: Beast) =>
      cel(
        `${WOOL.slice(0, -1)}C50,0 52,-20 40,-26C28,-18 18,-20 12,-30C4,-20 -8,-20 -14,-30C-22,-20 -34,-20 -42,-26C-52,-18 -50,0 -56,22z`,
        pale,
      ),
    tail: stub,
  },
  ox: {
    coat: '#9A6F50',
    pale: '#F2C9B0',
    ears: ({ coat }: Beast) => both((d) => cel(ellipse(d * 72, -16, 22, 13), coat)),
    marks: muzzle(40, 22, 38),
    nose: ({ pale = '' }: Beast) => fill(ellipse(-13, 25, 4, 5) + ellipse(13, 25, 4, 5), shade(pale, 0.55)),
    // Horns as `top` lie over the skull, so their broad base shows on the brow.
    top: () =>
      both((d) =>
        cel(
          path`M${d * 24},-54C${d * 46},-54 ${d * 62},-68 ${d * 58},-98C${d * 82},-72 ${d * 70},-36 ${d * 42},-36z`,
          '#FFF3D8',
        ),
      ),
    tail: thin,
  },
  hen: {
    coat: '#FFFFFF',
    beak: C.yellow,
    // The comb's straight lower edge at y -52 lies below the crown, where the head hides it.
    ears: () => cel('M-26,-52C-40,-84 -20,-92 -12,-78C-12,-102 12,-102 12,-78C20,-92 40,-84 26,-52z', '#E8455E'),
    // The wattles hang over the chin, so they cannot be behind the head like the comb.
    top: () => cel(ellipse(-7, 56, 7, 11) + ellipse(7, 56, 7, 11), '#E8455E', { line: 3.5 }),
    tail: plume,
  },
  duck: {
    coat: '#FFD95A',
    beak: C.orange,
    ears: () => line('M0,-58q-8,-16 -2,-26M4,-58q6,-12 14,-18', INK, 7),
    tail: plume,
  },
  swan: {
    coat: '#FFFFFF',
    beak: C.orange,
    ears: () => cel('M-16,-54Q-30,-84 -4,-80Q2,-100 18,-78Q30,-74 20,-54z', '#FFFFFF'),
    // Two curves between the same ends leave an arch, 12 thick in the middle, just above the beak.
    marks: () => fill('M-20,22Q0,-14 20,22Q0,10 -20,22z', INK),
    tail: plume,
  },
  penguin: {
    coat: '#3F4A70',
    pale: '#FFFFFF',
    beak: C.orange,
    // Three overlapping discs in one fill make a single pale face without seams; the monkey's is
    // built the same way.
    marks: ({ pale = '' }: Beast) =>
      fill(ellipse(-24, 10, 30, 34) + ellipse(24, 10, 30, 34) + ellipse(0, 40, 34, 22), pale),
  },
  frog: {
    coat: '#7CC94F',
    eyesUp: 54,
    skull: POP_EYED,
    nose: ({ coat }: Beast) => fill(ellipse(-6, 8, 2.6) + ellipse(6, 8, 2.6), shade(coat, 0.6)),
  },
  turtle: {
    coat: '#8CC76A',
    nose: nostrils,
    // The spots are uneven on purpose of pattern, at x -30, 4 and 36, so `both` does not fit.
    marks: ({ coat }: Beast) =>
      fill(ellipse(-30, -44, 9, 6) + ellipse(4, -50, 10, 6) + ellipse(36, -40, 8, 6), shade(coat, 0.2)),
  },
  crocodile: {
    coat: '#5FA85A',
    pale: '#CBE59A',
    eyesUp: 50,
    skull: POP_EYED,
    marks: ({ pale = '' }: Beast) => fill(ellipse(0, 62, 56, 28), pale),
    // The teeth come after the snout to lie on its lower edge: four triangles 14 wide, from y 30
    // to 43, with a gap in the middle.
    nose: ({ coat }: Beast) =>
      stack(
        cel('M-58,20C-60,-2 -30,-8 0,-8C30,-8 60,-2 58,20C56,34 26,32 0,32C-26,32 -56,34 -58,20z', light(coat, 0.18), {
          line: 4,
        }),
        fill([-42, -24, 24, 42].map((x) => path`M${x - 7},30l7,13 7,-13z`).join(''), '#FFFFFF'),
        fill(ellipse(-14, 4, 4) + ellipse(14, 4, 4), shade(coat, 0.6)),
      ),
    tail: heavy,
  },
  dinosaur: {
    coat: '#4FBFA0',
    pale: '#FFF0C4',
    ears: () => cel('M-52,-40L-58,-74L-30,-62L-22,-96L0,-72L22,-96L30,-62L58,-74L52,-40z', C.orange),
    marks: muzzle(40, 24, 36),
    nose: nostrils,
    tail: heavy,
  },
  monkey: {
    coat: '#A8693C',
    pale: '#FFDCB8',
    ears: ({ coat, pale = '' }: Beast) =>
      both((d) => stack(cel(ellipse(d * 66, 4, 20), coat), fill(ellipse(d * 67, 5, 11), pale))),
    marks: ({ pale = '' }: Beast) =>
      fill(ellipse(-22, 2, 28, 30) + ellipse(22, 2, 28, 30) + ellipse(0, 34, 42, 24), pale),
    nose: ({ coat }: Beast) => fill(ellipse(-5, 22, 2.6) + ellipse(5, 22, 2.6), shade(coat, 0.4)),
    tail: thin,
  },
} satisfies Record<string, Beast>;

export type AnimalName = keyof typeof ANIMALS;
/**
 * Widens the entry to `Beast`, so that callers can ask any animal for a part it may lack, such as
 * `beak`.
 */
export const beastOf = (name: AnimalName): Beast => ANIMALS[name];

/**
 * Mouths that open the beak; the rest draw it shut.
 */
const OPEN = new Set<Mouth>(['grin', 'laugh', 'o', 'wail', 'grit']);

/** A beak from the front: shut, or calling. */
export function beakOf(colour: string, mouth: Mouth): Drawing {
  if (!OPEN.has(mouth))
    return cel('M-22,28Q0,10 22,28Q12,44 0,46Q-12,44 -22,28z', colour, {
      line: 4,
      inside: line('M-24,30Q0,38 24,30', shade(colour, 0.5), 4),
    });
  // The darker lower half with the throat comes first, so the wider upper half covers its top
  // edge.
  return stack(
    cel('M-18,32Q0,66 18,32z', shade(colour, 0.2), { line: 4, inside: fill(ellipse(0, 38, 12, 9), '#B5304A') }),
    cel('M-22,32Q-14,10 0,10Q14,10 22,32Q0,26 -22,32z', colour, { line: 4 }),
  );
}
