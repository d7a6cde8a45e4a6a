/** Three fields that find a stage: by its name, by its card page, by its number. */
import { EditBox } from '../../../engine/parts/EditBox.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { game, Scene } from '../../../framework/services.ts';
import type { ThemeRow } from '../../../framework/utils/ConfigUtils.ts';
import { jumpToStage } from '../../stages.ts';
import { placeNumber } from './pageBar.ts';

/** What the fields do with the list. */
export interface Finds {
  /** An empty field brings the category back. */
  byName(text: string): void;
  turnTo(page: number): void;
}

export class Finder {
  constructor(
    private readonly nodes: Readonly<Record<string, Node | undefined>>,
    private readonly finds: Finds,
  ) {
    for (const name of ['search', 'jump', 'develop'] as const) {
      const field = this.field(name);
      if (field) field.onDone = (_, isSubmitted) => isSubmitted && this[name]();
    }
    const page = this.field('jump');
    if (page) page.onChange = () => placeNumber(nodes);
  }

  search(): void {
    this.finds.byName(this.typed('search'));
  }

  jump(): void {
    const text = this.typed('jump');
    if (!isIntNum(text)) return;
    this.finds.turnTo(Number.parseInt(text, 10));
    const field = this.field('jump');
    if (field) field.text = '';
    placeNumber(this.nodes);
  }

  develop(): void {
    const text = this.typed('develop');
    const enter = () => game.stage.root.after(0.5, () => Scene.loadScene(SceneConst.GAME));
    if (isIntNum(text)) jumpToStage(Number(text), enter);
  }

  private field = (name: string) => this.nodes[`${name}EditBox`]?.get(EditBox);
  private typed = (name: string): string => this.field(name)?.text.trim() ?? '';
}

/** Whether a stage's name contains what was typed, as it is written or as it is shown. */
export function isNamed({ title }: ThemeRow, text: string): boolean {
  const { convertText } = game.stage;
  return String(title).includes(text) || convertText(String(title)).includes(convertText(text));
}

/** The text begins with a whole number. */
const isIntNum = (text: string): boolean => !Number.isNaN(Number.parseInt(text, 10));
