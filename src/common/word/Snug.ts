/** A bubble as large as its words, above its speaker's head where it covers least of the picture. */
import { Label } from '../../engine/parts/Label.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { emptiest, type Place } from '../level/freePlace.ts';
import { InWindow } from '../telling/InWindow.ts';

/** What fits into a bubble, and the rim around it. */
const WORDS = { width: 388, height: 86 };
const RIM = { width: 56, height: 40 };
const NARROWEST = 168;
/** The upper edge that it must not pass, under the score; and the width that is always seen. */
const CEILING = 380;
const SEEN = 610;
/** The tail reaches from so near to a corner to so far above the head. */
const CORNER = 56;
const RISE = 72;
/** Tail and head meet where it lies lowest: a higher place, or one at the side, covers less of the picture by this share. */
const HIGHER = 0.3;
const ASIDE = 0.05;
const STEP = 24;

export class Snug extends Component {
  /** Above the head: there the tail points, and there the bubble begins. */
  headX = 0;
  foot = 0;
  private text = '';

  override update(): void {
    const { node } = this;
    const label = node.getBelow(Label);
    if (!label?.text || label.text === this.text) return;
    this.text = label.text;
    label.node.setSize(WORDS.width, WORDS.height);
    const { width, height } = label.lines;
    node.setSize(Math.max(width + RIM.width, NARROWEST), height + RIM.height);
    label.node.setSize(node.width - RIM.width + 8, node.height - RIM.height + 8);
    node.child('bubble')?.setSize(node.width, node.height);
    const level = this.level;
    const tail = node.child('tail');
    if (!level || !tail) return;
    const place = emptiest(node, level, this.places);
    tail.setPosition(this.headX - place.x, -node.height / 2 - 12);
    node.get(InWindow)?.settle(place);
  }

  private get level(): Node | undefined {
    let { parent } = this.node;
    while (parent && parent.key !== 'game') parent = parent.parent;
    return parent;
  }

  /** From right above the head up and to both sides, as far as the tail reaches. */
  private get places(): readonly Place[] {
    const { headX, foot } = this;
    const { width, height } = this.node;
    const reach = width / 2 - CORNER;
    const edge = (SEEN - width) / 2;
    const least = Math.min(foot, CEILING - height);
    const places: Place[] = [];
    for (let y = least; y <= Math.min(least + RISE, CEILING - height); y += STEP)
      for (let aside = -reach; aside <= reach; aside += STEP) {
        const x = Math.max(-edge, Math.min(edge, headX + aside));
        places.push({
          x,
          y: y + height / 2,
          costs: ((y - least) / RISE) * HIGHER + (Math.abs(x - headX) / 100) * ASIDE,
        });
      }
    return places;
  }
}
