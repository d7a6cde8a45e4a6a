/** Magpies who face us: bridge, audience, photo crashers. */
import { at, cel, type Drawing, ellipse, fill, INK, line, path, stack } from '../draw/index.ts';

export interface MagpieOptions {
  /** Spread, to hold on to the next one; or folded. */
  wings?: 'out' | 'in';
  mood?: 'proud' | 'strained' | 'calm';
}

const NIGHT = '#454468';
const BLUE = '#4F7FD0';

/** `magpie({ wings: 'out', mood: 'strained' })`: 122 high, 216 wide with its wings spread. Origin between its feet. */
export function magpie({ wings = 'in', mood = 'calm' }: MagpieOptions = {}): Drawing {
  const wing =
    wings === 'out'
      ? stack(
          cel('M-22,-74Q-62,-98 -108,-74Q-96,-66 -92,-56Q-76,-60 -68,-48Q-50,-52 -24,-34z', NIGHT, {
            inside: stack(line('M-96,-72Q-60,-84 -24,-58', BLUE, 9), fill(ellipse(-30, -60, 13, 10), '#FFFFFF')),
          }),
        )
      : cel('M-24,-66Q-50,-46 -34,-8Q-22,-14 -18,-30z', NIGHT, { inside: line('M-34,-46Q-38,-28 -30,-16', BLUE, 7) });
  const eye = (x: number) =>
    mood === 'calm'
      ? stack(fill(ellipse(x, -88, 9), '#FFFFFF'), fill(ellipse(x, -87, 5), INK))
      : line(
          mood === 'proud'
            ? path`M${x - 8},-85Q${x},-98 ${x + 8},-85`
            : path`M${x - Math.sign(x) * -7},-95L${x - Math.sign(x) * 6},-88L${x - Math.sign(x) * -7},-81`,
          '#FFFFFF',
          5,
        );
  return stack(
    // What tells it from a penguin: a tail as long as itself.
    cel('M14,-40L70,-6Q82,6 66,12Q30,2 -4,-22z', BLUE, { inside: line('M10,-30L62,2', NIGHT, 5) }),
    line('M-12,-22V0M-20,0h16M12,-22V0M4,0h16', '#B9BFD8', 6),
    wing,
    at(wing, 0, 0, { flip: true }),
    cel('M0,-122C36,-122 38,-90 34,-76C46,-40 26,-16 0,-16C-26,-16 -46,-40 -34,-76C-38,-90 -36,-122 0,-122z', NIGHT, {
      inside: fill('M-44,-48Q-20,-58 0,-46Q20,-58 44,-48V0H-44z', '#FFFFFF'),
    }),
    eye(-14),
    eye(14),
    cel('M-8,-86H8L0,-62z', '#8D94B8', { line: 4 }),
    mood === 'strained' && cel('M36,-116Q26,-98 36,-96Q46,-98 36,-116z', '#8FD8FF', { line: 3 }),
  );
}
