/** The bar below the cards: two buttons that turn the page, and the page's number between them. */
import { Button } from '../../../engine/parts/Button.ts';
import { EditBox } from '../../../engine/parts/EditBox.ts';
import { Label } from '../../../engine/parts/Label.ts';
import type { Node } from '../../../engine/scene/Node.ts';

type Nodes = Readonly<Record<string, Node | undefined>>;

/** Greys the buttons at both ends of the list. */
export function greyEnds(nodes: Nodes, page: number, pages: number): void {
  const ends = { previousPageBtn: page <= 1, nextPageBtn: page >= pages };
  for (const [name, isEnd] of Object.entries(ends)) {
    for (const button of [nodes[name], nodes[`${name}_tw`]]) {
      const made = button?.get(Button);
      if (made) made.disabled = isEnd;
      const grey = button?.find('end');
      if (grey) grey.active = isEnd;
    }
  }
}

/** The number shows in the field for a page while nothing is typed there; without the field it has a plate of its own. */
export function placeNumber({ pageNumber, pagePlate, pageText, jumpEditBox }: Nodes): void {
  if (!pageNumber || !pagePlate || !jumpEditBox) return;
  const isAlone = !jumpEditBox.active;
  pageNumber.x = isAlone ? 0 : jumpEditBox.x;
  pageNumber.active = isAlone || !jumpEditBox.get(EditBox)?.text;
  pagePlate.active = isAlone;
  const number = pageText?.get(Label);
  if (number) number.colour = isAlone ? '#FFFFFF' : '#3D2436';
}
