import {
  bump,
  effect,
  type FindOptions,
  hide,
  look,
  pause,
  type Rule,
  say,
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
const ALL = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11'];

export default {
  rules: [
    close('1_touchShowNode', 'img_ticket'),
    read('img_ticket', '1'),
    close('2_touchShowNode', 'img_papper'),
    read('img_papper', '2'),
    close('3_touchShowNode', 'img_phone'),
    read('img_phone', '3'),
    { on: 'node_show', again: true, runs: [hide(['node_show', 'img_ticket', 'img_papper', 'img_phone'])] },
  ],
  needs: { 12: ALL },
  closing: [
    look('node_close'),
    effect('creak'),
    swap('node_close', 'node_open'),
    show('node_man'),
    bump('node_man'),
    say('man'),
  ],
} satisfies FindOptions;
