import { effect, type FindOptions, hide, look, show, swap } from '../../../common/find/index.ts';

/** The day begins: whoever works at night goes to sleep, and leaves the work to him. */
export default {
  rules: [
    { on: 'lid', do: 'up', uses: true, bares: 4, runs: [hide('lid')] },
    { on: 'drawer', do: 'slide', along: 'down', way: 50, bares: 10 },
  ],
  closing: [
    effect('tada'),
    hide([
      'ghostA',
      'ghostB',
      'hanging',
      'ghost',
      'chief',
      'thing2',
      'thing4',
      'thing7',
      'thing11',
      'coldLunch',
      'kettle',
    ]),
    swap('living', 'pale'),
    show(['dawn', 'hangs', 'badge', 'inKettle', 'inCopier', 'workLeft', 'workRight']),
    look('everybody'),
  ],
} satisfies FindOptions;
