/** What does not warm her, and has an answer all the same: pots full of whatever is thrown in, and tools in wrong places. */
import {
  bump,
  effect,
  type Fix,
  hide,
  moveTo,
  pause,
  type Step,
  say,
  shake,
  show,
  swap,
  used,
} from '../../../common/fix/index.ts';

/** Each pot before and after the fire, by what is in it: water, meat, a spider. */
export const pots = [
  ['pot', 'hot'],
  ['potW', 'hotW'],
  ['potM', 'hotM'],
  ['potS', 'hotS'],
  ['potWM', 'hotWM'],
  ['potWS', 'hotWS'],
] as const;

/** A tool or thing that is only remarked upon. */
const remarked = (on: string, places: Readonly<Record<string, string>>): Fix[] =>
  Object.entries(places).map(([onto, line]) => used(on, onto, { runs: [say(line)] }));

/** Into the pot over the hearth; what is in it already decides what it becomes. */
const into = (on: string, changes: Readonly<Record<string, string>>, line: string, ...runs: Step[]): Fix[] =>
  Object.entries(changes).map(([before, after]) =>
    used(on, 'hearth', { seen: [before], runs: [...runs, swap(before, after), say(line)] }),
  );

/** She is offended, and stands out in the snow, as what one has made of her. */
const spoiled = (on: string, id: string, look: string, ...runs: Step[]): Fix =>
  used(on, 'her', {
    id,
    ruins: true,
    runs: [
      ...runs,
      hide(['stands', 'sits', 'wrapped', 'cosy', 'rug', 'chatter', 'chatter2']),
      show(look),
      bump(look),
      pause(0.6),
      effect('door'),
      swap('shut', 'ajar'),
      moveTo(look, { x: 290, y: -56, scale: 0.5 }, 0.05),
    ],
  });

const stirred = (on: 'meat' | 'spider') => [effect('drip'), hide(on)];

export const answers: readonly Fix[] = [
  spoiled('torch', 'burnt', 'burnt', effect('fire')),
  spoiled('bucket', 'frozen', 'frozen', effect('splash'), effect('magic')),
  spoiled('wrench', 'dazed', 'dazed', effect('bonk')),
  ...['potS', 'hotS'].map((pot) => spoiled(pot, 'eight', 'green', hide(pot), effect('eat'))),
  ...['potWS', 'hotWS'].map((pot) => spoiled(pot, 'soup', 'green', hide(pot), effect('eat'))),
  used('spider', 'her', { runs: [effect('gasp'), shake('her'), say('spider')] }),

  ...into('bucket', { pot: 'potW', potM: 'potWM', hot: 'hotW', hotM: 'hotWM' }, 'water', effect('pour')),
  // A spider is rinsed out, and what was thrown in with it comes back.
  ...into(
    'bucket',
    { potS: 'potW', potWS: 'potW', hotS: 'hotW', hotWS: 'hotW' },
    'rinsed',
    effect('pour'),
    show(['spider', 'meat']),
  ),
  ...into('meat', { potW: 'potWM', hotW: 'hotWM' }, 'meat', ...stirred('meat')),
  ...into('meat', { pot: 'potM', hot: 'hotM' }, 'dry', ...stirred('meat')),
  ...into(
    'spider',
    {
      pot: 'potS',
      potM: 'potS',
      hot: 'hotS',
      hotM: 'hotS',
      potW: 'potWS',
      potWM: 'potWS',
      hotW: 'hotWS',
      hotWM: 'hotWS',
    },
    'bath',
    ...stirred('spider'),
  ),
  ...remarked('hot', { her: 'empty' }),
  ...remarked('pot', { her: 'empty' }),
  ...remarked('hotW', { her: 'plain' }),
  ...remarked('hotM', { her: 'charred' }),
  ...['potW', 'potM', 'potWM'].flatMap((pot) => remarked(pot, { her: 'cold' })),

  ...['ajar', 'draught'].flatMap((leak) =>
    pots.map(([cold]) =>
      used('torch', 'hearth', {
        seen: [cold, leak],
        runs: [effect('wind'), bump(leak), say(leak === 'ajar' ? 'blownOut' : 'blownAgain')],
      }),
    ),
  ),
  used('cloth', 'frost', { runs: [effect('sweep'), shake('frost'), say('refrozen')] }),
  ...remarked('blanket', { hole: 'stuffed' }),
  ...remarked('carpet', { hole: 'stuffed' }),
  ...remarked('cloth', { hole: 'stuffed' }),
  ...remarked('broom', { her: 'sweptHer', spider: 'sweptSpider', ajar: 'sweptDoor', hearth: 'sweptAsh' }),
  ...remarked('carpet', { her: 'highSeat', hearth: 'boiledCarpet' }),
  ...remarked('blanket', { her: 'twoBlankets', spider: 'ownNet' }),
  ...remarked('glue', { her: 'gluedMouth', nail: 'gluedTime' }),
  ...remarked('cloth', { her: 'wipedHer', snow: 'wipedSnow', hearth: 'wipedPot' }),
  ...remarked('wrench', { nail: 'bolt', hearth: 'bolt' }),
  ...remarked('torch', { snow: 'litSnow', frost: 'litFrost', spider: 'litSpider', meat: 'litMeat', hearth: 'burns' }),
  ...remarked('bucket', { snow: 'wateredSnow', frost: 'wateredFrost', ajar: 'rink', hearth: 'full' }),
  ...remarked('clock', { her: 'watch', hearth: 'boiledClock' }),
  ...remarked('meat', { her: 'raw', hearth: 'crowded' }),
];
