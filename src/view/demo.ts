/** A scene with every part once, for looking at how the page draws and takes touches: open the page with ?demo=parts. */
import type { AssetSource } from '../engine/host.ts';
import { Button } from '../engine/parts/Button.ts';
import { Label } from '../engine/parts/Label.ts';
import { figure, scroll } from '../engine/parts/prefabs.ts';
import { Sprite } from '../engine/parts/Sprite.ts';
import { Component } from '../engine/scene/Component.ts';
import type { Node } from '../engine/scene/Node.ts';
import { has, label, mask, node, type Prefab, ref, shape, sprite } from '../engine/scene/prefab.ts';
import { demoPictures } from './demoPictures.ts';

/** Adds the folder 'demo' to what the server has. */
export function withDemoPictures(assets: AssetSource): AssetSource {
  // Only the list of 'demo' is made here. Its pages and its release still go through `assets`, as
  // that list carries its one page as a data address.
  return {
    pictures: async (folder) => (folder === 'demo' ? demoPictures() : assets.pictures(folder)),
    pages: (list, names) => assets.pages(list, names),
    release: (list) => assets.release(list),
    json: (path) => assets.json(path),
  };
}

/**
 * Sits on the same node as the Button and takes over its click. `caption` is filled from the
 * prefab, by the ref to the label of that name, and without either part a tap changes nothing.
 */
class TapCounter extends Component {
  caption: Node | undefined;
  private taps = 0;

  override onLoad(): void {
    const button = this.node.get(Button);
    if (button) button.onClick = () => this.count();
  }

  private count(): void {
    const label = this.caption?.get(Label);
    // Counts before it writes, so the first tap shows 1.
    if (label) label.text = `点了 ${++this.taps}`;
  }
}

const white = { weight: 900 as const, colour: '#FFFFFF', outline: { colour: '#94472A', width: 9 } };
/**
 * `paper` is declared below, which works because `box` is first called when `demoScene` is built.
 * Moving the scene above `paper` would throw on loading.
 */
const box = (name: string, x: number, y: number, ...more: Prefab[]) =>
  node(name, { at: [x, y], size: [220, 220] }, paper, ...more);
/**
 * From -110 to 110 around the node's middle, which is the box's size of 220.
 */
const paper = shape('paper', {}, (pen) => pen.rect(-110, -110, 220, 220, 24).fill('#FFF6E5').stroke('#3D2436', 5));
const stripes = shape('stripes', {}, (pen) => {
  // Six stripes of 20 with gaps of 20, from -120 to 100: enough to reach across the widest mask,
  // which ends at 100.
  for (let x = -120; x < 120; x += 40) pen.rect(x, -120, 20, 240).fill('#FF7A8A');
});

/**
 * Positions count from the middle of the screen with y upwards, so the title at 590 is near the
 * top. The boxes stand in columns at -240, 0 and 240; being 220 wide, they leave 20 between them.
 * The picture 'demo/nothing' has no recipe on purpose of the part named 'missing': it shows what a
 * sprite does without its picture. The list holds eight cells of 150 and seven gaps of 12,
 * together 1284 against a width of 700, so there is something to scroll.
 */
export const demoScene: Prefab = node(
  'demo',
  {},
  shape('sky', {}, (pen) => pen.rect(-2000, -2000, 4000, 4000).fill('#6FC7F2')),
  label('title', '脑力游戏 <color=#FFE14A>2026</color>', { at: [0, 590], fontSize: 64, ...white }),
  box('plain', -240, 420, sprite('star', { picture: 'demo/star', angle: 12 })),
  box('tinted', 0, 420, sprite('star', { picture: 'demo/star', tint: 0x88ff88, opacity: 160 })),
  box(
    'filled',
    240,
    420,
    node('half', { at: [-45, 0], size: [100, 100] }, [
      has(Sprite, { source: 'demo/star', fill: { way: 'right', share: 0.5 } }),
    ]),
    node('pie', { at: [45, 0], size: [100, 100] }, [
      has(Sprite, { source: 'demo/star', fill: { way: 'radial', share: 0.7 } }),
    ]),
  ),
  box('round', -240, 170, mask('hole', { size: [160, 160], shape: 'ellipse' }, stripes)),
  box('inverted', 0, 170, mask('holes', { size: [200, 200], shape: 'ellipse', inverted: true, scale: 0.6 }, stripes)),
  box(
    'shapes',
    240,
    170,
    shape('ring', {}, (pen) => pen.arc(0, 0, 70, 90, -200).stroke('#FFFFFF', 22).stroke('#E0445A', 10)),
    shape('leaf', {}, (pen) =>
      pen.moveTo(-40, -20).curveTo(0, 60, 40, -20).close().fill('#6DCB86').stroke('#3D2436', 4),
    ),
  ),
  node(
    'button',
    { at: [-170, -60], size: [320, 120] },
    [has(Button), has(TapCounter, { caption: ref('caption') })],
    sprite('face', { size: [320, 120], picture: 'demo/panel' }),
    label('caption', '点我', { at: [0, 6], size: [260, 90], fontSize: 48, ...white }),
  ),
  label('lines', '看，这里有字，\n自己会动！', { at: [180, -60], size: [300, 120], fontSize: 36, align: 'left' }),
  figure('child', { at: [-250, -330], source: 'demo/child' }),
  sprite('missing', { at: [-20, -260], size: [120, 120], picture: 'demo/nothing' }),
  scroll(
    'list',
    { at: [0, -500], size: [700, 200], scroll: { way: 'horizontal' }, layout: { way: 'row', spacing: 12 } },
    ...Array.from({ length: 8 }, (_, i) =>
      node(
        `cell${i}`,
        { size: [150, 180] },
        sprite('card', { size: [150, 180], picture: 'demo/panel' }),
        label('number', `${i + 1}`, { fontSize: 60, ...white }),
      ),
    ),
  ),
);
