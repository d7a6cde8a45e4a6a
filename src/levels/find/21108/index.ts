import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  hide,
  look,
  moveTo,
  pause,
  type Rule,
  sequence,
  shake,
  show,
  swap,
} from '../../../common/find/index.ts';

/** Nothing is missing, everything is better. When the last trace is read, the wardrobe opens by itself. */
const close = (area: string, picture: string): Rule => ({
  on: area,
  again: true,
  unless: [area.split('_')[0] ?? ''],
  runs: [show(['node_show', picture])],
});
const read = (picture: string, id: string): Rule => ({
  on: picture,
  find: id,
  runs: [pause(0.8), hide(['node_show', picture])],
});
/** Every lamp flashes twice. */
const flash = sequence(effect('toggle'), ...[1, 2].flatMap(() => [show('flash', 0.12), hide('flash', 0.28)]));

export default {
  rules: [
    close('1_touchShowNode', 'img_ticket'),
    read('img_ticket', '1'),
    close('2_touchShowNode', 'img_papper'),
    read('img_papper', '2'),
    close('3_touchShowNode', 'img_phone'),
    read('img_phone', '3'),
    { on: 'lid', do: 'up', way: 50, uses: true, bares: 5, runs: [effect('glass'), hide('lid', 0.2)] },
    { on: 'node_show', again: true, runs: [hide(['node_show', 'img_ticket', 'img_papper', 'img_phone'])] },
  ],
  does: { '1+2+3+4+5+6+7+8+9+10+11': [pause(0.6), flash, show('thing12'), bump('thing12')] },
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
    pause(0.6),
    cutTo('thanks'),
  ],
} satisfies FindOptions;
