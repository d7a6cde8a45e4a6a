import type { LevelTexts } from '../../../common/contract.ts';
import { inRows } from '../../../common/drag/inRows.ts';

/** As they fly, from the left, in rows of eight; the last one flies above them all. */
const KITES = [
  ...['龙', '凤凰', '租来的鹰', '金鱼', '蜈蚣', '章鱼', '座钟', '飞碟'],
  ...['雨伞', '葱油饼', '眼镜', '钢琴', '火箭', '蝴蝶', '算盘', '床单'],
  ...['脸谱', '灯笼', '乌龟', '剪刀', '奖状', '雪花', '咸鱼'],
];

export default {
  title: '秋裤飞得最高',
  task: '风筝节的线全缠了，放24只风筝重新上天',
  tips: [...inRows(KITES, 8, '飞到'), { id: '24', tips: '爷爷的秋裤放到最高处，正中间' }],
  answer: `${KITES.join('、')}，秋裤飞最高`,
  names: { ...Object.fromEntries(KITES.map((name, i) => [i + 1, name])), 24: '秋裤' },
  lines: { won: ['程爷爷', '奖杯上写着：最佳保暖'] },
} satisfies LevelTexts;
