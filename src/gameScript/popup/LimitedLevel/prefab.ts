/** The popup with all limited levels. */
import { has, label, node, place, ref, sprite } from '../../../engine/scene/prefab.ts';
import { button, popup } from '../../../framework/base/look.ts';
import { Paging } from '../../../framework/component/Paging.ts';
import { coinCounter } from '../../item/limitedCoins.ts';
import { stageItem } from '../../item/StageItem/prefab.ts';
import { LimitedLevel } from './LimitedLevel.ts';

/**
 * The remainder picks the column and i < 2 the row: cards 0 and 1 stand at y 136, cards 2 and 3 at
 * -136, with the even ones at x -171. Each is a stageItem placed under its own name, limited0 to
 * limited3.
 */
const cards = [0, 1, 2, 3].map((i) =>
  place(stageItem(i), `limited${i}`, { at: [i % 2 ? 171 : -171, i < 2 ? 136 : -136] }),
);
/**
 * Gives the four page buttons one size and colour, so the two language pairs differ only in name
 * and text.
 */
const turn = (name: string, text: string, x: number, y: number) =>
  button(name, text, { at: [x, y], size: [200, 86], colour: 'blue', fontSize: 38 });

/**
 * The _tw buttons have y 0 because their group already stands at -318, which puts them exactly
 * over the plain pair; LimitedLevel.onLoad must therefore hide one of the two. Paging receives its
 * page label by reference, as pageText lies outside the level node.
 */
const prefab = popup(
  'LimitedLevel',
  has(LimitedLevel),
  {
    at: [0, -10],
    size: [730, 800],
    frame: 'orange',
    title: '限定关卡',
    ribbon: { at: [0, 382], width: 460, colour: 'red' },
    guest: 'guest-limited',
    behind: [
      sprite('coinLeft', { at: [-220, 460], picture: 'coin', scale: 1.7 }),
      sprite('coinRight', { at: [220, 460], picture: 'coin', scale: 1.5 }),
    ],
  },
  label('hint', '通关可获取金币', { at: [0, 308], size: [560, 44], fontSize: 34, colour: '#E2682A' }),
  node('level', { at: [0, 12] }, [has(Paging, { pageLabel: ref('pageText') })], ...cards),
  turn('previousPageBtn', '上一页', -226, -318),
  turn('nextPageBtn', '下一页', 226, -318),
  node(
    'pageGroup_tw',
    { at: [0, -318] },
    turn('previousPageBtn_tw', '上一頁', -226, 0),
    turn('nextPageBtn_tw', '下一頁', 226, 0),
  ),
  sprite('pagePlate', { at: [0, -318], size: [120, 54], picture: 'pill', tint: 0x5b4a72 }),
  label('pageText', '', { at: [0, -318], size: [110, 46], fontSize: 34, colour: '#FFFFFF' }),
  button('backBtn', '返回', { at: [0, -434], size: [330, 108], colour: 'green', fontSize: 50 }),
);

/** The counter stands above the mask, in its corner. */
export default { ...prefab, children: [...prefab.children, coinCounter(true, 'coinsHeld')] };
