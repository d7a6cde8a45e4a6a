import { bump, cutTo, type StripOptions } from '../../../common/drag/index.ts';

/** The curly ones have found each other. The squirrel has sat in her hair all the time; when it runs, the dogs stay. */
export default {
  initShowNodeList: ['30', '16'],
  grows: true,
  deductTime: 0,
  isRandomList: true,
  closing: [bump('squirrel'), cutTo('run')],
} satisfies StripOptions;
