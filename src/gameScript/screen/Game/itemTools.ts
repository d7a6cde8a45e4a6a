/** The tools that single levels bring to the button bar: what they are called, and what they do in the level. */
import type { ItemTool, LevelContract } from '../../../common/contract.ts';

/** Members of the level component: whether a tool can act now, and what it does. */
interface Use {
  check?: 'func_checkhighlight' | 'func_checkTip' | 'func_checkputout' | 'func_checkaddSlot';
  act: 'func_highlight' | 'func_tip' | 'func_putout' | 'func_addSlot' | 'func_Shuffle';
}

interface Tool {
  text: string;
  /** Name in the analytics. */
  scene: string;
  /** A level offers one of them. */
  uses: readonly Use[];
  /** Toast when it cannot act. */
  refusal: string;
  /** Its button goes with its use. */
  once?: boolean;
}

const NOT_NOW = '暂时无法使用该道具';

export const ITEM_TOOLS: Readonly<Record<ItemTool, Tool>> = {
  Tips2: {
    text: '提示',
    scene: 'tips',
    uses: [
      { check: 'func_checkhighlight', act: 'func_highlight' },
      { check: 'func_checkTip', act: 'func_tip' },
    ],
    refusal: NOT_NOW,
  },
  Out: {
    text: '移出',
    scene: 'takeout',
    uses: [{ check: 'func_checkputout', act: 'func_putout' }],
    refusal: NOT_NOW,
  },
  AddOne: {
    text: '加一格',
    scene: 'addone',
    uses: [{ check: 'func_checkaddSlot', act: 'func_addSlot' }],
    refusal: '槽位已满',
    once: true,
  },
  Upset: { text: '打乱', scene: 'upset', uses: [{ act: 'func_Shuffle' }], refusal: NOT_NOW },
};

/** The tools that a level's row lists. A text that cannot be read lists none. */
export function toolsOf(item: unknown): ItemTool[] {
  try {
    const names: unknown = JSON.parse(String(item || '[]'));
    return Array.isArray(names) ? names.filter((name): name is ItemTool => Object.hasOwn(ITEM_TOOLS, name)) : [];
  } catch {
    return [];
  }
}

/** What a tool would do in the level now; nothing when it cannot act. */
export function actionOf(tool: ItemTool, level: LevelContract | undefined): (() => void) | undefined {
  const canAct = ({ check, act }: Use) => level?.[act] && (!check || level[check]?.());
  const use = ITEM_TOOLS[tool].uses.find(canAct);
  return use && (() => level?.[use.act]?.());
}
