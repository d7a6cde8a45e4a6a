import { bump, cutTo, type FollowOptions } from '../../../common/drag/index.ts';

const PAIRS = Array.from({ length: 12 }, (_, i) => [i + 1, i + 17] as const);

/** The curly ones have found each other. The squirrel has sat in her hair all the time; when it runs, the dogs stay. Whoever has a place pulls the other end of the lead there. */
export default {
  after: Object.fromEntries(
    PAIRS.flatMap(([owner, dog]) => [
      [owner, [dog]],
      [dog, [owner]],
    ]),
  ),
  initShowNodeList: ['30', '16'],
  grows: true,
  deductTime: 0,
  isRandomList: true,
  closing: [bump('squirrel'), cutTo('run')],
} satisfies FollowOptions;
