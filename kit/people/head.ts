/** A head: hair behind, skull with ears and face, hair, hats and beards over it. Origin in its middle. */
import { at, cel, type Drawing, ellipse, fill, light, line, NOTHING, path, shade, stack } from '../draw/index.ts';
import { type AnimalName, BEAST_SKULL, beastOf } from './animals.ts';
import { face, mouthOf, signsAround } from './face.ts';
import { cutOf, FROM_BEHIND } from './hair.ts';
import { VEIL, wear } from './headwear.ts';
import { hairOf, type PersonOptions, skinOf, styleOf } from './options.ts';
import { profileHair, profileHead } from './profile.ts';

/**
 * About 61 to either side, from -62 at the crown to 55 at the chin. Ears, hats and hoods are
 * measured against these numbers.
 */
const SKULL = 'M-61,-8C-62,-48 -34,-62 0,-62C34,-62 62,-48 61,-8C60,26 32,55 0,55C-32,55 -60,26 -61,-8z';
const SHINE = 'M-46,-44Q-30,-68 2,-70';
/** What is left of it, from behind. */
const RING =
  'M-65,6C-68,-14 -64,-26 -56,-32C-40,-8 40,-8 56,-32C64,-26 68,-14 65,6C52,44 28,50 0,50C-28,50 -52,44 -65,6z';
/**
 * Holds `unknown` so that any entry of `wears` may be looked up. Only a plain name can match: a
 * pair of name and colour is an array and never equals a string.
 */
const BEARDS = new Set<unknown>(['beard', 'longBeard']);
/**
 * Styles without a full head of hair: they get no shine in front and no FROM_BEHIND shape at the
 * back.
 */
const THIN = new Set(['bald', 'none', 'tuft', 'receding', 'mohawk']);

/** Hair and veil that hang behind the body. */
export function backHair(options: PersonOptions): Drawing {
  if (options.animal && !options.hair) return NOTHING;
  // `back` only fills in when `turns` is left out; an explicit `turns` wins. From behind nothing
  // is drawn here, because frontHead then lays the long hair over the skull.
  const { turns = options.back ? 'away' : undefined } = options;
  if (turns === 'away') return NOTHING;
  if (turns) return at(profileHair(options), 0, 0, { flip: turns === 'left' });
  const colour = hairOf(options);
  const { back } = cutOf(styleOf(options));
  return stack(
    options.wears?.includes('veil') && cel(VEIL, '#F4F0FF', { shade: '#DDD5F2', line: 4 }),
    back && cel(back, shade(colour, 0.18), { shade: shade(colour, 0.38) }),
  );
}

const HOOD = 'M-80,0C-82,-62 -46,-92 0,-92C46,-92 82,-62 80,0C80,44 50,70 0,70C-50,70 -80,44 -80,0z';

/** The head of an animal's costume: the face looks out of its mouth. */
function hoodOf(animal: AnimalName): Drawing {
  const beast = beastOf(animal);
  const eye = (x: number) =>
    stack(fill(ellipse(x, -66, 8, 9), '#FFFFFF'), fill(ellipse(x + 1, -65, 4.6, 5.6), '#4A2E3E'));
  // The ellipse joins HOOD in one path as the opening for the face. This drawing is stacked after
  // the face, so without the opening it would cover it.
  return stack(
    cel(`${HOOD}${ellipse(0, 10, 53, 46)}`, beast.coat, { shift: [-4, -3] }),
    beast.top && at(beast.top(beast), 0, -26, { scale: 1.1 }),
    eye(-22),
    eye(22),
  );
}

/** An animal from the front, half from the side, or from behind. */
function beastHead(options: PersonOptions, animal: AnimalName): Drawing {
  const { turns = options.back ? 'away' : undefined, hair, wears = [] } = options;
  const beast = beastOf(animal);
  const coat = skinOf(options);
  // An animal has no profile: turned to a side, it keeps its skull from the front and only its
  // glance goes 1.9 that way, in place of `options.look`.
  const look = turns === 'left' ? -1.9 : turns === 'right' ? 1.9 : options.look;
  // Ears and top are drawn from this copy, so a `skin` that changes the coat reaches them as well
  // as the skull.
  const own = { ...beast, coat };
  const skull = { shift: [-8, -5] as [number, number], shade: shade(coat, 0.2) };
  if (turns === 'away') return stack(beast.ears?.(own), cel(beast.skull ?? BEAST_SKULL, coat, skull), beast.top?.(own));
  const cut = hair && cutOf(hair).front;
  return stack(
    beast.ears?.(own),
    cel(beast.skull ?? BEAST_SKULL, coat, { ...skull, inside: marked(face({ ...options, look }), options) }),
    beast.top?.(own),
    cut && cel(cut, hairOf(options)),
    wears.map((piece) => wear(piece, hairOf(options))),
    signsAround(options),
  );
}

const marked = (drawn: Drawing, { bears }: PersonOptions): Drawing =>
  bears?.face ? stack(drawn, at(bears.face, 0, 10)) : drawn;

/** Jug ears stick out and show their inside. */
function ear(side: number, skin: string, size = 1): Drawing {
  // A bigger ear moves outwards and a little up. Size 1 sits at 60,10 and reaches 72; size 1.5
  // sits at 65,8 and reaches 83. The skull is drawn over the inner part, so ears have to come
  // before it.
  const [x, y] = [side * (50 + size * 10), 14 - size * 4];
  const fold = path`M${x - side * 4 * size},${y - 7 * size}Q${x + side * 6 * size},${y - 6 * size} ${x + side * 3 * size},${y + 5 * size}`;
  return cel(ellipse(x, y, 12 * size, 14 * size), skin, size > 1 ? { inside: line(fold, shade(skin, 0.3), 5) } : {});
}

export function frontHead(options: PersonOptions): Drawing {
  // The order of the cases matters: an animal never gets to the profile, and a profile returns
  // before any costume in `inside` is looked at.
  if (options.animal) return beastHead(options, options.animal);
  const { turns = options.back ? 'away' : undefined } = options;
  if (turns && turns !== 'away') return at(profileHead(options), 0, 0, { flip: turns === 'left' });
  const skin = skinOf(options);
  const colour = hairOf(options);
  const style = styleOf(options);
  const { front, back } = cutOf(style);
  const ears = stack(ear(-1, skin, options.ears), ear(1, skin, options.ears));
  const wears = (options.wears ?? []).map((piece) => wear(piece, colour));
  const suit = options.inside && beastOf(options.inside);
  // The closed HOOD hides the whole head from behind, so skull, hair and whatever is worn are left
  // out; only the costume's ears show beside it.
  if (turns === 'away' && suit) {
    return stack(suit.ears && at(suit.ears(suit), 0, -18, { scale: 1.2 }), cel(HOOD, suit.coat, { shift: [-8, -5] }));
  }
  if (turns === 'away') {
    return stack(
      ears,
      cel(SKULL, skin, { shift: [-8, -5], shade: shade(skin, 0.2) }),
      !THIN.has(style) && cel(FROM_BEHIND, colour),
      (style === 'bald' || style === 'receding') && cel(RING, colour),
      back && cel(back, colour, { inside: line(SHINE, light(colour), 7, { opacity: 0.6 }) }),
    );
  }
  // Later entries cover earlier ones. The mouth is drawn once more after a beard, which would
  // otherwise hide it, and the hood follows hair and hats because it goes over them. The signs
  // come last so that nothing covers them.
  return stack(
    suit?.ears && at(suit.ears(suit), 0, -18, { scale: 1.2 }),
    ears,
    cel(SKULL, skin, { shift: [-8, -5], shade: shade(skin, 0.2), inside: marked(face(options), options) }),
    front &&
      cel(front, colour, { inside: THIN.has(style) ? undefined : line(SHINE, light(colour), 7, { opacity: 0.75 }) }),
    ...wears,
    options.wears?.some((piece) => BEARDS.has(piece)) && mouthOf(options),
    options.inside && hoodOf(options.inside),
    signsAround(options),
  );
}

/** A whole head by itself, for medals and portraits. */
export const head = (options: PersonOptions = {}): Drawing => stack(backHair(options), frontHead(options));
