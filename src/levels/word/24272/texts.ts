/*
 * Holds the level's title, task, tip and answer, and replies that name their speaker first.
 */
import type { LevelTexts } from '../../../common/contract.ts';

export default {
  title: '第二只兔子没来',
  task: '段安守着树桩等破案，猜出图里4个字',
  tips: [{ id: '1', tips: '他守着树桩，等一只什么？头一个字是守，最后一个是兔' }],
  answer: '依次点：守、株、待、兔',
  lines: {
    wrong: ['段安', '不对，口供对不上'],
    won: ['段安', '都别动，现在我是现场'],
    lost: ['段安', '没来？那明天带两把椅子'],
  },
} satisfies LevelTexts;
