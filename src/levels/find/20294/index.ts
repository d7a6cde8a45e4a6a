import { effect, type FindOptions, type FindRule, hide, look, remark, show, swap } from '../../../common/find/index.ts';

/**
 * The window mirrors only the living, and it mirrors two: the thermometer proves it. When the day begins, whoever works at
 * night goes to sleep, and leaves the work to them.
 */
export default {
  // The boss explains everything away, until the next trace speaks against him.
  needs: { 2: ['3'], 5: ['6'], 12: ['8'] },
  rules: [
    ...(['up', 'tap'] as const).map(
      (how): FindRule => ({ on: 'lid', do: how, uses: true, bares: 4, runs: [hide('lid')] }),
    ),
    { on: 'drawer', do: 'slide', along: 'down', way: 50, bares: 10 },
    { on: 'gauge', do: 'drop', onto: 'chief', find: '11', runs: [effect('gasp'), swap('chief', 'unmasked')] },
    { on: 'gauge', find: '8', uses: false },
    { on: 'chief', again: true, runs: [remark('chief')] },
  ],
  closing: [
    effect('tada'),
    hide([
      'ghostA',
      'ghostB',
      'hanging',
      'ghost',
      'thing2',
      'thing4',
      'thing7',
      'thing10',
      'drawer',
      'gauge',
      'coldLunch',
      'kettle',
    ]),
    swap('living', 'pale'),
    show(['dawn', 'hangs', 'badge', 'inKettle', 'badge2', 'workLeft', 'workRight']),
    look('everybody'),
  ],
} satisfies FindOptions;
