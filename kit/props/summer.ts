/** What the dog days are survived with. */
import {
  at,
  C,
  cel,
  clipTo,
  cutOut,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  polygon,
  rod,
  roundRect,
  stack,
  words,
} from '../draw/index.ts';

/** A lolly on its stick, with a bite out of it; origin in the middle of the stick, where it is held. */
export function lolly(size = 110, colour: string = C.red, { bitten = true } = {}): Drawing {
  const ice = cel(roundRect(-26, -104, 52, 82, 24), colour, {
    inside: line('M-9,-84V-44M9,-84V-44', '#FFFFFF', 6, { opacity: 0.55 }),
  });
  const bite = ellipse(22, -102, 19);
  return at(
    stack(
      rod('M0,-30V26', '#E8C48A', 9),
      bitten ? stack(cutOut(ice, bite), clipTo(line(bite, INK, 9), roundRect(-28, -106, 56, 86, 26))) : ice,
    ),
    0,
    0,
    { scale: size / 130 },
  );
}

/** The two parts of a seller's open ice box, for people between them: 300 wide, 150 high. Origin at its foot. */
export function iceBox(part: 'back' | 'front', text = '冰棍'): Drawing {
  if (part === 'back')
    return stack(
      fill(ellipse(0, 4, 166, 17), INK, { opacity: 0.18 }),
      cel(polygon([-122, -152], [122, -152], [144, -106], [-144, -106]), '#3F6FA8', {
        inside: fill(polygon([-122, -152], [122, -152], [128, -138], [-128, -138]), '#2F5A90'),
      }),
    );
  return stack(
    cel(polygon([-144, -108], [144, -108], [136, 0], [-136, 0]), '#FFFFFF', {
      shade: '#CFE4F2',
      inside: fill(polygon([-150, -30], [150, -30], [150, 0], [-150, 0]), '#7CC7E8'),
    }),
    cel(roundRect(-152, -118, 304, 20, 8), '#7CC7E8', { line: 4 }),
    at(words(text, 56, { colour: '#E0453A' }), 0, -46),
  );
}
