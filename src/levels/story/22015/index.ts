/*
 * Gives GuestsLevel its table of what can be done with each thing. A row with `find` carries a
 * reason, which the level takes to the nearest guest who listens to it; a row without one only
 * plays its steps, such as opening something or letting the wrong guest decline. MEANT serves
 * twice: here it decides whether a drop counts, and in the level it helps to choose the guest.
 */
import { cutTo, effect, hide, pause, type Rule, remark, type Step, show } from '../../../common/story/index.ts';
import { anyGuest, type GuestsOptions, nearGuest } from './GuestsLevel.ts';

/** One sleeps, one is thirsty, one reads, one misses Grandma, one smells a flower, one is muddy: everybody shows what moves him. */
const MEANT: Readonly<Record<string, string>> = {
  1: 'guest5',
  9: 'guest3',
  7: 'guest6',
  3: 'guest8',
  4: 'guest4',
  6: 'guest1',
};
/**
 * Of the eight guests this leaves guest2 and guest7. GuestsLevel applies the same test in listens;
 * if the two differed, a thing could be accepted and hidden without any guest being served.
 */
const isFree = (who: string) => !Object.values(MEANT).includes(who);
/** A thing that is brought to somebody; nobody else gets it. */
const bring = (on: string, find: string, ...runs: Step[]): Rule => ({
  on,
  do: 'drop',
  onto: 'targets',
  hit: nearGuest((who) => (MEANT[find] ? MEANT[find] === who : isFree(who))),
  find,
  uses: true,
  runs: [hide(on), ...runs],
});
/** The wrong guest says who it is for. */
const declined = (on: string, line: string): Rule => ({
  on,
  do: 'drop',
  onto: 'targets',
  hit: nearGuest(),
  again: true,
  runs: [remark(line)],
});
/** Something that is looked into, with something inside. */
const look = (on: string, inside: string): Rule => ({
  on,
  uses: true,
  runs: [effect('click'), show([`${on}/open`, inside])],
});

/**
 * Reason 8 is for whoever is in 'tipsy'. That is guest3 after reason 9, and he is not free, so
 * this row replaces the hit that bring would set. The row for 10 does the same because it may go
 * to anybody. The door takes two touches: the first leaves 'door' behind, which the second row
 * needs before it fires.
 */
const RULES: readonly Rule[] = [
  { on: '1_touchShowNode', done: 'door', runs: [effect('door'), show('1_touchShowNode/open')] },
  {
    on: '1_touchShowNode',
    needs: ['door'],
    onto: 'targets',
    hit: anyGuest(isFree),
    find: '2',
    uses: true,
    runs: [effect('boom'), show('blast'), pause(0.5), hide('blast', 0.3)],
  },
  look('2_touchShowNode', '103_touchShowNode'),
  look('3_touchShowNode', '105_touchShowNode'),
  { ...bring('101_touchShowNode', '10', effect('tada')), hit: nearGuest() } as Rule,
  bring('102_touchShowNode', '1', effect('slap')),
  bring('103_touchShowNode', '6', effect('spray')),
  bring('104_touchShowNode', '9', effect('burp')),
  { ...bring('105_touchShowNode', '8', effect('drink')), onto: 'tipsy', hit: nearGuest() } as Rule,
  {
    on: '106_touchShowNode',
    do: 'drop',
    onto: 'frame',
    uses: true,
    runs: [hide('106_touchShowNode'), effect('magic'), show('110_touchShowNode')],
  },
  bring('110_touchShowNode', '3', effect('gasp')),
  bring('107_touchShowNode', '7', effect('fire')),
  {
    on: '108_touchShowNode',
    do: 'drop',
    onto: 'landlord',
    uses: true,
    runs: [hide('108_touchShowNode'), effect('eat'), pause(0.6), effect('fart'), show('109_touchShowNode')],
  },
  bring('109_touchShowNode', '4', effect('cough')),
  declined('102_touchShowNode', 'awake'),
  declined('104_touchShowNode', 'noThirst'),
  declined('107_touchShowNode', 'noBook'),
  declined('103_touchShowNode', 'clean'),
  declined('105_touchShowNode', 'engaged'),
  declined('109_touchShowNode', 'noFlower'),
  declined('110_touchShowNode', 'notMine'),
  declined('108_touchShowNode', 'notHungry'),
];

/**
 * No row finds '5': the level serves it itself when the guest who was given '9' runs into a free
 * one. '10' ends the level as lost, whoever receives it.
 */
export default {
  rules: RULES,
  drink: '9',
  knock: '5',
  meant: MEANT,
  treat: '10',
  closing: [cutTo('tip')],
} satisfies GuestsOptions;
