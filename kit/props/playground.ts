/** A playground as a child of four sees it: what is driven there, and what can be seen of those who wait. */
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
  path,
  rod,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';

const wheel = (x: number, y: number, r: number, colour = '#5A4A6E'): Drawing =>
  stack(cel(ellipse(x, y, r), colour), fill(ellipse(x, y, r * 0.5), '#FFF6E3'), fill(ellipse(x, y, r * 0.18), INK));

/** Driving to the right, its seat at (-26, -62), its handles at (44, -112). Origin on the ground. */
export const tricycle = (colour: string = C.blue): Drawing =>
  stack(
    rod('M-52,-24L-26,-56L30,-60M26,-100L56,-30', colour, 11),
    rod('M12,-112H44', '#FFF6E3', 9),
    cel(roundRect(-56, -72, 56, 18, 9), shade(colour, 0.25)),
    wheel(-54, -22, 22),
    wheel(58, -32, 32),
  );
/** A car of plastic with room for one, driving to the right: its riders stand behind `toyCar(…)`, its roof is `toyCarRoof(…)`. */
export const toyCar = (colour: string = C.red): Drawing =>
  stack(
    cel('M-112,-36C-116,-96 -92,-104 -64,-104H34C56,-104 62,-92 72,-84C104,-82 118,-66 116,-30H-112z', colour, {
      inside: stack(
        fill('M-120,-46H124V-30H-120z', '#FFFFFF', { opacity: 0.5 }),
        line('M-60,-96V-40M36,-96V-40', shade(colour, 0.25), 5),
      ),
    }),
    wheel(-66, -28, 28),
    wheel(70, -28, 28),
    cel(ellipse(104, -66, 11), C.yellow, { line: 4 }),
  );
/** The roof of a `toyCar`, before whoever sits in it. */
export const toyCarRoof = (colour: string = C.yellow): Drawing =>
  stack(rod('M-74,-100L-66,-206M58,-96L34,-206', colour, 14), cel(roundRect(-88, -226, 144, 28, 12), colour));

/** Looking right, its saddle at (-12, -108). Origin on the ground. */
export const rockingHorse = (colour = '#E0A566'): Drawing =>
  stack(
    rod('M-84,-22Q0,34 88,-22', C.red, 14),
    rod('M-44,-60L-56,-8M40,-60L54,-8', shade(colour, 0.12), 20),
    cel('M-62,-104Q-92,-96 -94,-54Q-78,-62 -62,-74z', '#7A4632'),
    cel(
      'M-64,-108H28L58,-172Q66,-184 74,-172L82,-160L116,-136Q122,-112 102,-110L80,-116L58,-56Q40,-44 -54,-50Q-74,-60 -64,-108z',
      colour,
    ),
    cel('M28,-112L54,-176Q34,-178 26,-150Q10,-140 14,-112z', '#7A4632'),
    cel(ellipse(84, -146, 5, 7), INK, { line: 0.5 }),
    cel('M-40,-112H18L12,-84H-34z', C.blue, { line: 4 }),
  );

/** Two legs up to where a child can see, the feet apart; origin between them. */
export function legsOfGrownUp(trousers = '#5B6FA8', shoes: string = C.red, apart = 62): Drawing {
  const leg = (side: number) =>
    stack(
      cel(
        path`M${side * apart - 42},-640H${side * apart + 42}L${side * apart + 34},-30H${side * apart - 34}z`,
        trousers,
        {
          inside: line(path`M${side * apart - 20},-250q20,14 44,2`, shade(trousers, 0.25), 6),
        },
      ),
      cel(
        path`M${side * apart - 46},-6C${side * apart - 50},-52 ${side * apart + 50},-52 ${side * apart + 46},-6C${side * apart + 40},8 ${side * apart - 40},8 ${side * apart - 46},-6z`,
        shoes,
        { inside: fill(path`M${side * apart - 60},-10h120v20h-120z`, '#FFFFFF') },
      ),
    );
  return stack(leg(-1), leg(1));
}
/** A hand from above with what it has carried all afternoon. */
export const handFromAbove = (sleeve: string = C.teal, load: Drawing = shoppingBag()): Drawing =>
  stack(
    cel('M-22,-400H22L18,-40H-18z', sleeve),
    load,
    cel(ellipse(0, -30, 22, 24), '#FBCBA6', { inside: line('M-8,-22v12M4,-20v12', INK, 3.5) }),
  );
/** Hangs from its handles, which are the origin. */
export const shoppingBag = (colour: string = C.orange): Drawing =>
  stack(rod('M-30,28Q-26,-36 0,-36Q26,-36 30,28', light(colour, 0.3), 6), cel('M-52,22H52L60,132H-60z', colour));

/** A skipping rope that somebody has dropped, 190 wide; lies flat on the ground. */
export function skippingRope(colour: string = C.pink, grips: string = C.teal): Drawing {
  const grip = cel(roundRect(-20, -9, 40, 18, 7), grips);
  return stack(
    rod('M-64,10C-30,-50 10,-36 -6,0S-20,44 20,30S40,-10 66,4', colour, 6),
    at(grip, -72, 22, { turn: -50 }),
    at(grip, 80, 10, { turn: 24 }),
  );
}
