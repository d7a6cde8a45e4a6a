import { effect, type FindOptions, hide, show, wear } from '../../../common/find/index.ts';

/** The suspect sits in the drawer of the desk, which is pulled open. */
export default {
  rules: [
    {
      on: 'chouti',
      do: 'down',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('creak'), hide('chouti'), show('chouti2')],
    },
  ],
  closing: [
    effect('knock'),
    hide(['leaf', 'lamp', 'swan', 'ticket', 'thing4', 'thing1', 'thing11', 'thing9']),
    wear('duanAn', 'whole', 1),
  ],
} satisfies FindOptions;
