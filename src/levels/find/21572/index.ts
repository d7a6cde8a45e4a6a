import {
  effect,
  type FindOptions,
  type FindRule,
  hide,
  look,
  moveBy,
  pause,
  say,
  show,
  tapped,
  together,
} from '../../../common/find/index.ts';

/** Ten pieces of luggage too many, and then a choice that saves everybody. */
const overboard = (id: number): FindRule => ({
  on: `${id}_touchShowNode`,
  find: String(id),
  runs: [effect('splash')],
});

export default {
  takes: true,
  rules: [
    ...[1, 2, 3, 4, 5, 6, 9].map(overboard),
    { on: '7_touchShowNode', again: true, unless: ['7'], runs: [show('paperNode')] },
    { on: 'btnClick_paperShow', find: '7', runs: [pause(0.8), hide('paperNode')] },
    { on: 'paperNode', again: true, runs: [hide('paperNode')] },
    { on: '8_touchShowNode', again: true, unless: ['8'], runs: [show('dayNode')] },
    { on: 'btnClick_dayShow', find: '8', runs: [pause(0.8), hide('dayNode')] },
    { on: 'dayNode', again: true, runs: [hide('dayNode')] },
  ],
  closing: [
    say('choose'),
    show('buttonLayout'),
    tapped(['clickBoy', 'clickGirl']),
    hide('buttonLayout'),
    look('captain'),
    say('pull'),
    effect('pop'),
    show('plug', 0.1),
    hide('thing10'),
    effect('pour'),
    together(moveBy('water', { y: -260 }, 1.6), moveBy('boy', { y: -40 }, 1.6), moveBy('girl', { y: -40 }, 1.6)),
  ],
} satisfies FindOptions;
