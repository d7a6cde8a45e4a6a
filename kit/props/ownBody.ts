/** What players see of themselves at the lower edge of a picture: feet, knees, hands. The origin is the middle of that edge. */
import { at, cel, type Drawing, ellipse, fill, light, line, path, rod, shade, stack, withTops } from '../draw/index.ts';
import { SKINS } from '../people/options.ts';

export interface OwnBodyOptions {
  skin?: keyof typeof SKINS;
  /** Colour of trousers or sleeves. */
  colour?: string;
  /** Between the two, from middle to middle. */
  apart?: number;
}

/** One bare foot, toes up, seen by whom it belongs to; the big toe is at the right. */
function ownFoot(skin: string, trousers: string): Drawing {
  const sole =
    'M-44,-40C-52,-90 -66,-140 -58,-182C-50,-212 -18,-222 14,-222C46,-222 58,-196 54,-164C48,-120 44,-84 46,-40z';
  const toes = [
    [34, -232, 24, 29],
    [2, -238, 16, 21],
    [-21, -230, 14, 18],
    [-41, -216, 13, 16],
    [-58, -197, 12, 14],
  ] as const;
  return stack(
    toes.map(([x, y, rx, ry]) =>
      cel(ellipse(x, y, rx, ry), skin, {
        shift: [-3, -3],
        inside: stack(
          fill(ellipse(x, y - ry * 0.42, rx * 0.62, ry * 0.42), shade(skin, 0.2)),
          fill(ellipse(x, y - ry * 0.5, rx * 0.56, ry * 0.4), '#FFF1E8'),
        ),
      }),
    ),
    cel(sole, skin, {
      shift: [-6, -3],
      inside: line('M30,-196Q20,-150 24,-110M4,-204Q0,-160 2,-120M-18,-200Q-20,-160 -18,-126', shade(skin, 0.18), 4),
    }),
    cel('M-64,20L-56,-52Q-4,-72 52,-52L66,20z', trousers, { shift: [-7, 0] }),
    cel('M-62,-62Q0,-84 58,-62L60,-40Q0,-62 -62,-38z', light(trousers, 0.22)),
  );
}

/** One's own feet on a deck chair, a bath's edge, a desk: `put(ownFeet(), 500, 780)`. 250 high. */
export function ownFeet({ skin = 'light', colour = '#5B7FD0', apart = 190 }: OwnBodyOptions = {}): Drawing {
  const foot = ownFoot(SKINS[skin], colour);
  return stack(at(foot, -apart / 2, 0, { turn: -5 }), at(foot, apart / 2, 0, { turn: 5, flip: true }));
}

/** One's own knees, with a lap on which things lie: `put(prop('cat', 120), on('knees'))` with `named('knees', ownKnees())`. 200 high. */
export function ownKnees({ colour = '#5B7FD0', apart = 240 }: OwnBodyOptions = {}): Drawing {
  const knee = cel('M-128,24C-132,-70 -104,-176 -6,-184C96,-188 122,-82 126,24z', colour, {
    shift: [-9, -7],
    inside: stack(
      line('M-60,-112Q-8,-146 54,-118M-40,-84Q-4,-106 36,-88', shade(colour, 0.28), 5),
      line('M-96,-20Q-92,-70 -76,-96', light(colour, 0.3), 7),
    ),
  });
  return withTops([[-apart * 0.7, -150, apart * 1.4]], at(knee, -apart / 2, 0), at(knee, apart / 2, 0, { flip: true }));
}

export interface OwnHandsOptions extends OwnBodyOptions {
  /** In the left and the right hand, their origins in the grip. */
  holds?: readonly [left?: Drawing | undefined, right?: Drawing | undefined];
}

/** Both own hands with what they hold, ready to eat, to steer, to fight: `put(ownHands({ holds: [prop('fork', 150), prop('kitchen-knife', 150)] }), 500, 780)`. 230 high. */
export function ownHands({
  skin = 'light',
  colour = '#5B7FD0',
  apart = 460,
  holds = [],
}: OwnHandsOptions = {}): Drawing {
  const tone = SKINS[skin];
  const arm = stack(
    cel('M-30,-96L-44,30H52L34,-92z', tone, { shift: [-6, 0] }),
    cel('M-50,-44Q0,-24 52,-42L76,40H-84z', colour, { shift: [-8, 0] }),
    cel('M-54,-64Q0,-42 54,-62L58,-34Q0,-14 -60,-36z', light(colour, 0.22)),
  );
  const fist = stack(
    cel('M-44,-118C-52,-172 -28,-196 6,-196C40,-196 54,-170 48,-124C44,-92 -38,-90 -44,-118z', tone, {
      shift: [-5, -5],
      inside: line('M-22,-192Q-26,-164 -20,-146M2,-196Q-2,-164 2,-144M26,-192Q24,-164 24,-146', shade(tone, 0.42), 4.5),
    }),
    cel('M22,-112C44,-116 62,-140 54,-158C44,-172 28,-160 18,-146C6,-140 6,-114 22,-112z', tone, { shift: [-3, -3] }),
  );
  const one = (held: Drawing | undefined, x: number, flip: boolean) =>
    stack(
      at(arm, x, 0, { turn: flip ? -14 : 14, flip }),
      held && at(held, x + (flip ? -34 : 34), -150),
      at(fist, x, 0, { turn: flip ? -14 : 14, flip }),
    );
  return stack(one(holds[0], -apart / 2, false), one(holds[1], apart / 2, true));
}

/** A steering wheel before own hands: `stack(steeringWheel(), ownHands({ apart: 250 }))`. 260 wide; origin as theirs. */
export function steeringWheel(colour = '#4A3F5C'): Drawing {
  const rim = ellipse(0, -120, 130, 124);
  return stack(
    rod(path`M-124,-120H124M0,-120V0`, colour, 28, { line: 5 }),
    rod(rim, colour, 24, { line: 5 }),
    line('M-104,-188Q-70,-232 -20,-240', light(colour, 0.4), 7),
    cel(ellipse(0, -120, 42, 36), light(colour, 0.2)),
  );
}
