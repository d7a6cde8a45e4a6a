/*
 * Holds the counts and rules of a level where one discovery leads to the next: `finds` says how
 * many heads each number is worth, 518 in all, and what appears `after` it, while `rules` ties
 * gestures to steps and finds. The flags 'eight', 'ajar' and 'unlocked' are set by `done` in one
 * rule and read by `needs` or `unless` in others; numbers already found serve as conditions too.
 * Several rules share one thing, with the special cases placed ahead of the general ones.
 */
import {
  becomes,
  change,
  effect,
  type HiddenCountOptions,
  hide,
  pause,
  type Rule,
  remark,
  type Step,
  say,
  sequence,
  shake,
  show,
  swap,
} from '../../../common/spot/index.ts';

/** The bus drives past until somebody stops it. */
const drives = change('bus', (bus) => {
  // One round glides to x -400 in 2.4 seconds and jumps back to 400 in no time. From the second
  // round on that is 800 units, about 333 a second, so the bus is within `SIGHT` for some 0.9
  // seconds each time. It goes on until `stops` ends it.
  bus
    .tween()
    .repeat(bus.tween().to(2.4, { x: -400 }).to(0, { x: 400 }))
    .start();
});
/**
 * Used in two places: by `hails`, and by the second tap on `busBox`, which counts the passengers
 * wherever the bus happens to be and therefore has to halt it first.
 */
const stops = change('bus', (bus) => {
  // Has to come first: the endless drive also writes x and would pull the bus away from the middle
  // again.
  bus.stopTweens();
  // `backOut` shoots a little past 0 and settles back, like a bus that brakes hard.
  bus.tween().to(0.3, { x: 0 }, { ease: 'backOut' }).start();
});
/** Half of the window: a bus that cannot be seen cannot be hailed. */
const SIGHT = 150;
/**
 * A step has to call `next` on either path, or whatever follows it would wait for ever. When the
 * bus is in sight the sequence takes `next` over and calls it at the end; otherwise it is called
 * at once and the bus drives on.
 */
const hails: Step = (performer, scope, next) => {
  // A bus that is not there counts as standing at 150, which is not below `SIGHT`, so it is
  // unseen. At x -149 it can be hailed, at 150 or -400 it cannot.
  const isSeen = Math.abs(performer.find('bus')?.x ?? SIGHT) < SIGHT;
  // `sequence` builds a step, which is run right here with the same arguments. The pause of 0.5
  // outlasts the 0.3 seconds of braking, so the bus stands still before anything else happens.
  if (isSeen) sequence(stops, effect('brake'), pause(0.5))(performer, scope, next);
  else next();
};
/**
 * Vest and cat vanish together and the dressed cat appears as `box`, whose name is also set as a
 * flag. The rules below use this for all four pairings, so either vest fits either cat. What
 * counts is the cat: cat1 becomes `catBox1` and find 43, cat2 becomes `catBox2` and find 44, and
 * both are needed for the carpet.
 */
const dresses = (vest: string, cat: string, box: string): Rule => ({
  on: vest,
  do: 'drop',
  onto: cat,
  rests: true,
  uses: true,
  done: box,
  runs: [hide([vest, cat]), effect('cat'), show(box)],
});

/** They all wait for eight o'clock, and say so; whoever insists need not wait. */
const waits = (on: string, line: string): Rule => ({
  on,
  nth: 1,
  unless: ['eight'],
  runs: [shake(on), remark(line)],
});
/** For a moment everybody looks out. */
const peeks = sequence(
  becomes('clock', 1),
  effect('clock'),
  becomes('wardrobe', 1),
  becomes('door', 1),
  shake('phoneBox'),
  remark('eight'),
  pause(1.4),
  becomes('wardrobe', 0),
  becomes('door', 0),
);

/** Nobody is at home until the fireworks, which begin when the clock says so; and a ticket is a head when somebody has inspected it. */
export default {
  explains: true,
  finds: {
    36: { count: 13, after: [becomes('door', 2)] },
    37: { count: 1, silent: true, flies: 'windowGirl1', after: [show('windowGirl2'), say('38'), show('wgBox2')] },
    38: { count: 1, silent: true, flies: 'windowGirl2', after: [show(['bus', 'busBox']), drives] },
    39: { count: 398, flies: 'bus', after: [show('lookers')] },
    41: { count: 5, after: [show('lodgers')] },
    42: { count: 2, after: [show('onTop')] },
    43: { count: 1, after: [show('guard1')] },
    44: { count: 1, after: [show('guard2')] },
    45: { count: 20, after: [show('helmets')] },
    46: { count: 5, after: [becomes('wardrobe', 1)] },
    47: { count: 50, after: [show('standing')] },
    48: { count: 19, after: [show('relatives')] },
    49: { count: 2, after: [show('kids')] },
  },
  rules: [
    { on: 'clock', done: 'eight', unless: ['ajar', 'unlocked'], runs: [peeks] },
    // Nobody peeks out of what is open.
    { on: 'clock', done: 'eight', unless: ['eight'], runs: [becomes('clock', 1), effect('clock'), remark('eight')] },
    waits('wardrobe', 'closet'),
    waits('door', 'toilet'),
    waits('tags', 'cooler'),
    waits('bedBox', 'bedBox'),
    { on: 'bedBox', do: 'left', way: 20, nth: 1, unless: ['eight'], runs: [shake('bedBox'), remark('bedBox')] },
    waits('phoneBox', 'dial'),
    { on: 'phoneBox', do: 'up', way: 20, nth: 1, unless: ['eight'], runs: [shake('phoneBox'), remark('dial')] },
    { on: 'cloth1', do: 'drop', onto: 'rider', again: true, runs: [remark('suits')] },
    { on: 'cloth2', do: 'drop', onto: 'rider', again: true, runs: [remark('suits')] },
    {
      on: 'curtain',
      do: 'right',
      way: 20,
      uses: true,
      runs: [effect('cloth'), hide('curtain', 0.2), show('windowGirl1'), say('37'), show('wgBox1')],
    },
    { on: 'wgBox1', find: '37' },
    { on: 'wgBox2', find: '38' },
    { on: 'busBox', nth: 1, runs: [hails] },
    { on: 'busBox', nth: 2, find: '39', runs: [stops, pause(0.3)] },
    { on: 'bedBox', do: 'left', way: 20, uses: true, runs: [hide('bedBox', 0.2), show('storageBed')] },
    { on: 'storageBed', find: '41' },
    { on: 'tags', find: '42' },
    { on: 'pillow', do: 'right', way: 20, uses: true, runs: [hide('pillow', 0.2), show(['cloth1', 'cloth2'])] },
    dresses('cloth1', 'cat1', 'catBox1'),
    dresses('cloth2', 'cat2', 'catBox2'),
    { ...dresses('cloth1', 'cat2', 'catBox2'), unless: ['catBox2'] },
    { ...dresses('cloth2', 'cat1', 'catBox1'), unless: ['catBox1'] },
    { on: 'catBox1', find: '43' },
    { on: 'catBox2', find: '44' },
    {
      on: 'carpet',
      do: 'up',
      way: 20,
      needs: ['43', '44'],
      uses: true,
      runs: [hide('carpet', 0.2), show('steelTubeBox')],
    },
    { on: 'carpet', do: 'up', way: 20, again: true, runs: [remark('cats')] },
    { on: 'steelTubeBox', do: 'up', way: 20, uses: true, runs: [swap('steelTubeBox', ['pit', 'steelTube'])] },
    { on: 'steelTube', find: '45' },
    { on: 'wardrobe', done: 'ajar', runs: [effect('creak'), becomes('wardrobe', 1)] },
    { on: 'wardrobe', needs: ['ajar'], find: '46', runs: [becomes('wardrobe', 0)] },
    { on: 'card', needs: ['43', '44'], find: '47' },
    { on: 'card', nth: 2, unless: ['47'], find: '47' },
    { on: 'card', again: true, unless: ['47'], runs: [remark('unchecked')] },
    { on: 'phoneBox', do: 'up', way: 20, uses: true, runs: [swap('phoneBox', 'phone')] },
    { on: 'phoneBox', uses: true, runs: [swap('phoneBox', 'phone')] },
    { on: 'phone', uses: true, runs: [swap('phone', 'phoneBig')] },
    { on: 'phoneBig', find: '48' },
    { on: 'flipFlops', find: '49' },
    { on: 'door', done: 'unlocked', runs: [effect('creak'), becomes('door', 1)] },
    { on: 'door', needs: ['unlocked'], find: '36', runs: [becomes('door', 0)] },
  ],
} satisfies HiddenCountOptions;
