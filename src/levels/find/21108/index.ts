import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  hide,
  look,
  looksInto,
  moveTo,
  pause,
  remark,
  sequence,
  shake,
  show,
  swap,
} from '../../../common/find/index.ts';

/** Every lamp flashes twice. */
const flash = sequence(effect('toggle'), ...[1, 2].flatMap(() => [show('flash', 0.12), hide('flash', 0.28)]));

/** Nothing is missing, everything is better. When the last trace is read, the wardrobe opens by itself. */
export default {
  rules: [
    // What was like that yesterday is no trace of anybody.
    { on: 'before', again: true, runs: [show(['node_show', 'img_before']), remark('before')] },
    { on: 'img_before', again: true, runs: [hide(['node_show', 'img_before'])] },
    { on: 'node_show', seen: ['img_before'], again: true, runs: [hide(['node_show', 'img_before'])] },
    ...looksInto(1, 'node_show', 'img_ticket'),
    ...looksInto(2, 'node_show', 'img_papper'),
    ...looksInto(3, 'node_show', 'img_phone'),
    { on: 'lid', do: 'up', way: 50, uses: true, done: 'open', bares: 5, runs: [effect('glass'), hide('lid', 0.2)] },
    // Three years of dust are good for one thing: they show who has touched what is too clean.
    { on: 'dust', again: true, runs: [bump('dust'), remark('dust')] },
    {
      on: 'dust',
      do: 'drop',
      onto: '5_touchShowNode',
      needs: ['open'],
      uses: true,
      find: '5',
      runs: [effect('swoosh'), hide('dust', 0.2), show('prints', 0.2), bump('prints')],
    },
    { on: '5_touchShowNode', again: true, unless: ['5'], runs: [bump('thing5'), remark('5?')] },
  ],
  // Whether a clock is right is told by another one: the phone's.
  needs: { 7: ['3'] },
  does: {
    // Called back.
    3: [pause(1), effect('phone'), shake('node_close')],
    '1+2+3+4+5+6+7+8+9+10+11': [pause(0.6), flash, show('thing12'), bump('thing12')],
  },
  closing: [
    look('node_close'),
    flash,
    shake('node_close'),
    effect('creak'),
    hide('thing2'),
    swap('node_close', 'node_open'),
    moveTo('node_man', { scale: 0.05 }, 0.01),
    show('node_man'),
    moveTo('node_man', { scale: 0.74 }, 0.2, 'backOut'),
    cutTo('thanks'),
  ],
} satisfies FindOptions;
